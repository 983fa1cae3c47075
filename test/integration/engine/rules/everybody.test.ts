import { beforeEach, expect, test } from 'vitest'
import { listLabels, play, press, runUntilAsked, sit, stack } from '../../../page.ts'

let seats: Player[]
beforeEach(() => {
  seats = sit(['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'])
})
const getHitPoints = (): number[] => seats.map((seat) => seat.hp)

test.each<[string, nature: string, chained: number[], victimHp: number, hps: number[], left: number[]]>([
  ['fire damage spreads to all chained seats', 'fire', [0, 1, 3], 4, [3, 3, 4, 3], []],
  ['thunder damage spreads to the other chained seats even if the first seat dies', 'thunder', [0, 1, 3], 1, [3, 0, 4, 3], []],
  ['fire damage to an unchained seat does not spread', 'fire', [0, 3], 4, [4, 3, 4, 4], [0, 3]],
  ['poison damage does not spread to chained seats', 'poison', [0, 1, 3], 4, [4, 3, 4, 4], [0, 1, 3]],
])('%s', (_name, nature, chained, hp, after, left) => {
  for (const place of chained) seats[place].addLink()
  seats[1].hp = hp
  // Nobody gets a reward for killing a renegade.
  seats[1].identity = 'nei'
  const order: string[] = []
  lib.skill.probe_order = {
    trigger: { global: 'damage' },
    forced: true,
    popup: false,
    content: [({ trigger }) => void order.push(trigger.player.dataset.position!)],
  }
  seats[2].addSkill('probe_order')

  play(() => seats[1].damage(nature as Nature, seats[2]))

  expect([getHitPoints(), [0, 1, 2, 3].filter((place) => seats[place].isLinked())]).toEqual([after, left])
  if (!left.length) expect(order.join('')).toBe('130')
})

test('the seats are asked in turn to rescue a dying seat, beginning with the source of the damage', () => {
  const [, killer, victim] = seats
  for (const seat of seats) {
    seat.identity = 'zhong'
    for (let i = 0; i < 2; i++) ui.create.card(seat.node.handcards1).init(['heart', 5, 'tao'])
  }
  victim.getCards()[0].discard()
  const asked: string[] = []
  lib.skill.probe_asked = {
    trigger: { global: 'chooseToUseBegin' },
    forced: true,
    popup: false,
    content: [({ trigger }) => void asked.push(trigger.player.dataset.position!)],
  }
  killer.addSkill('probe_asked')

  const { rawAttitude } = get
  get.rawAttitude = (from, to) => (from === to || from === seats[3] ? 6 : -6)
  play(() => victim.damage(killer, 5))
  get.rawAttitude = rawAttitude

  expect([asked.join(''), victim.hp, seats.map((seat) => seat.countCards())]).toEqual(['123', 1, [2, 2, 0, 1]])
})

test('a dying seat can still be rescued after its first rescuer has died', () => {
  const [watcher, killer, victim, friend] = seats
  for (const seat of seats) seat.identity = seat === watcher ? 'fan' : 'zhong'
  for (const seat of [killer, friend]) ui.create.card(seat.node.handcards1).init(['heart', 5, 'tao'])
  victim.hp = 1
  lib.skill.probe_deadly = {
    trigger: { global: 'useCard' },
    forced: true,
    filter: ({ player }) => player === killer,
    content: [() => killer.die()],
  }
  watcher.addSkill('probe_deadly')
  const { rawAttitude } = get
  get.rawAttitude = () => 6
  play(() => victim.damage(killer))
  get.rawAttitude = rawAttitude
  expect([killer.isDead(), victim.hp, friend.countCards()]).toEqual([true, 1, 0])
})

test('the local player can decline to rescue a dying seat', () => {
  const [me, victim] = seats
  ui.create.card(me.node.handcards1).init(['heart', 5, 'tao'])
  runUntilAsked(() => victim.loseHp(4))
  expect([ui.dialog!.textContent!.includes('濒死，是否帮助？当前体力：0'), listLabels()]).toEqual([true, ['取消']])
  press('取消')
  expect([victim.isDead(), me.countCards()]).toEqual([true, 1])
})

test('recasting a card discards it and draws a new one', () => {
  const [seat] = seats
  lib.card.probe_recast = { type: 'trick', chongzhu: true }
  const card = ui.create.card(seat.node.handcards1).init(['heart', 5, 'probe_recast'])
  stack(['spade', 1, 'shan'])
  play(() => seat.useSkill('_chongzhu', [card]))
  expect([seat.getCards().map(({ name }) => name), get.position(card)]).toEqual([['shan'], 'd'])
})

test('recovery is cancelled at full health', () => {
  const [seat, hurt] = seats
  hurt.hp = 3
  let recovered = 0
  lib.skill.probe_recover = { trigger: { global: 'recoverEnd' }, forced: true, popup: false, content: [() => void recovered++] }
  seat.addSkill('probe_recover')
  play(() => {
    seat.recover()
    hurt.recover()
  })
  expect([recovered, hurt.hp]).toEqual([1, 4])
})

test('minions cannot use equipment', () => {
  const [seat] = seats
  lib.card.probe_hat ??= { type: 'equip', subtype: 'equip2', enable: true }
  const canEquipHat = (): boolean => lib.filter.cardEnabled({ name: 'probe_hat' }, seat)
  expect(canEquipHat()).toBe(true)
  seat.forcemin = true
  expect(canEquipHat()).toBe(false)
})

test('chain damage and 闪电 skip a seat that is out of the game', () => {
  const [me, first, absent, last] = seats
  for (const seat of [first, absent, last]) seat.addLink()
  absent.out('probe')
  play(() => first.damage(me, 'fire'))
  expect(getHitPoints()).toEqual([4, 3, 4, 3])
  const lightning = ui.create.card(ui.discardPile).init(['spade', 1, 'shandian'])
  play(() => first.addJudgeNext(lightning))
  expect(last.getCards('j')).toEqual([lightning])
})
