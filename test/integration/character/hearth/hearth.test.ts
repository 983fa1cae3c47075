import { expect, test, vi } from 'vitest'
import {
  choose,
  deal,
  equip,
  fillPile,
  listCards,
  listPile,
  play,
  replacePile,
  sit,
  stack,
  takeTurn,
  triggerSkill,
  useCard,
  useSkill,
} from '../../../page.ts'

const areDiscarded = (cards: Card[]): boolean => cards.length > 0 && cards.every((card) => get.position(card) === 'd')

test.each<[string, string, (owner: Player, other: Player) => [Player, Card[]]]>([
  ['冰甲', 'hs_jaina', (owner) => (useSkill('bingjia', owner, owner.getCards('h')), [owner, owner.stashed('bingjia2')])],
  ['缚魂', 'hs_medivh', (owner, other) => (useSkill('mdzhoufu', owner, owner.getCards('h'), other), [other, other.stashed('mdzhoufu2')])],
  ['哀泣', 'hs_aiqinvyao', (owner) => (play(() => triggerSkill('nsaiqi', owner)), [owner, owner.stashed('nsaiqi')])],
  [
    '育雏',
    'hs_yelinlonghou',
    (owner) => (play(() => triggerSkill('ylyuchu', owner, { num: 1 })), [owner, owner.storage[owner.storage.ylyuchu[0]].hs.slice()]),
  ],
])('cards set aside by %s are discarded when their holder dies', (_skill, name, keep) => {
  const [, owner, other] = sit(['xuzhu'], [name, 'shan'], ['xuzhu'], ['xuzhu'])
  fillPile(6)
  const [holder, cards] = keep(owner, other)
  expect(areDiscarded(cards)).toBe(false)
  play(() => holder.die())
  expect(areDiscarded(cards)).toBe(true)
})

test('熔火 adds fire to an attack, and removes it after the attack', () => {
  const [giant, foe] = sit(['hs_ronghejuren', 'sha', 'sha'], ['xuzhu', 'shan'])
  equip(giant, 'qinglong')
  equip(foe, 'tengjia')
  const attacks = giant.getCards('h')
  foe.hp = foe.maxHp = 4
  choose(() => giant.useCard(attacks[0], foe), attacks[1])
  expect([foe.hp, attacks.map(({ nature }) => nature)]).toEqual([2, [undefined, undefined]])
})

test('an attack changed by 熔火 loses its fire even if its user dies', () => {
  const [, giant, foe] = sit(['xuzhu'], ['hs_ronghejuren', 'sha'], ['xiahoudun'], ['xuzhu'])
  const [sha] = giant.getCards('h')
  Object.assign(giant, { hp: 1, identity: 'fan' })
  foe.identity = 'zhong'
  fillPile(6)
  play(() => giant.useCard(sha, foe))
  expect([giant.isDead(), sha.nature]).toEqual([true, undefined])
})

test('a skill card lends its skill for two play phases', () => {
  const [, barnes] = sit(['xuzhu'], ['hs_barnes'])
  lib.skill.hsnitai.process!(['xjumo'], 'hs_xuefashi')
  lib.skill.hsnitai.process!(['liehun'], 'hs_xuefashi')
  expect(lib.translate.hsnitai_hs_xuefashi_append).toContain('聚魔')
  play(() => barnes.useCard(game.createCard('hsnitai_hs_xuefashi'), barnes))
  play(() => triggerSkill('hsnitai_card', barnes))
  expect(barnes.hasSkill('xjumo')).toBe(true)
  play(() => triggerSkill('hsnitai_card', barnes))
  expect(barnes.hasSkill('xjumo')).toBe(false)
})

test('a player who discards a potion gains one of its three ingredients', () => {
  const [, alchemist] = sit(['xuzhu'], ['hs_kazhakusi', 'shan'])
  lib.inpile = ['sha', 'shan', 'nanman']
  expect(lib.skill.lianjin.filter!(_status.event, alchemist, '')).toBe(false)
  lib.inpile = ['sha', 'shan', 'nanman', 'juedou']
  useSkill('lianjin', alchemist, alchemist.getCards('h'))
  expect(listCards(alchemist)).toBe('hsyaoshui_juedou_nanman_sha')
  play(() => alchemist.discard(alchemist.getCards('h')))
  expect(listCards(alchemist)).toMatch(/^(juedou|nanman|sha)$/)
})

test('a potion does not attack a target that is already dead', () => {
  const [other, alchemist, foe] = sit(['xuzhu'], ['hs_kazhakusi'], ['xuzhu'], ['xuzhu'])
  fillPile(6)
  foe.hp = 1
  const before = other.hp
  play(() => alchemist.useCard(game.createCard(lib.skill.lianjin.process!(['juedou', 'nanman', 'sha'])), foe))
  expect([foe.isDead(), other.hp, alchemist.countUsed('sha')]).toEqual([true, before - 1, 0])
})

test('a seat with four horsemen wins the game', () => {
  const [knight, thief] = sit(['hs_heifengqishi', 'sha', 'sha', 'sha', 'sha', 'sha'], ['xuzhu'])
  const summonHorseman = () => useSkill('hstianqi', knight, knight.getCards('h').slice(0, 1))
  summonHorseman()
  play(() => thief.gain(knight.getCards('e'), knight))
  expect([knight.countCards('e'), thief.countCards('h')]).toEqual([0, 0])
  for (let slot = 0; slot < 4; slot++) summonHorseman()
  let won
  game.over = (result) => void (won = result)
  takeTurn(knight)
  expect(won).toBe(true)
})

test('the golden monkey replaces the whole hand', () => {
  const [, elise] = sit(['xuzhu'], ['hs_yelise', 'hsbaowu_huangjinyuanhou', 'sha', 'shan'])
  play(() => elise.useCard(elise.getCards('h', 'hsbaowu_huangjinyuanhou')[0], elise))
  expect([elise.getCards('h').map(({ name }) => name.slice(0, 2)), elise.hasSkill('qianxing')]).toEqual([['hs', 'hs', 'hs'], true])
})

test('苏醒 does not discard a peach that its dying target has already used', () => {
  const [dreamer, victim] = sit(['xuzhu'], ['xuzhu', 'tao', 'sha'])
  victim.hp = 1
  const discard = vi.spyOn(victim, 'discard')
  useCard(dreamer, { name: 'hsmengjing_suxing' }, victim)
  expect([victim.hp, discard.mock.calls.flat(2)]).toMatchObject([1, [{ name: 'sha' }]])
})

test('a 石爪图腾 given by 培育 is lost after it prevents damage', () => {
  const [foe, seat] = sit(['xuzhu'], ['hs_totemic'])
  seat.addAdditionalSkill('peiyu', ['peiyu2', 'tuteng3'])
  play(() => seat.damage(foe))
  expect([seat.hp, seat.hasSkill('tuteng3'), seat.hasSkill('peiyu2')]).toEqual([3, false, true])
})

test('唤风 trades four totems for the wind lord', () => {
  const [foe, shaman] = sit(['xuzhu'], ['hs_fengjianhuanfengzhe', 'sha'])
  fillPile(6)
  shaman.addSkill(lib.skill.tuteng.$basicTotems)
  play(() => triggerSkill('huanfeng', shaman))
  expect([shaman.hasSkill('fengnu'), shaman.countCards('h'), shaman.hasSkill('tuteng1')]).toEqual([true, 4, false])
  play(() => shaman.damage(3, foe))
  expect([shaman.name, shaman.hp, listCards(shaman)]).toEqual(['hs_fengjianhuanfengzhe', 3, 'sha'])
})

test('悲鸣 returns the revealed cards to the draw pile', () => {
  const [, banshee] = sit(['xuzhu'], ['hs_aiqinvyao'])
  replacePile(...Array(9).fill('sha'), 'tao', 'shan')
  for (let uses = 0; uses < 4; uses++) useCard(banshee, { name: 'taoyuan' }, banshee)
  expect([listCards(banshee), listPile().length, banshee.stashed('nsaiqi')]).toEqual(['tao', 10, []])
})

test('潜伏 prevents all damage except fire', () => {
  const [foe, plant] = sit(['xuzhu'], ['hs_selajin', 'sha'], ['xuzhu'])
  fillPile(6)
  play(() => plant.damage(3, foe))
  play(() => plant.damage(foe, 'thunder'))
  expect([plant.hp, listCards(plant), plant.hasSkill('qianfu2')]).toEqual([1, '', true])
  play(() => plant.damage(foe, 'fire'))
  expect(plant.isDead()).toBe(true)
})

test('缚魂 swaps the next judgement card for the stored card', () => {
  const [, medivh, bound] = sit(['xuzhu'], ['hs_medivh', 'shan'], ['xuzhu'])
  const cards = medivh.getCards('h')
  useSkill('mdzhoufu', medivh, cards, bound)
  stack(['heart', 3, 'tao'])
  let judgement!: GameEvent
  play(() => (judgement = bound.judge()))
  expect([judgement.result!.card === cards[0], areDiscarded(cards), listCards(medivh), bound.marks.mdzhoufu2]).toEqual([
    true,
    true,
    'tao',
    undefined,
  ])
})

test('幻觉 lets the local player replace a used card', () => {
  const [flower, foe] = sit(['hs_zhihuanhua', 'sha'], ['xuzhu', 'shan'])
  fillPile(2)
  lib.inpile = ['juedou']
  const before = foe.hp
  choose(
    () => flower.useCard(flower.getCards('h')[0], foe),
    '确定',
    () => ui.dialog!.buttons[0],
  )
  expect([foe.hp, listCards(foe), listCards(flower)]).toEqual([before - 1, 'shan', 'shan'])
})

test('a fire 杀 that 魔血 turns into 毒 is no longer a fire card', () => {
  const [, warlock] = sit(['xuzhu'], ['hs_guldan'])
  deal(warlock, ['heart', 4, 'sha', 'fire'])
  takeTurn(warlock)
  expect(warlock.getCards('h').map(({ name, nature }) => [name, nature])).toEqual([['du', undefined]])
})

test.each([
  ['3 seconds, no card is discarded', 3000, 3],
  ['more than 3 seconds, one card is discarded', 3001, 2],
  ['6 seconds, two cards are discarded', 6000, 1],
] as const)('时序: after a play phase of %s', (_name, length, left) => {
  const [, , slow] = sit(['xuzhu'], ['hs_nozdormu'], ['xuzhu', 'sha', 'sha', 'sha'])
  slow.storage.shixu = length
  takeTurn(slow)
  expect(slow.countCards('h')).toBe(left)
})

test('寂灭 lowers the maximum hit points of its owner to use 元素毁灭', () => {
  const [foe, storm] = sit(['xuzhu'], ['hs_hallazeal'])
  storm.hp = 1
  const before = foe.hp
  useSkill('yuansu', storm, [], foe)
  expect([foe.hp < before, storm.maxHp]).toEqual([true, 2])
})

test('仇火 awakens when 怒焰 has used every kind of damage card', () => {
  const [druid, foe] = sit(['hs_fandral'], ['xuzhu'])
  lib.inpile = ['juedou', 'tao']
  druid.storage.nuyan = ['juedou']
  takeTurn(druid)
  const before = foe.hp
  choose(
    () => druid.phaseUse(),
    '怒焰',
    () => ui.dialog!.buttons[0],
    foe,
  )
  expect([druid.maxHp, druid.hujia, druid.hp, foe.hp]).toEqual([3, 2, 2, before - 1])
})

test('skills that belong to no character still work', () => {
  const held = [
    'hshuanling_old',
    'hshuanling_old2',
    'hsxiujian',
    'qingtian_old',
    'lianjin_old',
    'peiyu_old',
    'kuangluan_old',
    'kuangluan',
    'moxue_old',
    'gfuhun',
    'maoxian_old',
    'tanbao_old',
    'tanbao_old2',
    'bingdong_old',
    'yuanzheng_old',
    'byuhuo',
    'tuteng_s',
    'tzhenji',
    'tzhenji_old',
    'fenliu',
    'kuixin_old',
    'qiaodong',
    'zuzhou_old',
    'shengdun_old',
    'yanshu_old',
    'mengye_old',
  ]
  const seats = sit(['xuzhu'], ['xuzhu', 'guohe', 'sha', 'juedou', 'bagua'], ['xuzhu', 'sha', 'sha', 'sha', 'sha', 'sha'], ['xuzhu', 'sha'])
  const [, owner] = seats
  fillPile(90)
  lib.inpile = ['sha', 'guohe', 'juedou', 'wuzhong']
  for (const seat of seats) seat.hp = seat.maxHp = 20
  owner.hp = 10
  owner.addSkill(held)
  play(() => owner.phase())
  play(() => owner.phase())
  expect([owner.isIn(), seats.some((seat) => seat.hasSkill('mengye2')), lib.skill.tuteng.$listOwnTotems(owner).length > 0]).toEqual([
    true,
    false,
    true,
  ])
})

test('裂魂 does not double the hand without end if 克己 skips the discard phases', () => {
  const [, mage] = sit(['xuzhu'], ['hs_xuefashi', 'shandian'])
  fillPile(40)
  mage.addSkill('keji')
  for (let turn = 0; turn < 8; turn++) takeTurn(mage, () => mage.phaseDiscard())
  expect(mage.countCards('h')).toBe(32)
})
