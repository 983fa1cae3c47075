/**
 * Creates the pictures, fonts and sounds of the game in the build folder. Files that have not changed come from a cache.
 * README.md lists all files.
 */
import { createHash } from 'node:crypto'
import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, utimesSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { dirname, extname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { Worker } from 'node:worker_threads'
import { build } from 'esbuild'
import { moveAtomic, writeAtomic } from '../build/atomic.mjs'
import { NOTICES, planMedia } from './plan.mjs'

const here = dirname(fileURLToPath(import.meta.url))
const root = join(here, '../..')
/** The code that creates each kind of file. When this code changes, only files of the same kind are created again. */
const ENTRY_POINTS = {
  portrait: 'paint/portrait/index.ts',
  appearances: 'paint/appearances/index.ts',
  card: 'paint/card.ts',
  landscape: 'paint/landscape.ts',
  ornament: 'paint/ornament.ts',
  sound: 'sound/index.ts',
}
export const CACHE = join(root, 'node_modules/.cache/velkar-media')
const MAX_CACHE_AGE_MS = 30 * 24 * 3600 * 1000

const hashTexts = (...texts) =>
  texts
    .reduce((sum, text) => sum.update(text).update('\n'), createHash('sha1'))
    .digest('hex')
    .slice(0, 20)

/**
 * Bundles the code for each kind of file. Comments are removed, so that changing them does not invalidate the cache.
 * @returns {Promise<Record<string, { key: string, file: string }>>}
 */
export async function bundleMediaCode(cache) {
  mkdirSync(cache, { recursive: true })
  const worker = readFileSync(join(here, 'worker.mjs'))
  const { outputFiles } = await build({
    entryPoints: Object.fromEntries(Object.entries(ENTRY_POINTS).map(([kind, file]) => [kind, join(here, file)])),
    outdir: cache,
    bundle: true,
    format: 'esm',
    target: 'es2022',
    minifyWhitespace: true,
    minifySyntax: true,
    write: false,
  })
  const bundles = { font: { key: hashTexts(worker), file: '' } }
  for (const { path, text } of outputFiles) {
    const kind = path.replace(/^.*[\\/]|\.js$/g, '')
    const key = hashTexts(text, worker)
    const file = join(cache, `${key}.mjs`)
    if (!existsSync(file)) writeAtomic(file, text)
    bundles[kind] = { key, file }
  }
  return bundles
}

/** Prints the progress every three seconds. Short builds print nothing. */
function createProgressReporter() {
  let last = Date.now()
  return (share) => {
    if (Date.now() - last < 3000) return
    last = Date.now()
    console.log(`Creating pictures, fonts and sounds. Later builds use a cache: ${Math.floor(share * 100)}%`)
  }
}

/** Runs the jobs in several threads, beginning with the longest ones. */
async function runJobs(jobs, bundles) {
  // Loading fonts is slow, so a single thread draws all pictures with text.
  const [textJobs, otherJobs] = [true, false].map((hasText) => jobs.filter((job) => !!job.hasText === hasText))
  const queue = otherJobs.sort((a, b) => (b.effort ?? 1) - (a.effort ?? 1)).map((job) => [job])
  if (textJobs.length) queue.unshift(textJobs)
  const all = queue.length
  const report = createProgressReporter()
  let finished = 0
  const threads = Math.min(availableParallelism(), Math.ceil(queue.length / 4))
  const runThread = () =>
    new Promise((done, fail) => {
      const thread = new Worker(join(here, 'worker.mjs'), { workerData: bundles })
      const sendNextJob = () => (queue.length ? thread.postMessage(queue.shift()) : thread.terminate().then(done))
      thread.on('message', () => {
        report(++finished / all)
        void sendNextJob()
      })
      thread.on('error', (error) => {
        queue.length = 0
        fail(error)
      })
      void sendNextJob()
    })
  await Promise.all(Array.from({ length: threads }, runThread))
}

/** Deletes old files from the cache, even if they are still used. Creating them again is fast. */
function deleteOldFiles(cache) {
  for (const name of readdirSync(cache)) {
    const age = Date.now() - (statSync(join(cache, name), { throwIfNoEntry: false })?.mtimeMs ?? 0)
    if (age > MAX_CACHE_AGE_MS) rmSync(join(cache, name), { force: true })
  }
}

/** Copies a file, unless the target has the same size and modification time. */
function copyIfChanged(source, target) {
  const { size, mtimeMs } = statSync(source)
  const time = Math.floor(mtimeMs / 1000)
  const existing = statSync(target, { throwIfNoEntry: false })
  if (existing?.size === size && existing.mtimeMs === time * 1000) return
  moveAtomic(target, (temporary) => {
    copyFileSync(source, temporary)
    utimesSync(temporary, time, time)
  })
}

/** Creates the files that are not in the cache, and copies all files to `dist`. Returns the paths of the new files. */
export async function createMediaFiles(plan, { bundles, cache, dist }) {
  const jobs = plan.map((job) => ({
    ...job,
    cachedFile: join(cache, hashTexts(bundles[job.kind].key, JSON.stringify([job.data, job.width, job.height])) + extname(job.path)),
  }))
  const missing = jobs.filter(({ cachedFile }) => !existsSync(cachedFile))
  const uniqueJobs = new Map(missing.map((job) => [job.cachedFile, job]))
  if (missing.length) {
    deleteOldFiles(cache)
    await runJobs([...uniqueJobs.values()], bundles)
  }
  for (const { path, cachedFile } of jobs) copyIfChanged(cachedFile, join(dist, path))
  return missing.map(({ path }) => path)
}

/** @param {{ dist: string, content: import('./plan.mjs').Content }} options */
export const buildMedia = async ({ dist, content }) => {
  const bundles = await bundleMediaCode(CACHE)
  const plan = await planMedia(content, bundles)
  await createMediaFiles(plan, { bundles, cache: CACHE, dist })
  for (const [path, source] of Object.entries(NOTICES)) copyIfChanged(join(root, source), join(dist, path))
}
