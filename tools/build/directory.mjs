// Prepares a release. Run it in a copy of the built game that is a Git repository: node game/directory.js
// It updates the list of assets, the list of changed files in game/update.js, and the checksums.
// With --sums, it updates only the checksums. Do this after adding `dev` or `node` to game/update.js by hand.
import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { readManifest, UPDATE_MANIFEST, writeAssets, writeChecksums, writeUpdate } from './manifests.mjs'

const listGitFiles = (...args) => execFileSync('git', [...args, '-z'], { encoding: 'utf8' }).split('\0')

const writeLists = () => {
  const { tavrik_update: record } = readManifest('.', UPDATE_MANIFEST)
  if (writeAssets('.', record.version)) console.log('Wrote game/asset.js')

  // Include new files, which Git does not track yet.
  const changed = [...listGitFiles('diff', '--name-only'), ...listGitFiles('ls-files', '--others', '--exclude-standard')]
  const files = changed.filter((path) => /\.(js|css)$/.test(path) && ![UPDATE_MANIFEST, 'game/sums.js'].includes(path) && existsSync(path))
  writeUpdate('.', { ...record, files })
  console.log('Wrote ' + UPDATE_MANIFEST)
}

if (!process.argv.includes('--sums')) writeLists()
writeChecksums('.')
console.log('Wrote game/sums.js')
