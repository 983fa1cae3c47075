import { expect, test, vi } from 'vitest'
import {
  useSkill,
  findButton,
  choose,
  deal,
  equip,
  fillPile,
  triggerSkill,
  replacePile,
  listCards,
  listPile,
  play,
  enableOlderSkills,
  sit,
  stack,
  takeTurn,
} from '../../../page.ts'

const skipPlayAndDiscard = (...seats: Player[]): void => {
  for (const seat of seats) seat.phaseUse = seat.phaseDiscard = () => game.createEvent('idle', false).setContent([])
}

test.each([
  ['after six turns', 0, 'foe weida foe weida foe weida'],
  ['when the challenger dies', 2, 'foe weida'],
])('对决: the duel ends %s', (_end, fatal, turns) => {
  const [lord, weida, foe, other] = sit(['xuzhu'], ['swd_weida'], ['zhangfei'], ['xuzhu'])
  fillPile(30)
  skipPlayAndDiscard(weida, foe)
  const seen: string[] = []
  for (const [name, seat] of Object.entries({ weida, foe }))
    seat.phaseUse = () => {
      seen.push(name)
      expect([lord.isOut(), other.isOut(), ui.duijueLoop!.round]).toEqual([true, true, 7 - seen.length])
      return seen.length === fatal ? seat.die() : game.createEvent('idle', false).setContent([])
    }
  takeTurn(weida, () => weida.useSkill('duijue', [foe]))
  expect([seen.join(' '), lord.isIn(), other.isIn(), ui.duijueLoop]).toEqual([turns, true, true, undefined])
})

test('对决: when a nested duel ends, the outer duel ends too', () => {
  const [lord, weida, twin] = sit(['xuzhu'], ['swd_weida'], ['swd_weida'])
  fillPile(30)
  skipPlayAndDiscard(weida, twin)
  const rest = twin.phaseUse
  twin.phaseUse = () => (twin.storage.duijue ? rest.call(twin) : twin.useSkill('duijue', [weida]))
  takeTurn(weida, () => weida.useSkill('duijue', [twin]))
  expect([twin.storage.duijue, lord.isIn(), ui.duijueLoop]).toEqual([true, true, undefined])
})

test.each([
  ['the revised', false, 1],
  ['the older', true, 0],
])('%s 幻镜 restores the cards from the start of the turn', (_version, older, cost) => {
  if (older) enableOlderSkills('kunlunjing')
  const [tuo, foe] = sit(['swd_yuwentuo', 'tao'], ['xuzhu', 'shan'])
  equip(foe, 'bagua')
  fillPile(3)
  takeTurn(tuo)
  play(() => {
    foe.gain(tuo.getCards('h'), tuo)
    foe.discard(foe.getCards('e'))
    tuo.draw(2)
  })
  play(() => triggerSkill('kunlunjing1', tuo))
  expect([listCards(tuo), listCards(foe), foe.getEquip(2)?.name, 4 - tuo.hp]).toEqual(['tao', 'shan', 'bagua', cost])
})

test('异闪 takes back the last two cards that its owner has lost', () => {
  const [septem, first, second] = sit(['swd_septem', 'tao', 'jiu'], ['xuzhu'], ['xuzhu'])
  const [tao, jiu] = ['tao', 'jiu'].map((name) => septem.getCards('h', name)[0])
  for (const [seat, card] of [
    [first, tao],
    [second, jiu],
    [septem, jiu],
    [second, jiu],
  ] as const)
    play(() => seat.gain(card))
  play(() => septem.damage(first))
  expect([septem.countCards('h'), first.node.count.textContent, second.node.count.textContent]).toEqual([2, '0', '0'])
})

test('燎原 deals one damage for each missing dodge', () => {
  enableOlderSkills('liaoyuan')
  const [septem, foe] = sit(['swd_septem', 'sha', 'sha', 'sha'], ['zhangfei', 'shan'])
  play(() => septem.useCard(septem.getCards('h')[0], foe))
  expect([foe.hp, septem.countCards('h'), septem.storage.liaoyuan]).toEqual([2, 0, 0])
})

test.each([
  ['燎原', 'liaoyuan'],
  ['搏风', 'bofeng'],
])('%s: if the target does not play an extra dodge, the attack hits before other skills can react', (_name, skill) => {
  const [hero, foe] = sit(['guanyu', 'sha', 'sha'], ['xuzhu'])
  hero.addSkill(skill)
  const late = vi.fn()
  lib.skill.late = { trigger: { player: 'shaBegin' }, forced: true, priority: -1, content: [late] }
  hero.addSkill('late')
  play(() => hero.useCard(hero.getCards('h')[0], foe))
  expect([foe.hp, late.mock.calls.length]).toEqual([2, 0])
})

test('移花 turns an attack against the attacker', () => {
  const [foe, chen] = sit(['zhangfei', 'sha'], ['swd_chenjingchou', 'sha', 'sha', 'sha'])
  play(() => foe.useCard(foe.getCards('h')[0], chen))
  expect([foe.hp, chen.hp, chen.countCards('h')]).toEqual([foe.maxHp - 1, 3, 1])
})

test('因果 swaps the source and the target of damage', () => {
  const [lord, , rebel] = sit(['zhangfei'], ['swd_kangnalishi', 'sha', 'sha'], ['zhangfei'])
  rebel.hp = 1
  play(() => rebel.damage(lord))
  expect([lord.hp, rebel.hp]).toEqual([lord.maxHp - 1, 1])
})

test('连计 discards the revealed card if a target has no card to compare', () => {
  const [ningke, first, second] = sit(['swd_duguningke', 'tao'], ['xuzhu', 'sha'], ['xuzhu'])
  const cards = ningke.getCards('h')
  useSkill('nlianji', ningke, cards, first, second)
  expect([get.position(cards[0]), first.hp, second.hp]).toEqual(['d', 4, 4])
})

test.each([
  ['针灸', 'zhenjiu'],
  ['麻醉', 'lmazui'],
  ['陷阱', 'sxianjing'],
])('the card placed by %s is discarded when its holder dies', (_name, skill) => {
  const [, layer] = sit(['xuzhu'], [skill === 'sxianjing' ? 'swd_shuwaner' : 'swd_linyue', 'shan'], ['xuzhu'])
  const cards = layer.getCards('h')
  useSkill(skill, layer, cards, layer)
  expect(get.position(cards[0])).toBe('s')
  play(() => layer.die())
  expect(get.position(cards[0])).toBe('d')
})

test('麻醉 gives its card to the target even if no damage is dealt', () => {
  const [doctor, foe] = sit(['swd_linyue', 'shan'], ['xuzhu'])
  useSkill('lmazui', doctor, doctor.getCards('h'), foe)
  play(() => doctor.damage(foe))
  expect([doctor.hp, listCards(foe), foe.getSkills()]).toEqual([3, 'shan', ['luoyi']])
})

test('a seat with two 护天 cards keeps at least two hit points', () => {
  const [yu, ward] = sit(['swd_sikongyu', 'sha', 'sha'], ['zhangfei'], ['xuzhu'])
  const [one, two] = yu.getCards('h')
  ward.hp = 1
  choose(() => triggerSkill('hutian', yu), one, two, ward, '确定')
  play(() => ward.damage(3, yu))
  expect(ward.hp).toBe(2)
  yu.removeSkill('hutian')
  play(() => yu.die())
  expect([listCards(ward), ward.hasSkill('hutian2')]).toEqual(['sha sha', false])
})

test('护天 cannot place more cards than the maximum hit points of the target', () => {
  const [yu, ward] = sit(['swd_sikongyu', 'sha', 'sha', 'sha', 'sha'], ['swd_lanyin'])
  const [first, ...others] = yu.getCards('h')
  choose(() => triggerSkill('hutian', yu), first, ward, ...others)
  expect([ui.selected.cards.length, ui.selected.targets]).toEqual([4, []])
})

test('乐学 removes only skills that it gave to its owner', () => {
  const [jiuyou] = sit(['swd_jiuyou'], ['xuzhu'])
  jiuyou.addSkill(lib.skill.lexue1.$skills)
  play(() => {
    triggerSkill('lexue1', jiuyou)
    triggerSkill('lexue2', jiuyou)
  })
  expect(jiuyou.getSkills()).toHaveLength(6)
})

test.each([
  ['the first option lowers the hit points and raises their maximum', '选项一', 3, 5, []],
  ['the fourth option gives two skills', '选项四', 4, 4, ['mailun41', 'mailun42']],
  ['the seventh option gives one skill', '选项七', 4, 4, ['mailun7']],
  ['the eighth option gives one skill', '选项八', 4, 4, ['mailun8']],
  ['nothing changes if the choice is cancelled', 'cancel2', 4, 4, []],
])('脉轮: %s', (_name, control, hp, maxHp, skills) => {
  const [monk] = sit(['swd_jialanduo'], ['xuzhu'])
  monk.addSkill('mailun5')
  play(() => {
    triggerSkill('mailun', monk)
    monk.chooseBlock = () =>
      Object.assign(game.createEvent('answer', false).setContent([]), {
        result: { index: control === 'cancel2' ? 8 : '一二三四五六七八'.indexOf(control[2]) },
      })
  })
  expect([monk.hp, monk.maxHp, monk.getSkills().slice(2)]).toEqual([hp, maxHp, skills])
})

test('极略 can be used three times per turn', () => {
  const [lei] = sit(['swd_huanglei'], ['xuzhu'])
  replacePile('tao', 'tao', 'tao', 'tao', 'shan', 'shan')
  lei.maxHp = 9
  play(() => lei.phaseUse())
  expect([lei.hp, listPile()]).toEqual([6, ['tao', 'shan', 'shan']])
})

test('改造 equips a second weapon in a free slot', () => {
  const [lei] = sit(['swd_huanglei', 'qinggang'], ['xuzhu'])
  lib.inpile.add('qinggang')
  equip(lei, 'zhuge')
  const record = vi.spyOn(game, 'addVideo')
  choose(() => lei.useCard(lei.getCards('h')[0], lei), '宝物')
  expect([lei.getEquip(1)?.name, lei.getEquip(5)?.name]).toEqual(['zhuge', 'qinggang_gaizao_equip5'])
  expect(record).toHaveBeenCalledWith('newcard', null, expect.objectContaining({ subtype: 'equip5' }))
})

test('倾城 gains at most three red cards', () => {
  const [lilian] = sit(['swd_lilian'], ['xuzhu'])
  stack(...[1, 2, 3, 4].map((number): PileRow => ['heart', number, 'shan']))
  play(() => triggerSkill('lqingcheng', lilian))
  expect(lilian.countCards('h')).toBe(3)
})

test('天轮 can replace the judgement card of 闪电 with 闪电 itself', () => {
  const [ziya, foe] = sit(['swd_jiangziya'], ['xuzhu'])
  const bolt = game.createCard('shandian', 'heart', 12)
  play(() => foe.addJudge(bolt))
  stack(['spade', 5, 'sha'])
  choose(
    () => foe.phaseJudge(),
    () => findButton(bolt),
  )
  expect([foe.hp, ziya.countCards('j'), get.position(bolt)]).toEqual([4, 0, 'd'])
})

test('箭疾 ignores armour, and the AI takes this into account', () => {
  const [shaowei, foe] = sit(['swd_shaowei', 'zhuge'], ['xuzhu'])
  equip(foe, 'tengjia')
  fillPile(1)
  expect([get.effect(foe, { name: 'sha' }, shaowei, shaowei), get.effect(foe, 'jianji', shaowei, shaowei) > 0]).toEqual([0, true])
  useSkill('jianji', shaowei, shaowei.getCards('h'), foe)
  expect([foe.hp, shaowei.ignoresArmour(foe)]).toEqual([3, false])
})

test('幻霞 returns the card of a dodged attack', () => {
  const [quxian, foe] = sit(['swd_quxian'], ['xuzhu', 'shan'])
  deal(quxian, ['heart', 3, 'jiu'])
  quxian.removeSkill('mojian')
  takeTurn(quxian, () => quxian.useCard({ name: 'sha' }, quxian.getCards('h'), foe, 'huanxia'))
  expect([foe.hp, listCards(quxian)]).toEqual([4, 'jiu'])
})
