import { createArmour } from './gear.ts'

export const baihupifeng: CardFile = {
  kind: createArmour(['baihupifeng'], (_card, player) => (player.hp <= 2 ? 8 : 6)),
  skills: {
    baihupifeng: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      filter: (_event, player) => player.isDamaged() && player.isMinHp(),
      content: [({ player }) => player.recover()],
    },
  },
  texts: { baihupifeng: '白狐披风', baihupifeng_bg: '狐', baihupifeng_info: '结束阶段，若你的体力值为全场最少或之一，你可以回复1点体力。' },
}
