import { expect, test, vi } from 'vitest'
import { play, sit } from '../../../page.ts'
import { findButton, findEntry, openMenu, press } from './open.ts'

const findChoice = (label: string): Element =>
  [...ui.menuContainer!.querySelectorAll('.choice > *')].find((node) => node.textContent === label)!
const findSeatButton = (seat: Player): Element =>
  [...ui.menuContainer!.querySelectorAll<Button & HTMLElement>('.controlpanel .button')].find(({ link }) => link === seat)!
const isRunButtonGlowing = (): boolean => findButton('作')!.classList.contains('glow')

test('the menu page 控制 applies the selected action to the selected seat', () => {
  const [caocao, guojia] = sit(['caocao'], ['guojia', 'sha'])
  play(() => {
    openMenu('其它', '控制')
    press(findChoice('弃牌'))
    press(findChoice('三'))
    expect(isRunButtonGlowing()).toBe(false)
    press(findSeatButton(guojia))
    expect(isRunButtonGlowing()).toBe(true)
    press(findButton('作'))
  })
  expect([guojia.countCards(), caocao.countCards(), ui.menuContainer!.classList.contains('hidden')]).toEqual([0, 0, true])
})

test('the menu page 控制 offers only numbers and seats that suit the selected action', () => {
  const [caocao, guojia] = sit(['caocao'], ['guojia'], ['guanyu'])
  play(() => guojia.die())
  openMenu('其它', '控制')
  press(findChoice('二'))
  press(findChoice('横置'))
  expect(findChoice('二').matches('.unselectable:not(.highlight)')).toBe(true)
  press(findSeatButton(caocao))
  press(findChoice('复活'))
  expect([isRunButtonGlowing(), findSeatButton(caocao).matches('.selected'), findSeatButton(guojia).matches('.nodisplay')]).toEqual([
    false,
    false,
    false,
  ])
  press(findSeatButton(guojia))
  press(findButton('作'))
  expect([guojia.isAlive(), guojia.hp]).toEqual([true, 3])
})

test('the menu pages 控制 and 命令 are disabled online', () => {
  sit(['caocao'])
  openMenu('其它', '控制')
  ui.click.configMenu!()
  _status.connectMode = true
  ui.click.configMenu!()
  for (const label of ['控制', '命令']) {
    press(findEntry(label))
    expect(findEntry(label)!.matches('.active')).toBe(false)
  }
  _status.connectMode = false
})

test('after a game, the menu page 控制 is disabled, so that 复活 cannot close the buttons for the next game', () => {
  sit(['caocao'], ['guojia'])
  openMenu('其它', '控制')
  ui.click.configMenu!()
  game.over(false)
  ui.click.configMenu!()
  expect(findEntry('控制')!.matches('.disabled:not(.active)')).toBe(true)
})

test('the console runs commands, prints their results as text, and keeps a history', () => {
  sit(['caocao'])
  _status.toprint = [['<b>loading</b>', 1]]
  openMenu('其它', '命令')
  const input = ui.menuContainer!.querySelector<HTMLInputElement>('.console > input')!
  const output = ui.menuContainer!.querySelector('.output')!
  const typeCommand = (text: string): void => {
    input.value = text
    press(findButton('执'))
  }
  for (const command of ['g.a = game.players.length', 'g.a + 1', '({ seat: game.me })', 'nothing.at.all', '({ a: [1] })'])
    typeCommand(command)
  expect(output.textContent.split('\n')).toEqual([
    '<b>loading</b> 1',
    '1',
    '2',
    '[object Object]',
    'ReferenceError: nothing is not defined',
    '{"a":[1],}',
    '',
  ])
  const shownCommands = ['up', 'up', 'down', 'down', 'down'].map((word) => {
    typeCommand(word)
    return input.value
  })
  expect(shownCommands).toEqual(['({ a: [1] })', 'nothing.at.all', '({ a: [1] })', '', ''])
  typeCommand('cls')
  expect([output.textContent, input.value]).toEqual(['', ''])
})

test('the wins and losses of a mode are reset only by two quick presses', () => {
  lib.config.gameRecord.identity = { data: { zhu: [1, 2] }, str: '主公：1胜 2负<br>' }
  openMenu('其它', '战绩')
  press(findButton('重置'))
  vi.advanceTimersByTime(1000)
  press(findButton('重置'))
  expect(lib.config.gameRecord.identity.str).toBeTruthy()
  press(findButton('确定'))
  expect([lib.config.gameRecord.identity, findButton('重置')]).toEqual([{ data: {} }, undefined])
})

test('帮助 opens the help pages, and 返回 returns to the other menu pages', () => {
  openMenu('其它', '命令')
  const listShownTopics = (): string[] =>
    [...(findEntry('帮助')?.parentElement?.children ?? findEntry('返回')!.parentElement!.children)]
      .filter((node) => !node.matches('.nodisplay'))
      .map((node) => node.textContent)
  const before = listShownTopics()
  press(findEntry('帮助'))
  expect(listShownTopics().slice(0, 3)).toEqual(['游戏操作', '游戏命令', '游戏名词'])
  expect(findEntry('游戏操作')!.matches('.active')).toBe(true)
  press(findEntry('返回'))
  expect([listShownTopics(), findEntry(before[0])!.matches('.active')]).toEqual([before, true])
})

test('a help page can be opened by its title, even from another help page', () => {
  openMenu('选项')
  for (const title of ['身份模式', '游戏名词', '身份模式']) {
    ui.click.helpMenu!(title)
    expect(ui.menuContainer!.querySelector('.page > .left > .active')?.textContent).toBe(title)
  }
})
