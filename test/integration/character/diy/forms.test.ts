import { expect, test, vi } from 'vitest'
import { choose, fillPile, play, sit, takeTurn, useSkill } from '../../../page.ts'

const triggerGameStart = (): void => play(() => _status.event.trigger('gameStart'))

test('南华 has one turn in each of his three forms', () => {
  const [sage, next, far, previous] = sit(['ns_nanhua'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  fillPile(40)
  triggerGameStart()
  play(() => sage.damage(far))
  const forms: string[] = []
  lib.skill._form = {
    trigger: { player: 'phaseUseBefore' },
    silent: true,
    forced: true,
    content: [
      ({ trigger }) => {
        forms.push(get.translation(sage.name))
        trigger.cancel()
      },
    ],
  }
  game.addGlobalSkill('_form')
  for (const seat of [sage, next, far, previous]) play(() => seat.phase())
  // His own three turns, then the turns of the other seats. A follower replaces him in the turn of each neighbour.
  expect(forms).toEqual(['幻身·左', '南华', '幻身·右', '幻身·右', '南华', '幻身·左'])
})

test('南华 gains 雷击 and 鬼道 when both of his followers have died', () => {
  const [sage, foe] = sit(['ns_nanhua'], ['xuzhu'])
  fillPile(4)
  triggerGameStart()
  play(() => sage.damage(foe))
  const hasGuidao = sage.getSubPlayers().map((id) => {
    play(() => sage.callSubPlayer(id))
    play(() => sage.damage(2, foe))
    return sage.hasSkill('guidao')
  })
  expect([hasGuidao, sage.name, sage.hp]).toEqual([[false, true], 'ns_nanhua', 2])
})

test('the characters of 南华 keep their equipment while they are not in play', () => {
  const [sage] = sit(['ns_nanhua', 'tao'], ['xuzhu'])
  fillPile(4)
  triggerGameStart()
  for (const name of ['baiyin', 'muniu']) play(() => sage.equip(game.createCard(name)))
  useSkill('muniu_skill', sage, sage.getCards('h'))
  sage.hp = 1
  play(() => sage.callSubPlayer())
  sage.hp = 1
  play(() => sage.exitSubPlayer())
  play(() => sage.callSubPlayer())
  const followerHp = sage.hp
  play(() => sage.exitSubPlayer())
  expect([sage.hp, followerHp, sage.getEquip('muniu')!.cards!.length, !!sage.marks.muniu_skill6]).toEqual([1, 1, 1, true])
})

test('when the disguise of 花木兰 ends, her maximum hit points do not fall to zero', () => {
  const [soldier, foe] = sit(['ns_huamulan'], ['xuzhu'])
  const disguise = soldier.name
  expect(soldier.sex).toBe('male')
  soldier.removeSkill(lib.character[disguise][3])
  soldier.hp = soldier.maxHp = 1
  const before = foe.hp
  vi.spyOn(lib.element.event, 'getRand').mockReturnValue(0)
  play(() => Object.assign(_status.event, { player: foe, card: { name: 'wuxie' }, cards: [], targets: [] }).trigger('useCard'))
  expect([soldier.name, soldier.maxHp > 0, before - foe.hp]).toEqual(['ns_huamulan', true, 2])
})

test('颜良 can turn into 文丑 to respond to a duel', () => {
  const [brothers, foe] = sit(['ns_yanliang', 'shandian'], ['xuzhu'])
  triggerGameStart()
  choose(() => foe.useCard({ name: 'juedou' }, brothers), '确定', '冠勇', brothers.getCards('h')[0])
  expect([brothers.name, brothers.hp, foe.isDamaged()]).toEqual(['ns_wenchou', 2, true])
})

test('段珪 becomes the lord after taking damage three times', () => {
  const [lord, eunuch, foe] = sit(['xuzhu'], ['ns_duangui'], ['xuzhu'])
  Object.assign(eunuch, { identity: 'zhong', hp: 4, maxHp: 4 })
  Object.assign(lord, { hp: 5, maxHp: 5 })
  for (let wounds = 0; wounds < 3; wounds++) play(() => eunuch.damage(foe))
  expect([game.zhu === eunuch, eunuch.maxHp, lord.identity, lord.hp]).toEqual([true, 5, 'zhong', 4])
})

test('after an attack, 百鸣 does not remove a skill that its owner already had', () => {
  const [general, foe] = sit(['ns_zhangxiu'], ['xuzhu'])
  general.addSkill('wushuang')
  general.storage.nsbaiming = ['wushuang']
  takeTurn(general, () => general.useCard({ name: 'sha' }, foe))
  expect([general.storage.nsbaiming, general.hasSkill('wushuang')]).toEqual([[], true])
})

test('when 文丑 dies, 颜良 returns, even if 文丑 is face up', () => {
  const [brothers] = sit(['ns_yanliang'], ['xuzhu'])
  triggerGameStart()
  play(() => brothers.turnOver())
  play(() => brothers.turnOver()!.quiet())
  play(() => brothers.loseHp(2))
  expect([brothers.name, brothers.hp]).toEqual(['ns_yanliang', 4])
})

test('if 颜良 has no hit points when he returns, 文丑 takes his place', () => {
  const [brothers] = sit(['ns_yanliang'], ['xuzhu'])
  triggerGameStart()
  brothers.hp = 0
  play(() => brothers.turnOver())
  play(() => brothers.turnOver())
  expect([brothers.name, brothers.hp, brothers.storage.dualside_over]).toEqual(['ns_wenchou', 2, true])
})

test('文丑 can still turn into 颜良 after another character of the seat was replaced', () => {
  const [brothers] = sit(['ns_yanliang'], ['xuzhu'])
  triggerGameStart()
  play(() => brothers.turnOver())
  play(() => game.triggerEnter(brothers))
  play(() => brothers.turnOver())
  expect([brothers.name, brothers.hp]).toEqual(['ns_yanliang', 4])
})
