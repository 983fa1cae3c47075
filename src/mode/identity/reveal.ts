/** Shows the roles of seats, to everybody or on the local page. */

declare global {
  interface Player {
    /** Shows the role on the seat's badge. Special roles have their own labels. */
    markRole(): void
  }
}

export const getRoleName = ({ identity, special_identity: special }: Player): string => lib.translate[special ?? identity + '2']

/** Shows the roles of these seats to all players. */
export const revealSeats = (seats: Player[]): void => {
  for (const seat of seats)
    game.broadcastAll(
      (seat, role) => {
        seat.identity = role
        seat.showIdentity!()
      },
      seat,
      seat.identity,
    )
}

/** The transforms that flip a dead seat. Its label is flipped back, so that it stays readable. */
const FLIP_TRANSFORMS = ['rotateY', 'rotateX']

export default {
  element: {
    player: {
      markRole() {
        this.setIdentity()
        const { special_identity: special } = this
        if (special) this.node.identity.firstChild!.textContent = lib.translate[special + '_bg']
      },
      showIdentity() {
        this.node.identity.classList.remove('guessing')
        this.identityShown = true
        this.ai.shown = 1
        this.isZhu = this.identity === 'zhu'
        this.markRole()
        this.closeGuesses()
      },
      $dieAfter() {
        let label = this.node.dieidentity
        if (!label) {
          label = this.node.dieidentity = ui.create.div('.damage.dieidentity', getRoleName(this), this)
          ui.refresh(label)
          label.style.opacity = '1'
        }
        const flip = FLIP_TRANSFORMS.find((flip) => this.style.transform.includes(flip))
        label.style.transform = flip ? `${flip}(180deg)` : ''
      },
    },
  },
  game: {
    showIdentity() {
      for (const seat of game.players) seat.showIdentity!()
    },
  },
} satisfies Partial<ModeModule>
