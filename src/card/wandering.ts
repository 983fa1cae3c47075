/** A delayed trick that its user places in front of itself. It moves from seat to seat until it takes effect. */
export const createWanderingTrick = (): CardKind => ({
  type: 'delay',
  fullskin: true,
  enable: (card, player) => player.canAddJudge(card),
  selectTarget: [-1, -1],
  filterTarget: (card, player, target) => target === player && lib.filter.judge(card, player, target),
  modTarget: (card, player, target) => lib.filter.judge(card, player, target),
  cancel: [({ player, card }) => player.addJudgeNext(card as Card)],
  ai: {
    basic: { order: 1, useful: 0, value: 0 },
    result: {
      target: (_player, target) => {
        // Skills that change judgements count for the target if a friend has them, and against it otherwise.
        let favour = 0
        for (const seat of game.players) {
          const skill = seat.getSkills().find((id) => get.tag(id, 'rejudge', seat))
          if (!skill) continue
          const friends = get.attitude(target, seat) > 0 && get.attitude(seat, target) > 0
          favour += friends ? get.tag(skill, 'rejudge', seat) : -get.tag(skill, 'rejudge', seat)
        }
        if (favour) return favour > 0 ? favour : -1

        const mode = get.mode()
        const { identity } = target
        if (mode === 'identity') {
          if (identity === 'nei') return 1
          const lead = get.situation!()
          return (identity === 'fan' ? lead > 1 : lead < -1) ? 1 : -1
        }
        if (mode !== 'guozhan') return -1
        if (identity === 'ye') return 1
        if (game.hasPlayer((seat) => seat.identity === 'unknown') || get.population(identity) !== 1) return -1
        if (target.maxHp > 2 && target.hp < 2) return 1
        if (game.players.length < 3) return -1
        return target.hp <= 2 && target.countCards('he') <= 3 ? 1 : -1
      },
    },
  },
})

declare global {
  interface Get {
    /** Returns how far the lord's side is ahead. Only the identity mode defines this function. */
    situation?(absolute?: boolean): number
  }
}
