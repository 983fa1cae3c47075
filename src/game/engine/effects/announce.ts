/** Announces the use of a card: name, voice, lines to the targets, thrown cards and log. */
import { memoize } from '../../base/memoize.ts'
import { watchFlight } from './flight.ts'
import { cardVoice, playSound } from './sounds.ts'
import { describeTargets, drawLines } from './targets.ts'

const shortIdOf = memoize((name) => name + '_pop')

/** Pops up the skill that made the card, or the card's own name. */
const popName = ({ player, card, skill }: GameEvent): void => {
  if (skill) {
    const { log, popname } = lib.skill[skill]
    if (log !== false) player.logSkill(skill)
    if (popname) player.popup({ name: card.name, nature: card.nature }, 'metal')
    return
  }
  const { show_card_prompt, hide_card_prompt_basic, hide_card_prompt_equip } = lib.config
  const type = get.type(card)
  if (!show_card_prompt || (type === 'basic' && hide_card_prompt_basic) || (type === 'equip' && hide_card_prompt_equip)) return
  const short = shortIdOf(card.name)
  player.popup(short in lib.translate ? short : card.name, 'metal')
}

/** Only fire and thunder have a colour and a voice of their own. */
const burningNature = ({ nature }: CardLike): string | undefined => (nature === 'fire' || nature === 'thunder' ? nature : undefined)

const speak = ({ player, card, skill, audio }: GameEvent): void => {
  if (audio === false || (skill && lib.skill[skill].audio)) return
  const nature = burningNature(card)
  playSound(...cardVoice(player, card, card.name === 'sha' && nature ? 'sha_' + nature : undefined))
}

const answersTrick = ({ name }: CardLike): boolean => name === 'wuxie' || name === 'youdishenru'

/** Draws the lines of a nullification to the seats that the trick would hit. */
const drawNullificationLines = (event: GameEvent): void => {
  const { player, card } = event
  const { source, source2, sourcex, sourcex2, _trigger: nullified } = event.getParent()
  if (!source) return
  let seats: Player[] = [sourcex ?? source2 ?? source].flat()
  if (get.mode() === 'guozhan' && get.itemtype(card) === 'card' && (card as Card).hasTag('guo'))
    seats.addArray((nullified?.targets ?? []).filter((seat) => seat.identity === seats[0].identity))
  if (seats.length === 1 && seats[0] === player && sourcex2) seats = [sourcex2].flat()
  if (nullified?.name === 'jiedao') seats.length = 1
  player.line(seats, 'green')
}

const pointAtTargets = ({ player, card, targets, addedTarget, addedTargets }: GameEvent): void => {
  const colour = burningNature(card)
  if (addedTarget) player.line2(targets.concat(addedTargets!), colour)
  else drawLines(player, targets, lib.card[card.name], colour)
}

export const announceUse = (event: GameEvent): void => {
  const { player, card, cards } = event
  popName(event)
  speak(event)
  if (event.animate === false) return
  if (answersTrick(card)) drawNullificationLines(event)
  else pointAtTargets(event)
  player.$throw(cards)
  watchFlight(event, cards[0])
}

const logLine = (event: GameEvent): void => {
  const { player, card, cards, targets, addedTargets = [] } = event
  const details: unknown[] = cards.length && get.is.converted(event) ? [cards] : []
  if (addedTargets.length) details.push(details.length ? '，指向' : '指向', addedTargets)
  game.log(player, describeTargets(player, targets) + '使用了', card, ...(details.length ? ['（', ...details, '）'] : []))
}

/** Adds the log line and the entry in the history bar. Equipment is logged when it is put on. */
export const logUse = (event: GameEvent): void => {
  const { player, card, cards, targets } = event
  if (get.type(card) !== 'equip') logLine(event)
  if (lib.card[card.name].logv !== false)
    game.logv(player, [card, cards], card.name === 'wuxie' ? event.getParent()._trigger?.card : targets)
}

declare global {
  interface GameEvent {
    /** For the lines of a nullification: the trick's target, all its targets, and its user. */
    source2?: any
    sourcex?: any
    sourcex2?: any
  }
}
