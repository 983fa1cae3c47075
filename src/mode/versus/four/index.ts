/** Four against four: a leader and three loyalists on each side. The leader's death ends the game. */
import { commandSide, leaveDeadSeat } from '../command.ts'
import { beginChoice } from '../offer.ts'
import { cardsFour, fixPile } from '../piles.ts'
import { loseGame, discardAll, listLiving } from '../sides.ts'
import { dealFormation, FORMATIONS } from './formation.ts'
import { showLadderButton, deductStake } from './ladder.ts'
import { choice } from './picks.ts'

/** Deals the opening hands, with an extra card for the last seat. Returns the last two seats, which may replace their hands. */
export const dealHands = (): Player[] => {
  const first = _status.firstAct!
  game.gameDraw(first, (seat) => (seat === first.previous ? 5 : 4))
  return [first.previous, first.previous.previous]
}

/** Rewards or punishes the killer. If a leader has died, ends the game instead. */
export const rewardKill = (dead: Player, source?: Player): void => {
  if (dead.identity === 'zhu') return loseGame(dead)
  if (!source) return
  if (source.side !== dead.side) source.draw(2 + Math.max(0, listLiving(dead.side).length + 1 - listLiving(source.side).length))
  else if (source.identity === 'zhu') discardAll(source)
}

const opening: Steps = [
  ({ event }) => {
    if (dealHands().includes(game.me)) game.me.chooseBool('是否置换手牌？').set('ai', () => false)
    else event.goto(2)
  },
  ({ result }) => {
    if (!result.bool) return
    const { me } = game
    const hand = me.getCards('h')
    game.addVideo('lose', me, [get.cardsInfo(hand), [], []])
    for (const card of hand) card.discard()
    me.directgain(get.topCards(hand.length))
  },
  () => {
    if (_status.ladder) deductStake()
    if (get.config('four_phaseswap')) commandSide()
  },
]

export const four: SubMode = {
  prepare() {
    if (!get.config('enable_all_cards_four')) fixPile(cardsFour)
    game.prepareArena(8)
  },
  choose() {
    for (const seat of game.players) seat.getId()
    game.fixSeats()
    _status.firstAct = game.players.randomGet()
    _status.fouralign = FORMATIONS.slice()
    dealFormation(_status.fouralign.randomRemove())
    game.chooseCharacterFour()
  },
  begin() {
    game.createEvent('opening', false).setContent(opening)
    game.phaseLoop(_status.firstAct!)
  },
  afterDeath(dead, source) {
    rewardKill(dead, source)
    if (_status.over) return
    if (get.config('four_phaseswap')) leaveDeadSeat()
    const { me } = game
    if (me.isAlive() && listLiving(!me.side).length - listLiving(me.side).length >= 2) me.showGiveup()
  },
}

export default {
  game: {
    chooseCharacterFour() {
      if (get.config('ladder')) showLadderButton()
      beginChoice(choice)
    },
  },
} satisfies Partial<ModeModule>
