import { expect, test } from 'vitest'
import {
  befriend,
  choose,
  deal,
  equip,
  fillPile,
  findSelectable,
  getHp,
  listCards,
  play,
  press,
  sit,
  startTurn,
  takeTurn,
  useCard,
  useSkill,
} from '../../../page.ts'

test('奸雄 does not gain the card that was discarded for 骁果', () => {
  const [yue, cao] = sit(['yuejin', 'sha'], ['caocao'])
  choose(() => startTurn(cao), yue.getCards('h')[0])
  expect([cao.hp, listCards(yue), listCards(cao)]).toEqual([3, '', ''])
})

test('悍勇 increases the damage to all targets of a card', () => {
  const [gu, first, second] = sit(['wutugu'], ['xuzhu', 'tao'], ['xuzhu'])
  game.roundNumber = 16
  first.hp = 2
  useCard(gu, 'nanman', first, second)
  expect(getHp(first, second)).toEqual([1, 2])
  useCard(gu, 'sha', second)
  expect(second.hp).toBe(1)
})

test("once a turn, 凤魄 deals extra damage for each diamond in the target's hand", () => {
  const [ma, foe] = sit(['mayunlu'], ['xuzhu'])
  deal(foe, ['diamond', 2, 'sha'])
  choose(() => useCard(ma, 'sha', foe), '加伤害')
  choose(() => useCard(ma, 'sha', foe))
  expect(foe.hp).toBe(1)
})

test('a player can decline 谋溃', () => {
  const [fu, foe] = sit(['fuwan'], ['xuzhu', 'tao'])
  choose(() => useCard(fu, 'sha', foe), '取消')
  expect([foe.hp, listCards(foe)]).toEqual([3, 'tao'])
})

test.each([
  ['伏骑 prevents the neighbours of its owner from responding to a card', 'quyi', [3, 4]],
  ['without 伏骑, the neighbours of the user can respond to a card', 'xuzhu', [4, 4]],
])('%s', (_skill, attacker, hp) => {
  const [user, near, far] = sit([attacker], ['xuzhu', 'shan'], ['xuzhu', 'shan'], ['xuzhu'])
  useCard(user, 'wanjian', near, far)
  expect(getHp(near, far)).toEqual(hp)
})

test("after 问计 gains a 杀, the owner's attacks cannot be dodged", () => {
  const [liu, foe] = sit(['sp_liuqi'], ['xuzhu', 'sha'])
  takeTurn(
    liu,
    () => game.createEvent('phaseUse').set('player', liu).setContent([]),
    () => deal(foe, ['club', 2, 'shan']),
    () => liu.useCard(liu.getCards('h')[0], foe),
  )
  expect([foe.hp, listCards(foe)]).toEqual([3, 'shan'])
})

test('赤心 allows one attack on each seat', () => {
  const [zhao, left, right] = sit(['jsp_zhaoyun'], ['xuzhu'], ['xuzhu'])
  _status.currentPhase = zhao
  useCard(zhao, 'sha', left)
  expect([left, right].map((seat) => zhao.canUse('sha', seat))).toEqual([false, true])
})

test('虎啸 removes the attack limit against seats that 血祭 has damaged', () => {
  const [guan, first, spared, second] = sit(['guanyinping'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  _status.currentPhase = guan
  guan.getStat('card').sha = 1
  fillPile(4)
  useSkill('xueji', guan, [], first, second)
  expect([first, spared, second].map((seat) => [seat.hp, seat.countCards('h'), guan.canUse('sha', seat, false)])).toEqual([
    [3, 1, true],
    [4, 0, false],
    [3, 1, true],
  ])
})

test('抚蛮 draws a card only when the receiver uses the given card', () => {
  const [ma, friend, foe] = sit(['mazhong', 'sha'], ['xuzhu'], ['xuzhu'])
  useSkill('fuman', ma, ma.getCards('h'), friend)
  fillPile(2)
  useCard(friend, 'sha', foe)
  play(() => friend.useCard(friend.getCards('h')[0], foe))
  expect(ma.countCards('h')).toBe(1)
})

test('魅步: the charmed seat can play a trick as 杀 in a duel', () => {
  const [charmed, foe] = sit(['xuzhu', 'guohe'], ['xuzhu'])
  charmed.addTempSkill('meibu_viewas')
  choose(() => useCard(foe, 'juedou', charmed), '魅步', charmed.getCards('h')[0])
  expect(getHp(charmed, foe)).toEqual([4, 3])
})

test('奋钺 can prevent the loser of the comparison from playing cards', () => {
  const [song, foe] = sit(['huangfusong'], ['xuzhu', 'sha', 'shan', 'shan'])
  deal(song, ['club', 13, 'tao'])
  choose(() => song.useSkill('fenyue', [foe]), song.getCards('h')[0], '选项一')
  useCard(song, 'sha', foe)
  expect(foe.hp).toBe(3)
})

test('狂才 shortens the time limit with each card, and restores it at the end of the phase', () => {
  const [mi, foe] = sit(['miheng', 'sha', 'sha'], ['xuzhu'])
  const attacks = mi.getCards('h')
  fillPile(4)
  choose(() => mi.phaseUse(), '确定', attacks[0], foe, attacks[1], foe)
  expect([foe.hp, mi.countCards('h'), mi.forceCountChoose?.chooseToUse, ui.auto.classList.contains('hidden')]).toEqual([2, 2, 3, true])
  press('结束回合')
  expect([mi.forceCountChoose, ui.auto.classList.contains('hidden')]).toEqual([undefined, false])
})

test('默识 repeats an attack at the end of the turn', () => {
  const [cai, foe] = sit(['sp_caiwenji', 'sha', 'shan'], ['xuzhu'])
  const [sha, shan] = [cai.getCards('h', 'sha')[0], cai.getCards('h', 'shan')[0]]
  choose(() => takeTurn(cai, () => cai.phaseUse()), sha, foe, '结束回合', shan, foe)
  expect([foe.hp, listCards(cai), cai.storage.mozhi]).toEqual([2, '', []])
})

test('默识 cannot turn a black card into a trick against a seat with 帷幕', () => {
  const [cai, foe] = sit(['sp_caiwenji', 'sha'], ['jiaxu', 'sha'], ['xuzhu', 'sha'])
  cai.storage.mozhi = [{ name: 'guohe', suit: 'heart', number: 3 }]
  choose(() => takeTurn(cai), cai.getCards('h')[0])
  expect(findSelectable(game.players)).not.toContain(foe)
})

test('at the end of the turn, 戚乱 draws three cards for each kill', () => {
  const [lord, he, first, second] = sit(['xuzhu'], ['hetaihou'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  befriend(first, second)
  fillPile(9)
  takeTurn(
    lord,
    () => first.damage(4, he),
    () => second.damage(4, he),
  )
  expect(he.countCards('h')).toBe(6)
})

test('the older 焚心 swaps roles with the killed seat', () => {
  const [ju, lord, slain] = sit(['old_lingju'], ['xuzhu'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  Object.assign(ju, { identity: 'zhong', isZhu: false })
  game.zhu = Object.assign(lord, { identity: 'zhu', isZhu: true })
  choose(() => slain.die({ source: ju }), '确定')
  expect([ju.identity, slain.identity, ju.storage.fenxin_old]).toEqual(['fan', 'zhong', true])
})

type Case = [effect: string, skill: string, happens: (owner: Player, foe: Player, third: Player) => unknown, expected: unknown]

test.each<Case>([
  [
    '轻逸 replaces the judgement and draw phases with an attack',
    'qingyi',
    (owner, foe, third) => (takeTurn(owner), [foe.hp + third.hp, owner.skipList]),
    [7, ['phaseJudge', 'phaseDraw']],
  ],
  [
    '轻逸 discards equipment to replace the play phase with an attack',
    'qingyi2',
    (owner, foe, third) => (equip(owner, 'qinggang'), play(() => owner.phaseUse()), [foe.hp + third.hp, listCards(owner, 'e')]),
    [7, ''],
  ],
  ['抬榇 trades a hit point for an attack', 'taichen', (owner, foe) => (useSkill('taichen', owner, [], foe), getHp(owner, foe)), [3, 3]],
  [
    '猛进 discards a card of the target',
    'spmengjin',
    (owner, foe) => (equip(foe, 'bagua'), useCard(owner, 'sha', foe), [listCards(foe, 'e'), foe.hp]),
    ['', 3],
  ],
  [
    'the older 奋迅 adds a target to an attack',
    'fenxun_old',
    (owner, foe, third) => (useCard(owner, 'sha', foe), getHp(foe, third)),
    [3, 3],
  ],
  [
    'the older 血祭 damages a seat, which then draws a card',
    'xueji_old',
    (owner, foe) => (useSkill('xueji_old', owner, [], foe), [foe.hp, listCards(foe)]),
    [3, 'shan'],
  ],
  [
    '溃围 draws two cards, and one more for each weapon',
    'kuiwei',
    (owner, foe, third) => (
      equip(foe, 'qinggang'),
      equip(third, 'qinggang'),
      takeTurn(owner),
      play(() => owner.phaseDraw()),
      owner.countCards('h')
    ),
    7,
  ],
  [
    '严整 nullifies a trick with equipment',
    'yanzheng',
    (owner, foe) => (equip(owner, 'qinggang'), (owner.hp = 2), useCard(foe, 'juedou', owner), [owner.hp, listCards(owner, 'he')]),
    [2, 'sha sha sha'],
  ],
  ['庸肆 draws one extra card for each kingdom', 'yongsi', (owner) => (play(() => owner.phaseDraw()), owner.countCards('h')), 6],
  ['协穆 discards 杀 to draw two cards', 'xiemu', (owner, foe) => (useCard(foe, 'sha', owner), listCards(owner)), 'sha sha shan'],
  [
    '纳蛮 gains a 杀 that another seat has played',
    'naman',
    (owner, foe) => (deal(foe, ['club', 2, 'sha']), useCard(owner, 'nanman', foe), owner.countCards('h')),
    4,
  ],
])('%s', (_effect, skill, happens, expected) => {
  const [owner, foe, third] = sit(['xuzhu', 'sha', 'sha', 'sha'], ['xuzhu'], ['xuzhu'])
  owner.clearSkills()
  owner.addSkill(skill)
  Object.assign(owner, { hp: 4, maxHp: 4 })
  fillPile(12)
  expect(happens(owner, foe, third)).toEqual(expected)
})

test('奇才 protects equipment from 穿心', () => {
  const [victim, owner] = sit(['huangyueying'], ['zhangren'])
  equip(victim, 'zhuge')
  _status.currentPhase = owner
  choose(
    () => Object.assign(game.createEvent('phaseUse'), { player: owner }).setContent([() => void owner.useCard({ name: 'sha' }, victim)]),
    '选项一',
  )
  expect([victim.hp, listCards(victim, 'e'), victim.hasSkill('xinjizhi')]).toEqual([2, 'zhuge', true])
})

test('the prompt of 舍宴 contains the name of the card', () => {
  const [owner, friend, foe] = sit(['dongyun'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  deal(foe, ['spade', 7, 'nanman'])
  choose(() => foe.useCard(foe.getCards('h')[0], [owner, friend]))
  expect(ui.dialog!.textContent).toContain('为南蛮入侵减少一个目标')
})

test('an AI player with one hit point still uses 黩武 on a seat that will survive', () => {
  const [ke, foe] = sit(['zhugeke', 'shan', 'shan', 'shan'], ['xuzhu'])
  ke.hp = 1
  foe.hp = 2
  takeTurn(ke, () => ke.phaseUse())
  expect(getHp(ke, foe)).toEqual([1, 1])
})
