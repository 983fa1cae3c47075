/** Choosing cards of another seat, to make it discard them or to take them. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { unseenButton } from './button.ts'
import { ask, computeButtons, createChoice, exactly, logSkillOf, settle } from './ask.ts'
import { addQuestion, cardWords, closeDialog, rulesOfParent } from './prompt.ts'

declare global {
  interface GameEvent {
    /** The hand is shown face up. */
    visible?: any
    /** A line is drawn to the owner. */
    boolline?: boolean
    /** The caller does with the cards what it wants. */
    chooseonly?: boolean
  }
}

type AboutTheirs = Player | HowMany | Word<Zones | 'visible'> | ButtonTest | CardFilter

const ZONES: Record<string, string> = { h: '手牌区', e: '装备区', j: '判定区' }

/** What each choice offers of a zone, and its title. */
const kinds: Record<string, { offers(event: GameEvent, zone: string): Card[]; title(event: GameEvent): string | false }> = {
  choosePlayerCard: {
    offers: ({ target }, zone) => target.getCards(zone),
    title: ({ prompt, target }) => prompt || `选择${get.translation(target)}的一张牌`,
  },
  discardPlayerCard: {
    offers: ({ player, target }, zone) => target.getDiscardableCards(player, zone),
    title: ({ prompt, target, selectButton, position }) => prompt ?? `弃置${get.translation(target)}${cardWords(selectButton, position)}`,
  },
  gainPlayerCard: {
    offers: ({ player, target }, zone) => target.getGainableCards(player, zone),
    title: ({ prompt, target, selectButton, position }) => prompt ?? `获得${get.translation(target)}${cardWords(selectButton, position)}`,
  },
}

/** Good cards of enemies first, those of friends last. */
const worth = (button: Button): number => {
  const value = get.buttonValue(button)
  return get.attitude(_status.event.player, get.owner(button.link)) > 0 ? -value : value
}

const build = (player: Player, name: string, args: unknown[]): GameEvent => {
  const next = createChoice(player, name, args)
  readArguments(next, args, {
    seat: (target) => ({ target }),
    number: (count) => ({ selectButton: exactly(count) }),
    range: (selectButton) => ({ selectButton }),
    flag: (forced) => ({ forced }),
    position: (position) => ({ position }),
    callback: (value) => (next.ai ? { filterButton: value } : { ai: value }),
    record: (filter) => ({ filterButton: get.filter(filter) }),
    text: (text) => (text === 'visible' ? { visible: true } : { prompt: text }),
  })
  next.filterButton ??= lib.filter.all
  next.position ??= 'he'
  next.selectButton ??= [1, 1]
  next.ai ??= worth
  return next
}

const openCaption = (event: GameEvent): void => {
  const { name } = event
  event.dialog ??= ui.create.dialog('hidden')
  if (!event.isMine()) event.dialog.style.display = 'none'
  // The other choices say themselves what happens to the card.
  if (name === 'choosePlayerCard' && !event.prompt) event.prompt2 ??= rulesOfParent(event)
  const caption = kinds[name].title(event)
  if (caption) addQuestion(event.dialog, event, caption)
}

/** What the computer chooses from: buttons that nobody sees. */
const unseen = (): Pick<Dialog, 'buttons'> => ({ buttons: [] })

/** Offers the cards zone by zone. True when one is offered face up. */
const fill = (event: GameEvent): boolean => {
  const { name, player, target, position, visible } = event
  const { offers } = kinds[name]
  const seesHand = !!visible || target === player || target.isUnderControl(true)
  const isSeen = !!event.dialog || event.isMine()
  if (isSeen) openCaption(event)
  else event.dialog = unseen()
  let open = false
  for (const zone of position!) {
    const cards = offers(event, zone)
    if (!cards.length) continue
    if (zone === 'h') cards.randomSort()
    const faceUp = zone !== 'h' || seesHand
    if (isSeen) event.dialog.addText(ZONES[zone]).add(faceUp ? cards : [cards, 'blank'])
    else event.dialog.buttons.push(...cards.map(unseenButton))
    open ||= faceUp
  }
  return open
}

const take = (event: GameEvent, buttons: Button[]): void => {
  event.result = { bool: true, buttons, links: get.links(buttons) }
}

const offer = ({ event }: Step): void => {
  if (event.directresult) {
    const cards = event.directresult.slice()
    event.result = { buttons: [], cards, links: cards.slice(), targets: [], confirm: 'ok', bool: true }
    return
  }
  const open = fill(event)
  const buttons: Button[] = event.dialog.buttons
  const [fewest, most] = get.select(event.selectButton)
  if (!buttons.length) event.result = { bool: false }
  else if (event.forced && fewest >= buttons.length) take(event, buttons.slice())
  else if (event.forced && !open && fewest === most) take(event, buttons.randomGets(fewest))
}

/** Asks, unless the cards are decided. This step runs again when the person hands the choice to the computer. */
const choose = ({ event }: Step): void => {
  if (event.result) return
  if (event.isMine()) event.dialog.open()
  ask(event)
}

const conclude = ({ event }: Step): void => {
  settle(event, computeButtons)
  closeDialog(event)
  const { result } = event
  if (result?.links) result.cards = result.links.slice()
}

/** The picked cards, when there are any to act on. */
const pick = (event: GameEvent): Card[] | undefined => {
  const { result } = event
  if (game.online || !result?.bool || !result.links.length) return undefined
  logSkillOf(event, event.player)
  return (event.cards = result.links.slice())
}

/** The cards travel face up where the person at this page may see them, and a hand stays hidden otherwise. */
const showGift = (cards: Card[], owner: Player, player: Player): void => {
  const seen = !_status.connectMode && (owner.isUnderControl(true) || player.isUnderControl(true))
  const hidden = seen ? [] : cards.filter((card) => get.position(card) === 'h')
  const open = cards.filter((card) => !hidden.includes(card))
  if (hidden.length) owner.$give(hidden.length, player)
  if (open.length) owner.$give(open, player)
}

/** Does what the choice is for, unless the caller does. */
const act = ({ player, target, boolline, chooseonly, delay }: GameEvent, begin: () => GameEvent): void => {
  if (boolline) player.line(target, 'green')
  if (chooseonly) return
  const next = begin()
  if (delay === false) next.delay = false
}

const builders = {
  /** The owner, how many, whether it must be, from which zones, how the computer values a button, and a test for buttons. */
  choosePlayerCard(this: Player, ...args: AnyOrder<AboutTheirs>): Choice<Worth<Button>> {
    return build(this, 'choosePlayerCard', args)
  },
  discardPlayerCard(this: Player, ...args: AnyOrder<AboutTheirs>): Choice<Worth<Button>> {
    return build(this, 'discardPlayerCard', args)
  },
  gainPlayerCard(this: Player, ...args: AnyOrder<AboutTheirs>): Choice<Worth<Button>> {
    return build(this, 'gainPlayerCard', args)
  },
}

const steps: Record<string, Steps> = {
  choosePlayerCard: [offer, choose, conclude],
  discardPlayerCard: [
    offer,
    choose,
    conclude,
    ({ event, target }) => {
      const cards = pick(event)
      if (cards) act(event, () => target.discard(cards))
    },
  ],
  gainPlayerCard: [
    offer,
    choose,
    conclude,
    ({ event, player, target }) => {
      const cards = pick(event)
      if (!cards) return
      showGift(cards, target, player)
      act(event, () => player.gain(cards, target))
    },
  ],
}
define(lib.element.player, builders)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof builders> {}
}
