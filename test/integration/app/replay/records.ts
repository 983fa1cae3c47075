import { clock } from '../../../harness.ts'
import { clearTable } from '../../../table.ts'

/** Plays these records to the end, with additional handlers for the test. */
export const playRecords = (records: Partial<ReplayRecord>[], handlers: Game['videoContent'] = {}): void => {
  clearTable()
  Object.assign(game.videoContent, handlers)
  game.playVideoContent(records as Lib['video'])
  while (!_status.over) clock.tick()
}

/** Returns the first record of an identity game with this number of seats. */
export const createOpeningRecord = (count: number): Partial<ReplayRecord> => ({
  type: 'init',
  content: Array.from({ length: count }, () => ({ name: 'caocao', identity: 'zhu' })),
})
