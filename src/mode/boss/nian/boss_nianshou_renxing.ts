import { createBeastForm } from './boss_nianshou_heti.ts'

export const boss_nianshou_renxing: Character = {
  entry: createBeastForm(['boss_renxing']),
  skills: {
    boss_renxing: {
      trigger: { global: ['damageEnd', 'recoverEnd'] },
      forced: true,
      filter: (_event, player) => _status.currentPhase !== player,
      content: [({ player }) => player.draw()],
    },
  },
  texts: {
    boss_nianshou_renxing: '任性年兽',
    boss_renxing: '任性',
    boss_renxing_info: '锁定技，你的回合外，每当有角色受到伤害或回复体力后，你摸一张牌。',
  },
}
