import { targetsCaster, spell } from '../../spells.ts'

export const spell_sijidaifa: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'rogue',
    stoneact: 0,
    enable: (_card, player) => !player.hasSkill('spell_sijidaifa'),
    content: [({ player }) => player.addSkill('spell_sijidaifa')],
    ai: { order: 9, value: 5, useful: 5, result: { player: 1 } },
  },
  skills: {
    spell_sijidaifa: {
      trigger: { player: 'useCard' },
      forced: true,
      mark: true,
      intro: { content: '使用下一张法术牌时，返还至多三点行动值' },
      filter: (event) => get.type(event.card) === 'stonecard',
      content: [
        ({ event, player, trigger }) => {
          player.gainAct(Math.min(3, lib.card[trigger.card.name].stoneact!))
          player.removeSkill(event.name)
        },
      ],
    },
  },
  texts: { spell_sijidaifa: '伺机待发', spell_sijidaifa_info: '你使用下一张法术牌时，返还其消耗的行动值（至多三点）' },
}
