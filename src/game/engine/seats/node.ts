/** Creates the seats of a game, and the hand area of the local player. */
import { define } from '../../base/define.ts'
import { drawInNextFrame } from '../../base/redraw.ts'
import { resetSeatFields, createSeatFields } from './fields.ts'

/** The parts of a seat in their order. The hand is not one of them, because the table shows only the local player's hand. */
const SEAT_PARTS: Record<string, string> = {
  avatar: '.avatar.hidden',
  avatar2: '.avatar2.hidden',
  turnedover: '.turned',
  framebg: '.framebg',
  intro: '.intro',
  identity: '.identity',
  hp: '.hp',
  name: '.name',
  name2: '.name.name2',
  nameol: '.nameol',
  count: '.count.hidden',
  equips: '.equips.hidden',
  judges: '.judges',
  marks: '.marks',
  chain: '.chain',
}

const buildEmptySeat = (): HTMLDivElement => {
  const seat = ui.create.div('.player')
  const parts = Object.fromEntries(Object.entries(SEAT_PARTS).map(([name, selector]) => [name, ui.create.div(selector, seat)]))
  parts.turnedover.innerHTML = '翻<br>面'
  ui.create.div('.action', parts.avatar)
  ui.create.div(parts.identity)
  return seat
}
/** The empty seat, which is built once and copied for every seat. */
let emptySeat: HTMLDivElement | undefined

const buildIronChain = (): HTMLDivElement => {
  const chain = ui.create.div()
  const links = game.layout === 'default' ? 64 : 40
  for (let i = 0; i < links; i++) ui.create.div('.cardbg', chain).style.transform = `translateX(${i * 5 - 5}px)`
  return chain
}

/** Creates the iron chains of all seats. They have many nodes, so this is delayed until the next frame. */
const drawIronChains = (): void => {
  for (const chain of document.querySelectorAll('.player > .chain:empty')) chain.append(buildIronChain())
}

/** Creates a row of the hand. If the row is wider than the table, it can be scrolled with the mouse wheel or by touch. */
const createHandRow = (id: string): HTMLDivElement => {
  const row = ui.create.div(id, ui.me)
  row.addEventListener('wheel', (event) => {
    if (lib.config.mousewheel && !lib.config.touchscreen) ui.click.mousewheel.call(row, event)
  })
  row.addEventListener('touchstart', ui.click.touchStart)
  row.addEventListener('touchmove', ui.click.touchScroll)
  return row
}

const createMethods = {
  /** Creates a seat without a character. With `noclick`, the seat cannot be selected. */
  player(position?: Element | null, noclick?: boolean): Player {
    const node = (emptySeat ??= buildEmptySeat()).cloneNode(true) as HTMLDivElement
    const seat: Player = Object.setPrototypeOf(node, lib.element.player)
    seat.node = {} as Player['node']
    Object.keys(SEAT_PARTS).forEach((name, i) => (seat.node[name] = node.children[i] as HTMLDivElement))
    for (const row of ['handcards1', 'handcards2']) seat.node[row] = ui.create.div('.handcards')
    seat.node.action = seat.node.avatar.firstChild as HTMLDivElement
    resetSeatFields(seat)
    createSeatFields(seat)
    seat.popups = []
    seat.damagepopups = []
    seat.judging = []
    seat.queueCount = 0
    seat.outCount = 0
    seat.node.link = seat.mark(' ', { mark: get.linkintro })
    ;(seat.node.link.firstChild as HTMLDivElement).setBackground('card/tiesuo_mark', undefined, '.png')
    seat.node.avatar.listen(ui.click.avatar)
    seat.node.avatar2.listen(ui.click.avatar2)
    if (!noclick) {
      node.listen(ui.click.target)
      if (lib.config.touchscreen) node.addEventListener('touchstart', ui.click.playertouchstart as EventListener, { passive: true })
      seat.node.identity.listen(ui.click.identity)
    }
    drawInNextFrame(drawIronChains)
    position?.appendChild(node)
    return seat
  },
  /** Creates the seats of a table. By default, the online room or the mode determines how many. */
  players(num?: number | string): Player[] | void {
    if (num === 0) return
    const wanted = Number.parseInt(String(num ?? lib.configOL?.number ?? get.playerNumber()))
    const count = Number.isNaN(wanted) ? 5 : wanted
    const { players } = game
    for (let i = 0; i < count; i++) {
      const seat: Player = ui.create.player()
      seat.animate('start')
      seat.dataset.position = String(i)
      players.push(seat)
    }
    players.forEach((seat, i) => {
      seat.next = seat.nextSeat = players[(i + 1) % players.length]
      seat.next.previous = seat.next.previousSeat = seat
    })
    ui.arena.setNumber(count)
    ui.arena.append(...players)
    return players
  },
  /** Creates the hand area, which shows the hand of `game.me`. Without `hasme`, the first seat becomes `game.me`. */
  me(hasme?: boolean): void {
    ui.mebg = ui.create.div('#mebg', ui.arena)
    ui.me = ui.create.div('#me', ui.arena).animate('start')
    ui.handcards1Container = createHandRow('#handcards1')
    ui.handcards2Container = createHandRow('#handcards2')
    ui.arena.classList.remove('nome')
    if (!hasme || !game.me) {
      if (!game.players.length) return
      game.me = game.players[0]
    }
    const { handcards1, handcards2 } = game.me.node
    ui.handcards1 = ui.handcards1Container.appendChild(handcards1)
    ui.handcards2 = ui.handcards2Container.appendChild(handcards2)
  },
}
define(ui.create, createMethods)

declare global {
  interface Create extends Of<typeof createMethods> {}
  interface Ui {
    handcards1Container: HTMLDivElement
    handcards2Container: HTMLDivElement
    handcards1: HTMLDivElement
    handcards2: HTMLDivElement
  }
}
