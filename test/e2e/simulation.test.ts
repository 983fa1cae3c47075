/** Simulates whole games in most modes and with every pack. */
import { execFile } from 'node:child_process'
import { expect, test } from 'vitest'
import { readPlans } from '../../tools/run/simulation.mjs'
import { listPackFolders } from '../../tools/run/flags.mjs'

const TIMEOUT = 300_000

const simulateGames = async (games: number, ...flags: string[]): Promise<string> => {
  const output = await new Promise<string>((resolve) =>
    execFile(process.execPath, ['tools/games.mjs', `${games}`, '--built', ...flags], (_error, stdout, stderr) => resolve(stderr + stdout)),
  )
  expect(output).toMatch(new RegExp(`^${games} games, 0 errors`, 'm'))
  return output
}

const { plans } = await readPlans(listPackFolders('mode'))

test.concurrent.each(Object.keys(plans))(
  '%s causes no errors in simulated games or their replays',
  { timeout: TIMEOUT },
  async (folder) => {
    await simulateGames(Math.max(3, Object.keys(plans[folder].variants ?? {}).length), '--pack', folder, '--replay', '--pages', '1')
  },
)

test.concurrent.each(['character', 'card', 'play'].flatMap(listPackFolders))(
  'the pack %s causes no errors in simulated games',
  { timeout: TIMEOUT },
  async (folder) => {
    await simulateGames(3, '--all', '--pack', folder, '--pages', '1')
  },
)

test('a player who presses random controls finishes the game', { timeout: TIMEOUT }, async () => {
  await simulateGames(2, '--person', '--seats', '4', '--pack', 'standard')
})

test('simulated games have the same results in one shared page as in new pages', { timeout: TIMEOUT }, async () => {
  const readFingerprint = async (...flags: string[]): Promise<string> =>
    /fingerprint \w+/.exec(await simulateGames(6, '--all', ...flags))![0]
  expect(await readFingerprint('--pages', '1')).toBe(await readFingerprint('--fresh'))
})
