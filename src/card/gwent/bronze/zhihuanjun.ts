import { bronzeSpell } from '../tiers.ts'

export const gw_zhihuanjun: CardFile = {
  kind: {
    ...bronzeSpell,
    filterTarget: (_card, _player, target) => target.isDamaged(),
    content: [
      ({ target }) => target.loseMaxHp(true),
      ({ event, target }) => {
        // Prevents an endless loop if a skill protects the seat's maximum hit points.
        const hasLost = target.maxHp < (event.$before ?? Infinity)
        event.$before = target.maxHp
        if (hasLost && target.isIn() && target.isDamaged() && target.countCards('h') < target.maxHp) event.goto(0)
      },
    ],
    ai: {
      order: 8,
      value: [4, 1],
      useful: [3, 1],
      result: { target: (_player, { hp, maxHp }) => -1 / maxHp / (maxHp - hp === 1 ? 1 : 3) },
    },
  },
  texts: {
    gw_zhihuanjun: '致幻菌',
    gw_zhihuanjun_info: '出牌阶段，对一名已受伤的角色使用。其减少1点体力上限；若其仍已受伤且手牌数小于体力上限，重复此流程。',
  },
}
