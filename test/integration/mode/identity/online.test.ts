import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'

const room = {
  mode: 'identity',
  identity_mode: 'normal',
  characterPack: ['standard'],
  banned: [],
  bannedcards: [],
  choose_timeout: '10',
}

/** Opens a room with eight seats: one of the host, one of a guest, and six of the AI. */
const openRoom = (settings: object): { seats: Player[]; send: ReturnType<typeof vi.fn> } => {
  const seats = sit(...Array.from({ length: 8 }, (): [string] => ['guanyu']))
  for (const seat of seats) seat.uninit()
  const send = vi.fn()
  const guest = { inited: true, send, close: () => seats[1].unwait('ai') }
  Object.assign(lib, {
    configOL: { ...room, ...settings },
    playerOL: Object.fromEntries(seats.map((seat) => [seat.playerid, seat])),
    host: { clients: [guest], torespond: {}, torespondtimeout: {} },
  })
  Object.assign(_status, { connectMode: true, mode: 'normal' })
  seats[1].ws = guest
  game.chooseCharacterOL!()
  game.loop()
  return { seats, send }
}

/** Waits until all seats have a character. */
const finishChoices = async (): Promise<void> => {
  while (_status.paused && !_status.over) await vi.advanceTimersByTimeAsync(1000)
}

test('online, every seat gets its own character, even if a guest does not answer', async () => {
  // Open rooms until the guest is the renegade, because renegades are offered more characters.
  let opened = openRoom({ special_identity: true })
  while (opened.seats[1].identity !== 'nei') opened = openRoom({ special_identity: true })
  const { seats, send } = opened
  await finishChoices()
  expect(new Set(seats.map((seat) => seat.name)).size).toBe(8)
  expect([game.zhu!.hp, game.zhu!.skills.includes('identity_junshi')]).toEqual([lib.character[game.zhu!.name][2] + 1, true])

  const questions = send.mock.calls.filter(([, args]) => Array.isArray(args?.[0]) && args[0][1]?.[1] === 'character')
  const [, [[, [offer]]]] = questions.at(-1)!
  expect(offer.length).toBe(Math.floor(24 / 7) + 2)
})

test('with a revealed loyalist and a single pack, every seat gets its own character', async () => {
  const { seats } = openRoom({ identity_mode: 'zhong' })
  await finishChoices()
  expect(new Set(seats.map((seat) => seat.name)).size).toBe(8)
  expect(seats.every((seat) => lib.character[seat.name])).toBe(true)
})

test('the host tells guests which seats are the lord and the revealed loyalist', async () => {
  const { seats } = openRoom({})
  await finishChoices()
  const [lord, loyalist] = seats
  Object.assign(game, { zhu: lord, zhong: loyalist })
  Object.assign(lord, { identity: 'zhu', isZhu: false })
  const hidden = game.getState!()
  Object.assign(lord, { isZhu: true })
  game.zhong = undefined
  const open = game.getState!()

  game.updateState!(hidden)
  expect([lord.isZhu, game.zhong]).toEqual([false, loyalist])
  game.updateState!(open)
  expect([lord.isZhu, game.zhong]).toEqual([true, undefined])
})

test.each<[string, settings: { identity_mode?: string }, lines: string[]]>([
  ['a standard game', {}, ['游戏模式：标准', '双内奸：关闭', '加强主公：关闭']],
  [
    'a game with a revealed loyalist',
    { identity_mode: 'zhong', ...{ zhong_card: true, banned: ['caocao'] } },
    ['游戏模式：明忠', '卡牌替换：开启', '禁用武将：曹操'],
  ],
])('a room lists the settings of %s', (_name, settings, lines) => {
  lib.configOL = { ...room, ...settings }
  const panel = ui.create.dialog('hidden')
  game.getRoomInfo!(panel)
  const text = panel.textContent
  expect(lines.filter((line) => !text.includes(line))).toEqual([])
  expect([text.includes('双内奸'), text.includes('卡牌替换')]).toEqual(settings.identity_mode ? [false, true] : [true, false])
})
