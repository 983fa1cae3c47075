import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'

/** Stores a replay for each of these times in a new database. */
const createReplays = async (times: number[], starred: number[] = []): Promise<void> => {
  const request = indexedDB.open('replays')
  request.onupgradeneeded = () => {
    request.result.createObjectStore('video', { keyPath: 'time' })
    for (const name of ['config', 'data']) request.result.createObjectStore(name)
  }
  await new Promise((resolve) => (request.onsuccess = resolve))
  lib.db = request.result
  game.deleteDB('video')
  for (const time of times) game.putDB('video', time, { time, starred: starred.includes(time), name: ['', ''], name1: 'caocao' })
}

const readStoredReplays = (): Promise<any[]> =>
  new Promise((resolve) => game.getDB('video', null, (all: object) => resolve(Object.values(all))))

/** Returns the stored replays once their number no longer changes. */
const waitForStoredReplays = async (): Promise<any[]> => {
  let replays = await readStoredReplays()
  for (let same = 0; same < 10; same++) {
    const { length } = replays
    replays = await readStoredReplays()
    if (replays.length !== length) same = 0
  }
  return replays
}

/** Ends a recorded game. */
const endRecordedGame = (character = 'caocao'): void => {
  const [me] = sit(['caocao'])
  Object.assign(me, { name: character, name2: 'subplayer_guanyu_17' })
  Object.assign(game, { getVideoName: () => ['曹操', '身份'] })
  Object.assign(_status, { videoInited: true })
  game.saveReplay(true)
}

test.each([
  ['only the newest replays are kept, up to the limit', '5', [1, 2, 3, 4, 5, 6, 7], [], [4, 5, 6, 7]],
  [
    'at most five old replays are deleted after a game, even if more exceed the limit',
    '5',
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
    [],
    [6, 7, 8, 9, 10, 11, 12],
  ],
  ['starred replays do not count towards the limit', '5', [1, 2, 3, 4, 5, 6], [1, 2], [1, 2, 3, 4, 5, 6]],
  ['no replay is deleted if saving is switched off', '0', [1, 2], [], [1, 2]],
])('%s', async (_name, limit, times, starred, left) => {
  await createReplays(times, starred)
  lib.config.video = limit
  endRecordedGame()

  const replays = await waitForStoredReplays()
  if (limit !== '0')
    expect(replays.pop()).toMatchObject({ name: ['曹操', '身份'], mode: 'identity', win: true, name1: 'caocao', name2: 'guanyu' })
  expect(replays.map(({ time }) => time)).toEqual(left)
})

test.each([
  ['role game', "the player's character", 'identity', 'caocao', 'caocao'],
  ['boss fight', "the player's character", 'boss', 'boss_hundun', 'boss::boss_hundun'],
  ['kingdom war', "the player's character", 'guozhan', 'gz_caocao', 'caocao'],
  ['kingdom war', "the soldier that replaced the player's character", 'guozhan', 'gz_shibing1qun', 'shibing1'],
])('the saved replay of a %s has a picture of %s', async (_game, _subject, mode, character, name1) => {
  await createReplays([])
  lib.config.mode = mode
  lib.characterPack[`mode_${mode}`] = { boss_hundun: [], gz_caocao: [], gz_shibing1qun: [] } as never
  endRecordedGame(character)

  expect((await waitForStoredReplays())[0].name1).toBe(name1)
})

const exportedReplay = {
  name: ['曹操', '<img src=x>身份'],
  mode: 'identity',
  video: [{ type: 'init', delay: 0 }],
  name1: 'caocao',
  time: 3,
  starred: true,
}

test.each([
  ['a valid replay file is imported', exportedReplay, ''],
  ['a replay that is already stored is not imported again', { ...exportedReplay, time: 1 }, '录像已存在'],
  ['importing a replay of an unknown mode fails', { ...exportedReplay, mode: '../x' }, '导入失败'],
  ['importing an object that is not a replay fails', { config: {} }, '导入失败'],
  ['importing an array instead of a replay fails', [], '导入失败'],
])('%s', async (_name, content, complaint) => {
  await createReplays([1])
  // Without a limit, no old replays are deleted.
  lib.config.video = '0'
  const alert = vi.spyOn(window, 'alert').mockImplementation(() => {})
  game.importReplay(lib.init.encode(JSON.stringify(content)))

  const [, added] = await waitForStoredReplays()
  expect(alert.mock.calls.flat().join()).toBe(complaint)
  expect(added).toEqual(complaint ? undefined : { ...exportedReplay, name: ['曹操', '身份'], importedAt: expect.any(Number) })
})

test('when old replays are deleted, an imported replay counts as new', async () => {
  await createReplays([11, 12, 13, 14, 15])
  lib.config.video = '5'
  game.importReplay(lib.init.encode(JSON.stringify({ ...exportedReplay, starred: false })))
  expect((await waitForStoredReplays()).map(({ time }) => time)).toEqual([3, 12, 13, 14, 15])
  endRecordedGame()
  expect((await waitForStoredReplays()).slice(0, -1).map(({ time }) => time)).toEqual([3, 13, 14, 15])
})
