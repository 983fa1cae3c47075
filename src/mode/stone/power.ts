/** Rules for the career powers of all careers: once per turn, for two action points. */

declare global {
  interface GameEvent {
    /** The career whose power is used, if the event uses a career power. */
    career?: Career
  }
  interface Player {
    affordsPower(career: Career): boolean
  }
}

export const power: Skill = {
  enable: 'phaseUse',
  usable: 1,
  contentBefore: [
    ({ event, player }) => {
      player.gainAct(-2)
      event.getParent().career = player.career
    },
  ],
}

export default {
  element: {
    player: {
      affordsPower(career) {
        return this.career === career && this.getAct() >= 2
      },
    },
  },
} satisfies Partial<ModeModule>
