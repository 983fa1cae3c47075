import { clock } from '../../../harness.ts'
import { clearTable } from '../../../table.ts'

/** Plays these records to their end, some with handlers of the test's own. */
export const watch = (records: Partial<ReplayRecord>[], handlers: Game['videoContent'] = {}): void => {
  clearTable()
  Object.assign(game.videoContent, handlers)
  game.playVideoContent(records as Lib['video'])
  while (!_status.over) clock.tick()
}

/** The opening of a role game with so many seats. */
export const seats = (count: number): Partial<ReplayRecord> => ({
  type: 'init',
  content: Array.from({ length: count }, () => ({ name: 'caocao', identity: 'zhu' })),
})
