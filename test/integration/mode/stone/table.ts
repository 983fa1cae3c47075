import { showCounters } from '../../../../src/mode/stone/counters.ts'
import { showRageBars } from '../../../../src/mode/stone/rage.ts'
import { play, sit } from '../../../page.ts'

/** Starts a duel in the turn of the local player's leader, who has six action points. The minions are face up and have no cards. */
export const startDuel = (
  career: Career,
  ours: string[] = [],
  theirs: string[] = [],
): { me: Player; foe: Player; mine: Player[]; foes: Player[] } => {
  _status.mode = 'deck'
  game.initStone()
  game.finishCards()
  const [me, foe] = sit(['zhangfei'], ['zhangfei'])
  game.enemy = foe
  Object.assign(_status, { mylist: [], enemylist: [], deck: [], currentPhase: me })
  showCounters()
  showRageBars()
  Object.assign(me, { side: true, actcount: 6 })
  foe.side = false
  get.deck(me, 'random:' + career)
  get.deck(foe, 'random:mage')
  ui.cardPile.append(...Array.from({ length: 40 }, () => ui.create.card().init(['club', 2, 'jiedao'])))
  const seatAll = (leader: Player, names: string[]): Player[] =>
    names.map((name) => {
      const minion = leader.seatFellow('stone_' + name)
      minion.lieDown(false)
      ui.cardPile.append(...minion.getCards('h'))
      return minion
    })
  return { me, foe, mine: seatAll(me, ours), foes: seatAll(foe, theirs) }
}

/** The local player's leader uses a new card of this name. */
export const useNewCard = (name: string, ...targets: Player[]): void => play(() => game.me.useCard(game.createCard(name), targets))

export const listMinions = (leader: Player): (string | undefined)[] =>
  leader.actcharacterlist!.map((seat) => seat?.name.slice('stone_'.length))
