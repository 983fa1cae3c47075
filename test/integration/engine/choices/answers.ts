import { play } from '../../../page.ts'

/** Returns the result of a choice that the AI makes. */
export const getResult = (choose: () => GameEvent): Result => {
  let choice: GameEvent
  play(() => {
    choice = choose()
  })
  return choice!.result!
}
