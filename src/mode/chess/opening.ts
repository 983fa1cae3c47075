/** Sets up the board for a battle: its size, obstacles, units and leaders. The first entry of a replay contains this setup. */
import { getCell, listFreeCells } from './board/cells.ts'
import { createUnit } from './board/units.ts'
import { getRule } from './rules.ts'

declare global {
  interface Game {
    /** The deputies, who take over when a leader dies. */
    friendViceZhu?: Player
    enemyViceZhu?: Player
  }
  interface Player {
    /** The character at the start of the battle. Skills may change `name` later. */
    fieldedAs?: string
  }
  interface Status {
    /** The number of units with which each side began. */
    friendCount: number
    enemyCount: number
  }
}

interface StartingUnit {
  name: string
  identity: string
  position: number
  side: boolean
  /** Whether the unit is the ruler of the campaign. */
  lord?: boolean
  /** Whether the local player controls this unit when the battle begins. */
  me?: boolean
}

/** The `game` properties for each side's leader and deputy, and their badges. */
export const RANKS = {
  friend: { leader: 'friendZhu', deputy: 'friendViceZhu', badges: '将仕' },
  enemy: { leader: 'enemyZhu', deputy: 'enemyViceZhu', badges: '帅士' },
} as const

export const showRank = (unit: Player, badge: string): void => {
  unit.node.identity.firstElementChild!.textContent = badge
  game.addVideo('identityText', unit, badge)
}

export const getBoardSize = (unitCount: number): XY => {
  const half = Math.round(unitCount / 2)
  const rows = half ? Math.min(8, 4 + Math.floor(half / 2)) : 8
  return [Math.round(rows * 1.5) + Number(half === 1), rows]
}

const buildBoard = (unitCount: number): void => {
  ;[ui.chesswidth, ui.chessheight] = getBoardSize(unitCount)
  game.initChess()
}

const placeUnits = (startingUnits: StartingUnit[]): void => {
  for (const { name, identity, position, side, lord, me } of startingUnits) {
    const unit = createUnit(identity !== 'friend', side, position)
    unit.init(name)
    unit.fieldedAs = name
    if (me) game.modeSwapPlayer!(unit)
    if (!lord) continue
    _status.lord = name
    for (const skill of ['tongshuai', 'leader_zhaoxiang']) unit.addSkill(skill)
  }
}

const appointLeaders = (deputies: boolean): void => {
  for (const [identity, { leader, deputy }] of Object.entries(RANKS)) {
    const [first, second] = game.players.filter((unit) => unit.identity === identity)
    game[leader] = first
    first.maxHp++
    first.hp++
    if (deputies) game[deputy] = second
  }
}

/** In the arena, tired units have one hit point less, and every unit can call reinforcements. */
const enterArena = (): void => {
  for (const unit of game.players.filter(({ identity }) => identity === 'friend')) {
    if (game.data.arena!.acted.includes(unit.name) && unit.hp > 1) unit.hp--
    unit.addSkill('arenaAdd')
  }
}

const recordOpening = (): void => {
  const startingUnits = game.players.toSorted(lib.sort.position).map((unit): StartingUnit => {
    const { name, identity, side } = unit
    return { name, identity, side, position: getCell(unit), lord: identity === 'friend' && name === _status.lord, me: unit === game.me }
  })
  game.startRecording(startingUnits)
  for (const { leader, deputy, badges } of Object.values(RANKS))
    [game[leader], game[deputy]].forEach((unit, i) => unit && showRank(unit, badges[i]))
  game.addVideo(
    'initobs',
    null,
    game.obstacles.map(({ dataset }) => dataset.position),
  )
  for (const unit of game.players) unit.update()
}

/** Sets up the battle between `mylist` and `enemylist`. Returns the unit that begins. */
export const layBoard = (): Player => {
  const { mode, mylist, enemylist, lord, vsboss } = _status
  const side = mode === 'three' ? !_status.color : mode === 'leader' || Math.random() < 0.5
  Object.assign(_status, { friendCount: mylist.length, enemyCount: enemylist.length })
  buildBoard(mylist.length + enemylist.length)
  const cells = listFreeCells().randomSort()
  for (const cell of cells.splice(0, Math.floor(cells.length * (Number(get.config('chess_obstacle')) || 0))))
    game.addObstacle(String(cell), false)
  placeUnits([
    ...mylist.map((name, i) => ({ name, identity: 'friend', side, position: cells.pop()!, lord: name === lord, me: !i })),
    ...enemylist.map((name) => ({ name, identity: 'enemy', side: !side, position: cells.pop()! })),
  ])
  if (_status.enterArena) enterArena()
  if (mode === 'three') appointLeaders(true)
  else if (mode === 'combat' && getRule('zhu') && !vsboss && game.players.length > 2) appointLeaders(getRule('main_zhu'))
  game.arrangePlayers()
  recordOpening()
  const first = lord ? game.me : game.players.find((unit) => unit.side)!
  game.setChessInfo(first)
  return first
}

export default {
  game: {
    replayOpening(startingUnits: StartingUnit[]) {
      buildBoard(startingUnits.length)
      placeUnits(startingUnits)
      game.arrangePlayers()
      game.setChessInfo()
    },
    getVideoName: () => [
      get.translation(game.me.name),
      `战棋${get.translation(_status.mode)} - ${_status.friendCount}v${_status.enemyCount}`,
    ],
  },
  translate: { combat: '对阵', three: '三', leader: '君主' },
} satisfies Partial<ModeModule>
