/** Boss skills that simulated games rarely or never reach. */
import { expect, test } from 'vitest'
import { stack } from '../../../page.ts'
import { startFight, countHands, runEvent, kill, listHitPoints, passTurns, describeSeating, turns } from './table.ts'

const createTestCard = (name: string, suit = 'spade', nature?: string): Card => game.createCard(name, suit, 7, nature)
const triggerSkills = (trigger: string, player = game.boss): void =>
  runEvent(() => Object.assign(game.createEvent('stub', false), { player }).setContent([({ event }) => event.trigger(trigger)]))
const equip = (seat: Player, name: string): void => runEvent(() => seat.equip(createTestCard(name)))
const sumUp = (numbers: number[]): number => numbers.reduce((sum, number) => sum + number)

/** `skill` is the boss's only skill. `act` returns the value that is compared with `expected`. */
const CASES: [skill: string, effect: string, act: (seats: Player[], boss: Player) => unknown, expected: unknown][] = [
  [
    'boss_manjia',
    'gives 藤甲 to a boss without armour',
    ([first], boss) => {
      const getHpAfter = (act: () => unknown): number => (runEvent(act), boss.hp)
      const [plain, fire] = [createTestCard('sha'), createTestCard('sha', 'heart', 'fire')]
      const hpWithoutArmour = [getHpAfter(() => first.useCard(plain, boss)), getHpAfter(() => boss.damage('fire'))]
      equip(boss, 'renwang')
      return [...hpWithoutArmour, getHpAfter(() => first.useCard(fire, boss))]
    },
    [20, 18, 17],
  ],
  [
    'boss_xiaoshou',
    'deals three fire damage at the end of a turn',
    (seats, boss) => {
      boss.hp = seats[1].hp = 5
      triggerSkills('phaseEnd')
      return listHitPoints(seats)
    },
    [4, 2, 4],
  ],
  [
    'boss_xixing',
    'damages a chained challenger and heals the boss',
    (seats, boss) => {
      runEvent(() => [seats[2].link(), boss.loseHp()])
      triggerSkills('phaseBegin')
      return listHitPoints([...seats, boss])
    },
    [4, 4, 3, 20],
  ],
  ['boss_suoming', 'chains the challengers', (seats) => (triggerSkills('phaseEnd'), seats.every((seat) => seat.isLinked())), true],
  [
    'boss_zuijiu',
    'increases the damage of a duel',
    ([first], boss) => (runEvent(() => boss.useCard(createTestCard('juedou'), first)), first.hp),
    2,
  ],
  ['boss_yushou', 'uses 南蛮入侵 without a card', (seats) => (triggerSkills('phaseUseBegin'), listHitPoints(seats)), [3, 3, 3]],
  ['boss_mojian', 'uses 万箭齐发 without a card', (seats) => (triggerSkills('phaseUseBegin'), listHitPoints(seats)), [3, 3, 3]],
  [
    'boss_moyany',
    'can deal fire damage after the loss of a card',
    (seats, boss) => {
      passTurns(1)
      stack(['heart', 5, 'sha'])
      runEvent(() => boss.randomDiscard())
      return sumUp(listHitPoints(seats))
    },
    10,
  ],
  [
    'boss_qixiang',
    'protects the boss from 乐不思蜀 and 兵粮寸断',
    (_seats, boss) => {
      runEvent(() => [boss.addJudge(createTestCard('lebu')), boss.addJudge(createTestCard('bingliang'))])
      stack(['spade', 5, 'sha'], ['diamond', 5, 'sha'])
      runEvent(() => boss.phaseJudge())
      return [boss.skipList, boss.countCards('j')]
    },
    [[], 0],
  ],
  [
    'boss_konghun',
    'confuses a challenger until the next turn',
    (seats) => {
      const countMadSeats = (): number => seats.filter((seat) => seat.isMad()).length
      triggerSkills('phaseEnd')
      const before = countMadSeats()
      triggerSkills('phaseBegin')
      return [before, countMadSeats()]
    },
    [1, 0],
  ],
  [
    'jizhen',
    'lets a damaged ally draw a card',
    ([first], boss) => {
      Object.assign(first, { hp: 2, side: boss.side })
      triggerSkills('phaseEnd')
      return countHands([first])
    },
    [5],
  ],
  [
    'lingbo',
    'draws two cards after a dodge',
    ([first], boss) => {
      boss.directgain([createTestCard('shan')])
      runEvent(() => first.useCard(createTestCard('sha'), boss))
      return [boss.hp, boss.countCards('h')]
    },
    [20, 6],
  ],
  [
    'boss_qizuo',
    'repeats a trick',
    ([first, second], boss) => (
      runEvent(() => boss.useCard(createTestCard('shengdong'), [first, second])),
      countHands([first, second, boss])
    ),
    [2, 8, 2],
  ],
  [
    'boss_danshu',
    'can heal the boss after the loss of a card',
    (_seats, boss) => {
      passTurns(1)
      stack(['heart', 5, 'sha'])
      runEvent(() => [boss.loseHp(2), boss.randomDiscard()])
      return boss.hp
    },
    19,
  ],
  ['boss_modao', 'draws two cards at the beginning of a turn', (_seats, boss) => (triggerSkills('phaseBegin'), countHands([boss])), [6]],
  ['boss_taiping', 'draws two more cards in the draw phase', (_seats, boss) => (runEvent(() => boss.phaseDraw()), countHands([boss])), [8]],
  [
    'boss_shenyi',
    'prevents the boss from being turned over',
    (_seats, boss) => (runEvent(() => boss.turnOver()), boss.isTurnedOver()),
    false,
  ],
  [
    'boss_xiongshou',
    'prevents the boss from being turned over',
    (_seats, boss) => (runEvent(() => boss.turnOver()), boss.isTurnedOver()),
    false,
  ],
  [
    'boss_baiyi',
    'prevents thunder damage',
    (_seats, boss) => (runEvent(() => [boss.damage(2, 'thunder'), boss.damage('fire')]), boss.hp),
    19,
  ],
  ['huanhua2', 'cancels the draw phase of the boss', (_seats, boss) => (runEvent(() => boss.phaseDraw()), countHands([boss])), [4]],
  [
    'fengqi2',
    'prevents challengers from nullifying tricks',
    ([first], boss) => {
      first.directgain([createTestCard('wuxie')])
      runEvent(() => boss.useCard(createTestCard('juedou'), first))
      return [first.hp, first.countCards('h', 'wuxie')]
    },
    [3, 1],
  ],
  [
    'guofengyupao',
    'protects the boss from ordinary tricks',
    ([first], boss) => ['juedou', 'lebu'].map((name) => first.canUse(name, boss)),
    [false, true],
  ],
  [
    'xuwangzhimian',
    'draws two more cards and lowers the hand limit',
    (_seats, boss) => (runEvent(() => boss.phaseDraw()), [boss.countCards('h'), boss.getHandcardLimit()]),
    [8, 19],
  ],
]

test.each(CASES)('the boss skill "%s" %s', (skill, _effect, act, expected) => {
  const seats = startFight('boss_dongzhuo')
  game.boss.clearSkills()
  game.boss.addSkill(skill)
  expect(act(seats, game.boss)).toEqual(expected)
})

test("绝尘金戈 increases the distance from enemies to its owner's teammates", () => {
  const seats = startFight('boss_dongzhuo')
  equip(seats[0], 'juechenjinge')
  expect(seats.map((seat) => get.distance(game.boss, seat))).toEqual([1, 3, 2])
})

test('seats return to their positions when the player switches to the boss and back', () => {
  const [first] = startFight('boss_hundun')
  const before = describeSeating()
  game.modeSwapPlayer!(game.boss)
  expect([
    describeSeating()
      .map((seat) => seat[0])
      .join(''),
    game.boss.dataset.position,
    !!game.singleHandcard,
  ]).toEqual(['013457', '0', false])
  game.modeSwapPlayer!(first)
  expect([describeSeating(), game.singleHandcard]).toEqual([before, true])
})

test('the boss stays chained when the player switches to it', () => {
  startFight('boss_hundun')
  lib.config.link_style2 = 'rotate'
  ui.arena.classList.add('oblongcard')
  game.boss.addLink()
  game.modeSwapPlayer!(game.boss)
  const chained = game.boss.isLinked()
  ui.arena.classList.remove('oblongcard')
  expect(chained).toBe(true)
})

test('Lü Bu takes a turn immediately after the first reshuffle', () => {
  const [first] = startFight('boss_lvbu1')
  kill(first)
  first.hp = first.maxHp
  ui.discardPile.append(...ui.cardPile.children)
  passTurns(1)
  expect(turns.at(-1)).toMatch(/^boss_lvbu[23] 2$/)
})

test('when a lethal hit on the boss starts the next stage, no seat is left dying', () => {
  const [first] = startFight('boss_qingmushilian')
  runEvent(() => game.boss.damage(9, first))
  expect([game.boss.name, _status.dying]).toEqual(['boss_mushengoumang', []])
})
