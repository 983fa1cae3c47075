/** Two turn orders in which a side chooses the unit that acts next. The third order, by seats, is the engine's. */
import { updateTreasures } from './treasures.ts'

declare global {
  interface Game extends Of<typeof turnLoops> {}
}

const listUnitsOfSide = (side: boolean): Player[] => game.players.filter((unit) => unit.side === side)
const hasActed = (unit: Player): boolean => unit.classList.contains('acted')
const listUnitsToAct = (side: boolean): Player[] => listUnitsOfSide(side).filter((unit) => !hasActed(unit))
const isLeader = (unit: Player): boolean => unit === game.friendZhu || unit === game.enemyZhu

const giveTurn = (unit: Player): void => {
  for (const run of lib.onphase) run()
  unit.phase()
}

/** Returns the unit that chooses for a side: `game.me` or, for enemies, `other`. Replaces a dead unit by another one of its side. */
const getChooser = (side: boolean, other?: Player): Player => {
  const chooser = side === game.me.side ? game.me : other
  return chooser?.isAlive() ? chooser : listUnitsOfSide(side).at(-1)!
}

/** Asks a unit to choose units at any distance. Skills do not react to this choice. */
const chooseUnits = (chooser: Player, among: Player[], prompt: string, worth: (unit: Player) => number): GameEvent =>
  Object.assign(chooser.chooseTarget(prompt).quiet(), {
    chessForceAll: true,
    includeOut: true,
    filterTarget: (_card: unknown, _chooser: unknown, unit: Player) => among.includes(unit),
    ai: worth,
  })

/** Asks which unit acts next. If there is only one, stores it in `event.$next` instead. */
const chooseNext = (event: GameEvent, chooser: Player, among: Player[], prompt: string, worth: (unit: Player) => number): void => {
  event.$next = among.length === 1 ? among[0] : undefined
  if (!event.$next) chooseUnits(chooser, among, prompt, worth).forced = true
}

const createAiRating = (luck: number) => (unit: Player) => {
  const matesWithDelayedTricks = listUnitsOfSide(unit.side).filter((mate) => mate !== unit && !isLeader(mate) && mate.countCards('j'))
  const burden = (unit.countCards('j') ? 5 : 0) + (isLeader(unit) ? 0 : 2 * matesWithDelayedTricks.length)
  return (luck < 1 / 3 ? 1 / (unit.hp + 1) : luck < 2 / 3 ? unit.countCards('h') / 5 : 0) - burden
}

/** The turns of three against three. In turn, each side chooses: its leader acts, or its two other units act one after the other. */
const threeAgainstThree: Steps = [
  ({ player }) => {
    player.classList.add('acted')
    giveTurn(player)
  },
  ({ player }) => {
    const mate = !isLeader(player) && listUnitsToAct(player.side).find((unit) => !isLeader(unit))
    if (!mate) return
    mate.classList.add('acted')
    giveTurn(mate)
  },
  ({ event, player }) => {
    const side = [!player.side, player.side].find((each) => listUnitsToAct(each).some((unit) => !unit.isOut()))
    if (side !== undefined) {
      const among = listUnitsToAct(side)
      const present = among.filter((unit) => !unit.isOut())
      return chooseNext(
        event,
        getChooser(side, game.enemyZhu),
        present.length > 1 ? among : present,
        '选择行动的角色',
        createAiRating(Math.random()),
      )
    }
    // If all units are temporarily out of the game, turns must go on, because units return after some rounds.
    const present = game.filterPlayer()
    for (const unit of present.length ? present : game.players) unit.classList.remove('acted')
    delete _status.roundStart
    game.delay()
    if (present.length) event.redo()
    else event.$next = game.players[0]
  },
  ({ event, result }) => {
    event.player = event.$next ?? result.targets[0]
    event.goto(0)
  },
]

/** Lets all units of a side act again. If the other side has more units, it may draw cards. */
const beginCycle = (side: boolean): GameEvent | void => {
  const [own, others] = [listUnitsOfSide(side), listUnitsOfSide(!side)]
  for (const unit of own) unit.classList.remove('acted')
  if ((_status.roundStart as Player | undefined)?.side === side) delete _status.roundStart
  const surplus = others.length - own.length
  if (surplus <= 0) return game.delay()
  const prompt = surplus === 1 ? '选择一个已方角色摸一张牌' : `选择至多${get.cnNumber(surplus)}个已方角色各摸一张牌`
  const choice = chooseUnits(getChooser(!side, others[0]), others, prompt, (unit) => Math.max(1, 10 - unit.countCards('h')))
  choice.selectTarget = [1, surplus]
  return choice
}

/** After each turn, the other side chooses its next unit. Until then, `player` is any unit of that side. */
const designatedOrder: Steps = [
  ({ event, player }) => {
    event.$catchUp = !listUnitsToAct(player.side).some((unit) => !unit.isOut()) && beginCycle(player.side)
  },
  ({ event, result }) => {
    if (event.$catchUp && result.bool) game.asyncDraw(result.targets)
  },
  ({ event, player }) => {
    const among = listUnitsToAct(player.side)
    const rateUnit = (unit: Player): number => -unit.countCards('j') || Math.max(0, 10 - unit.hp)
    if (among.length) return chooseNext(event, getChooser(player.side, player), among, '选择下一个行动的角色', rateUnit)
    event.player = listUnitsOfSide(!player.side)[0]
    event.goto(0)
  },
  ({ event, result }) => {
    event.player = event.$next ?? result.targets[0]
    giveTurn(event.player)
  },
  ({ event, player }) => {
    player.classList.add('acted')
    event.player = listUnitsOfSide(!player.side)[0] ?? player
    updateTreasures()
    event.goto(0)
  },
]

const turnLoops = {
  phaseLoopThree(first: Player): void {
    game.createEvent('phaseLoop').setContent(threeAgainstThree).player = first
  },
  phaseLoopOrdered(first: Player): void {
    game.createEvent('phaseLoop').setContent(designatedOrder).player = first
  },
}

export default { game: turnLoops } satisfies Partial<ModeModule>
