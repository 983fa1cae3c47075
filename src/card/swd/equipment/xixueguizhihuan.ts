import { createTreasure } from './gear.ts'

const info = '锁定技，每当你使用【杀】造成伤害后，你回复等量的体力。'

export const xixueguizhihuan: CardFile = {
  kind: createTreasure(['xixue'], 5),
  skills: {
    xixue: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: ({ card }, player) => card?.name === 'sha' && player.isDamaged(),
      content: [({ player, trigger }) => player.recover(trigger.num)],
    },
  },
  texts: { xixueguizhihuan: '吸血鬼指环', xixueguizhihuan_ab: '血环', xixueguizhihuan_info: info, xixue: '吸血', xixue_info: info },
}
