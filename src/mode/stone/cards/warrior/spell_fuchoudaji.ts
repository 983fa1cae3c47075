import { targetsMinion, spell } from '../../spells.ts'

export const spell_fuchoudaji: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'warrior',
    stoneact: 3,
    selectTarget: -1,
    content: [({ player, target }) => target.damage(player.hp <= 2 ? 3 : 1)],
    ai: { order: 8.9, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1, multitarget: 1, multineg: 1 } },
  },
  texts: { spell_fuchoudaji: '复仇打击', spell_fuchoudaji_info: '对所有随从造成一点伤害；若你的体力值不大于2，改为造成三点伤害' },
}
