/** In the role game, players can bribe a dying seat to change sides. The menu does not offer this pack. */

declare global {
  interface Seat {
    /** The real role of a seat that only pretends to have changed sides. */
    spy?: string
  }
  interface Player {
    /** Changes the role of the seat, and shows it. */
    changeSide(role: string): void
    /** Restores the seat's original role. */
    returnToSide(): void
  }
  interface Game {
    checkResult?(): void
  }
}

const LOYALIST_ROLES = ['zhong', 'mingzhong']

const isAnyAlive = (...roles: string[]): boolean => roles.some((role) => get.population(role) > 0)

const recallSpies = (role: string): void => {
  for (const seat of game.players.filter(({ spy }) => spy === role)) {
    seat.returnToSide()
    seat.draw(2)
  }
}

const hasWon = ({ identity }: Player, lordLives: boolean): boolean => {
  if (identity === 'nei') return !isAnyAlive('fan', 'zhu', ...LOYALIST_ROLES)
  return identity === 'fan' ? !lordLives && isAnyAlive('fan', ...LOYALIST_ROLES) : lordLives
}

export default {
  mode: ['identity'],
  element: {
    player: {
      changeSide(role) {
        this.identity = role
        this.showIdentity!()
      },
      returnToSide() {
        this.changeSide(this.storage._zhaoxiang)
        this.unmarkSkill('_zhaoxiang')
        this.removeSkill('strategy_zhaxiang')
        delete this.storage._zhaoxiang
        delete this.spy
      },
    },
  },
  game: {
    checkResult() {
      const lordLives = game.zhu!.isAlive()
      if (!isAnyAlive(...LOYALIST_ROLES) || !isAnyAlive('fan', 'nei')) recallSpies('zhong')
      if (!isAnyAlive('fan') || !lordLives) recallSpies('fan')
      if (!isAnyAlive('fan', ...LOYALIST_ROLES) && lordLives) recallSpies('nei')
      if (lordLives && isAnyAlive('fan', 'nei')) return
      game.showIdentity!()
      game.over(hasWon(game.me, lordLives))
    },
  },
} satisfies Partial<PlayPack>
