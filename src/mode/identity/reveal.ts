/** Roles become public: of one seat, of all, and of the dead. */
declare global {
  interface Player {
    /** Shows the seat's role on its badge; a special one by its own glyph. */
    markRole(): void
  }
}

export const roleName = ({ identity, special_identity: special }: Player): string => lib.translate[special ?? identity + '2']

/** Tells everybody the roles of these seats. */
export const reveal = (seats: Player[]): void => {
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

/** A dead seat may lie turned over: its label turns back. */
const TURNS = ['rotateY', 'rotateX']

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
          label = this.node.dieidentity = ui.create.div('.damage.dieidentity', roleName(this), this)
          ui.refresh(label)
          label.style.opacity = '1'
        }
        const turn = TURNS.find((turn) => this.style.transform.includes(turn))
        label.style.transform = turn ? `${turn}(180deg)` : ''
      },
    },
  },
  game: {
    showIdentity() {
      for (const seat of game.players) seat.showIdentity!()
    },
  },
} satisfies Partial<ModeModule>
