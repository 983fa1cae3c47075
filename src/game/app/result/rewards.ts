/** The rewards for a game: coins, and points on the ladder. */

declare global {
  interface Status {
    /** Whether the player has bet on winning this game. */
    betWin?: boolean
    /** The factor by which the coins for this game are multiplied. */
    coinCoeff?: number
    /** Returns additional coins. Defined by some boss fights. */
    additionalReward?(): number
    /** Whether this game counts for the ladder. */
    ladder?: boolean
    /** How well the local player has played in this game. */
    ladder_mmr?: number
    /** Whether ladder points were deducted at the start of this game. They are returned at its end. */
    ladder_tmp?: boolean
  }
  interface Ui {
    ladder?: HTMLElement
  }
  interface Game {
    getLadderName?(score: number): string
  }
}

const BET_COINS = 10

/** The base number of coins for a victory, by mode. */
const VICTORY_COINS: Record<string, () => number> = {
  identity: () => {
    const isHelped = get.config('enhance_zhu')
    const lords = isHelped ? 10 : 20
    const shares: Record<string, number> = { zhu: lords, zhong: lords, mingzhong: lords, fan: isHelped ? 16 : 8, nei: 40 }
    return ((shares[game.me.identity] ?? 0) * get.population()) / 8
  },
  guozhan: () => {
    const { identity } = game.me
    return (identity === 'ye' ? 8 : 5 / get.totalPopulation(identity)) * get.population()
  },
  versus: () => {
    const { friend } = _status as Status & { friend?: unknown[] }
    return friend ? 5 * (game.players.length + friend.length) : 0
  },
}

const calculateCoins = (won: boolean): number => {
  const mode = lib.config.mode
  if (mode === 'chess' && _status.mode === 'combat' && get.config('additional_player')) return 2
  return won ? (VICTORY_COINS[mode]?.() ?? 10) : 10
}

export const addCoinReward = (dialog: Dialog, won: boolean): void => {
  const hasBet = won && !!_status.betWin
  const factor = 0.8 + Math.random() * 0.4
  let coins = _status.coin! + calculateCoins(won) * factor
  if (won) coins += 20 + (hasBet ? BET_COINS : 0) + (_status.additionalReward?.() ?? 0)
  coins = _status.coin = Math.ceil(coins * (_status.coinCoeff || 1))
  dialog.addText(`获得${coins}金${hasBet ? `<br>（下注赢得${BET_COINS}金）` : ''}`)
  if (hasBet) game.changeCoin?.(2 * BET_COINS)
  game.changeCoin?.(coins)
}

const clamp = (min: number, value: number, max: number): number => Math.max(min, Math.min(value, max))

/** Returns the ladder points for a defeat, a negative number. Players with a low score lose fewer points. */
const calculateDefeatPoints = (score: number, points: number): number => {
  if (score < 900) return Math.round(points / 4)
  if (score < 1400) return Math.round(points / 2)
  if (score < 2000) return Math.round(points / 1.5)
  return score > 2500 ? Math.round(points * 1.5) : points
}

export const addLadderPoints = (dialog: Dialog, won: boolean): void => {
  const ladder: { current: number; top: number } = lib.storage.ladder
  const played = _status.ladder_mmr! + 10 - 2 * get.rank(game.me.name, true)
  const points = won
    ? clamp(10, 20 + Math.round(played), 40)
    : calculateDefeatPoints(ladder.current, clamp(-35, -30 + Math.round(played / 2), -20))
  dialog.addText(won ? `获得 ${points} 积分` : `失去 ${-points} 积分`)
  const gain = points + (_status.ladder_tmp ? 40 : 0)
  delete _status.ladder_tmp
  void game.changeSaved('ladder', ladder, (stored) => {
    stored.current += gain
    stored.top = Math.max(stored.top, stored.current)
  })
  if (ui.ladder && game.getLadderName) ui.ladder.innerHTML = game.getLadderName(lib.storage.ladder.current)
}
