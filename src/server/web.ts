/** Serves the built game, and three fixed answers to try a page's requests with. */
import { createHash } from 'node:crypto'
import { createReadStream } from 'node:fs'
import { readFile, stat } from 'node:fs/promises'
import { type IncomingMessage, type ServerResponse, createServer } from 'node:http'
import { extname, join } from 'node:path'
import { Readable, pipeline } from 'node:stream'
import { promisify } from 'node:util'
import { createGunzip, gzip } from 'node:zlib'
import { PORT, getOwn } from '../game/base/protocol.ts'
import { type ListenOptions, type RunningServer, listen } from './listen.ts'

const HTML = 'text/html; charset=UTF-8'
const TEXT = 'text/plain; charset=UTF-8'
const TYPES: Record<string, string> = {
  '.html': HTML,
  '.htm': HTML,
  '.js': 'text/javascript; charset="UTF-8"',
  '.css': 'text/css; charset="UTF-8"',
  '.txt': 'text/plain; charset="UTF-8"',
  '.manifest': 'text/cache-manifest; charset="UTF-8"',
}
const DELAY = 2000

const TRIALS: Record<string, (response: ServerResponse, request: IncomingMessage, query: string) => void> = {
  '/test/delay': (response, _, query) => {
    const delay = Number.parseInt(query) || DELAY
    response.writeHead(200, { 'Content-Type': TEXT }).write(`Sleeping for ${delay} milliseconds...`)
    const timer = setTimeout(() => response.end('done.'), delay)
    response.on('close', () => clearTimeout(timer))
  },
  '/test/mirror': (response, request) => {
    const { method, url, httpVersion, headers } = request
    const lines = [`${method} ${url} HTTP/${httpVersion}`, ...Object.entries(headers).map(([name, value]) => `${name}:${value}`)]
    response.writeHead(200, { 'Content-Type': TEXT }).write(lines.join('\r\n') + '\r\n\r\n')
    request.pipe(response)
  },
  '/json': (response) => response.writeHead(200, { 'Content-Type': 'application/json; charset=UTF-8' }).end('{"test":"success"}'),
}

/** What is known of a file until it is written again. */
interface Known {
  /** Changes with the content: a browser that has the same need not be sent it. */
  mark: string
  packed?: Buffer
}

const PACKED = /\.(html?|js|css|txt|md|ttf)$/
const pack = promisify(gzip)

interface WebOptions extends ListenOptions {
  root: string
  /** The port of the relay on this machine: who comes for the first time is led there. */
  lobby?: number
}

/** Stands below the settings of a first visit, and tells 联机大厅 the way. */
const leadTo = (lobby: number): string => `
config.mode = 'connect'
config.last_ip = location.hostname + '${lobby === PORT ? '' : `:${lobby}`}'
config.mode_config.connect = { hall_ip: config.last_ip }
`

export const startWeb = ({ root, lobby, ...place }: WebOptions): Promise<RunningServer> => {
  const files = new Map<string, { stamp: string; known: Promise<Known> }>()
  const settings = join(root, 'game/config.js')

  const read = async (file: string): Promise<Known> => {
    const content = await readFile(file)
    const data = lobby && file === settings ? Buffer.concat([content, Buffer.from(leadTo(lobby))]) : content
    const mark = `W/"${createHash('sha1').update(data).digest('base64url')}"`
    return { mark, packed: PACKED.test(file) ? await pack(data) : undefined }
  }

  /** However many ask for a file, it is read once. */
  const examine = async (file: string): Promise<Known> => {
    const { ino, mtimeMs, size } = await stat(file)
    const stamp = [ino, mtimeMs, size].join()
    const old = files.get(file)
    if (old?.stamp === stamp) return old.known
    const known = read(file)
    files.set(file, { stamp, known })
    known.catch(() => files.delete(file))
    return known
  }

  const sendFile = async ({ headers }: IncomingMessage, response: ServerResponse, path: string): Promise<void> => {
    try {
      const names = decodeURIComponent(path).split(/[/\\]/)
      // Neither hidden files nor the way up.
      if (names.some((name) => name.startsWith('.'))) throw new Error('Not served')
      const file = join(root, ...names)
      const { mark, packed } = await examine(file)
      // A browser keeps what it has, but asks each time: a new version is seen at once.
      response.setHeader('Cache-Control', 'no-cache').setHeader('ETag', mark).setHeader('Vary', 'Accept-Encoding')
      if (headers['if-none-match']?.includes(mark)) return void response.writeHead(304).end()
      const takesPacked = packed && /\bgzip\b/.test(String(headers['accept-encoding']))
      if (takesPacked) response.setHeader('Content-Encoding', 'gzip')
      response.writeHead(200, { 'Content-Type': TYPES[extname(path)] ?? 'application/octet-stream' })
      // As fast as it is read: whoever reads nothing is kept no copy.
      const source = packed ? Readable.from([packed]) : createReadStream(file)
      pipeline(packed && !takesPacked ? [source, createGunzip(), response] : [source, response], () => {})
    } catch (error) {
      // The system's own message would tell where the game lies.
      const { code = 'ENOENT' } = error as NodeJS.ErrnoException
      response.writeHead(404, { 'Content-Type': TYPES['.txt'] }).end(`${code}: cannot read '${path}'`)
    }
  }

  const server = createServer((request, response) => {
    // One at a time: no browser asks for more on the same line.
    if (!response.socket) return void request.socket.destroy()
    const [path, query = ''] = request.url!.split('?')
    const trial = getOwn(TRIALS, path)
    if (trial) trial(response, request, query)
    else void sendFile(request, response, path === '/' ? '/index.html' : path)
  })
  return listen(server, place)
}
