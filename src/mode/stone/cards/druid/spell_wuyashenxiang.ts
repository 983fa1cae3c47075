import { targetsCaster, spell } from '../../spells.ts'

export const spell_wuyashenxiang: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'druid',
    stoneact: 1,
    content: [
      ({ player }) => player.chooseControl('法术牌', '随从牌', get.rand(0, 1)),
      ({ player, result }) => player.discover(get.stonecard!(result.control === '法术牌' ? 1 : 2)),
    ],
    ai: { order: 2, value: 5, useful: 5, result: { player: 1 } },
  },
  texts: { spell_wuyashenxiang: '乌鸦神像', spell_wuyashenxiang_info: '从三张随机法术牌或三张随机随从牌中选择一张加入手牌' },
}
