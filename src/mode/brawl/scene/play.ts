/** The hooks that turn a game of the identity mode into a scene. */
import { recordSeats } from '../identity.ts'
import { buildScenePile } from './cards.ts'
import { listSeatCharacters, setHitPoints } from './record.ts'
import { setUpSeats } from './seats.ts'

declare global {
  interface GameEvent {
    /** Characters that the local player gets without a choice. */
    chosen?: string[]
    /** The local player's two characters. One of them is "random": the player chooses it. */
    modchosen?: string[]
  }
}

const RESULTS = { win: true, lose: false, tie: '平局' }

/** Returns a function that ends the game at its `times`-th call. */
const createCountdown = (times: number, result: SceneLimit[1]) => (): void => {
  if (!--times) game.over(RESULTS[result])
}

export const sceneHooks: BrawlHooks = {
  submode: 'normal',
  noAddSetting: true,
  identityShown: true,
  orderedPile: true,
  cardPile(rows) {
    return buildScenePile(this.scene!, rows)
  },
  chooseCharacterBefore() {
    setUpSeats(this.scene!)
  },
  chooseCharacterAi(seat, candidates, _lords, others = []) {
    const characters = listSeatCharacters(seat.brawlinfo!)
    if (characters.includes('random')) {
      const offered = [...candidates.slice().randomSort(), ...others].filter((id) => !characters.includes(id))
      const [main, second] = characters.map((id) => (id === 'random' ? offered.shift()! : id))
      for (const id of [main, second]) if (!candidates.remove(id)) others.remove(id)
      seat.init(main, second)
    }
    // Leave the remaining candidates to the next seats.
    others.push(...candidates)
  },
  chooseCharacter() {
    const { me } = game
    const characters = listSeatCharacters(me.brawlinfo!)
    const choiceCount = characters.filter((id) => id === 'random').length
    if (!choiceCount) _status.event.chosen = characters
    else if (choiceCount === 2) this.doubleCharacter = true
    else if (characters.length === 2) {
      this.chooseCharacterStr = characters[0] === 'random' ? '选择主将' : '选择副将'
      _status.event.modchosen = characters
    }
    return me.identity === 'zhu' ? false : 'nozhu'
  },
  gameStart() {
    for (const seat of game.players) {
      for (const part of ['marks', 'name', 'name2']) seat.node[part].show()
      setHitPoints(seat, seat.brawlinfo!)
      // All roles are public, so the AI does not have to guess.
      seat.ai.shown = 1
      seat.update()
    }
    const { turns, washes } = this.scene!
    if (turns) lib.onphase.push(createCountdown(Number(turns[0]) + 1, turns[1]))
    if (washes) lib.onwash.push(createCountdown(Number(washes[0]), washes[1]))
    recordSeats()
  },
}
