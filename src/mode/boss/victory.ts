/** A fight ends with the death of the last boss or the last challenger. */

declare global {
  interface Game {
    checkResult(): void
  }
}

const startsNextStage = (dead: Player): boolean => game.bossinfo.checkResult?.(dead) === false

export default {
  element: {
    player: {
      dieAfter() {
        if (this !== game.boss) this.storage.boss_chongzheng = 0
        if (startsNextStage(this)) return
        if (this === game.boss || !game.hasPlayer((seat) => !seat.side)) game.checkResult()
      },
    },
  },
  game: {
    reserveDead: true,
    checkResult() {
      const { boss, me } = game
      // If the boss of an early stage and the last challenger die together, the challengers lose.
      const isBeaten = boss.isDead() && !startsNextStage(boss)
      game.over(me === boss ? !isBeaten : isBeaten)
    },
  },
} satisfies Partial<ModeModule>
