/** Choices of another seat's cards, which are then discarded or taken. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { createUnseenButton } from './button.ts'
import { startChoice, chooseButtonsForAi, createChoice, getExactRange, logSkillOfChoice, completeChoice } from './ask.ts'
import { addQuestion, describeCards, closeDialog, findAskerRules } from './prompt.ts'

declare global {
  interface GameEvent {
    /** Shows the hand cards of the other seat face up. */
    visible?: any
    /** Draws a line to the owner of the cards. */
    boolline?: boolean
    /** The caller discards or takes the chosen cards itself. */
    chooseonly?: boolean
  }
}

type PlayerCardArgument = Player | HowMany | Word<Zones | 'visible'> | ButtonTest | CardFilter

const ZONE_NAMES: Record<string, string> = { h: '手牌区', e: '装备区', j: '判定区' }

/** For each kind of choice: the cards that it offers from a zone, and the title of its dialog. */
const choiceKinds: Record<string, { offers(event: GameEvent, zone: string): Card[]; title(event: GameEvent): string | false }> = {
  choosePlayerCard: {
    offers: ({ target }, zone) => target.getCards(zone),
    title: ({ prompt, target }) => prompt || `选择${get.translation(target)}的一张牌`,
  },
  discardPlayerCard: {
    offers: ({ player, target }, zone) => target.getDiscardableCards(player, zone),
    title: ({ prompt, target, selectButton, position }) =>
      prompt ?? `弃置${get.translation(target)}${describeCards(selectButton, position)}`,
  },
  gainPlayerCard: {
    offers: ({ player, target }, zone) => target.getGainableCards(player, zone),
    title: ({ prompt, target, selectButton, position }) =>
      prompt ?? `获得${get.translation(target)}${describeCards(selectButton, position)}`,
  },
}

/** AI: prefers good cards of enemies and bad cards of friends. */
const getButtonValue = (button: Button): number => {
  const { player } = _status.event
  const { link: card } = button
  const owner = get.owner(card)
  const value = get.buttonValue(button)
  // `buttonValue()` rates all hand cards alike. Of its own, a seat gives up the least useful one.
  if (owner === player && get.position(card) === 'h') return -value - get.useful(card) / 10
  return get.attitude(player, owner) > 0 ? -value : value
}

const createCardChoice = (player: Player, name: string, args: unknown[]): GameEvent => {
  const next = createChoice(player, name, args)
  readArguments(next, args, {
    seat: (target) => ({ target }),
    number: (count) => ({ selectButton: getExactRange(count) }),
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
  next.ai ??= getButtonValue
  return next
}

const createDialogWithQuestion = (event: GameEvent): void => {
  const { name } = event
  event.dialog ??= ui.create.dialog('hidden')
  if (!event.isMine()) event.dialog.style.display = 'none'
  // Only `choosePlayerCard()` needs an explanation: the other titles say what happens to the cards.
  if (name === 'choosePlayerCard' && !event.prompt) event.prompt2 ??= findAskerRules(event)
  const caption = choiceKinds[name].title(event)
  if (caption) addQuestion(event.dialog, event, caption)
}

/** A dialog without a node, for choices of the AI. */
const createUnseenDialog = (): Pick<Dialog, 'buttons'> => ({ buttons: [] })

/** Adds the cards to the dialog, sorted by zone. Returns whether any card is face up. */
const fillDialog = (event: GameEvent): boolean => {
  const { name, player, target, position, visible } = event
  const { offers } = choiceKinds[name]
  const seesHand = !!visible || target === player || target.isUnderControl(true)
  const isSeen = !!event.dialog || event.isMine()
  if (isSeen) createDialogWithQuestion(event)
  else event.dialog = createUnseenDialog()
  let hasVisibleCard = false
  for (const zone of position!) {
    const cards = offers(event, zone)
    if (!cards.length) continue
    if (zone === 'h') cards.randomSort()
    const faceUp = zone !== 'h' || seesHand
    if (isSeen) event.dialog.addText(ZONE_NAMES[zone]).add(faceUp ? cards : [cards, 'blank'])
    else event.dialog.buttons.push(...cards.map(createUnseenButton))
    hasVisibleCard ||= faceUp
  }
  return hasVisibleCard
}

const setChosenButtons = (event: GameEvent, buttons: Button[]): void => {
  event.result = { bool: true, buttons, links: get.links(buttons) }
}

/** Offers the cards in a dialog. If the player has nothing to decide, chooses the cards immediately. */
const offerCardsOfOwner = ({ event }: Step): void => {
  if (event.directresult) {
    const cards = event.directresult.slice()
    event.result = { buttons: [], cards, links: cards.slice(), targets: [], confirm: 'ok', bool: true }
    return
  }
  const hasVisibleCard = fillDialog(event)
  const buttons: Button[] = event.dialog.buttons
  const [min, max] = get.select(event.selectButton)
  if (!buttons.length) event.result = { bool: false }
  else if (event.forced && min >= buttons.length) setChosenButtons(event, buttons.slice())
  else if (event.forced && !hasVisibleCard && min === max) setChosenButtons(event, buttons.randomGets(min))
}

/** Asks the player to choose another seat's cards, unless they are already chosen. Runs again if auto-play starts. */
const askForCards = ({ event }: Step): void => {
  if (event.result) return
  if (event.isMine()) event.dialog.open()
  startChoice(event)
}

const finishChoice = ({ event }: Step): void => {
  completeChoice(event, chooseButtonsForAi)
  closeDialog(event)
  const { result } = event
  if (result?.links) result.cards = result.links.slice()
}

/** Returns the chosen cards and logs the skill. Returns undefined on a guest's page, because the host moves the cards. */
const takeChosenCards = (event: GameEvent): Card[] | undefined => {
  const { result } = event
  if (game.online || !result?.bool || !result.links.length) return undefined
  logSkillOfChoice(event, event.player)
  return (event.cards = result.links.slice())
}

/** Animates cards that move to another seat. Hand cards are face down, unless the local player can see them. */
const animateTakenCards = (cards: Card[], owner: Player, player: Player): void => {
  const seen = !_status.connectMode && (owner.isUnderControl(true) || player.isUnderControl(true))
  const hiddenCards = seen ? [] : cards.filter((card) => get.position(card) === 'h')
  const visibleCards = cards.filter((card) => !hiddenCards.includes(card))
  if (hiddenCards.length) owner.$give(hiddenCards.length, player)
  if (visibleCards.length) owner.$give(visibleCards, player)
}

/** Calls `moveCards` to discard or take the cards, unless the caller wants to do that itself. */
const moveChosenCards = ({ player, target, boolline, chooseonly, delay }: GameEvent, moveCards: () => GameEvent): void => {
  if (boolline) player.line(target, 'green')
  if (chooseonly) return
  const next = moveCards()
  if (delay === false) next.delay = false
}

const playerMethods = {
  /** Lets this seat choose another seat's cards. A function among the arguments rates the cards for the AI, an object filters them. */
  choosePlayerCard(this: Player, ...args: AnyOrder<PlayerCardArgument>): Choice<Worth<Button>> {
    return createCardChoice(this, 'choosePlayerCard', args)
  },
  /** Like `choosePlayerCard()`, but the owner then discards the chosen cards. */
  discardPlayerCard(this: Player, ...args: AnyOrder<PlayerCardArgument>): Choice<Worth<Button>> {
    return createCardChoice(this, 'discardPlayerCard', args)
  },
  /** Like `choosePlayerCard()`, but this seat then takes the chosen cards. */
  gainPlayerCard(this: Player, ...args: AnyOrder<PlayerCardArgument>): Choice<Worth<Button>> {
    return createCardChoice(this, 'gainPlayerCard', args)
  },
}

const steps: Record<string, Steps> = {
  choosePlayerCard: [offerCardsOfOwner, askForCards, finishChoice],
  discardPlayerCard: [
    offerCardsOfOwner,
    askForCards,
    finishChoice,
    ({ event, target }) => {
      const cards = takeChosenCards(event)
      if (cards) moveChosenCards(event, () => target.discard(cards))
    },
  ],
  gainPlayerCard: [
    offerCardsOfOwner,
    askForCards,
    finishChoice,
    ({ event, player, target }) => {
      const cards = takeChosenCards(event)
      if (!cards) return
      animateTakenCards(cards, target, player)
      moveChosenCards(event, () => player.gain(cards, target))
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
