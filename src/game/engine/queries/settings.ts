/** The running mode, its options, and the speed and clock of the game. */
import { define } from '../../base/define.ts'

const SPEED_FACTORS: Record<string, number> = { vslow: 2.5, slow: 1.5, fast: 0.7, vfast: 0.4, vvfast: 0.2 }
const DIFFICULTY_LEVELS: Record<string, number> = { easy: 1, normal: 2, hard: 3 }

const queries = {
  /** Returns an option of a mode. Default: the selected mode. */
  config<Option extends ModeOption>(key: Option, mode: string = lib.config.mode): ModeSettings[Option] {
    return lib.config.mode_config[mode]?.[key]
  },
  /** Returns the running mode. Online, this is the mode of the room. */
  mode(): string {
    return _status.connectMode ? lib.configOL.mode : lib.config.mode
  },
  /** Whether this page was loaded for a replay, even if the replay has not started yet. */
  replaying(): boolean {
    return !!_status.video || !!_status.playback || localStorage.getItem(lib.configprefix + 'playback') !== null
  },
  playerNumber(): number {
    return Number.parseInt(String(_status.brawl?.playerNumber || get.config('player_number'))) || 2
  },
  difficulty(): number {
    return DIFFICULTY_LEVELS[get.config('difficulty')] ?? 1
  },
  /** Multiplies a duration by the factor of the game speed that the player has chosen. `cap` is the maximum result. */
  delayx(count = 1, cap = Infinity): number {
    return Math.min(count * (SPEED_FACTORS[lib.config.game_speed] ?? 1), cap)
  },
  /** Returns the playing time in milliseconds, without the time in which the local player chooses or pauses. */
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
