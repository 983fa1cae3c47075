/** A few whole games of every mode that says how it is played, and with every pack. */
import { spawnSync } from 'node:child_process'
import { expect, test } from 'vitest'
import { readPlans } from '../../tools/bench.mjs'
import { foldersOf } from '../../tools/order.mjs'

const LONG = 300_000

const play = (games: number, ...flags: string[]): string => {
  const { stdout, stderr } = spawnSync(process.execPath, ['tools/games.mjs', `${games}`, '--built', ...flags], { encoding: 'utf8' })
  expect(stderr + stdout).toMatch(new RegExp(`^${games} games, 0 errors`, 'm'))
  return stdout
}

const { plans } = await readPlans(foldersOf('mode'))

test.each(Object.keys(plans))('%s: every variant ends, and its replay on the same table', { timeout: LONG }, (folder) => {
  play(Math.max(3, Object.keys(plans[folder].variants ?? {}).length), '--pack', folder, '--replay')
})

test.each(['character', 'card', 'play'].flatMap(foldersOf))('%s: games end', { timeout: LONG }, (folder) => {
  play(3, '--all', '--pack', folder)
})

test('a person who presses at random comes to the end', { timeout: LONG }, () => {
  play(2, '--person', '--seats', '4', '--pack', 'standard')
})

test('a game is the same whichever ones its page has played before', { timeout: LONG }, () => {
  const fingerprintOf = (...flags: string[]): string => /fingerprint \w+/.exec(play(6, '--all', ...flags))![0]
  expect(fingerprintOf('--pages', '1')).toBe(fingerprintOf('--fresh'))
})
