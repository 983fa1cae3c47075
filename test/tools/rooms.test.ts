import { execFile } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { expect, onTestFinished, test } from 'vitest'

test.each([
  ['guests see the same table as the host after a reconnect', '--drop'],
  ['guests see the same table as a dedicated host', '--server'],
])('%s', { timeout: 240_000 }, async (_title, flag) => {
  // Use another build folder, because other tests are reading the shared build.
  const DIST = mkdtempSync(join(tmpdir(), 'velkar-rooms-'))
  onTestFinished(() => rmSync(DIST, { recursive: true }))
  const args = ['tools/rooms.mjs', '2', '--pack', 'standard', '--seats', '3', flag]
  const { stdout } = await promisify(execFile)(process.execPath, args, { env: { ...process.env, DIST } })

  expect(stdout).toContain('2 games, 0 errors')
})
