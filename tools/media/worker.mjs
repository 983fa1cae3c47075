/** Runs in a worker thread. Creates pictures, fonts and sounds. */
import { readFileSync, renameSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { extname } from 'node:path'
import { pathToFileURL } from 'node:url'
import { parentPort, threadId, workerData } from 'node:worker_threads'

const require = createRequire(import.meta.url)
const importBundle = (kind) => import(pathToFileURL(workerData[kind].file).href)
const readFont = (file) => readFileSync(require.resolve(`@fontsource/${file}`))
/** Returns a function that calls `load` only the first time, and then returns the same result. */
const once = (load) => {
  let result
  return () => (result ??= load())
}

/** Loads a canvas package, and defines the browser's classes that the drawing code uses. */
const loadCanvas = once(async () => {
  const { createCanvas, GlobalFonts, Path2D } = await import('@napi-rs/canvas')
  globalThis.Path2D = Path2D
  globalThis.OffscreenCanvas = class {
    constructor(width, height) {
      return createCanvas(width, height)
    }
  }
  return { createCanvas, GlobalFonts }
})
/** Loads the fonts for pictures with text. This is slow. */
const loadFonts = once(async () => {
  const { GlobalFonts } = await loadCanvas()
  GlobalFonts.register(readFont('ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2'), 'brush')
  GlobalFonts.register(readFont('lxgw-wenkai/files/lxgw-wenkai-latin-500-normal.woff2'), 'kai')
})

const loadIcons = once(() => require('@iconify-json/game-icons/icons.json').icons)
const getEmblem = (name) => {
  const icon = name && loadIcons()[name]?.body
  if (name && !icon) throw new Error(`Unknown emblem: ${name}`)
  return icon && new Path2D([...icon.matchAll(/ d="([^"]+)"/g)].map(([, line]) => line).join(' '))
}

async function drawPicture({ kind, data, path, width, height, hasText }) {
  const { createCanvas } = await loadCanvas()
  if (hasText) await loadFonts()
  const canvas = createCanvas(width, height)
  const { paint } = await importBundle(kind)
  paint(canvas.getContext('2d'), data, width, height, getEmblem)
  return extname(path) === '.png' ? canvas.encodeSync('png') : canvas.encodeSync('jpeg', 82)
}

async function createMp3({ data }) {
  const { SOUNDS, SAMPLE_RATE } = await importBundle('sound')
  const { createMp3Encoder } = await import('wasm-media-encoders')
  const channels = SOUNDS[data]()
  const encoder = await createMp3Encoder()
  encoder.configure({ sampleRate: SAMPLE_RATE, channels: channels.length, bitrate: channels.length * 48 })
  const parts = []
  for (let at = 0; at < channels[0].length; at += SAMPLE_RATE)
    parts.push(Buffer.from(encoder.encode(channels.map((samples) => samples.subarray(at, at + SAMPLE_RATE)))))
  return Buffer.concat([...parts, encoder.finalize()])
}

/** Creates a font with only the glyphs that the game needs. */
const createFont = async ({ data }) => require('subset-font')(readFont(data.source), data.glyphs, { targetFormat: 'truetype' })

/** The functions that create sounds and fonts. All other files are pictures. */
const creators = { sound: createMp3, font: createFont }

async function createFile(job) {
  const content = await (creators[job.kind] ?? drawPicture)(job).catch((error) => {
    throw new Error(`Cannot create ${job.path}: ${error.message}`, { cause: error })
  })
  // Use a temporary file, because another build may be writing the same file.
  const temporary = `${job.cachedFile}.${process.pid}.${threadId}`
  writeFileSync(temporary, content)
  renameSync(temporary, job.cachedFile)
}

parentPort.on('message', async (jobs) => {
  for (const job of jobs) await createFile(job)
  parentPort.postMessage('done')
})
