import { once } from 'node:events'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { connect } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { setTimeout as sleep } from 'node:timers/promises'
import { afterAll, expect, onTestFinished, test } from 'vitest'
import { startWeb } from '../../src/server/web.ts'

const folder = mkdtempSync(join(tmpdir(), 'velkar-web-'))
mkdirSync(join(folder, 'root'))
for (const name of ['outside.txt', 'root/index.html', 'root/.hidden', 'root/曹.css', 'root/a.png']) writeFileSync(join(folder, name), name)
const web = await startWeb({ root: join(folder, 'root'), port: 0, host: '127.0.0.1' })
afterAll(() => {
  web.close()
  rmSync(folder, { recursive: true })
})

/** The path goes out as it is written. */
const ask = async (path: string, body?: string): Promise<unknown[]> => {
  const [response] = await once(request({ host: '127.0.0.1', port: web.port, path, method: body ? 'POST' : 'GET' }).end(body), 'response')
  return [response.statusCode, response.headers['content-type'], await text(response)]
}

test.each([
  ['/?server=1', 'text/html; charset=UTF-8', 'root/index.html'],
  ['/%E6%9B%B9.css', 'text/css; charset="UTF-8"', 'root/曹.css'],
  ['/a.png', 'application/octet-stream', 'root/a.png'],
  ['/json', 'application/json; charset=UTF-8', '{"test":"success"}'],
  ['/test/delay?5', 'text/plain; charset=UTF-8', 'Sleeping for 5 milliseconds...done.'],
])('%s is served', async (path, ...answer) => expect(await ask(path)).toEqual([200, ...answer]))

test.each(['/../outside.txt', '/%2e%2e%2foutside.txt', '/..%5coutside.txt', '/.hidden', '/none', '/%', '/%00'])(
  '%s is not',
  async (path) => {
    expect(await ask(path)).toEqual([404, 'text/plain; charset="UTF-8"', expect.not.stringContaining(folder)])
  },
)

test('an unchanged file is not sent again, a new one is at once, and texts are compressed', async () => {
  const address = `http://127.0.0.1:${web.port}/a.js`
  const get = async (mark = ''): Promise<unknown[]> => {
    const response = await fetch(address, { headers: { 'If-None-Match': mark }, cache: 'no-store' })
    return [response.status, response.headers.get('content-encoding'), await response.text(), response.headers.get('etag')]
  }
  const write = (text: string): void => writeFileSync(join(folder, 'root/a.js'), text)
  write('old')
  const [, , , mark] = await get()
  expect(await get(String(mark))).toEqual([304, null, '', mark])
  write('new')
  expect(await get(String(mark))).toEqual([200, 'gzip', 'new', expect.not.stringMatching(String(mark))])
})

test('who asks for large files and reads nothing costs no memory, and loses the line', async () => {
  writeFileSync(join(folder, 'root/large.png'), Buffer.alloc(32 * 2 ** 20))
  const { port, close } = await startWeb({ root: join(folder, 'root'), port: 0, host: '127.0.0.1', patience: 300 })
  onTestFinished(close)
  const sockets = Array.from({ length: 40 }, (_, i) => {
    const socket = connect(port, '127.0.0.1').pause()
    socket.write('GET /large.png HTTP/1.1\r\nHost: a\r\n\r\n'.repeat(i ? 1 : 100))
    return socket
  })
  let most = 0
  const look = setInterval(() => (most = Math.max(most, process.memoryUsage().arrayBuffers)), 5)
  await sleep(3000)
  clearInterval(look)
  expect(most).toBeLessThan(200 * 2 ** 20)
  // They find out when they read.
  await Promise.all(sockets.map((socket) => once(socket.on('error', () => {}).resume(), 'close')))
})

test('the mirror shows a request', async () => {
  expect((await ask('/test/mirror?a', 'body'))[2]).toMatch(/^POST \/test\/mirror\?a HTTP\/1\.1\r\nhost:127[^]*\r\n\r\nbody$/)
})

test('a port that is taken is refused', async () => {
  await expect(startWeb({ root: folder, port: web.port, host: '127.0.0.1' })).rejects.toMatchObject({ code: 'EADDRINUSE' })
})
