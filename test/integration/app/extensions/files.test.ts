import { expect, test, vi } from 'vitest'
import '../../../page.ts'

/** Captures the file that the game offers as a download. */
const captureDownload = (): { name: string; content?: Blob } => {
  const file: { name: string; content?: Blob } = { name: '' }
  vi.spyOn(URL, 'createObjectURL').mockImplementation((content) => {
    file.content = content as Blob
    return 'blob:'
  })
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    file.name = this.download
  })
  return file
}

test('an exported extension contains its catalogue entry', async () => {
  const file = captureDownload()
  const pictures = Array.from({ length: 12 }, (_, i) => `picture${i}.jpg`)
  const entries = { 'extension.js': 'x'.repeat(2000), 'a.jpg': 'a' }
  game.importExtension({ ...entries, _filelist: [...pictures, 'a.jpg', 'extension.js'] }, null, 'a/b:"c"', { intro: '说明"]' })

  expect(file.name).toBe('a.b..c..zip')
  const archive = await new Promise<any>((resolve) => get.zip(resolve))
  const packed = new archive.constructor(await file.content!.arrayBuffer())
  expect(packed.names).toEqual(['extension.js', 'a.jpg', 'package.js'])
  const extension: Record<string, any> = {}
  new Function('extension', packed.text('package.js'))(extension)
  expect(extension).toEqual({ 'a/b:"c"': { intro: '说明"]', files: ['a.jpg', ...pictures], size: expect.stringMatching(/^\d+B$/) } })
  expect(packed.text('package.js').match(/\n\t\t"/g)).toHaveLength(2)
})

test('the name of an exported file is optional, and invalid characters in it are replaced', async () => {
  const file = captureDownload()
  game.export('你好')
  expect([file.name, await file.content!.text()]).toEqual(['tavrik', '你好'])
  game.export('', '录像 12:30?')
  expect(file.name).toBe('录像 12.30.')
})

test.each([
  ['a download of zero files finishes at once', 0, [[]]],
  ['with three files, only one download runs at a time', 3, [[0, 1, 2]]],
  ['with five files, three downloads run at the same time', 5, [[0, 1], [2, 3], [4]]],
  [
    'with seven files, three downloads run at the same time',
    7,
    [
      [0, 1],
      [2, 3],
      [4, 5, 6],
    ],
  ],
])('%s', (_name, count, chains) => {
  const runningDownloads: [path: string, done: () => void][] = []
  const fetched: string[] = []
  let finished = 0
  game.download = (url, path, onsuccess, onerror) => {
    fetched.push(path)
    runningDownloads.push([url, url === '1' ? () => onerror!(url) : onsuccess!])
  }
  const failed: string[] = []
  game.multiDownload(
    Array.from({ length: count }, (_, i) => String(i)),
    undefined,
    (path) => failed.push(path),
    () => finished++,
    (path) => 'to/' + path,
  )
  vi.advanceTimersByTime(400)
  expect(runningDownloads.map(([path]) => path)).toEqual(chains.flatMap(([first]) => first ?? []).map(String))
  while (runningDownloads.length) runningDownloads.shift()![1]()

  expect([fetched.toSorted(), failed, finished]).toEqual([Array.from({ length: count }, (_, i) => `to/${i}`), count ? ['1'] : [], 1])
})
