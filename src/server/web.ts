/** Serves the built game, and three fixed answers to try a page's requests with. */
import { readFile } from 'node:fs/promises'
import { type IncomingMessage, type ServerResponse, createServer } from 'node:http'
import { extname, join } from 'node:path'
import { handlerOf } from '../game/base/frames.ts'
import { type Place, type Running, listen } from './listen.ts'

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

const sendFile = async (response: ServerResponse, root: string, path: string): Promise<void> => {
  try {
    const names = decodeURIComponent(path).split(/[/\\]/)
    // Neither hidden files nor the way up.
    if (names.some((name) => name.startsWith('.'))) throw new Error('Not served')
    const data = await readFile(join(root, ...names))
    response.writeHead(200, { 'Content-Type': TYPES[extname(path)] ?? 'application/octet-stream' }).end(data)
  } catch (error) {
    // The system's own message would tell where the game lies.
    const { code = 'ENOENT' } = error as NodeJS.ErrnoException
    response.writeHead(404, { 'Content-Type': TYPES['.txt'] }).end(`${code}: cannot read '${path}'`)
  }
}

export const startWeb = ({ root, ...place }: Place & { root: string }): Promise<Running> =>
  listen(
    createServer((request, response) => {
      const [path, query = ''] = request.url!.split('?')
      const trial = handlerOf(TRIALS, path)
      if (trial) trial(response, request, query)
      else void sendFile(response, root, path === '/' ? '/index.html' : path)
    }),
    place,
  )
