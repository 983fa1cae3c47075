/** Announces the use of a card: shows its name, plays its voice, draws lines to the targets, and writes the log. */
import { memoize } from '../../base/memoize.ts'
import { watchFlight } from './flight.ts'
import { getCardVoice, hasVoice, playSound } from './sounds.ts'
import { describeTargets, drawLines } from './targets.ts'

const getShortNameId = memoize((name) => name + '_pop')

/** Shows the name of the card over the seat, or the name of the skill that made the card. */
const popupCardName = ({ player, card, skill }: GameEvent): void => {
  if (skill) {
    const { log, popname } = lib.skill[skill]
    if (log !== false) player.logSkill(skill)
    if (popname) player.popup({ name: card.name, nature: card.nature }, 'metal')
    return
  }
  const { show_card_prompt, hide_card_prompt_basic, hide_card_prompt_equip } = lib.config
  const type = get.type(card)
  if (!show_card_prompt || (type === 'basic' && hide_card_prompt_basic) || (type === 'equip' && hide_card_prompt_equip)) return
  const short = getShortNameId(card.name)
  player.popup(short in lib.translate ? short : card.name, 'metal')
}

/** Returns fire or thunder: the only natures with their own colour and voice. */
const getVisibleNature = ({ nature }: CardLike): string | undefined => (nature === 'fire' || nature === 'thunder' ? nature : undefined)

const playCardVoice = ({ player, card, skill, audio }: GameEvent): void => {
  if (audio === false || (skill && hasVoice(skill))) return
  const nature = getVisibleNature(card)
  playSound(...getCardVoice(player, card, card.name === 'sha' && nature ? 'sha_' + nature : undefined))
}

const isNullification = ({ name }: CardLike): boolean => name === 'wuxie' || name === 'youdishenru'

/** Draws lines from the seat that nullifies a trick to the targets of the trick. */
const drawNullificationLines = (event: GameEvent): void => {
  const { player, card } = event
  const { source, source2, sourcex, sourcex2, _trigger: nullified } = event.getParent()
  if (!source) return
  let seats: Player[] = [sourcex ?? source2 ?? source].flat()
  const hasGuoTag = get.mode() === 'guozhan' && get.itemtype(card) === 'card' && (card as Card).hasTag('guo')
  // 无懈可击·国 protects a whole kingdom, but no other careerists or hidden seats.
  if (hasGuoTag && !['ye', 'unknown'].includes(seats[0].identity))
    seats.addArray((nullified?.targets ?? []).filter((seat) => seat.identity === seats[0].identity))
  if (seats.length === 1 && seats[0] === player && sourcex2) seats = [sourcex2].flat()
  if (nullified?.name === 'jiedao') seats.length = 1
  player.line(seats, 'green')
}

const drawTargetLines = ({ player, card, targets, addedTarget, addedTargets }: GameEvent): void => {
  const colour = getVisibleNature(card)
  if (addedTarget) player.line2(targets.concat(addedTargets!), colour)
  else drawLines(player, targets, lib.card[card.name], colour)
}

export const announceUse = (event: GameEvent): void => {
  const { player, card, cards } = event
  popupCardName(event)
  playCardVoice(event)
  if (event.animate === false) return
  if (isNullification(card)) drawNullificationLines(event)
  else drawTargetLines(event)
  player.$throw(cards)
  watchFlight(event, cards[0])
}

const writeLogLine = (event: GameEvent): void => {
  const { player, card, cards, targets, addedTargets = [] } = event
  const details: unknown[] = cards.length && get.is.converted(event) ? [cards] : []
  if (addedTargets.length) details.push(details.length ? '，指向' : '指向', addedTargets)
  game.log(player, describeTargets(player, targets) + '使用了', card, ...(details.length ? ['（', ...details, '）'] : []))
}

/** Adds a log line and an entry in the history bar. Equipment gets no log line here, because equipping it writes one. */
export const logUse = (event: GameEvent): void => {
  const { player, card, cards, targets } = event
  if (get.type(card) !== 'equip') writeLogLine(event)
  if (lib.card[card.name].logv !== false)
    game.logv(player, [card, cards], card.name === 'wuxie' ? event.getParent()._trigger?.card : targets)
}

declare global {
  interface GameEvent {
    /** When a player is asked to nullify a trick: the targets of this trick. */
    source2?: any
    /** In `_wuxie`: the target of the trick, or an array of targets. */
    sourcex?: any
    /** In `_wuxie`: the user of the trick. */
    sourcex2?: any
  }
}
