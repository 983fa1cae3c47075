import { expect, test } from 'vitest'
import {
  befriend,
  choose,
  deal,
  equip,
  fillPile,
  findButton,
  listCards,
  listLabels,
  play,
  press,
  runUntilAsked,
  sit,
  stack,
  takeTurn,
  triggerSkill,
  useCard,
  useSkill,
} from '../../../page.ts'

test('every character of the pack `old` has a name, and its skills have texts', () => {
  for (const [id, [, , , skills]] of Object.entries(lib.characterPack.old)) {
    expect(lib.translate[id], id).toBeTruthy()
    for (const skill of skills) expect(lib.skill[skill] && lib.translate[skill] && lib.translate[skill + '_info'], skill).toBeTruthy()
  }
})

test('the AI can evaluate 讨袭 if the revealed card is 火攻', () => {
  const [xiu, foe] = sit(['old_caoxiu', 'shan', 'shan'], ['xuzhu', 'huogong', 'tao'])
  Object.assign(xiu.storage, { taoxi: foe.getCards('h', 'huogong')[0], taoxi2: foe })
  choose(() => xiu.phaseUse(), '讨袭')
  expect(get.effect(foe, 'taoxi2', xiu, xiu)).toBeTypeOf('number')
})

test('the prompt of a question shows which skill is asking', () => {
  const [jie, kang] = sit(['caojie', 'bagua', 'zhuge'], ['jikang'])
  jie.hp = 1
  befriend(kang)
  choose(() => kang.useCard({ name: 'sha' }, jie))
  expect(ui.dialog!.textContent).toContain(lib.translate.shouxi_info)
  press(findButton('tao'))
  choose(() => kang.damage(jie))
  expect(ui.dialog!.textContent).toContain('嵇康的【清弦】')
  const [armed, dang, friend] = sit(['xuzhu'], ['handang'], ['xuzhu'])
  equip(armed, 'zhuge')
  runUntilAsked(() => dang.useSkill('jiefan', [], [friend]))
  expect(ui.dialog!.textContent).toContain('韩当的【解烦】')
})

test('落英 has two settings: one for discarded cards, one for judgement cards', () => {
  const { luoying_discard, luoying_judge } = lib.configMenu.skill.config as Options
  expect([luoying_discard.name, luoying_judge.name]).toEqual(['落英', '落英·判定'])
})

test('平寇 deals one damage for each skipped or cancelled phase', () => {
  const [huan, one, other] = sit(['zhuhuan'], ['xuzhu'], ['xuzhu'])
  huan.skip('phaseDraw')
  play(() => huan.phase())
  expect([huan.storage.pingkou, one.hp, other.hp]).toEqual([2, 3, 3])
})

test.each([
  ['张松', 'zhangsong'],
  ['曹真', 'caozhen'],
])('%s is not asked to use a skill if the play phase of another seat is cancelled', (_name, id) => {
  const [watcher, acting] = sit([id], ['xuzhu'])
  equip(watcher, 'zhuge')
  lib.skill.idle = { trigger: { player: 'phaseUseBegin' }, forced: true, content: [({ trigger }) => trigger.cancel()] }
  acting.addSkill('idle')
  runUntilAsked(() => acting.phaseUse())
  expect(listLabels()).toEqual([])
})

test.each([
  ['costs its owner a hit point if the seat that received cards kills nobody', 4, 2],
  ['costs its owner nothing if the seat that received cards kills another', 1, 3],
])('献图 %s', (_name, hp, left) => {
  const [acting, song, victim] = sit(['xuzhu'], ['zhangsong'], ['xuzhu'], ['xuzhu'])
  befriend(song)
  victim.hp = hp
  fillPile(9)
  play(() => triggerSkill('xiantu', song, { player: acting }))
  expect(acting.countCards('h')).toBe(2)
  play(() => acting.phaseUse().setContent([() => victim.damage(acting)]))
  expect([song.hp, acting.hasSkill('xiantu2')]).toEqual([left, false])
})

test.each([
  ['draws a card after discarding different suits', 'heart', 1],
  ['draws nothing after discarding cards of the same suit', 'spade', 0],
] as const)('瑰藻 %s', (_name, suit, offered) => {
  const [sun] = sit(['sunziliufang', 'sha'], ['xuzhu'])
  deal(sun, [suit, 2, 'sha'])
  sun.getHandcardLimit = () => 0
  fillPile(1)
  play(() => sun.phaseDiscard())
  expect(sun.countCards('h')).toBe(offered)
})

test('after two upgrades, 矫诏 lets its owner use a card as a trick', () => {
  const [guo, foe] = sit(['guohuanghou', 'shan'], ['xuzhu'])
  guo.hp = guo.maxHp = 5
  play(() => [1, 2].forEach(() => guo.damage(foe)))
  choose(
    () => guo.phaseUse(),
    '矫诏',
    guo.getCards('h')[0],
    () => findButton('wanjian'),
    '矫诏',
  )
  expect([guo.hp, foe.hp, listCards(guo)]).toEqual([3, 3, ''])
  expect(get.skillInfoTranslation('jiaozhao', guo)).toContain('然后你声明一张基本牌或普通锦囊牌的牌名')
})

test('滔乱 is disabled for the turn if nobody gives a card', () => {
  const [rang] = sit(['zhangrang'], ['xuzhu'])
  fillPile(2)
  choose(
    () => rang.phaseUse(),
    '滔乱',
    () => findButton('wuzhong'),
    game.players[1],
  )
  expect([rang.hp, rang.countCards('h'), rang.storage.taoluan, listLabels().includes('滔乱')]).toEqual([2, 2, ['wuzhong'], false])
})

test('the older 滔乱 lets its owner dodge an attack, and later rescue himself', () => {
  const [rang, foe, friend] = sit(['zhangrang'], ['xuzhu'], ['xuzhu', 'shan', 'shan'])
  befriend(friend)
  rang.addSkill(['taoluan4', 'taoluan5'])
  rang.hp = 1
  useCard(foe, 'sha', rang)
  play(() => rang.damage(foe))
  expect([rang.hp, rang.storage.taoluan, listCards(rang)]).toEqual([1, ['shan', 'tao'], 'shan shan'])
})

test('the effects of 忠鉴 and 才识 on the hand limit add up', () => {
  const [ying, other] = sit(['xinxianying'], ['xuzhu', 'sha', 'sha'])
  deal(ying, ['heart', 1, 'tao'])
  other.hp = 1
  const getHandLimitAndMarks = (): unknown => [ying.getHandcardLimit(), Object.keys(ying.marks).filter((id) => id !== 'ghujia')]
  useSkill('zhongjian', ying, ying.getCards('h'), other)
  expect(getHandLimitAndMarks()).toEqual([2, ['zhongjian']])
  for (const _ of [1, 2]) play(() => triggerSkill('caishi', ying))
  expect(getHandLimitAndMarks()).toEqual([4, ['caishi']])
  ying.removeSkill('caishi')
  for (const _ of [1, 2]) useSkill('zhongjian', ying, ying.getCards('h'), other)
  expect(getHandLimitAndMarks()).toEqual([1, ['zhongjian3']])
})

test('福绵 has a stronger effect if its owner chooses a different option than last time', () => {
  const [xian] = sit(['wuxian'], ['xuzhu'])
  const values = ['选项一', '选项二', '选项二', '选项一'].map((option) => {
    choose(() => triggerSkill('fumian', xian), option)
    const value = xian.storage.fumian_draw ?? xian.storage.fumian_red
    xian.removeSkill(['fumian_draw', 'fumian_red'])
    return value
  })
  expect(values).toEqual([1, 2, 1, 2])
})

test('兴衰: seats that heal the lord take damage', () => {
  const [rui, friend, foe] = sit(['caorui'], ['xuzhu'], ['xuzhu'])
  befriend(friend)
  play(() => rui.loseHp(3))
  expect([rui.hp, friend.hp, foe.hp, rui.hasSkill('xingshuai')]).toEqual([1, 3, 4, false])
})

test('勤王: a seat that responds for the lord draws a card', () => {
  const [chen, friend, foe] = sit(['liuchen', 'shan'], ['zhangfei', 'sha'], ['xuzhu'])
  befriend(friend)
  stack(['club', 2, 'jiu'])
  choose(() => foe.useCard({ name: 'nanman' }, chen), chen.getCards('h')[0])
  expect([chen.hp, listCards(chen), listCards(friend)]).toEqual([4, '', 'jiu'])
})

test('讨袭 can use the revealed card of another seat', () => {
  const [xiu, foe] = sit(['old_caoxiu'], ['xuzhu', 'wuzhong'])
  _status.currentPhase = xiu
  fillPile(2)
  useCard(xiu, 'sha', foe)
  choose(() => xiu.phaseUse(), '讨袭')
  expect([listCards(xiu), listCards(foe), xiu.storage.taoxi]).toEqual(['shan shan', '', undefined])
})

test('the older 明鉴 gives the hand and the play phase to another seat', () => {
  const [giver, friend, foe] = sit(['xuzhu', 'sha', 'shan'], ['xuzhu'], ['xuzhu'])
  befriend(friend)
  giver.addSkill('mingjian_old')
  giver.hp = 1
  takeTurn(giver, () => giver.phaseUse())
  expect([listCards(friend), foe.hp, friend.hasSkill('mingjian2_old')]).toEqual(['shan', 3, false])
})

test('a duel triggers the older versions of 矢北, 纵适 and 醇醪', () => {
  const [seat, foe] = sit(['xuzhu', 'sha'], ['xuzhu'])
  // The unused skill `ttt` prevents the use of peaches on its owner.
  seat.addSkill(['shibei_old', 'jyzongshi_old', 'chunlao2_old', 'ttt'])
  play(() => seat.stash('chunlao', seat.getCards('h')))
  seat.hp = 1
  stack(['club', 2, 'shan'], ['heart', 2, 'shan'])
  useCard(foe, 'juedou', seat)
  expect([listCards(seat), seat.hp, seat.canUse('tao', seat)]).toEqual(['shan', 2, false])
})

test('绝响 gives another seat a skill when its owner dies', () => {
  const [heir, kang, foe] = sit(['xuzhu'], ['jikang'], ['xuzhu'])
  befriend(kang)
  play(() => kang.die())
  expect([heir.skills.filter((id) => id.startsWith('juexiang_')).length, foe.canUse({ name: 'sha', suit: 'club' }, heir)]).toEqual([
    1,
    false,
  ])
  equip(foe, 'zhuge')
  foe.hp = 2
  play(() => triggerSkill('juexiang_rou', heir, { source: foe }))
  expect([foe.hp, listCards(foe, 'e')]).toEqual([3, ''])
})
