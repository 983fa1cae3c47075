/** The bar beside the hand that shows the units in turn order. Pressing a portrait is like pressing its unit. */

declare global {
  interface QueueEntry extends HTMLDivElement {
    link: Player
    /** Makes the info panel show the linked unit. */
    linkplayer: true
  }
  interface Ui {
    chessinfo: HTMLDivElement
    phasequeue: QueueEntry[]
  }
  interface Game extends Of<typeof queueMethods> {}
  interface Click {
    chessInfo: typeof pressPortrait
  }
}

const SCROLL_MARGIN_PX = 8

export const buildQueue = (): void => {
  ui.chessinfo = ui.create.div('.fakeme.chessinfo', ui.me, () => (_status.clicked = true))
  lib.setScroll(ui.create.div(ui.chessinfo))
  ui.phasequeue = []
}

export const removePortrait = ({ instance }: Player): void => {
  instance?.remove()
  ui.phasequeue.remove(instance as QueueEntry)
}

export function pressPortrait(this: QueueEntry, press: Event): void {
  const { link: unit } = this
  if (!unit.isAlive()) return
  unit.chessFocus!()
  if (unit.matches('.selectable, .selected')) ui.click.target.call(unit, press)
}

export const queueMethods = {
  /** Rebuilds the bar of portraits. `first` defaults to the unit whose portrait is first now. */
  setChessInfo(first?: Player): void {
    const { players } = game
    const start = Math.max(0, players.indexOf(first ?? ui.phasequeue[0]?.link ?? game.me))
    ui.phasequeue = [...players.slice(start), ...players.slice(0, start)].map((unit) => {
      const entry = Object.assign(ui.create.div('.avatar', ui.click.chessInfo), { link: unit, linkplayer: true as const })
      entry.copyBackground(unit.node.avatar)
      entry.dataset.color = unit.node.identity.dataset.color
      entry.classList.toggle('glow2', unit === _status.currentPhase)
      lib.setIntro(entry)
      return (unit.instance = entry)
    })
    ui.chessinfo.firstElementChild!.replaceChildren(...ui.phasequeue)
  },
  /** Highlights the portrait of the unit whose turn it is, and scrolls to it. */
  markTurn({ instance }: Player): void {
    for (const entry of ui.phasequeue) entry.classList.toggle('glow2', entry === instance)
    if (instance && !document.hidden) ui.chessinfo.firstElementChild!.scrollTop = instance.offsetTop - SCROLL_MARGIN_PX
  },
}

export const _phasequeue: Skill = {
  trigger: { player: 'phaseBegin' },
  forced: true,
  popup: false,
  content: [({ player }) => game.markTurn(player)],
}
