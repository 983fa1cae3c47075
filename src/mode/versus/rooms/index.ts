/** Online rooms: the host deals sides and characters, and guests follow its state. */
import { dealFormation, FORMATIONS, showRoles } from '../four/formation.ts'
import { rewardKill, dealHands } from '../four/index.ts'
import { countDeath, hasReserve, returnAsReserve, showCounters } from '../reserves.ts'
import { flipCoin, loseGame, listLiving, showSideBadges, showRank } from '../sides.ts'
import { letMateDraw, assignSides } from '../two.ts'
import { countDuelPicks } from './board.ts'
import { listDuelCharacters, draftDuel } from './duel.ts'
import { draftFour, listFourCharacters } from './four.ts'
import { chooseTogether } from './together.ts'

interface RoomFormat {
  /** The characters that are available in the room, and how many are needed. */
  pool(): string[]
  needs(): number
  /** Assigns each seat to a side. */
  deal(): void
  /** Shows the sides on each page. */
  show(): void
  afterDeath(dead: Player, source?: Player): void
}

const replaceDead = (dead: Player): void => {
  countDeath(dead)
  if (hasReserve(dead)) game.replacePlayerOL(dead)
  else loseGame(dead)
}

const alternateSides = (side: boolean): void => game.players.forEach((seat, i) => (seat.side = (i % 2 === 0) === side))

const FORMATS: Record<string, RoomFormat> = {
  '1v1': {
    pool: listDuelCharacters,
    needs: countDuelPicks,
    deal() {
      // The seat that drafts first is on side `true` and acts second.
      alternateSides(flipCoin())
      for (const seat of game.players) seat.identity = 'zhu'
      _status.firstAct = listLiving(false)[0]
    },
    show: () => [...game.players, ...game.dead].forEach(showRank),
    afterDeath: replaceDead,
  },
  '2v2': {
    pool: () => get.charactersOL(),
    needs: () => 4,
    deal: () => assignSides(_status.firstAct!, flipCoin()),
    show: showSideBadges,
    afterDeath: letMateDraw,
  },
  '3v3': {
    pool: () => get.charactersOL(),
    needs: () => 12,
    deal: () => alternateSides(flipCoin()),
    show: showSideBadges,
    afterDeath: replaceDead,
  },
  '4v4': {
    pool: listFourCharacters,
    needs: () => 8,
    deal: () => dealFormation(FORMATIONS.randomGet()),
    show: showRoles,
    afterDeath(dead, source) {
      rewardKill(dead, source)
      for (const [last, ...others] of [true, false].map(listLiving)) if (!_status.over && !others.length) last?.showGiveup()
    },
  },
}

const getFormat = (): RoomFormat => FORMATS[lib.configOL.versus_mode]

export const rooms: SubMode = {
  prepare: () =>
    game.waitForPlayer(() => {
      lib.configOL.number = 2 * Number.parseInt(lib.configOL.versus_mode)
    }),
  choose() {
    const isDuel = lib.configOL.versus_mode === '1v1'
    if (isDuel) lib.card.list = lib.card.list.filter(([, , name]) => name !== 'shengdong')
    game.randomMapOL(isDuel ? 'hidden' : undefined)
  },
  begin() {
    const first = _status.firstAct!
    if (_status.mode === '4v4') game.replaceHandcards(dealHands())
    else {
      _status.first_less = true
      game.gameDraw(first)
      if (_status.mode !== '1v1' && lib.configOL.replace_handcard) game.replaceHandcards(first.previous)
    }
    game.phaseLoop(first)
  },
  afterDeath: (dead, source) => getFormat().afterDeath(dead, source),
}

const beginChoice = (steps: Steps): void => {
  game.createEvent('chooseCharacterOL', false).setContent(steps).list = getFormat().pool()
}

/** The remaining and the dead characters of a side. */
type ReserveState = [waiting: string[], fallen: string[]]

interface RoomState {
  seats: Record<string, { side: boolean; identity: string }>
  /** The reserves of both sides, with the keys "true" and "false". */
  benches?: Record<string, ReserveState>
}

const describeSwitch = (on: unknown): string => (on ? '开启' : '关闭')

export default {
  game: {
    refuseRoom() {
      const [left, needed] = [getFormat().pool().length, getFormat().needs()]
      return left < needed ? `可选武将不足：需要${needed}名，房间的武将包中只有${left}名。请开启更多武将包或减少禁将。` : undefined
    },
    chooseCharacterOL() {
      _status.firstAct = game.players.randomGet()
      getFormat().deal()
      // A dedicated host has no side, so it takes the side of the first seat.
      game.me.side ??= game.players[0].side
      getFormat().show()
      game.syncState()
      game[`chooseCharacterOL${Number.parseInt(lib.configOL.versus_mode) as 1 | 2 | 3 | 4}`]()
    },
    chooseCharacterOL1: () => beginChoice(draftDuel),
    chooseCharacterOL2: () => beginChoice(chooseTogether('选择角色', 7, 1)),
    chooseCharacterOL3: () => beginChoice(chooseTogether('选择出场和备用武将', 5, 2)),
    chooseCharacterOL4: () => beginChoice(draftFour),
    replacePlayerOL(dead) {
      game.createEvent('replacePlayer').setContent('replacePlayerOL').source = dead
    },
    getState(): RoomState {
      const { friend, enemy, friendDied, enemyDied } = _status
      const { side: ours } = game.me
      return {
        seats: Object.fromEntries([...game.players, ...game.dead].map(({ playerid, side, identity }) => [playerid, { side, identity }])),
        benches: friend && { [ours]: [friend, friendDied!], [String(!ours)]: [enemy!, enemyDied!] },
      }
    },
    updateState({ seats, benches }: RoomState) {
      for (const [id, { side, identity }] of Object.entries(seats)) Object.assign(lib.playerOL?.[id] ?? {}, { side, identity })
      getFormat().show()
      if (!benches) return
      const { side: ours } = game.me
      ;[_status.friend, _status.friendDied] = benches[ours]
      ;[_status.enemy, _status.enemyDied] = benches[String(!ours)]
      showCounters()
    },
    // Returns `undefined` for a draw.
    checkOnlineResult: (seat) => (_status.beaten && seat.side !== _status.beaten.side)!,
    getRoomInfo(panel) {
      const { configOL: room } = lib
      const lines: string[] = []
      if (room.versus_mode === '1v1') lines.push(`侯选人数：${room.choice_num}人`, `替补人数：${room.replace_number}人`)
      else if (room.versus_mode !== '4v4') lines.push('四号位换牌：' + describeSwitch(room.replace_handcard))
      lines.push(
        `出牌时限：${room.choose_timeout}秒`,
        '屏蔽弱将：' + describeSwitch(room.ban_weak),
        '屏蔽强将：' + describeSwitch(room.ban_strong),
      )
      if (room.banned.length) lines.push('禁用武将：' + get.translation(room.banned))
      if (room.bannedcards.length) lines.push('禁用卡牌：' + get.translation(room.bannedcards))
      for (const line of lines) panel.add(`<div class="text chat">${get.escapeHtml(line)}</div>`)
    },
  },
  element: { content: { replacePlayerOL: returnAsReserve((dead) => dead) } },
} satisfies Partial<ModeModule>
