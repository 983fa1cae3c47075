import { expect, test } from 'vitest'
import { play, stack } from '../../../page.ts'
import { seatRoles } from './table.ts'

test.each<[maxHp: number, lord: [hp: number, maxHp: number]]>([
  [4, [3, 5]],
  [1, [2, 2]],
])('舍身 sacrifices the loyalist to save a lord with `maxHp` %i', (maxHp, saved) => {
  const [loyalist, lord, rebel] = seatRoles('mingzhong', 'zhu', 'fan', 'fan')
  Object.assign(lord, { isZhu: false, identityShown: false, maxHp, hp: 1 })
  Object.assign(loyalist, { hp: 3 })
  loyalist.addSkill('sheshen')
  ui.create.card(loyalist.node.handcards1).init(['spade', 7, 'sha'])

  play(() => lord.damage(rebel, 1))

  expect([lord.hp, lord.maxHp]).toEqual(saved)
  expect([loyalist.isDead(), lord.isZhu, game.zhong, lord.countCards('h'), rebel.countCards('h')]).toEqual([true, true, undefined, 1, 0])
})

test('洞察 shows its owner the role of a rebel', () => {
  const [loyalist, ...others] = seatRoles('mingzhong', 'zhu', 'fan', 'fan')
  loyalist.addSkill('dongcha')
  play(() => _status.event.trigger('gameStart'))
  const rebel: Player = loyalist.storage.dongcha
  expect([rebel.identity, rebel.node.identity.innerText, rebel.fanfixed]).toEqual(['fan', '反', true])
  _status.mode = 'zhong'
  expect(others.map((seat) => !!game.getIdentityList!(seat))).toEqual(others.map((seat) => seat !== rebel && !seat.identityShown))

  rebel.hp = rebel.maxHp = 9
  const exposed = [1, 2, 3, 4, 5].map(() => {
    play(() => loyalist.useCard({ name: 'sha' }, rebel, false))
    return rebel.ai.shown
  })
  expect(exposed.at(-1)).toBe(0.95)
})

test('军师 arranges the cards that the lord will draw', () => {
  const [lord] = seatRoles('zhu', 'fan')
  lord.addSkill('identity_junshi')
  stack(['spade', 1, 'sha'], ['spade', 2, 'tao'], ['spade', 3, 'sha'], ['spade', 4, 'sha'])
  const turn = game.createEvent('phase', false)
  turn.player = lord
  turn.setContent([({ event }) => event.trigger('phaseBegin')])
  play(() => {})
  expect(Array.from(ui.cardPile.children as Iterable<any>, (card: Card) => card.number)).toEqual([2, 4, 1, 3])
})
