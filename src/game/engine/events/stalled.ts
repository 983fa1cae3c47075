/**
 * Offers to continue if an extension pauses the game and does not resume it. The player must decide, because the extension may still be
 * waiting for an answer in its own dialog.
 */
import { findExtension } from '../content/guard.ts'
import { createErrorBox, describeSource, findUse, skipUse } from './errors.ts'

const STALL_TIMEOUT_MS = 30_000
/** How long to wait before asking again, if the player has decided to wait for the extension. */
const EXTENDED_TIMEOUT_MS = 5 * 60_000

let stallTimer: ReturnType<typeof setTimeout> | undefined
let questionBox: HTMLElement | undefined

const askWhetherToContinue = (): void => {
  const { event, paused, paused2, over } = _status
  if (!paused || paused2 || over) return
  const found = findUse(event)
  questionBox = createErrorBox(
    'stalled',
    'status',
    [`${describeSource(undefined, { id: found?.id ?? event.name })}：游戏在等待它结束。如果没有需要你回答的内容，可以跳过它。`],
    {
      继续游戏: () => {
        if (found) skipUse(event, found.use)
        // Dialogs with an id stay open, because the whole table sees them.
        for (const dialog of ui.dialogs.slice()) if (dialog.videoId === undefined) dialog.close()
        game.resume()
      },
      继续等待: () => watchPause(EXTENDED_TIMEOUT_MS),
    },
  )
}

/** Starts the timeout if an extension has paused the game. Called whenever the event loop stops. */
export const watchPause = (timeout = STALL_TIMEOUT_MS): void => {
  clearTimeout(stallTimer)
  questionBox?.remove()
  const { event, paused } = _status
  // A choice is not an event of the extension, so players can take any time to answer.
  if (paused && (event.awaited || findExtension(event.name))) stallTimer = setTimeout(askWhetherToContinue, timeout)
}
