/** Panels about both sides, and functions that only extensions use. */
import { listLiving } from './sides.ts'

declare global {
  interface Ui {
    /** The canvas on which `game.updateLineMe()` draws. */
    lineme?: HTMLCanvasElement
    linemectx?: CanvasRenderingContext2D
  }
  interface Game extends Of<typeof views> {}
}

const buildSidePanel = (side: 'friend' | 'enemy'): Dialog => {
  const [fallen, waiting] = [_status[`${side}Died`]!, _status[side]!]
  const panel = ui.create.dialog('hidden')
  if (fallen.length) {
    panel.add('已阵亡')
    panel.addSmall([fallen, 'character'])
  }
  panel.add('未上场')
  if (waiting.length) panel.addSmall([waiting, 'character'])
  else panel.add('（无）')
  return panel
}

const showSwapRefusal = (): void => game.me.popup('请稍后再换人')

const views = {
  /** Builds the panel of the counter "阵亡". */
  versusHoverFriend: (): Dialog => buildSidePanel('friend'),
  /** Builds the panel of the counter "杀敌". */
  versusHoverEnemy: (): Dialog => buildSidePanel('enemy'),
  /** Builds the panel of the button "手牌". */
  versusHoverHandcards: (): Dialog | undefined => ui.create.handsPanel(),
  /** These functions open or close the panels of the two counters as dialogs. */
  versusCheckFriend: (): void => game.toggleView('versusCheckFriend', game.versusHoverFriend),
  versusCheckEnemy: (): void => game.toggleView('versusCheckEnemy', game.versusHoverEnemy),
  /** Opens or closes a dialog in which the local player chooses another seat of their side to control. */
  versusSwapPlayer(): void {
    const isOpen = ui.intro?.source === 'versusSwapPlayer'
    if (!isOpen && (_status.paused2 || (_status.paused && _status.event.player === game.me))) return showSwapRefusal()
    game.toggleView('versusSwapPlayer', () => {
      const dialog = ui.create.dialog('选择要控制的角色', 'hidden')
      const mates = listLiving(game.me.side).filter((seat) => seat !== game.me)
      dialog.add(mates, true)
      for (const button of dialog.buttons) button.listen(game.versusClickToSwap)
      return dialog
    })
  },
  /** Lets the local player control the seat that was pressed in the dialog of `versusSwapPlayer()`. */
  versusClickToSwap(this: Button, press: Event): void {
    if (_status.event.player !== game.me || _status.auto) return game.modeSwapPlayer!(this.link)
    // Keeps the dialog open.
    press.stopPropagation()
    showSwapRefusal()
  },
  /** Handles a press on a switch that an extension has added, and saves its new state. */
  switchAutoreplace(this: HTMLElement, press: Event): void {
    press.stopPropagation()
    game.save('autoreplaceinnerhtml', this.classList.toggle('on'))
  },
  /** Draws a dashed line around the table, from the hand area to the seat that the local player controls. */
  updateLineMe(opacity = 0.5): void {
    const canvas = (ui.lineme ??= ui.create.node('canvas.fun.above', ui.window) as HTMLCanvasElement)
    const pen = (ui.linemectx ??= canvas.getContext('2d')!)
    // Setting the size also clears the canvas.
    Object.assign(canvas, { width: ui.window.offsetWidth, height: ui.window.offsetHeight })
    const [arena, hand, seat] = [ui.arena, ui.me, game.me].map((node) => get.area(node))
    const isLeft = seat.left + seat.right < arena.left + arena.right
    const edge = isLeft ? 'left' : 'right'
    const bend = hand[edge] + (arena.left / 2) * (isLeft ? -1 : 1)
    const [from, to] = [hand, seat].map(({ top, bottom }) => (top + bottom) / 2)
    pen.scale(1 / game.documentZoom, 1 / game.documentZoom)
    Object.assign(pen, { lineWidth: 3, strokeStyle: `rgba(255,255,255,${opacity})`, shadowColor: 'rgba(0,0,0,0.3)', shadowBlur: 5 })
    pen.setLineDash([8, 2])
    pen.beginPath()
    pen.moveTo(hand[edge], from)
    pen.quadraticCurveTo(bend, from, bend, (from + to) / 2)
    pen.quadraticCurveTo(bend, to, seat[edge], to)
    pen.stroke()
  },
}

export default { game: views } satisfies Partial<ModeModule>
