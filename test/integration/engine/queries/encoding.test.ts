import { afterEach, expect, test } from 'vitest'
import { sit } from '../../../page.ts'

const sendAndReceive = (value: unknown, depth?: number): any =>
  get.parsedResult(JSON.parse(JSON.stringify(get.stringifiedResult(value, depth))))

/** Makes this page the host or a guest of an online game with these seats and cards. */
const goOnline = (page: 'host' | 'guest', seats: Player[], cards: Card[]): void => {
  _status.connectMode = true
  game.online = page === 'guest'
  lib.playerOL = Object.fromEntries(seats.map((seat) => [seat.playerid, seat]))
  lib.cardOL = Object.fromEntries(cards.map((card) => [card.cardid, card]))
}
afterEach(() => {
  _status.connectMode = game.online = false
  lib.playerOL = lib.cardOL = undefined
})

test('cards, seats, functions, filters and Infinity can be sent and received unchanged', async () => {
  await new Promise<void>((resolve) => lib.init.js(lib.assetURL + 'game', 'functions', resolve))
  const [seat] = sit(['caocao', 'sha', 'tao'], ['guanyu'])
  const [sha, tao] = seat.getCards()
  goOnline('guest', [seat], [sha])
  const [cards, player, run, query, foreign, filter, most] = sendAndReceive([
    [sha],
    seat,
    lib.card.wuzhong.filterTarget,
    get.value,
    () => 'from elsewhere',
    get.filter({ name: 'sha' }),
    Infinity,
  ])
  expect([cards, player, filter(sha), filter(tao), most]).toEqual([[sha], seat, true, false, Infinity])
  // `foreign` is not a function of the game, so the receiver gets an empty function instead.
  expect([run(sha, seat, seat), query, foreign()]).toEqual([true, get.value, undefined])
  const unknown: Card = sendAndReceive(tao)
  expect([unknown === tao, unknown.name, lib.cardOL![tao.cardid]]).toEqual([false, 'tao', unknown])
})

test('arrays and objects are sent up to five levels deep', () => {
  expect(sendAndReceive([[[[[['lost']]]]]])).toEqual([[[[[[]]]]]])
  expect(sendAndReceive({ a: { b: 1 } }, 1)).toEqual({ a: {} })
})

test('a guest cannot change cards, run code or reach a prototype on the host', () => {
  const [seat] = sit(['caocao', 'sha'], ['guanyu'])
  const [card] = seat.getCards()
  goOnline('host', [seat], [card])
  const decodeText = (text: string): any => get.parsedResult(JSON.parse(text))
  expect(decodeText(JSON.stringify(`_tavrik_card:["${card.cardid}","heart",1,"tao"]`))).toBe(card)
  expect([card.name, card.suit]).toEqual(['sha', 'spade'])
  decodeText('"_tavrik_func:() => { game.broken = true }"')()
  expect('broken' in game).toBe(false)
  const record = decodeText('{"__proto__":{"a":1},"constructor":1,"b":2}')
  expect([record.a, Object.keys(record)]).toEqual([undefined, ['b']])
})

test('offline, texts that look like encoded cards or functions are not decoded', () => {
  const textsLikeTags = ['_tavrik_card:["1"]', '_tavrik_player:1', '_tavrik_func:() => 1', '_tavrik_infinity?']
  expect(textsLikeTags.map(get.parsedResult)).toEqual(textsLikeTags)
})
