/** One thread that draws pictures, cuts fonts and encodes sounds, one job after the other. */
import { readFileSync, renameSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { extname } from 'node:path'
import { pathToFileURL } from 'node:url'
import { parentPort, threadId, workerData } from 'node:worker_threads'

const require = createRequire(import.meta.url)
const art = (name) => import(pathToFileURL(workerData[name].file).href)
const font = (file) => readFileSync(require.resolve(`@fontsource/${file}`))
const once = (make) => {
  let made
  return () => (made ??= make())
}

/** The drawing code is written for the page: here the canvas package stands in for it. */
const canvases = once(async () => {
  const { createCanvas, GlobalFonts, Path2D } = await import('@napi-rs/canvas')
  globalThis.Path2D = Path2D
  globalThis.OffscreenCanvas = class {
    constructor(width, height) {
      return createCanvas(width, height)
    }
  }
  return { createCanvas, GlobalFonts }
})
/** Only pictures with writing need the brush fonts, which take a moment to load. */
const brushFonts = once(async () => {
  const { GlobalFonts } = await canvases()
  GlobalFonts.register(font('ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2'), 'brush')
  GlobalFonts.register(font('lxgw-wenkai/files/lxgw-wenkai-latin-500-normal.woff2'), 'kai')
})

const icons = once(() => require('@iconify-json/game-icons/icons.json').icons)
const emblems = (name) => {
  const drawing = name && icons()[name]?.body
  if (name && !drawing) throw new Error(`No emblem is called ${name}`)
  return drawing && new Path2D([...drawing.matchAll(/ d="([^"]+)"/g)].map(([, line]) => line).join(' '))
}

async function picture({ art: name, entry, path, width, height, writes }) {
  const { createCanvas } = await canvases()
  if (writes) await brushFonts()
  const canvas = createCanvas(width, height)
  const { paint } = await art(name)
  paint(canvas.getContext('2d'), entry, width, height, emblems)
  return extname(path) === '.png' ? canvas.encodeSync('png') : canvas.encodeSync('jpeg', 82)
}

/** The samples as mp3. */
async function sound({ entry }) {
  const { SOUNDS, RATE } = await art('sound')
  const { createMp3Encoder } = await import('wasm-media-encoders')
  const channels = SOUNDS[entry]()
  const encoder = await createMp3Encoder()
  encoder.configure({ sampleRate: RATE, channels: channels.length, bitrate: channels.length * 48 })
  const parts = []
  for (let at = 0; at < channels[0].length; at += RATE)
    parts.push(Buffer.from(encoder.encode(channels.map((samples) => samples.subarray(at, at + RATE)))))
  return Buffer.concat([...parts, encoder.finalize()])
}

/** A font with only the glyphs that the game needs. */
const cutFont = async ({ entry }) => require('subset-font')(font(entry.source), entry.glyphs, { targetFormat: 'truetype' })

const makers = { sound, font: cutFont }

async function make(job) {
  const file = await (makers[job.art] ?? picture)(job).catch((error) => {
    throw new Error(`${job.path} could not be made: ${error.message}`, { cause: error })
  })
  // Another build may be writing the same file.
  const own = `${job.kept}.${process.pid}.${threadId}`
  writeFileSync(own, file)
  renameSync(own, job.kept)
}

parentPort.on('message', async (jobs) => {
  for (const job of jobs) await make(job)
  parentPort.postMessage('done')
})
