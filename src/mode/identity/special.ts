/** Special roles: two loyalists who strengthen the lord, and a rebel who weakens the lord, each while alive. */

declare global {
  interface Seat {
    /** An additional role. The lord gets a skill of the same name. */
    special_identity?: string
  }
}

const ROLES = ['identity_junshi', 'identity_dajiang', 'identity_zeishou']
const [JUNSHI, DAJIANG, ZEISHOU] = ROLES

/** Deals the special roles, if enabled and eight seats play. Returns the roles that were dealt. */
export const dealSpecialRoles = (enabled: unknown): string[] => {
  const { players } = game
  const holders: Record<string, Player> = {}
  if (enabled && players.length === 8 && _status.mode !== 'zhong') {
    const rebels = players.filter((seat) => seat.identity === 'fan')
    const loyalists = players.filter((seat) => seat.identity === 'zhong')
    if (rebels.length) holders[ZEISHOU] = rebels.randomGet()
    const helpers = [DAJIANG, JUNSHI].randomSort()
    for (const seat of loyalists.randomGets(2)) holders[helpers.pop()!] = seat
  }
  for (const seat of players) delete seat.special_identity
  for (const [role, seat] of Object.entries(holders))
    game.broadcastAll(
      (seat, role) => {
        seat.special_identity = role
      },
      seat,
      role,
    )
  return Object.keys(holders)
}

export default {
  skill: {
    identity_junshi: {
      mark: true,
      intro: { content: '准备阶段开始时，可以观看牌堆顶的三张牌，然后将这些牌以任意顺序置于牌堆顶或牌堆底' },
      trigger: { player: 'phaseBegin' },
      silent: true,
      content: [({ player }) => player.orderPile(3)],
    },
    identity_dajiang: {
      mark: true,
      intro: { content: '手牌上限+1' },
      mod: { maxHandcard: (_player, limit) => limit + 1 },
    },
    identity_zeishou: {
      mark: true,
      intro: { content: '手牌上限-1' },
      mod: { maxHandcard: (_player, limit) => limit - 1 },
    },
  },
  translate: {
    identity_junshi: '军师',
    identity_junshi_bg: '师',
    identity_dajiang: '大将',
    identity_dajiang_bg: '将',
    identity_zeishou: '贼首',
    identity_zeishou_bg: '首',
  },
} satisfies Partial<ModeModule>
