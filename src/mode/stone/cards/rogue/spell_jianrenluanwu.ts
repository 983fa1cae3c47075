import { targetsEnemy, spell } from '../../spells.ts'

export const spell_jianrenluanwu: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemy,
    career: 'rogue',
    stoneact: 2,
    enable: (_card, player) => player.getEquip(1),
    selectTarget: -1,
    contentBefore: [({ player }) => player.discard(player.getCards('e', { subtype: 'equip1' }))],
    content: [({ player, target }) => target.damage(1 + (player.storage.spell_modaoyou ?? 0))],
    contentAfter: [({ player }) => player.clearMarks('spell_modaoyou')],
    ai: { order: 8, value: 6, useful: 6, result: { target: -1.5 }, tag: { damage: 1, multitarget: 1, multineg: 1 } },
  },
  texts: { spell_jianrenluanwu: '剑刃乱舞', spell_jianrenluanwu_info: '弃置你的武器，对所有敌方角色造成一点伤害' },
}
