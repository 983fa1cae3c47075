/**
 * Draws, cuts and plays every picture, font and sound of the game into the shipped folder. What did not change since
 * the last time comes from a cache. README.md lists the files that come out.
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
/** What draws each kind of file. A change redraws only the kinds that use the changed code; the casting draws nothing itself. */
const ARTS = {
  portrait: 'paint/portrait/index.ts',
  casting: 'paint/casting/index.ts',
  card: 'paint/card.ts',
  landscape: 'paint/landscape.ts',
  ornament: 'paint/ornament.ts',
  sound: 'sound/index.ts',
}
export const CACHE = join(root, 'node_modules/.cache/velkar-media')
const DAY = 24 * 3600 * 1000

const hash = (...texts) =>
  texts
    .reduce((sum, text) => sum.update(text).update('\n'), createHash('sha1'))
    .digest('hex')
    .slice(0, 20)

/**
 * Bundles the drawing code without its comments, so that only what it does counts as a change.
 * @returns {Promise<Record<string, { key: string, file: string }>>}
 */
export async function compileArts(cache) {
  mkdirSync(cache, { recursive: true })
  const worker = readFileSync(join(here, 'worker.mjs'))
  const { outputFiles } = await build({
    entryPoints: Object.fromEntries(Object.entries(ARTS).map(([art, file]) => [art, join(here, file)])),
    outdir: cache,
    bundle: true,
    format: 'esm',
    target: 'es2022',
    minifyWhitespace: true,
    minifySyntax: true,
    write: false,
  })
  const arts = { font: { key: hash(worker), file: '' } }
  for (const { path, text } of outputFiles) {
    const art = path.replace(/^.*[\\/]|\.js$/g, '')
    const key = hash(text, worker)
    const file = join(cache, `${key}.mjs`)
    if (!existsSync(file)) writeAtomic(file, text)
    arts[art] = { key, file }
  }
  return arts
}

/** Says how far the work is, every few seconds: a build that has little to draw stays silent. */
function reporter() {
  let last = Date.now()
  return (share) => {
    if (Date.now() - last < 3000) return
    last = Date.now()
    console.log(`Drawing the pictures, which takes so long only once: ${Math.floor(share * 100)}%`)
  }
}

/** Shares the work among threads, which ask for more as they finish; the longest work begins first. */
async function make(jobs, arts) {
  // Loading the fonts takes longer than writing with them, so one thread does all of that.
  const [writing, plain] = [true, false].map((writes) => jobs.filter((job) => !!job.writes === writes))
  const queue = plain.sort((a, b) => (b.effort ?? 1) - (a.effort ?? 1)).map((job) => [job])
  if (writing.length) queue.unshift(writing)
  const all = queue.length
  const report = reporter()
  let finished = 0
  const threads = Math.min(availableParallelism(), Math.ceil(queue.length / 4))
  const work = () =>
    new Promise((done, fail) => {
      const thread = new Worker(join(here, 'worker.mjs'), { workerData: arts })
      const next = () => (queue.length ? thread.postMessage(queue.shift()) : thread.terminate().then(done))
      thread.on('message', () => {
        report(++finished / all)
        void next()
      })
      thread.on('error', (error) => {
        queue.length = 0
        fail(error)
      })
      void next()
    })
  await Promise.all(Array.from({ length: threads }, work))
}

/** Old versions leave the cache after a month, also those in use: drawing them once more costs little. */
function sweep(cache) {
  for (const name of readdirSync(cache)) {
    const age = Date.now() - (statSync(join(cache, name), { throwIfNoEntry: false })?.mtimeMs ?? 0)
    if (age > 30 * DAY) rmSync(join(cache, name), { force: true })
  }
}

/** Copies a file unless it lies there already; the time of the last change tells. */
function lay(source, target) {
  const { size, mtimeMs } = statSync(source)
  const time = Math.floor(mtimeMs / 1000)
  const there = statSync(target, { throwIfNoEntry: false })
  if (there?.size === size && there.mtimeMs === time * 1000) return
  moveAtomic(target, (draft) => {
    copyFileSync(source, draft)
    utimesSync(draft, time, time)
  })
}

/** Makes the planned files that the cache lacks and lays all of them into `dist`. Gives the paths that were made. */
export async function produce(plan, { arts, cache, dist }) {
  const jobs = plan.map((job) => ({
    ...job,
    kept: join(cache, hash(arts[job.art].key, JSON.stringify([job.entry, job.width, job.height])) + extname(job.path)),
  }))
  const missing = jobs.filter(({ kept }) => !existsSync(kept))
  const different = new Map(missing.map((job) => [job.kept, job]))
  if (missing.length) {
    sweep(cache)
    await make([...different.values()], arts)
  }
  for (const { path, kept } of jobs) lay(kept, join(dist, path))
  return missing.map(({ path }) => path)
}

/**
 * @param {{ dist: string, content: import('./plan.mjs').Content }} order
 * @returns {Promise<{ files: string[], made: string[] }>} all paths in the shipped folder, and those made anew
 */
export const buildMedia = async ({ dist, content }) => {
  const arts = await compileArts(CACHE)
  const plan = await planMedia(content, arts)
  const made = await produce(plan, { arts, cache: CACHE, dist })
  for (const [path, source] of Object.entries(NOTICES)) lay(join(root, source), join(dist, path))
  return { files: [...plan.map(({ path }) => path), ...Object.keys(NOTICES)], made }
}
