import { expect, test } from 'vitest'
import { play, sit } from '../../../page.ts'

const createCard = (name: string): Card => ui.create.card(ui.special).init(['heart', 3, name])

test('a follower in play has its own cards and hit points', () => {
  const [seat] = sit(['caocao', 'sha'])
  const [own] = seat.getCards()
  const tao = createCard('tao')
  const id = seat.addSubPlayer({ name: 'guanyu', hp: 2, maxHp: 3, hs: [tao], skills: ['wusheng'] })
  expect([seat.getSubPlayers(), seat.getSubPlayers('another'), get.translation(id), id in seat.marks]).toEqual([[id], [], '关羽', true])

  play(() => {
    seat.callSubPlayer()
  })
  expect([seat.name, seat.hp, seat.maxHp, seat.getCards(), seat.hasSkill('wusheng'), get.position(own)]).toEqual([
    id,
    2,
    3,
    [tao],
    true,
    's',
  ])

  play(() => {
    seat.exitSubPlayer()
  })
  expect([seat.name, seat.hp, seat.getCards(), get.position(tao), seat.getSubPlayers()]).toEqual(['caocao', 4, [own], 's', [id]])

  play(() => {
    seat.callSubPlayer()
  })
  play(() => seat.removeSubPlayer(id))
  expect([seat.name, seat.getCards(), get.position(tao), seat.getSubPlayers()]).toEqual(['caocao', [own], 'd', []])
})

test('removing a follower discards its cards, even if it was not in play', () => {
  const [seat] = sit(['caocao'])
  const tao = createCard('tao')
  const [out, rests] = [seat.addSubPlayer({ name: 'guanyu' }), seat.addSubPlayer({ name: 'xiahoudun', hs: [tao] })]
  play(() => {
    seat.callSubPlayer(out)
  })
  play(() => seat.removeSubPlayer(rests))
  expect(get.position(tao)).toBe('d')
  play(() => {
    seat.exitSubPlayer()
  })
  expect([seat.getSubPlayers(), seat.hasSkill(rests)]).toEqual([[out], false])
})

test('a follower in the place of the second character can be removed while it is in play', () => {
  const [seat] = sit(['caocao'])
  seat.init('caocao', 'guanyu')
  const id = seat.addSubPlayer({ name: 'xiahoudun', source: 'guanyu' })
  play(() => {
    seat.callSubPlayer(id)
  })
  expect(seat.name2).toBe(id)
  play(() => seat.removeSubPlayer(id))
  expect([seat.name2, seat.hasSkill('subplayer'), seat.getSubPlayers()]).toEqual(['guanyu', false, []])
})

test('the AI does not use 桃 to save a follower', () => {
  const [, seat] = sit(['caocao'], ['caocao'])
  const id = seat.addSubPlayer({ name: 'guanyu', hs: [createCard('tao')] })
  play(() => {
    seat.callSubPlayer(id)
  })
  play(() => seat.loseHp())
  expect([seat.name, seat.hp]).toEqual(['caocao', 4])
})
