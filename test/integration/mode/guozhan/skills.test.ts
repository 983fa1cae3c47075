import { beforeEach, expect, test } from 'vitest'
import { listLabels, play, press, runUntilAsked } from '../../../page.ts'
import { agreeToAll, equip, seatPlayers } from './table.ts'

const WEI_PAIR = '!caocao !xuzhu'
const SHU_PAIR = '!guanyu !zhangfei'
const WU_PAIR = '!ganning !lvmeng'
const listNames = (cards: Card[]): string[] => cards.map(({ name }) => name)
const triggerSkills = (player: Player, name: string): void =>
  play(() => Object.assign(game.createEvent('moment', false), { player }).setContent([({ event }) => event.trigger(name)]))

beforeEach(agreeToAll)

test('nobody wastes 无懈可击 on a trick that a hidden skill cancels', () => {
  const [thief, luxun, friend] = seatPlayers(WEI_PAIR + ' shunshou', 'luxun ganning shan', WU_PAIR + ' wuxie', SHU_PAIR)
  play(() => thief.useCard(thief.getCards('h')[0], luxun))
  expect([luxun.name, luxun.countCards('h'), friend.countCards('h')]).toEqual(['gz_luxun', 1, 1])
})

test("during the owner's turn, 祸水 blocks the hidden skills of other seats", () => {
  const [zoushi, luxun] = seatPlayers('lvbu zoushi shunshou', 'luxun ganning shan', WEI_PAIR)
  _status.currentPhase = zoushi
  play(() => zoushi.useSkill('huoshui'))
  play(() => zoushi.useCard(zoushi.getCards('h')[0], luxun))
  expect([zoushi.name, luxun.identity, luxun.countCards('h')]).toEqual(['gz_zoushi', 'unknown', 0])
})

test('when its owner loses 飞龙夺凤, 章武 puts this sword under the draw pile and draws two cards', () => {
  const [ruler, foe] = seatPlayers('!jun_liubei zhaoyun', WEI_PAIR, WU_PAIR)
  const sword = equip(foe, 'feilongduofeng')
  play(() => foe.discard(sword))
  expect(ruler.getCards('h')).toEqual([sword])
  for (const leave of [() => foe.gain(sword, ruler), () => foe.equip(sword), () => ruler.discard(sword)]) {
    play(() => ruler.gain(sword))
    const held = ruler.countCards('h')
    play(leave)
    expect([ui.cardPile.lastChild === (sword as unknown), ruler.countCards('h') - held, foe.countCards('he')]).toEqual([true, 1, 0])
  }
})

test('a follower can use the "天兵" of the ruler', () => {
  const [ruler, follower, foe] = seatPlayers('!jun_zhangjiao huatuo', '!lvbu !pangde', WEI_PAIR, WU_PAIR)
  triggerSkills(ruler, 'phaseBegin')
  play(() => ruler.loseHp(3))
  play(() => foe.useCard({ name: 'nanman' }, [follower]))
  expect([ruler.isHealthy(), follower.isHealthy(), ruler.stashed('huangjintianbingfu')]).toEqual([true, true, []])
  ruler.identity = follower.identity = 'ye'
  const pile = ui.cardPile.childElementCount
  for (const moment of ['phaseBegin', 'phaseDrawBegin']) triggerSkills(ruler, moment)
  expect(ui.cardPile.childElementCount).toBe(pile)
})

test('the prompt of 南蛮入侵 offers to use "天兵" instead of a 杀', () => {
  const [ruler, foe] = seatPlayers('!jun_zhangjiao !huatuo', WEI_PAIR)
  triggerSkills(ruler, 'phaseBegin')
  runUntilAsked(() => foe.useCard({ name: 'nanman' }, [ruler]))
  expect(ui.dialog!.textContent).toContain('请打出一张杀响应南蛮入侵，是否用“天兵”代替？')
})

test('five cards on 缘江烽火图 give a follower two skills', () => {
  const [ruler, follower] = seatPlayers('!jun_sunquan taishici', WU_PAIR, WEI_PAIR, SHU_PAIR)
  ruler.enshrine('yuanjiangfenghuotu', get.topCards(5))
  triggerSkills(follower, 'phaseBeginStart')
  expect(Object.keys(follower.tempSkills)).toEqual(['haoshi', 'shelie'])
})

test('聚宝 takes a card from the holder of 定澜夜明珠', () => {
  const [ruler, , foe] = seatPlayers('!jun_sunquan taishici', WU_PAIR, WEI_PAIR, SHU_PAIR)
  equip(ruler, 'muniu')
  equip(foe, 'dinglanyemingzhu')
  triggerSkills(ruler, 'phaseEnd')
  expect([ruler.countCards('h'), foe.countCards('e'), ruler.countGainableCards(foe, 'e')]).toEqual([2, 0, 0])
})

test('左慈 returns the characters of 化身 to the character pool when he is hidden', () => {
  const [zuoci, foe] = seatPlayers('!zuoci !mateng', WEI_PAIR + ' sha sha sha', WU_PAIR)
  lib.skill.gzhuashen.$drawCharacter(zuoci, ['gz_xiahoudun', 'gz_re_lidian'])
  zuoci.disableSkill('test', 'gzxinsheng')
  play(() => zuoci.damage(foe))
  expect([zuoci.storage.gzhuashen.length, _status.characterlist!.length]).toEqual([1, 1])
  play(() => zuoci.hideCharacter(0))
  expect([zuoci.storage.gzhuashen, _status.characterlist!.length, zuoci.additionalSkills['hidden:gzhuashen']]).toEqual([[], 2, []])
  triggerSkills(zuoci, 'phaseBeginStart')
  expect(zuoci.storage.gzhuashen).toHaveLength(2)
})

test("断肠 disables the killer's skills without revealing 蔡文姬", () => {
  const [caiwenji, killer] = seatPlayers('caiwenji lvbu', 'caocao shibing1wei', WU_PAIR, SHU_PAIR)
  _status.initshown = false
  play(() => caiwenji.die({ source: killer }))
  expect([killer.name, killer.hasSkill('jianxiong'), killer.countCards('h')]).toEqual(['gz_caocao', false, 3])
})

test('天覆 works in turns of allied neighbours, but not in turns of enemies', () => {
  const [jiangwei, neighbour, foe] = seatPlayers('!jiangwei !guanyu sha', SHU_PAIR, WEI_PAIR, WU_PAIR)
  const canNullifyInTurnOf = (current: Player): boolean => ((_status.currentPhase = current), jiangwei.hasWuxie())
  expect([canNullifyInTurnOf(neighbour), canNullifyInTurnOf(foe)]).toEqual([true, false])
  _status.currentPhase = neighbour
  play(() => foe.useCard({ name: 'juedou' }, jiangwei))
  expect([jiangwei.isHealthy(), jiangwei.countCards('h')]).toEqual([true, 0])
})

test('鹰扬 turns a tied comparison into a win', () => {
  const [sunce, foe] = seatPlayers('!sunce ganning sha', WEI_PAIR + ' sha', SHU_PAIR)
  let comparison!: GameEvent
  play(() => void (comparison = sunce.chooseToCompare(foe)))
  expect(comparison.result!.bool).toBe(true)
})

test('旋略 discards an enemy card when 凌统 loses equipment', () => {
  const [lingtong, foe] = seatPlayers('!lingtong !lvmeng', WEI_PAIR + ' shan', '!caoren !dianwei', SHU_PAIR)
  for (const name of ['bagua', 'dilu']) equip(foe, name)
  play(() => lingtong.useSkill('yongjin'))
  expect([listNames(lingtong.getCards('e')).sort(), lingtong.hasSkill('yongjin')]).toEqual([['bagua', 'dilu'], false])
  play(() => lingtong.discard(lingtong.getCards('e')))
  expect(foe.countCards('h')).toBe(0)
})

test('挽危 lets its owner choose the card that another seat takes', () => {
  const [bian, foe] = seatPlayers('!bianfuren caocao tao tao sha', SHU_PAIR, WU_PAIR)
  play(() => foe.gainPlayerCard(bian, 2, 'h', true))
  expect(listNames(foe.getCards('h'))).toEqual(['sha'])
})

test('凶算 can be used again if its owner targets himself', () => {
  const [owner] = seatPlayers('!liqueguosi lvbu', WEI_PAIR, WU_PAIR)
  play(() => owner.useSkill('xiongsuan', [owner]))
  expect([owner.maxHp - owner.hp, owner.countCards('h'), owner.hasSkill('xiongsuan')]).toEqual([1, 3, false])
  triggerSkills(owner, 'phaseAfter')
  expect(owner.hasSkill('xiongsuan')).toBe(true)
})

test('a hidden 孙权 can use the 制衡 of 定澜夜明珠 without revealing himself', () => {
  const [owner] = seatPlayers('sunquan ganning sha', SHU_PAIR)
  equip(owner, 'dinglanyemingzhu')
  owner.addEquipTrigger()
  runUntilAsked(() => owner.phaseUse())
  expect(listLabels().filter((label) => label === '制衡')).toHaveLength(1)
  for (const item of ['制衡', owner.getCards('h')[0], '确定']) press(item)
  expect([listNames(owner.getCards('h')), owner.isUnseen(0)]).toEqual([['shan'], true])
})

test('a portrait greyed out by 断肠 is restored when the character changes', () => {
  const [owner] = seatPlayers('!caocao !xuzhu', SHU_PAIR)
  lib.skill.gzduanchang.video!(owner, 1)
  _status.characterlist = ['gz_xiahoudun']
  owner.changeVice()
  expect(owner.node.avatar2.classList.contains('disabled')).toBe(false)
})

test('周泰 is dying if he has no hit points when he replaces a dead follower', () => {
  const [zhoutai] = seatPlayers('!zhoutai !lvmeng', WEI_PAIR)
  zhoutai.hp = 1
  play(() => zhoutai.loseHp())
  const hasSurvived = zhoutai.isAlive()
  zhoutai.addSubPlayer({ name: 'gz_guanyu', source: zhoutai.name1 })
  play(() => zhoutai.callSubPlayer())
  play(() => zhoutai.loseHp())
  expect([hasSurvived, zhoutai.isAlive()]).toEqual([true, false])
})

test('a seat keeps both characters if its follower is concealed', () => {
  const [seat] = seatPlayers(WEI_PAIR, SHU_PAIR)
  seat.addSubPlayer({ name: 'gz_guanyu', source: seat.name1 })
  play(() => void seat.callSubPlayer())
  seat.hideCharacter!(0)
  play(() => void seat.exitSubPlayer())
  expect([seat.name1, seat.name2]).toEqual(['gz_caocao', 'gz_xuzhu'])
})
