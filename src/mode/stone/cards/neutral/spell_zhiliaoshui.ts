import { targetsCaster, spell } from '../../spells.ts'

export const spell_zhiliaoshui: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    stoneact: 2,
    enable: (_card, player) => player.isDamaged(),
    savable: true,
    content: [({ target }) => target.recover(target.isDying() ? 1 : 2)],
    ai: { order: 8, value: 6, useful: 6, result: { target: 1 } },
  },
  texts: {
    spell_zhiliaoshui: '治疗水',
    spell_zhiliaoshui_info: '出牌阶段对自己使用，回复两点体力；或对一名濒死角色使用，令其回复一点体力',
  },
}
