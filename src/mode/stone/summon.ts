/** Minions enter: out of their cards, or called by name. Skills hear it as `fellow`, whose source is the newcomer. */
import { termsOf } from './catalogue.ts'
import { freePlace } from './sides.ts'

declare global {
  interface Player extends Of<typeof methods> {}
  interface GameEvent {
    fellowName?: string
  }
}

const methods = {
  /** Summons a minion, which is the result, if a slot is free by then. `delay` false: its turns have no pauses. */
  addFellowAuto(this: Player, fellowName: string, delay?: boolean): void {
    Object.assign(game.createEvent('addFellowAuto').setContent('addFellowAuto'), { player: this, fellowName, delay })
  },
  /** Several of a kind, one by one, as far as there are slots. */
  addFellows(this: Player, name: string, count: number, delay?: boolean): void {
    for (let i = 0; i < count; i++) this.addFellowAuto(name, delay)
  },
  /** Puts a new minion into the first free slot at once: face down, with its first cards. Nothing hears it yet. */
  seatFellow(this: Player, name: string, animation = 'start'): Player {
    const [slot, position] = freePlace(this)
    const fellow = game.addFellow(position, name, animation)
    const [, cards] = termsOf(name)
    this.actcharacterlist![slot] = fellow
    fellow.side = this.side
    fellow.noPhaseDelay = fellow.hasSkillTag('noPhaseDelay')
    fellow.lieDown(true)
    if (cards) fellow.directgain(get.topCards(cards))
    this.updateActCount()
    return fellow
  },
  /** Turns a seat face down or up at once, unheard and without a line in the log. */
  lieDown(this: Player, down: boolean): void {
    this.classList.toggle('turnedover', down)
    game.addVideo('turnOver', this, down)
  },
}

const addFellowAuto: Steps = [
  ({ event, player }) => {
    if (!player.canAddFellow()) return event.finish()
    event.source = player.seatFellow(event.fellowName!, 'zoominanim')
    if (event.delay === false) event.source.noPhaseDelay = true
  },
  ({ event, source }) => {
    event.trigger('fellow')
    event.result = source as unknown as Result
  },
]

/** What all minion cards share. */
const stonecharacter: CardKind = {
  type: 'stonecharacter',
  fullimage: true,
  notarget: true,
  enable: (_card, player) => player.canAddFellow(),
  chongzhu: (_event, player) => !player.isMin() && !player.canAddFellow(),
  content: [
    ({ event, player, card, cards }) => {
      // What answered the use may have taken the last slot.
      if (!player.canAddFellow()) return event.finish()
      event.source = player.seatFellow(get.minionOf(card.name))
      if (cards.length) event.source.$gain2(cards)
    },
    ({ event }) => event.trigger('fellow'),
  ],
  ai: { order: 8.5, useful: [5.5, 1], result: { player: 1 } },
}

export default { element: { player: methods, content: { addFellowAuto }, stonecharacter } } satisfies Partial<ModeModule>
