import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { play, runUntilAsked, sit } from '../../../page.ts'

/** Instead of loading a script, `lib.init.js` calls the function for its path. */
let scriptsByPath: Record<string, (() => void) | undefined>
const { js } = lib.init
beforeEach(() => {
  scriptsByPath = {}
  // In developer mode, the game keeps `window.game`, which the tests need.
  lib.config.dev = true
  lib.init.js = (path, file, onload, onerror) => {
    setTimeout(() => {
      const run = scriptsByPath[`${path}/${file}`]
      run?.()
      if (run) onload!()
      else onerror!()
    }, 10)
  }
})
afterEach(() => {
  lib.init.js = js
  lib.config.dev = false
})

const createPackScript = (type: string, record: object) => (): void => window.game!.import(type, () => record)

test('loadPackage merges several packs, and reports a missing pack', () => {
  const [seat] = sit(['guanyu'])
  const messages: string[] = []
  const log = vi.spyOn(console, 'log').mockImplementation((text) => void messages.push(String(text).replaceAll('\n', ' ').trim()))
  const print = vi.spyOn(game, 'print').mockImplementation((text) => void messages.push(String(text)))
  lib.perfectPair.probe_a = ['caocao']
  scriptsByPath = {
    'character/x': createPackScript('character', {
      name: 'x',
      character: { probe_a: ['male', 'wei', 4, ['probe_s'], ['boss']] },
      skill: { probe_s: {}, _probe_all: {} },
      translate: { x: '新包', caocao: '别人', probe_a: '甲' },
      perfectPair: { probe_a: ['guanyu'] },
    }),
    'character/other': createPackScript('character', {
      name: 'other',
      forbid: ['identity'],
      character: { probe_b: ['male', 'wei', 4, []] },
    }),
    'card/y': createPackScript('card', {
      name: 'y',
      card: { probe_c: {}, probe_d: {} },
      skill: { _probe_none: {} },
      translate: { probe_c_info: '…' },
      list: [['heart', 1, 'probe_c']],
    }),
  }
  const rows = lib.card.list.length

  play(() => {
    game.loadPackage('character/x', 3, 'character/none', 'character/other', 'card/y')
    seat.hp = 1
  })
  log.mockRestore()
  print.mockRestore()

  expect(messages).toEqual(['dublicate translate in character x: caocao :', 'character/none 加载失败'])
  expect([
    lib.character.probe_a[1],
    lib.config.forbidai.includes('probe_a'),
    lib.skilllist.includes('probe_s'),
    '_probe_all' in lib.skill,
  ]).toEqual(['wei', true, true, true])
  expect([lib.translate.caocao, lib.translate.x_character_config, lib.perfectPair.probe_a]).toEqual(['曹操', '新包', ['caocao', 'guanyu']])
  expect(['probe_b' in lib.characterPack.other, 'probe_b' in lib.character]).toEqual([true, false])
  expect([lib.cardPack.y, '_probe_none' in lib.skill, lib.card.list.length - rows]).toEqual([['probe_c'], false, 0])
})

test('loadMode returns the requested mode, or an empty object if the mode is missing', () => {
  sit(['guanyu'])
  scriptsByPath['mode/boss'] = createPackScript('mode', { name: 'boss', game: { probe: 1 } })
  const results: unknown[] = []
  const loadModeAndStore = (mode: string): Steps => [() => game.loadMode(mode), ({ result }) => void results.push(result)]
  play(() => {
    game.createEvent('first', false).setContent(loadModeAndStore('boss'))
    game.createEvent('second', false).setContent(loadModeAndStore('chess'))
  })
  expect([results, 'probe' in game, lib.imported.mode]).toEqual([[{ game: { probe: 1 } }, {}], false, undefined])
})

test('switchMode replaces the running mode and starts the new one', () => {
  sit(['guanyu'])
  const begun: unknown[] = []
  const { mode } = lib.config
  scriptsByPath['mode/boss'] = createPackScript('mode', {
    name: 'boss',
    start: [() => void begun.push(get.mode(), lib.translate.probe_mode, lib.storage)],
    translate: { probe_mode: '挑战' },
    game: { onwash: () => 'remove' },
    element: { player: { probeMode: () => 'here' } },
  })
  game.switchMode('chess')
  vi.advanceTimersByTime(10)
  expect(lib.config.mode).toBe(mode)

  game.switchMode('boss')
  vi.advanceTimersByTime(10)
  expect(begun).toEqual(['boss', '挑战', {}])
  expect([_status.sourcemode, (game.players[0] as any).probeMode(), 'onwash' in game, lib.onwash.at(-1)!()]).toEqual([
    mode,
    'here',
    false,
    'remove',
  ])
  lib.config.mode = mode
})

test.each([
  ['the stored settings by default', undefined, { player_number: 5, cardPack: ['y'], mode: 'boss' }],
  [
    'the settings that it receives',
    { player_number: 3, cardPack: ['x', 'y'], mode: 'probe' },
    { player_number: 3, cardPack: ['x', 'y'], mode: 'probe' },
  ],
])('switchMode opens an online room with %s', (_, sent, settings) => {
  sit(['guanyu'])
  const { configOL, config } = lib
  const { mode, mode_config } = config
  const rows: PileRow[] = [
    ['heart', 4, 'huosha'],
    ['heart', 5, 'nobody'],
  ]
  scriptsByPath['mode/boss'] = createPackScript('mode', { name: 'boss', start: [] })
  lib.mode.boss = { connect: { connect_player_number: { name: '游戏人数' }, update() {} } }
  Object.assign(lib, { configOL: {}, connectCardPack: ['x', 'y'], cardPackList: { x: [['heart', 1, 'shan']], y: () => rows } })
  config.mode_config = { ...mode_config, boss: { connect_player_number: 5 } }
  config.connect_cards = ['x']
  lib.card.list = []
  _status.connectMode = true

  game.switchMode('boss', sent)
  vi.advanceTimersByTime(10)

  expect(lib.configOL).toMatchObject({ ...settings, version: lib.versionOL })
  expect([lib.card.list.at(-1), lib.card.list.length, rows[0]]).toEqual([
    ['heart', 4, 'sha', 'fire'],
    settings.cardPack.length,
    ['heart', 4, 'huosha'],
  ])
  Object.assign(lib, { configOL, cardPackList: undefined })
  Object.assign(config, { mode, mode_config, connect_cards: [] })
  delete lib.mode.boss
  delete _status.connectMode
})

test('forceOver ends the game even if the local player is choosing a card', () => {
  const [seat] = sit(['guanyu', 'sha'], ['guanyu'])
  runUntilAsked(() => seat.chooseCard(true))
  let gone = false
  game.forceOver('noover', () => void (gone = true))
  expect([gone, ui.dialogs.length, ui.controls.length, !!_status.over]).toEqual([true, 0, 0, false])

  runUntilAsked(() => seat.chooseCard(true))
  game.forceOver(true)
  expect(_status.over).toBe(true)
})

test('window.game is removed only after all scripts have loaded', () => {
  const engine = game
  lib.config.dev = false
  for (const name of ['boss', 'versus']) scriptsByPath['mode/' + name] = createPackScript('mode', { name, start: [] })
  const loaded: boolean[] = []
  for (const name of ['boss', 'versus']) game.loadModeAsync(name, (mode) => void loaded.push('start' in mode))
  vi.advanceTimersByTime(10)
  expect([loaded, Object.hasOwn(window, 'game')]).toEqual([[true, true], false])
  window.game = engine
})

test('enabling the boss pack stores its bosses, and disabling it deletes them', () => {
  const readStoredBosses = (): string | null => localStorage.getItem('boss_storage_playpackconfig')
  const createBoss = (id: string, tag: CharacterTag): Record<string, CharacterEntry> => ({ [id]: ['male', 'qun', 8, [], [tag]] })
  scriptsByPath['mode/boss'] = createPackScript('mode', {
    name: 'boss',
    characterPack: { mode_boss: { ...createBoss('boss_a', 'bossallowed'), ...createBoss('boss_b', 'boss') } },
    translate: { boss_a: '甲', both: '一' },
  })
  scriptsByPath['mode/versus'] = createPackScript('mode', {
    name: 'versus',
    jiangeboss: createBoss('boss_c', 'bossallowed'),
    translate: { both: '二' },
  })
  const onswitch = (on: boolean): void => {
    lib.config.plays = on ? ['boss'] : []
    lib.extensionMenu.boss.enable.onswitch!(on)
  }

  // Disable the pack after the first of the two modes has loaded.
  onswitch(true)
  vi.advanceTimersByTime(10)
  onswitch(false)
  vi.advanceTimersByTime(10)
  expect(readStoredBosses()).toBeNull()

  onswitch(true)
  vi.advanceTimersByTime(20)
  expect(JSON.parse(readStoredBosses()!)).toEqual({
    boss: createBoss('boss_a', 'bossallowed'),
    versus: createBoss('boss_c', 'bossallowed'),
    translate: { boss_a: '甲', both: '二' },
  })
  onswitch(false)
  expect(readStoredBosses()).toBeNull()
})
