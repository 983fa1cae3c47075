import { beforeEach, expect, test, vi } from 'vitest'
import { CARDS } from '../../../../tools/media/sound/effects.ts'
import { sit } from '../../../page.ts'

/** The paths of the requested sounds. Every request fails. */
let requested: string[]

const getSoundPath = (player: HTMLAudioElement): string => decodeURI(player.src).replace(/^.*\/dist\/(audio\/)?/, '')

beforeEach(() => {
  requested = []
  Object.assign(lib.config, { background_speak: true, volumn_audio: 4, background_music: 'music_off' })
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockImplementation(function (this: HTMLMediaElement) {
    requested.push(getSoundPath(this as HTMLAudioElement))
    queueMicrotask(() => this.dispatchEvent(new Event('error')))
    return Promise.resolve()
  })
  sit(['caocao'], ['guanyu'])
})

const flushMicrotasks = async (): Promise<void> => {
  for (let i = 0; i < 20; i++) await Promise.resolve()
}

test('a missing sound is requested as MP3 and as Ogg, at most once per second', async () => {
  const missing = vi.fn()
  const player = game.playAudio('card', 'female', 'sha', missing)!
  expect(player.volume).toBe(0.5)
  expect(game.playAudio('card', 'female', 'sha')).toBeUndefined()
  await flushMicrotasks()
  expect(requested).toEqual(['card/female/sha.mp3', 'card/female/sha.ogg'])
  expect(missing).toHaveBeenCalledOnce()

  vi.advanceTimersByTime(1000)
  game.playAudio('card', 'female', 'sha', missing)
  await flushMicrotasks()
  expect([requested.length, missing.mock.calls.length]).toEqual([4, 2])
  expect(ui.window.querySelectorAll('audio')).toHaveLength(1)
})

test('the build creates the sound of every card with `audio: true`', () => {
  const speaking = Object.keys(lib.card).filter((id) => lib.card[id].audio === true)
  expect(speaking).toContain('sha')
  expect(speaking.filter((id) => !CARDS[id])).toEqual([])
})

test('missing sounds do not block later ones', async () => {
  for (let i = 0; i < 50; i++) {
    game.playAudio('nothing', i)
    await flushMicrotasks()
  }
  expect(game.playAudio('effect', 'win')).toBeDefined()
  await flushMicrotasks()
})

test('sounds that an extension removes do not block later ones', () => {
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue()
  const startSound = (sound: number): HTMLAudioElement | undefined => game.playAudio('long', sound)
  const sounding = Array.from({ length: 16 }, (_, i) => startSound(i)!)
  expect(startSound(16)).toBeUndefined()
  for (const player of sounding) {
    player.remove()
    player.dispatchEvent(new Event('pause'))
  }
  expect(startSound(17)).toBeDefined()
})

test('later sounds use the same audio elements, because Safari keeps new ones silent', () => {
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue()
  const players = Array.from({ length: 40 }, (_, i) => {
    const player = game.playAudio('short', i)
    player?.dispatchEvent(new Event('pause'))
    return player
  })
  expect(new Set(players).size).toBeLessThanOrEqual(16)
})

test('the `audio` option of a skill selects its recording', async () => {
  const { skill } = lib
  Object.assign(skill, {
    t_one: { audio: true },
    t_three: { audio: 3 },
    t_other: { audio: 't_three' },
    t_pair: { audio: ['voice', 2] },
    t_named: { audio: 2, audioname: ['caocao'] },
    t_extension: { audio: 'ext:幻境:2' },
    t_default: {},
    t_silent: { audio: false },
    t_direct: { audio: true, direct: true },
    t_global: { audio: true },
  })
  skill.global.push('t_global')
  const findFirstRequest = async (id: string, direct?: boolean): Promise<string> => {
    requested = []
    game.trySkillAudio(id, game.players[0], direct)
    await flushMicrotasks()
    return requested[0] ?? ''
  }
  expect(await findFirstRequest('t_one')).toBe('skill/t_one.mp3')
  expect(await findFirstRequest('t_other')).toMatch(/^skill\/t_three[123]\.mp3$/)
  expect(await findFirstRequest('t_pair')).toMatch(/^skill\/voice[12]\.mp3$/)
  expect(await findFirstRequest('t_named')).toMatch(/^skill\/t_named_caocao[12]\.mp3$/)
  expect(await findFirstRequest('t_extension')).toMatch(/^extension\/幻境\/t_extension[12]\.mp3$/)
  expect(await findFirstRequest('t_default')).toBe('skill/t_default.mp3')
  expect(requested[2]).toMatch(/^skill\/t_default[12]\.mp3$/)
  expect([await findFirstRequest('t_silent'), await findFirstRequest('t_direct'), await findFirstRequest('t_global')]).toEqual(['', '', ''])
  expect(await findFirstRequest('t_direct', true)).toBe('skill/t_direct.mp3')
  skill.global.remove('t_global')
  for (const id of Object.keys(skill)) if (id.startsWith('t_')) delete skill[id]
})

test('a replay plays only recorded sounds', async () => {
  _status.video = true
  game.playAudio('effect', 'damage')
  game.playAudio('/effect/damage', 'video')
  await flushMicrotasks()
  expect(requested[0]).toBe('effect/damage.mp3')
  expect(requested).toHaveLength(2)
})

test('random music never plays the same track twice in a row', () => {
  lib.config.background_music = 'music_random'
  lib.config.all.background_music = ['music_default', 'music_danji']
  for (let i = 0; i < 10; i++) {
    const before = _status.currentMusic
    game.playBackgroundMusic()
    expect(_status.currentMusic).not.toBe(before)
  }
})
