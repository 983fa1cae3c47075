import { once } from 'node:events'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { connect } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { setTimeout as sleep } from 'node:timers/promises'
import { afterAll, expect, onTestFinished, test } from 'vitest'
import { startWebServer } from '../../src/server/web.ts'

const folder = mkdtempSync(join(tmpdir(), 'velkar-web-'))
mkdirSync(join(folder, 'root'))
for (const name of ['outside.txt', 'root/index.html', 'root/.hidden', 'root/曹.css', 'root/a.png']) writeFileSync(join(folder, name), name)
const web = await startWebServer({ root: join(folder, 'root'), port: 0, host: '127.0.0.1' })
afterAll(() => {
  web.close()
  rmSync(folder, { recursive: true })
})

/** Sends the path unchanged. `fetch` would normalize it. */
const sendRequest = async (path: string, body?: string): Promise<unknown[]> => {
  const [response] = await once(request({ host: '127.0.0.1', port: web.port, path, method: body ? 'POST' : 'GET' }).end(body), 'response')
  return [response.statusCode, response.headers['content-type'], await text(response)]
}

test.each([
  ['/?server=1', 'text/html; charset=UTF-8', 'root/index.html'],
  ['/%E6%9B%B9.css', 'text/css; charset="UTF-8"', 'root/曹.css'],
  ['/a.png', 'application/octet-stream', 'root/a.png'],
  ['/json', 'application/json; charset=UTF-8', '{"test":"success"}'],
  ['/test/delay?5', 'text/plain; charset=UTF-8', 'Sleeping for 5 milliseconds...done.'],
])('the path %s is served', async (path, ...answer) => expect(await sendRequest(path)).toEqual([200, ...answer]))

test.each(['/../outside.txt', '/%2e%2e%2foutside.txt', '/..%5coutside.txt', '/.hidden', '/none', '/%', '/%00'])(
  'the path %s is not served',
  async (path) => {
    expect(await sendRequest(path)).toEqual([404, 'text/plain; charset="UTF-8"', expect.not.stringContaining(folder)])
  },
)

test('the server sends a file again only if the file has changed', async () => {
  const address = `http://127.0.0.1:${web.port}/a.js`
  const get = async (etag = ''): Promise<unknown[]> => {
    const response = await fetch(address, { headers: { 'If-None-Match': etag }, cache: 'no-store' })
    return [response.status, response.headers.get('content-encoding'), await response.text(), response.headers.get('etag')]
  }
  const write = (text: string): void => writeFileSync(join(folder, 'root/a.js'), text)
  write('old')
  const [, , , etag] = await get()
  expect(await get(String(etag))).toEqual([304, null, '', etag])
  write('new')
  expect(await get(String(etag))).toEqual([200, 'gzip', 'new', expect.not.stringMatching(String(etag))])
})

test('the server disconnects clients that do not read a requested file, and does not buffer the file', async () => {
  writeFileSync(join(folder, 'root/large.png'), Buffer.alloc(32 * 2 ** 20))
  const { port, close } = await startWebServer({ root: join(folder, 'root'), port: 0, host: '127.0.0.1', timeoutMs: 300 })
  onTestFinished(close)
  const sockets = Array.from({ length: 40 }, () => {
    const socket = connect(port, '127.0.0.1').pause()
    socket.write('GET /large.png HTTP/1.1\r\nHost: a\r\n\r\n')
    return socket
  })
  let peak = 0
  const sampling = setInterval(() => (peak = Math.max(peak, process.memoryUsage().arrayBuffers)), 5)
  await sleep(3000)
  clearInterval(sampling)
  expect(peak).toBeLessThan(200 * 2 ** 20)
  // Resume the paused sockets, because they report the disconnect only when they are read.
  await Promise.all(sockets.map((socket) => once(socket.on('error', () => {}).resume(), 'close')))
})

test('/test/mirror returns the text of the request', async () => {
  expect((await sendRequest('/test/mirror?a', 'body'))[2]).toMatch(/^POST \/test\/mirror\?a HTTP\/1\.1\r\nhost:127[^]*\r\n\r\nbody$/)
})

test('a server fails to start if its port is in use', async () => {
  await expect(startWebServer({ root: folder, port: web.port, host: '127.0.0.1' })).rejects.toMatchObject({ code: 'EADDRINUSE' })
})
