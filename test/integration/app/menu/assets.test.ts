import { strToU8, zipSync } from 'fflate'
import { afterEach, expect, test, vi } from 'vitest'
import type { Shell } from '../../../../src/shell/shell.ts'
import '../../../page.ts'
import { findButton, openMenu, press, findRow } from './open.ts'

afterEach(() => {
  delete window.shell
})

test('importing an asset pack adds its pictures and sounds, and skips unsafe paths', async () => {
  const written: string[] = []
  const writeFile = async (path: string): Promise<void> => {
    if (path.endsWith('full.png')) throw new Error('full')
    written.push(path)
  }
  window.shell = { files: { makeFolder: async () => {}, write: writeFile } } as unknown as Shell
  game.getFileList = () => {}
  const asked = vi.spyOn(window, 'confirm').mockReturnValue(true)
  const names = [
    'image/a.jpg',
    'image/full.png',
    'audio/b.mp3',
    'readme.txt',
    'image/c.gif',
    'image/D.JPG',
    'image/../e.png',
    'image/..\\..\\f.png',
  ]
  const archive = zipSync(Object.fromEntries(names.map((name) => [name, strToU8('x')])))

  openMenu('选项', '文件')
  press(findRow('导入素材包'))
  const input = ui.menuContainer!.querySelector<HTMLInputElement>('.choosefile > input')!
  const { items, files } = new DataTransfer()
  items.add(new File([archive as BlobPart], 'pack.zip'))
  input.files = files
  press(findButton('确定'))
  await vi.waitFor(() => expect(findButton('重新启动')).toBeDefined())

  expect(asked.mock.calls).toEqual([['本次将导入1个音频文件、2个图片文件，是否继续？']])
  expect(written).toEqual(['audio/b.mp3', 'image/a.jpg'])
  expect(findButton('重新启动')!.parentElement!.textContent).toContain('1个文件导入失败')
})
