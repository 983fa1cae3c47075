/** The steps from the empty table to the first turn. */
import { showCounters } from './counters.ts'
import { recordCareer } from './decks.ts'
import { showRageBars } from './rage.ts'

const OPENING_HAND_SIZE = 3

export const prepareTable = (): void => {
  game.prepareArena(2)
  for (const seat of game.players) seat.getId().classList.add('noidentity')
  game.enemy = game.me.next
  game.chooseCharacter()
}

const recordOpening = (): void => {
  const leaders = [game.me, game.enemy]
  game.startRecording(leaders.map(({ name, name2, actcount }) => ({ name, name2, count: actcount })))
  leaders.forEach(recordCareer)
}

export const opening: Steps = [
  ({ event }) => {
    showCounters()
    if (get.config('skill_bar')) showRageBars()
    game.me.side = Math.random() < 0.5
    game.enemy.side = !game.me.side
    recordOpening()
    event.trigger('gameStart')
  },
  () => {
    for (const leader of [game.me, game.enemy]) leader.drawDeck(1, false)
    game.gameDraw(game.me, OPENING_HAND_SIZE)
    game.me.chooseBool('是否置换手牌？')
  },
  ({ event, result }) => {
    event.$redraw = result.bool
    if (result.bool) lib.duelVariant.dropHand(game.me)
  },
  ({ event }) => {
    if (event.$redraw) {
      game.me.drawDeck(1, false)
      game.me.directgain(get.topCards(OPENING_HAND_SIZE))
    }
    game.stoneLoop(game.me.side ? game.me : game.enemy)
  },
]

export default {
  game: {
    getVideoName: () => [
      [game.me.name, game.me.name2].flatMap((id) => (id ? get.translation(id) : [])).join('/'),
      `炉石 - ${get.config('battle_number')}人`,
    ],
  },
} satisfies Partial<ModeModule>
