/** What the powers of all careers share: once in a turn, for two action points. */
declare global {
  interface GameEvent {
    /** The use of a skill is that of this career's power. */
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
