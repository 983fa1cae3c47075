/**
 * Draws, cuts and plays every picture, font and sound of the game into the shipped folder. What did not change since
 * the last time comes from a cache. README.md lists the files that come out.
 */
import { createHash } from 'node:crypto'
import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { dirname, extname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { Worker } from 'node:worker_threads'
import { build } from 'esbuild'
import { NOTICES, planMedia } from './plan.mjs'

const here = dirname(fileURLToPath(import.meta.url))
const root = join(here, '../..')
/** What draws each kind of file. A change redraws only the kinds that use the changed code. */
const ARTS = {
  portrait: 'paint/portrait/index.ts',
  card: 'paint/card.ts',
  landscape: 'paint/landscape.ts',
  ornament: 'paint/ornament.ts',
  sound: 'sound/index.ts',
}
const DAY = 24 * 3600 * 1000

const hash = (...texts) => texts.reduce((sum, text) => sum.update(text).update('\n'), createHash('sha1')).digest('hex').slice(0, 20)

/** Bundles the drawing code without its comments, so that only what it does counts as a change. */
async function compileArts(cache) {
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
  const arts = { font: { key: hash(worker) } }
  for (const { path, text } of outputFiles) {
    const art = path.replace(/^.*[\\/]|\.js$/g, '')
    const key = hash(text, worker)
    const file = join(cache, `${key}.mjs`)
    if (!existsSync(file)) writeFileSync(file, text)
    arts[art] = { key, file }
  }
  return arts
}

/** Shares the work among threads, which ask for more as they finish. */
async function make(jobs, arts) {
  const queue = [...jobs].sort((a, b) => (b.effort ?? 1) - (a.effort ?? 1))
  const threads = Math.min(availableParallelism(), Math.ceil(queue.length / 4) + 1, queue.length)
  await Promise.all(
    Array.from(
      { length: threads },
      () =>
        new Promise((done, fail) => {
          const thread = new Worker(join(here, 'worker.mjs'), { workerData: arts })
          const next = () => (queue.length ? thread.postMessage(queue.shift()) : thread.terminate().then(done))
          thread.on('message', next)
          thread.on('error', fail)
          next()
        }),
    ),
  )
}

/** Copies a file unless it lies there already; the time of the last change tells. */
function lay(source, target) {
  const { size, mtimeMs } = statSync(source)
  const time = Math.floor(mtimeMs / 1000)
  const there = statSync(target, { throwIfNoEntry: false })
  if (there?.size === size && there.mtimeMs === time * 1000) return
  mkdirSync(dirname(target), { recursive: true })
  copyFileSync(source, target)
  utimesSync(target, time, time)
}

/** Old versions leave the cache after a month, also those in use: drawing them once more costs little. */
function sweep(cache) {
  for (const name of readdirSync(cache)) if (Date.now() - statSync(join(cache, name)).mtimeMs > 30 * DAY) rmSync(join(cache, name), { force: true })
}

/**
 * @param {{ dist: string, content: import('./plan.mjs').Content, cache?: string }} order
 * @returns {Promise<{ files: string[], made: string[] }>} all paths in the shipped folder, and those made anew
 */
export const buildMedia = async ({ dist, content, cache = join(root, 'node_modules/.cache/velkar-media') }) => {
  mkdirSync(cache, { recursive: true })
  const arts = await compileArts(cache)
  const plan = await planMedia(content, arts)
  const jobs = plan.map((job) => ({ ...job, kept: join(cache, hash(arts[job.art].key, JSON.stringify(job)) + extname(job.path)) }))

  const missing = jobs.filter(({ kept }) => !existsSync(kept))
  if (missing.length) {
    sweep(cache)
    await make(missing, arts)
  }

  for (const { path, kept } of jobs) lay(kept, join(dist, path))
  for (const [path, source] of Object.entries(NOTICES)) lay(join(root, source), join(dist, path))
  return { files: jobs.map(({ path }) => path), made: missing.map(({ path }) => path) }
}
