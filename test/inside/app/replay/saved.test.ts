import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'

/** A store in place of the database, with one replay for each of these times. */
const store = (times: number[], starred: number[] = []): Map<number, any> => {
  const stored = new Map(times.map((time) => [time, { time, starred: starred.includes(time), name: ['', ''], name1: 'caocao' }]))
  Object.assign(lib, { db: {} })
  Object.assign(game, {
    getDB: (_store: string, _id: null, then: (all: object) => void) => then(Object.fromEntries(stored)),
    putDB: (store: string, id: number, item: any, then?: () => void) => {
      if (store === 'video') stored.set(id, item)
      then?.()
    },
    deleteDB: (_store: string, id: number) => stored.delete(id),
  })
  return stored
}

/** The end of a game that was recorded. */
const save = (character = 'caocao'): void => {
  const [me] = sit(['caocao'])
  Object.assign(me, { name: character, name2: 'subplayer_guanyu_17' })
  Object.assign(game, { getVideoName: () => ['曹操', '身份'] })
  Object.assign(_status, { videoInited: true })
  game.saveReplay(true)
}

test.each([
  ['five stay', '5', [1, 2, 3, 4, 5, 6, 7], [], [4, 5, 6, 7]],
  ['at most five go at a time', '5', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12], [], [6, 7, 8, 9, 10, 11, 12]],
  ['starred ones do not count', '5', [1, 2, 3, 4, 5, 6], [1, 2], [1, 2, 3, 4, 5, 6]],
  ['none is wanted', '0', [1, 2], [], [1, 2]],
])('old replays make room: %s', (_name, limit, times, starred, left) => {
  const stored = store(times, starred)
  lib.config.video = limit
  save()

  const [newest, ...others] = [...stored.keys()].sort((a, b) => b - a)
  expect(limit === '0' ? [...stored.keys()] : others.reverse()).toEqual(left)
  if (limit === '0') return
  expect(stored.get(newest)).toMatchObject({ name: ['曹操', '身份'], mode: 'identity', win: true, name1: 'caocao', name2: 'guanyu' })
  expect(lib.videos!.map(({ time }) => time)).toEqual([newest, ...left.toReversed()])
})

test.each([
  ['identity', 'caocao', 'caocao'],
  ['boss', 'boss_hundun', 'boss::boss_hundun'],
  ['guozhan', 'gz_caocao', 'caocao'],
  ['guozhan', 'gz_shibing1qun', 'shibing1'],
])('the list finds the picture of a character of %s: %s', (mode, character, name1) => {
  store([])
  lib.config.mode = mode
  lib.characterPack[`mode_${mode}`] = { boss_hundun: [], gz_caocao: [], gz_shibing1qun: [] } as never
  save(character)

  expect(lib.videos![0].name1).toBe(name1)
})

const file = {
  name: ['曹操', '<img src=x>身份'],
  mode: 'identity',
  video: [{ type: 'init', delay: 0 }],
  name1: 'caocao',
  time: 3,
  starred: true,
}

test.each([
  ['a replay', file, ''],
  ['one that is there', { ...file, time: 1 }, '录像已存在'],
  ['one of no mode', { ...file, mode: '../x' }, '导入失败'],
  ['something else', { config: {} }, '导入失败'],
  ['no record at all', [], '导入失败'],
])('a file is read: %s', (_name, content, complaint) => {
  const stored = store([1])
  const alert = vi.spyOn(window, 'alert').mockImplementation(() => {})
  game.importReplay(lib.init.encode(JSON.stringify(content)))

  expect(alert.mock.calls.flat().join()).toBe(complaint)
  expect(stored.get(3)).toEqual(complaint ? undefined : { ...file, name: ['曹操', '身份'] })
})
