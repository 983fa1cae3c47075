/** For online rooms: ids, the state from which a guest's page creates the table, and the titles and characters of rooms. */
import { define } from '../../base/define.ts'
import { randomInt } from '../../base/random.ts'

const VERSUS_TITLES: Record<string, string> = { '1v1': '单人对决', '2v2': '欢乐成双', '3v3': '血战到底', '4v4': '四人对决' }

const SKILL_FIELDS = ['skills', 'hiddenSkills', 'additionalSkills', 'disabledSkills', 'tempSkills', 'storage', 'judging'] as const

declare global {
  interface SkillState {
    global: string[]
    skillinfo: Record<string, ChooseButton>
    stat?: Statistics
    [playerid: string]: any
  }
  interface Game {
    /** The index of the room in the lobby. */
    roomId?: number
  }
}

const queries = {
  /** Returns a new id: seven random digits and a counter. */
  id(): string {
    return String(randomInt(1000000, 9999999)) + (10 + lib.status.globalId++)
  },
  arenaState(): Record<string, any> {
    const seatStates = Object.entries(lib.playerOL!).map(([id, seat]) => [id, seat.getState()])
    return {
      number: ui.arena.dataset.number,
      players: Object.fromEntries(seatStates),
      mode: _status.mode,
      dying: _status.dying,
      servermode: window.isTavrikServer,
      roomId: game.roomId,
      over: _status.over,
      inpile: lib.inpile,
    }
  },
  /** Returns the skills of all seats. If a seat is given, adds how often it has used each card and skill in this turn. */
  skillState(player?: Player): SkillState {
    const state: SkillState = { global: lib.skill.global, skillinfo: {} }
    for (const id in lib.playerOL) state[id] = Object.fromEntries(SKILL_FIELDS.map((field) => [field, lib.playerOL![id][field]]))
    for (const id in lib.skill) {
      const { chooseButton, enable } = lib.skill[id]
      if (chooseButton && enable) state.skillinfo[id] = chooseButton
    }
    if (player) state.stat = player.getStat()
    return state
  },
  modetrans(config: Record<string, any>, server?: boolean): string | undefined {
    const { mode, versus_mode: sides, identity_mode: roles, number } = config
    if (mode === 'versus') return VERSUS_TITLES[sides]
    if (mode === 'identity' && roles === 'zhong') return '忠胆英杰'
    return server ? get.translation(mode) + '模式' : get.cnNumber(Number.parseInt(number)) + '人' + get.translation(mode)
  },
  /** Returns the characters that a room offers, except for those that `exclude` matches. */
  charactersOL(exclude?: (id: string) => unknown): string[] {
    const pool: Record<string, CharacterEntry> = {}
    for (const pack of lib.configOL.characterPack)
      for (const id in lib.characterPack[pack])
        if (!exclude?.(id) && !lib.connectBanned.includes(id) && lib.character[id]) pool[id] = lib.characterPack[pack][id]
    return Object.keys(pool).filter((id) => !lib.filter.characterDisabled(id, pool))
  },
  /** Removes the default port from the address of a server. */
  trimip(address: string): string {
    return address.replace(/:8080$/, '')
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
