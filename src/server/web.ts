/** Serves the built game, and a few test endpoints. */
import { createHash } from 'node:crypto'
import { createReadStream } from 'node:fs'
import { readFile, stat } from 'node:fs/promises'
import { type IncomingMessage, type ServerResponse, createServer } from 'node:http'
import { extname, join } from 'node:path'
import { Readable, pipeline } from 'node:stream'
import { promisify } from 'node:util'
import { createGunzip, gzip } from 'node:zlib'
import { DEFAULT_PORT, getOwn } from '../game/base/protocol.ts'
import { type ListenOptions, type RunningServer, type UpgradeHandler, startListening } from './listen.ts'

const HTML_TYPE = 'text/html; charset=UTF-8'
const TEXT_TYPE = 'text/plain; charset=UTF-8'
const CONTENT_TYPES: Record<string, string> = {
  '.html': HTML_TYPE,
  '.htm': HTML_TYPE,
  '.js': 'text/javascript; charset="UTF-8"',
  '.css': 'text/css; charset="UTF-8"',
  '.txt': 'text/plain; charset="UTF-8"',
  '.manifest': 'text/cache-manifest; charset="UTF-8"',
}
const DEFAULT_DELAY_MS = 2000

const TEST_ENDPOINTS: Record<string, (response: ServerResponse, request: IncomingMessage, query: string) => void> = {
  '/test/delay': (response, _, query) => {
    const delay = Number.parseInt(query) || DEFAULT_DELAY_MS
    response.writeHead(200, { 'Content-Type': TEXT_TYPE }).write(`Sleeping for ${delay} milliseconds...`)
    const timer = setTimeout(() => response.end('done.'), delay)
    response.on('close', () => clearTimeout(timer))
  },
  '/test/mirror': (response, request) => {
    const { method, url, httpVersion, headers } = request
    const lines = [`${method} ${url} HTTP/${httpVersion}`, ...Object.entries(headers).map(([name, value]) => `${name}:${value}`)]
    response.writeHead(200, { 'Content-Type': TEXT_TYPE }).write(lines.join('\r\n') + '\r\n\r\n')
    request.pipe(response)
  },
  '/json': (response) => response.writeHead(200, { 'Content-Type': 'application/json; charset=UTF-8' }).end('{"test":"success"}'),
}

interface CachedFile {
  etag: string
  gzipped?: Buffer
}

const COMPRESSED_FILES = /\.(html?|js|css|txt|md|ttf)$/
const compress = promisify(gzip)

interface WebOptions extends ListenOptions {
  root: string
  /** The port of the relay on this machine. New players see its lobby first. */
  lobby?: number
  /** Behind a proxy, passes WebSockets to the relay, so that the proxy has to forward only one port. */
  upgrade?: UpgradeHandler
}

/** The address from which the page was loaded, with its port and folder. */
const PAGE_ADDRESS = `location.hostname + ':' + (location.port || (location.protocol === 'https:' ? 443 : 80)) +
  (location.pathname.match(/^.+\\//) ?? '')`

/** Returns code that makes new players start in the lobby of the relay. */
const createLobbySettings = (lobby: number, hasRelay: boolean): string => `
config.mode = 'connect'
config.last_ip = ${hasRelay ? PAGE_ADDRESS : `location.hostname + '${lobby === DEFAULT_PORT ? '' : `:${lobby}`}'`}
config.mode_config.connect = { hall_ip: config.last_ip }
`

export const startWebServer = ({ root, lobby, upgrade, ...listenOptions }: WebOptions): Promise<RunningServer> => {
  const cache = new Map<string, { version: string; entry: Promise<CachedFile> }>()
  const settings = join(root, 'game/config.js')

  const readAndCompress = async (file: string): Promise<CachedFile> => {
    const content = await readFile(file)
    const data = lobby && file === settings ? Buffer.concat([content, Buffer.from(createLobbySettings(lobby, !!upgrade))]) : content
    const etag = `W/"${createHash('sha1').update(data).digest('base64url')}"`
    return { etag, gzipped: COMPRESSED_FILES.test(file) ? await compress(data) : undefined }
  }

  /** Reads a file, or takes it from the cache if it has not changed. */
  const readThroughCache = async (file: string): Promise<CachedFile> => {
    const { ino, mtimeMs, size } = await stat(file)
    const version = [ino, mtimeMs, size].join()
    const cached = cache.get(file)
    if (cached?.version === version) return cached.entry
    const entry = readAndCompress(file)
    cache.set(file, { version, entry })
    entry.catch(() => cache.delete(file))
    return entry
  }

  const sendFile = async ({ headers }: IncomingMessage, response: ServerResponse, path: string): Promise<void> => {
    try {
      const names = decodeURIComponent(path).split(/[/\\]/)
      // Reject paths with hidden files or `..`.
      if (names.some((name) => name.startsWith('.'))) throw new Error('Not served')
      const file = join(root, ...names)
      const { etag, gzipped } = await readThroughCache(file)
      // With "no-cache", browsers still cache files, but check for changes at each request.
      response.setHeader('Cache-Control', 'no-cache').setHeader('ETag', etag).setHeader('Vary', 'Accept-Encoding')
      if (headers['if-none-match']?.includes(etag)) return void response.writeHead(304).end()
      const acceptsGzip = gzipped && /\bgzip\b/.test(String(headers['accept-encoding']))
      if (acceptsGzip) response.setHeader('Content-Encoding', 'gzip')
      response.writeHead(200, { 'Content-Type': CONTENT_TYPES[extname(path)] ?? 'application/octet-stream' })
      // Stream with backpressure, so that files for slow clients do not fill the memory of the server.
      const source = gzipped ? Readable.from([gzipped]) : createReadStream(file)
      pipeline(gzipped && !acceptsGzip ? [source, createGunzip(), response] : [source, response], () => {})
    } catch (error) {
      // The system's error message would reveal the folder of the game.
      const { code = 'ENOENT' } = error as NodeJS.ErrnoException
      response.writeHead(404, { 'Content-Type': CONTENT_TYPES['.txt'] }).end(`${code}: cannot read '${path}'`)
    }
  }

  const server = createServer((request, response) => {
    // Refuses HTTP pipelining, which no browser uses.
    if (!response.socket) return void request.socket.destroy()
    const [path, query = ''] = request.url!.split('?')
    const endpoint = getOwn(TEST_ENDPOINTS, path)
    if (endpoint) endpoint(response, request, query)
    else void sendFile(request, response, path === '/' ? '/index.html' : path)
  })
  if (upgrade) server.on('upgrade', upgrade)
  return startListening(server, listenOptions)
}
