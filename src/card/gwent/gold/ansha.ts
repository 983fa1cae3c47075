import { createGoldSpell } from '../tiers.ts'

export const gw_ansha: CardFile = {
  kind: createGoldSpell({
    enable: (_card, player) => player.getEnemies().some(({ hp }) => hp === 1),
    content: [({ player }) => player.pickEnemies(1, { filter: ({ hp }) => hp === 1 })[0]?.die()],
    ai: { order: 0.6 },
  }),
  texts: { gw_ansha: '暗杀', gw_ansha_info: '令一名体力值为1的随机敌方角色立即死亡，然后结束出牌阶段。' },
}
