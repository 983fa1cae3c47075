/** The end of a game. */
import { define } from '../define.ts'

const results = {
  /** True when the person at this page has won, false when they lost; a text is shown as it is. */
  over(result?: boolean | string): void {
    if (_status.over) return
    _status.over = true
    for (const run of lib.onover) run(result as boolean)
    game.log(typeof result === 'string' ? result : result === undefined ? '战斗结束' : result ? '战斗胜利' : '战斗失败')
  },
}
define(game, results)

type Results = typeof results
declare global {
  interface Game extends Results {}
}
