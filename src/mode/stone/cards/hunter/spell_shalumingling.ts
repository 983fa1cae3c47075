import { spell } from '../../spells.ts'

export const spell_shalumingling: CardFile = {
  kind: {
    ...spell,
    career: 'hunter',
    stoneact: 2,
    filterTarget: true,
    content: [({ player, target }) => target.damage(player.getFellow().some(({ name }) => lib.beastList.includes(name)) ? 2 : 1)],
    ai: { order: 7, value: 5, useful: 5, result: { target: -2 }, tag: { damage: 2 } },
  },
  texts: { spell_shalumingling: '杀戮命令', spell_shalumingling_info: '造成一点伤害；若你控制野兽，改为造成两点伤害' },
}
