// Before a release, in a copy of the built game that is under version control: node game/directory.js
// Brings the asset list, the update record's list of changed files, and the sums up to date.
// With --sums only the sums: after `dev` or `node` was added to the record by hand, which would not match its sum otherwise.
import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { readManifest, UPDATE_RECORD, writeAssets, writeChecksums, writeUpdate } from './manifests.mjs'

const git = (...args) => execFileSync('git', [...args, '-z'], { encoding: 'utf8' }).split('\0')

const writeLists = () => {
  const { tavrik_update: record } = readManifest('.', UPDATE_RECORD)
  if (writeAssets('.', record.version)) console.log('Wrote game/asset.js')

  // A new pack is a change too, although version control does not know its file yet.
  const changed = [...git('diff', '--name-only'), ...git('ls-files', '--others', '--exclude-standard')]
  const files = changed.filter((path) => /\.(js|css)$/.test(path) && ![UPDATE_RECORD, 'game/sums.js'].includes(path) && existsSync(path))
  writeUpdate('.', { ...record, files })
  console.log('Wrote ' + UPDATE_RECORD)
}

if (!process.argv.includes('--sums')) writeLists()
writeChecksums('.')
console.log('Wrote game/sums.js')
