import { spell } from '../../spells.ts'

export const spell_xishengqiyue: CardFile = {
  kind: {
    ...spell,
    career: 'warlock',
    stoneact: 0,
    selectTarget: 2,
    multitarget: true,
    multiline: true,
    complexTarget: true,
    filterTarget: (_card, _player, target) =>
      target.isMin() && ui.selected.targets.every((chosen) => chosen === target || chosen.side !== target.side),
    content: [({ player, targets }) => player.slay(targets)],
    ai: {
      order: 6,
      result: { target: (_player, target) => (ui.selected.targets.length && target.hp < ui.selected.targets[0].hp ? 1 : -1) },
    },
  },
  texts: { spell_xishengqiyue: '牺牲契约', spell_xishengqiyue_info: '令双方各一名随从死亡' },
}
