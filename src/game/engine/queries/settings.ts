/** The running mode, its options, and the game's pace and clock. */
import { define } from '../../base/define.ts'

const SPEEDS: Record<string, number> = { vslow: 2.5, slow: 1.5, fast: 0.7, vfast: 0.4, vvfast: 0.2 }
const DIFFICULTIES: Record<string, number> = { easy: 1, normal: 2, hard: 3 }

const queries = {
  /** An option of a mode, by default of the configured one. */
  config<Option extends ModeOption>(key: Option, mode: string = lib.config.mode): ModeSettings[Option] {
    return lib.config.mode_config[mode]?.[key]
  },
  /** The running mode: online, that of the room. */
  mode(): string {
    return _status.connectMode ? lib.configOL.mode : lib.config.mode
  },
  /** This page was loaded for a replay, whether that has begun or still waits. */
  replaying(): boolean {
    return !!_status.video || !!_status.playback || localStorage.getItem(lib.configprefix + 'playback') !== null
  },
  playerNumber(): number {
    return Number.parseInt(String(_status.brawl?.playerNumber || get.config('player_number'))) || 2
  },
  difficulty(): number {
    return DIFFICULTIES[get.config('difficulty')] ?? 1
  },
  /** A count of pauses at the pace that the player has set, at most the cap. */
  delayx(count = 1, cap = Infinity): number {
    return Math.min(count * (SPEEDS[lib.config.game_speed] ?? 1), cap)
  },
  /** Milliseconds of play: the clock stands while a person chooses or pauses. */
  time(): number {
    const { date, dateDelayed, dateDelaying } = lib.status
    return (dateDelaying ?? Date.now()) - date - dateDelayed
  },
  utc(): number {
    return Date.now()
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
