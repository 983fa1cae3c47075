import { expect, test } from 'vitest'
import { equip, listCards, play, press, runUntilAsked, findSelectable, sit, stack, useCard } from '../../../page.ts'
import { forgeCard } from './forge.ts'

const BASES = ['qinglong', 'renwang', 'dilu', 'chitu', 'yuruyi']

test.each([
  ['yuruyi', 'hslingjian_xuanfengzhiren', 'yuruyi_xuanfengzhiren', '风刃如意', 'epic', 7],
  ['yuruyi', 'zhuquezhizhang', 'yuruyi_zhuquezhizhang', '炽翎如意', 'legend', 9],
  ['chilongya', 'yuchanqian', 'chilongya_yuchanqian', '玉蝉赤龙', 'legend', 8.7],
  ['qinglianxindeng', 'yuchanli', 'qinglianxindeng_yuchanli', '玉蝉青莲', 'legend', 10.1],
  ['baihupifeng', 'hslingjian_shijianhuisu', 'baihupifeng_shijianhuisu', '回溯白狐', 'epic', 7],
] as const)('"%s" forged with "%s" becomes "%s"', (base, material, id, name, rarity, worth) => {
  const [smith] = sit(['caocao'], ['liubei'])
  const before = get.equipValue({ name: base }, smith)
  expect(forgeCard(base, material)).toBe(id)
  expect([get.translation(id), lib.card[id][rarity], get.equipValue({ name: id }, smith)]).toEqual([name, true, worth])
  expect(get.equipValue({ name: base }, smith)).toBe(before)
})

test('煅造 combines equipment and a material into a new card for a neighbour', () => {
  const [smith, neighbour, far] = sit(
    ['sunshangxiang', 'qinglongzhigui', 'hslingjian_yinmilichang', 'pangufu'],
    ['caocao'],
    ['liubei'],
    ['guanyu'],
  )
  lib.inpile = ['yuruyi', 'pangufu']
  equip(smith, 'yuruyi')
  const relic = smith.getCards('h', 'qinglongzhigui')[0]
  runUntilAsked(() => void smith.phaseUse())
  press('煅造')
  press(relic)
  expect(findSelectable(smith.getCards('he')).map(({ name }) => name)).toEqual(['qinglongzhigui', 'yuruyi'])
  press(smith.getEquip(5)!)
  press('确定')
  expect(findSelectable([smith, neighbour, far])).toEqual([smith, neighbour])
  press(neighbour)
  expect([listCards(neighbour, 'e'), listCards(smith, 'he')]).toEqual(['yuruyi_qinglongzhigui', 'hslingjian_yinmilichang pangufu'])
})

test('机关鼠 forges equipment into a card with a new skill', () => {
  const [smith] = sit(['caocao'], ['liubei'])
  lib.inpile = ['renwang', 'pangufu']
  lib.config.bannedcards = get.typeCard('jiqi').filter((name) => name !== 'qinglongzhigui')
  equip(smith, 'renwang', 'pangufu')
  Math.random = () => 0.9
  // The global skill 煅造 does not exist if its pack is disabled, but other skills can still create 机关鼠.
  const { _lingjianduanzao } = lib.skill
  delete lib.skill._lingjianduanzao
  useCard(smith, 'jiguanshu', smith)
  Object.assign(lib.skill, { _lingjianduanzao })
  expect(listCards(smith, 'e')).toBe('pangufu renwang_qinglongzhigui')
  expect(get.cardPile('renwang')!.storage.vanish).toBeFalsy()
  stack(['club', 2, 'shan'], ['club', 3, 'shan'])
  smith.skip('phaseDraw')
  play(() => smith.phase())
  expect(listCards(smith)).toBe('shan')
})

interface ForgedAttack {
  attacker?: string
  /** Whether the forged card is the target's armour instead of the attacker's weapon. */
  armour?: boolean
  attackerWears?: string
  foeHolds?: string[]
  taunts?: boolean
  getResult(attacker: Player, foe: Player): unknown
}

test.each<[string, string, ForgedAttack, unknown]>([
  [
    'a weapon forged with 旋风之刃 discards a card of the target',
    'xuanfengzhiren',
    { foeHolds: ['wuxie'], getResult: (_, foe) => listCards(foe) },
    '',
  ],
  [
    'armour forged with 旋风之刃 discards equipment of the attacker',
    'xuanfengzhiren',
    { armour: true, attackerWears: 'dilu', getResult: (attacker) => listCards(attacker, 'e') },
    '',
  ],
  [
    'a weapon forged with 重型护甲 equips the attacker with armour',
    'zhongxinghujia',
    { getResult: (attacker) => attacker.getEquip(2)?.name },
    'bagua',
  ],
  [
    'armour forged with 重型护甲 discards the armour of the attacker',
    'zhongxinghujia',
    { armour: true, attackerWears: 'bagua', getResult: (attacker) => listCards(attacker, 'e') },
    '',
  ],
  [
    'armour forged with 重型护甲 cannot discard armour protected by 奇才',
    'zhongxinghujia',
    { armour: true, attacker: 'huangyueying', attackerWears: 'bagua', getResult: (attacker) => listCards(attacker, 'e') },
    'bagua',
  ],
  [
    'a weapon forged with 紧急冷冻 turns the target over',
    'jinjilengdong',
    { getResult: (_, foe) => [foe.isTurnedOver(), foe.countCards('h')] },
    [true, 2],
  ],
  [
    'armour forged with 紧急冷冻 turns the attacker over',
    'jinjilengdong',
    { armour: true, getResult: (attacker) => [attacker.isTurnedOver(), attacker.countCards('h')] },
    [true, 2],
  ],
  ['armour forged with 隐秘力场 hides its owner', 'yinmilichang', { armour: true, getResult: (_, foe) => foe.hasSkill('qianxing') }, true],
  ['armour forged with 型体改造 draws a card', 'xingtigaizao', { armour: true, getResult: (_, foe) => foe.countCards('h') }, 1],
  [
    'a weapon forged with 生锈号角 prevents a taunting target from dodging',
    'shengxiuhaojiao',
    { foeHolds: ['shan'], taunts: true, getResult: (_, foe) => [listCards(foe), foe.isDamaged()] },
    ['shan', true],
  ],
])('%s', (_name, part, { attacker: character = 'liubei', armour, attackerWears, foeHolds = [], taunts, getResult }, expected) => {
  const [attacker, foe] = sit([character], ['guanyu', ...foeHolds])
  lib.inpile = ['bagua']
  stack(['club', 2, 'wuxie'], ['club', 3, 'wuxie'])
  equip(armour ? foe : attacker, forgeCard(armour ? 'baihupifeng' : 'chilongya', 'hslingjian_' + part))
  if (attackerWears) equip(attacker, attackerWears)
  if (taunts) foe.addSkill('hslingjian_chaofeng')
  useCard(attacker, 'sha', foe)
  expect(getResult(attacker, foe)).toEqual(expected)
})

test.each<[string, string, (rider: Player) => unknown, number]>([
  ['重型护甲 grows if its rider wears armour', 'zhongxinghujia', (rider) => equip(rider, 'bagua'), 1],
  ['紧急冷冻 grows if its rider is turned over', 'jinjilengdong', (rider) => play(() => rider.turnOver()), 2],
  ['隐秘力场 grows if its rider has one hit point', 'yinmilichang', (rider) => (rider.hp = 1), 1],
  ['生锈号角 grows if its rider has more cards than hit points', 'shengxiuhaojiao', (rider) => (rider.hp = 2), 1],
  ['时间回溯 shrinks if its rider has other equipment', 'shijianhuisu', (rider) => equip(rider, 'bagua'), -1],
])('the distance bonus of a horse forged with %s', (_name, part, change, by) => {
  for (const slot of [2, 3]) {
    const seats = sit(['liubei', 'sha', 'sha', 'sha'], ...Array.from({ length: 7 }, (): [string] => ['guanyu']))
    const [rider, far] = [seats[0], seats[4]]
    const getRiderAdvantage = (): number => (slot === 2 ? get.distance(far, rider) : -get.distance(rider, far))
    equip(rider, forgeCard(BASES[slot], 'hslingjian_' + part))
    const before = getRiderAdvantage()
    change(rider)
    expect(getRiderAdvantage() - before).toBe(by)
  }
})

test('a frozen seat cannot be attacked until it is face up again', () => {
  const [user, foe] = sit(['liubei'], ['guanyu'])
  useCard(user, 'hslingjian_jinjilengdong', foe)
  expect([foe.hujia, user.canUse('sha', foe)]).toEqual([2, false])
  play(() => foe.turnOver())
  expect(user.canUse('sha', foe)).toBe(true)
})

test('a taunting seat with more cards than hit points is the only possible target of attacks', () => {
  const [user, loud, quiet] = sit(['liubei'], ['guanyu', 'sha', 'sha'], ['zhangfei'])
  equip(user, forgeCard('yuruyi', 'hslingjian_shengxiuhaojiao'))
  play(() => user.useSkill('hslingjian_shengxiuhaojiao_equip5', [loud]))
  expect(user.canUse('sha', quiet)).toBe(true)
  loud.hp = 1
  expect([user.canUse('sha', quiet), user.canUse('sha', loud), user.canUse('juedou', quiet)]).toEqual([false, true, true])
})

test('玉蝉 changes its form when its holder uses a card', () => {
  const [holder] = sit(['liubei', 'yuchanxun', 'yuchanqian'], ['guanyu'])
  play(() => holder.loseHp(holder.hp))
  const [left] = holder.getCards('h')
  expect([holder.hp, get.type(left), left.name === 'yuchanqian', left.number]).toEqual([1, 'jiqi', false, 7])
})

test('at the end of the turn, a player can use 炽翎 and then 冰冻', () => {
  const [me, other] = sit(['liubei', 'sha', 'shan'], ['guanyu', 'sha'])
  me.directgain([game.createCard('tao', 'heart')])
  stack(['club', 2, 'shan'], ['club', 3, 'shan'], ['club', 4, 'shan'], ['club', 5, 'shan'])
  equip(me, forgeCard('yuruyi', 'hslingjian_jinjilengdong'), forgeCard('renwang', 'zhuquezhizhang'))
  other.hp = me.hp = 4
  for (const phase of ['phaseDraw', 'phaseUse']) me.skip(phase)
  runUntilAsked(() => void me.phase())
  for (const item of [me.getCards('h', 'tao')[0], other, other]) press(item)
  expect([other.hp, listCards(me).includes('tao'), me.isTurnedOver(), other.isTurnedOver()]).toEqual([3, false, true, true])
})
