import { expect, test } from 'vitest'
import { choose, fillPile, findButton, listLabels, play, press, proceed, runUntilAsked, sit } from '../../../page.ts'

const giveCharacterCards = (player: Player, ...characters: string[]): void => {
  const store = player.storage.huashen
  store.list = characters.slice()
  player.storage.huasheninited = true
  lib.skill.huashen.get!(player, characters.length)
}

const chooseCharacterSkill = (player: Player, name: string): void => {
  const event = game.createEvent('huashen1')
  Object.assign(event, { player }).setContent([() => event.trigger(name)])
}

const getBorrowedSkills = (player: Player): unknown => player.additionalSkills.huashen

test('化身: the local player chooses a character and one of its skills', () => {
  const [zuo] = sit(['zuoci'], ['xuzhu'])
  giveCharacterCards(zuo, 'sunshangxiang', 'caocao')
  runUntilAsked(() => chooseCharacterSkill(zuo, 'huashenStart'))
  expect(listLabels()).toEqual([])
  press(findButton('sunshangxiang'))
  expect(listLabels()).toEqual(['枭姬', '结姻'])
  press(findButton('caocao'))
  press(findButton('caocao'))
  expect(listLabels()).toEqual([])
  press(findButton('sunshangxiang'))
  press('枭姬')
  expect([getBorrowedSkills(zuo), zuo.sex, zuo.group, ui.dialogs.length]).toEqual([['xiaoji'], 'female', 'wu', 0])
  runUntilAsked(() => chooseCharacterSkill(zuo, 'phaseEnd'))
  press('取消')
  expect([getBorrowedSkills(zuo), zuo.group]).toEqual([['xiaoji'], 'wu'])
})

test('化身: auto-play can finish the choice of the local player', () => {
  const [zuo] = sit(['zuoci'], ['xuzhu'])
  giveCharacterCards(zuo, 'guanyu')
  runUntilAsked(() => chooseCharacterSkill(zuo, 'huashenStart'))
  ui.click.auto('forced')
  proceed()
  expect([getBorrowedSkills(zuo), zuo.group]).toEqual([['wusheng'], 'shu'])
})

test('化身: the AI borrows a different skill each time', () => {
  const [, zuo] = sit(['xuzhu'], ['zuoci'])
  giveCharacterCards(zuo, 'guanyu', 'machao')
  const borrowedSkills = ['huashenStart', 'phaseEnd'].map((name) => {
    play(() => chooseCharacterSkill(zuo, name))
    return getBorrowedSkills(zuo)
  })
  expect(new Set(borrowedSkills.flat()).size).toBe(2)
  expect([zuo.group, zuo.skills.includes('wusheng')]).toEqual(['qun', false])
})

test.each([
  ['borrows no skill if its owner has no character cards', [], undefined],
  ['keeps the borrowed skill if no other skill is available', ['guanyu'], ['wusheng']],
])('化身 %s', (_name, characters, skill) => {
  const [, zuo] = sit(['xuzhu'], ['zuoci'])
  giveCharacterCards(zuo, ...characters)
  for (let i = 0; i < 2; i++) play(() => chooseCharacterSkill(zuo, 'huashenStart'))
  expect(getBorrowedSkills(zuo)).toEqual(skill)
})

test('化身: a skill that was used up can be used again after it was declared again', () => {
  const [zuo, foe] = sit(['zuoci', 'tao'], ['xuzhu'])
  fillPile(9)
  zuo.addAdditionalSkill('huashen', 'zhanjue')
  choose(() => zuo.phaseUse(), '战绝', foe, '战绝', foe)
  expect(listLabels()).toEqual(['结束回合'])
  press('结束回合')
  for (const skill of ['yiji', 'zhanjue']) zuo.addAdditionalSkill('huashen', skill)
  runUntilAsked(() => zuo.phaseUse())
  expect(listLabels()).toContain('战绝')
})

test('新生 draws a character for each point of damage', () => {
  const [, zuo, foe] = sit(['xuzhu'], ['zuoci'], ['xuzhu'])
  zuo.storage.huashen.list = ['guanyu', 'zhangfei', 'machao']
  play(() => zuo.damage(foe, 2))
  expect([Object.keys(zuo.storage.huashen.owned).length, zuo.storage.huashen.list.length]).toEqual([2, 1])
})

test('other players can see only the characters that were revealed', () => {
  const [, zuo] = sit(['xuzhu'], ['zuoci'])
  giveCharacterCards(zuo, 'guanyu', 'zhangfei')
  zuo.storage.huashen.shown.push('guanyu')
  const dialog = ui.create.dialog('hidden')
  lib.skill.huashen.intro!.mark!(dialog, zuo.storage.huashen, zuo)
  expect(dialog.buttons.map(({ node }) => node.name.innerText).sort()).toEqual(['关羽', '未知'])
})
