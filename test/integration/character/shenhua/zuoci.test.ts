import { expect, test } from 'vitest'
import { ask, button, labels, play, press, proceed, sit } from '../../../page.ts'

/** Deals him these character cards; the choice that begins the game follows. */
const disguise = (player: Player, ...characters: string[]): void => {
  const store = player.storage.huashen
  store.list = characters.slice()
  player.storage.huasheninited = true
  lib.skill.huashen.get!(player, characters.length)
}

const declare = (player: Player, name: string): void => {
  const event = game.createEvent('huashen1')
  Object.assign(event, { player }).setContent([() => event.trigger(name)])
}

const borrowed = (player: Player): unknown => player.additionalSkills.huashen

test('a person picks a character and one of its skills, and becomes like it', () => {
  const [zuo] = sit(['zuoci'], ['xuzhu'])
  disguise(zuo, 'sunshangxiang', 'caocao')
  ask(() => declare(zuo, 'huashenStart'))
  expect(labels()).toEqual([])
  press(button('sunshangxiang')())
  expect(labels()).toEqual(['枭姬', '结姻'])
  press(button('caocao')())
  press(button('caocao')())
  expect(labels()).toEqual([])
  press(button('sunshangxiang')())
  press('枭姬')
  expect([borrowed(zuo), zuo.sex, zuo.group, ui.dialogs.length]).toEqual([['xiaoji'], 'female', 'wu', 0])
  ask(() => declare(zuo, 'phaseEnd'))
  press('取消')
  expect([borrowed(zuo), zuo.group]).toEqual([['xiaoji'], 'wu'])
})

test('who hands the seat to the computer while choosing gets one of the skills', () => {
  const [zuo] = sit(['zuoci'], ['xuzhu'])
  disguise(zuo, 'guanyu')
  ask(() => declare(zuo, 'huashenStart'))
  ui.click.auto('forced')
  proceed()
  expect([borrowed(zuo), zuo.group]).toEqual([['wusheng'], 'shu'])
})

test('the computer borrows another skill each time, and stays who it was', () => {
  const [, zuo] = sit(['xuzhu'], ['zuoci'])
  disguise(zuo, 'guanyu', 'machao')
  const seen = ['huashenStart', 'phaseEnd'].map((name) => {
    play(() => declare(zuo, name))
    return borrowed(zuo)
  })
  expect(new Set(seen.flat()).size).toBe(2)
  expect([zuo.group, zuo.skills.includes('wusheng')]).toEqual(['qun', false])
})

test.each([
  ['no character', [], undefined],
  ['no other skill', ['guanyu'], ['wusheng']],
])('with %s to choose, all stays as it is', (_name, characters, skill) => {
  const [, zuo] = sit(['xuzhu'], ['zuoci'])
  disguise(zuo, ...characters)
  for (let i = 0; i < 2; i++) play(() => declare(zuo, 'huashenStart'))
  expect(borrowed(zuo)).toEqual(skill)
})

test('新生 draws for every point, as long as there are characters', () => {
  const [, zuo, foe] = sit(['xuzhu'], ['zuoci'], ['xuzhu'])
  zuo.storage.huashen.list = ['guanyu', 'zhangfei', 'machao']
  play(() => zuo.damage(foe, 2))
  expect([Object.keys(zuo.storage.huashen.owned).length, zuo.storage.huashen.list.length]).toEqual([2, 1])
})

test('others see the faces that he has shown', () => {
  const [, zuo] = sit(['xuzhu'], ['zuoci'])
  disguise(zuo, 'guanyu', 'zhangfei')
  zuo.storage.huashen.shown.push('guanyu')
  const dialog = ui.create.dialog('hidden')
  lib.skill.huashen.intro!.mark!(dialog, zuo.storage.huashen, zuo)
  expect(dialog.buttons.map(({ node }) => node.name.innerText).sort()).toEqual(['关羽', '未知'])
})
