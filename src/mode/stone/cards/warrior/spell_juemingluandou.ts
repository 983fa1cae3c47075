import { allTargetsAtOnce, targetsMinion, spell } from '../../spells.ts'

export const spell_juemingluandou: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    ...allTargetsAtOnce,
    career: 'warrior',
    stoneact: 4,
    enable: (_card, player) => player.otherMinions().length >= 2,
    content: [({ player, targets }) => player.slay(targets.randomGets(targets.length - 1))],
    ai: { order: 9, value: 5, useful: 5, result: { target: -2 } },
  },
  texts: { spell_juemingluandou: '绝命乱斗', spell_juemingluandou_info: '随机保留一名随从，其余随从死亡' },
}
