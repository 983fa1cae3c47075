import { play } from '../../../page.ts'

/** What a choice answers when nobody at this page is asked. */
export const resultOf = (choose: () => GameEvent): Result => {
  let choice: GameEvent
  play(() => {
    choice = choose()
  })
  return choice!.result!
}
