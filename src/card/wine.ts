import { selfTargetCard } from './self.ts'

/** Saves a dying user, or strengthens the user's next attack. */
export const wineCard: CardKind = {
  ...selfTargetCard,
  toself: true,
  usable: 1,
  enable: (card, player) => !player.hasSkill(card.name),
  savable: (_card, player, dying) => player === dying,
  content: [
    ({ card, cards: [bottle], target, targets }) => {
      if (target.isDying()) return target.recover()
      target.addTempSkill(card.name, ['phaseAfter', 'shaAfter'])
      if (target === targets[0] && bottle?.clone?.isConnected) target.$gain2(bottle)
    },
  ],
  ai: { order: () => get.order({ name: 'sha' }) + 0.2 },
  $getWineValue: (player: Player, target: Player, isUnprotected: (seat: Player) => boolean): number => {
    if (target.isDying()) return 2
    if (get.mode() === 'stone' && !player.isMin() && player.getActCount!() + 1 >= player.actcount!) return 0
    const held = player.getCards('h', 'sha')
    if (held.length > 1 && player.getCardUsable('sha') > 1) return 0
    const attack = !held.length && player.hasSha() ? { name: 'sha' } : held.find((card) => lib.filter.filterCard(card, player))
    const isFoe = (seat: Player): boolean =>
      get.attitude(target, seat) < 0 &&
      target.canUse(attack!, seat, true, true) &&
      isUnprotected(seat) &&
      get.effect(seat, attack, target) > 0
    return attack && game.hasPlayer(isFoe) ? 1 : 0
  },
}

/** The skill of a seat that has drunk wine: shows this state in the portrait. */
export const drunkSkill: Skill = {
  temp: true,
  vanish: true,
  forced: true,
  init: ({ node }) => {
    if (!lib.config.jiu_effect || node.jiu) return
    node.jiu = ui.create.div('.playerjiu', node.avatar)
    node.jiu2 = ui.create.div('.playerjiu', node.avatar2)
  },
  onremove: (player) => {
    // Keeps the picture while 酒 is still in effect.
    if (player.hasSkill('jiu')) return
    for (const part of ['jiu', 'jiu2']) {
      player.node[part]?.delete()
      delete player.node[part]
    }
  },
  ai: { damageBonus: true },
}

declare global {
  interface Seat {
    /** In the stone duel: the action points that a leader gets for a turn. */
    actcount?: number
  }
  interface Player {
    /** In the stone duel: returns the action points that the leader has used this turn. */
    getActCount?(): number
  }
}
