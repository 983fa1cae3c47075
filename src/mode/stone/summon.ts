/** Summons minions, with or without a card. Every summons triggers `fellow`, with the new minion as the source. */
import { getMinionTerms } from './catalogue.ts'
import { findFreeSlot } from './sides.ts'

declare global {
  interface Player extends Of<typeof methods> {}
  interface GameEvent {
    fellowName?: string
  }
}

const methods = {
  /** Summons a minion if a slot is still free. The result is the minion. With `delay` set to false, the minion's turns have no pauses. */
  addFellowAuto(this: Player, fellowName: string, delay?: boolean): void {
    Object.assign(game.createEvent('addFellowAuto').setContent('addFellowAuto'), { player: this, fellowName, delay })
  },
  /** Summons several minions of a kind, as far as there are free slots. */
  addFellows(this: Player, name: string, count: number, delay?: boolean): void {
    for (let i = 0; i < count; i++) this.addFellowAuto(name, delay)
  },
  /** Creates a minion in the first free slot, face down and with its first cards, without triggering skills. */
  seatFellow(this: Player, name: string, animation = 'start'): Player {
    const [slot, position] = findFreeSlot(this)
    const fellow = game.addFellow(position, name, animation)
    const [, cards] = getMinionTerms(name)
    this.actcharacterlist![slot] = fellow
    fellow.side = this.side
    fellow.noPhaseDelay = fellow.hasSkillTag('noPhaseDelay')
    fellow.lieDown(true)
    if (cards) fellow.directgain(get.topCards(cards))
    this.updateActCount()
    return fellow
  },
  /** Turns a seat face down or up at once, without triggering skills or writing to the log. */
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

/** The common properties of minion cards. */
const stonecharacter: CardKind = {
  type: 'stonecharacter',
  fullimage: true,
  notarget: true,
  enable: (_card, player) => player.canAddFellow(),
  chongzhu: (_event, player) => !player.isMin() && !player.canAddFellow(),
  content: [
    ({ event, player, card, cards }) => {
      // Reactions to the card may have filled the last slot.
      if (!player.canAddFellow()) return event.finish()
      event.source = player.seatFellow(get.minionOf(card.name))
      if (cards.length) event.source.$gain2(cards)
    },
    ({ event }) => event.trigger('fellow'),
  ],
  ai: {
    order: 8.5,
    useful: [5.5, 1],
    result: {
      // 烈焰小鬼 damages its leader.
      player: ({ hp, hujia }, _target, { name }) => Number(name !== get.minionCard('stone_lieyanxiaogui') || hp + hujia > 1),
    },
  },
}

export default { element: { player: methods, content: { addFellowAuto }, stonecharacter } } satisfies Partial<ModeModule>
