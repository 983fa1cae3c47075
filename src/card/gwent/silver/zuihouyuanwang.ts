import { selfTargetCard } from '../../self.ts'
import { silverSpell } from '../tiers.ts'

export const gw_zuihouyuanwang: CardFile = {
  kind: {
    ...silverSpell,
    ...selfTargetCard,
    vanish: true,
    content: [
      ({ target }) => {
        target.draw(game.countPlayer())
        target.chooseToDiscard('he', game.countPlayer(), true)
      },
    ],
    ai: {
      order: 7,
      value: 6,
      useful: [4, 1],
      result: { target: (player) => Number(player.countCards('he') > (player.needsToDiscard() ? 1 : 3)) },
    },
  },
  texts: { gw_zuihouyuanwang: '最后愿望', gw_zuihouyuanwang_info: '摸X张牌，然后弃置X张牌（X为存活角色数）。' },
}
