import { createRelic } from './relic.ts'

export const juechenjinge: CardFile = {
  kind: createRelic('juechenjinge', 'equip3'),
  skills: {
    juechenjinge: { global: 'juechenjinge2' },
    juechenjinge2: {
      mod: {
        globalTo: (_from, to, distance) =>
          distance + game.countPlayer((seat) => seat !== to && seat.side === to.side && seat.hasSkill('juechenjinge')),
      },
    },
  },
  texts: { juechenjinge: '绝尘金戈', juechenjinge_info: '锁定技，其他己方角色的防御距离+1。' },
}
