import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'
import { mouse } from './pointer.ts'

const findEntry = (label: string): HTMLElement =>
  [...document.querySelectorAll<HTMLElement>('.control:not(.removing) > div, .dialog .pointerdiv')].find(
    ({ textContent }) => textContent === label,
  )!
const press = (node: HTMLElement): void => {
  vi.advanceTimersByTime(500)
  node.click()
}

/** Starts a choice for the local player. */
const startChoice = (question: (player: Player) => GameEvent): GameEvent => {
  const [player] = sit(['caocao', 'sha', 'tao'], ['guanyu'])
  _status.auto = false
  let event: GameEvent
  startEvent(() => {
    event = question(player)
  })
  return event!
}

test('after a skill is cancelled, the dialog shows both lines of the original prompt', () => {
  lib.skill.make_backup = { viewAs: { name: 'tao' }, filterCard: true }
  const event = startChoice((player) =>
    player.chooseToUse({ prompt: () => '请打出一张牌', prompt2: '否则受到伤害', openskilldialog: '将一张牌当桃' }),
  )
  ui.click.skill('make_backup')
  press(findEntry('取消'))
  expect(ui.dialog!.innerText).toBe('请打出一张牌\n否则受到伤害')
  game.uncheck()
  event.dialog.close()
})

test('a choice accepts only one answer, even while the game is paused', () => {
  const event = startChoice((player) => player.chooseControl('黑色', '红色'))
  const [black, red] = [findEntry('黑色'), findEntry('红色')]
  game.pause2()
  press(black)
  press(red)
  expect(event.result!.control).toBe('黑色')
  game.resume2()
})

test('a press outside a read-only dialog closes it and resumes the game', () => {
  startChoice((player) => player.chooseToDiscard(2))
  const [card] = game.me.getCards()
  game.pause2()
  ui.control.hide()
  ui.intro = ui.create.dialog('其他角色')
  press(card as unknown as HTMLElement)
  expect([ui.selected.cards.length, !!ui.intro, _status.paused2]).toEqual([0, false, false])
  press(card as unknown as HTMLElement)
  expect(ui.selected.cards).toEqual([card])
  game.uncheck()
})

test('with one piece of equipment selected, a press on another does not select its owner', () => {
  startChoice((player) => {
    player.directequip(['qinggang', 'jueying'].map((name) => ui.create.card().init(['spade', 5, name])))
    return player.chooseCardTarget({ position: 'he' })
  })
  const [weapon, horse] = game.me.getCards('e')
  for (const card of [weapon, horse]) press(card as unknown as HTMLElement)
  expect([ui.selected.cards, ui.selected.targets]).toEqual([[weapon], []])
  game.uncheck()
})

test('two quick presses on 提示 do not clear the selected cards', () => {
  startChoice((player) => player.chooseToDiscard([1, 2], true))
  press(findEntry('提示'))
  findEntry('提示').click()
  expect(ui.selected.cards).not.toEqual([])
  game.uncheck()
})

test('a press on a system button keeps the selected cards', () => {
  startChoice((player) => player.chooseToDiscard(2))
  const [card] = game.me.getCards()
  press(card as unknown as HTMLElement)
  ui.wuxie.click()
  expect(ui.selected.cards).toEqual([card])
  game.uncheck()
})

test('a press that closes a panel keeps the selected cards', () => {
  startChoice((player) => player.chooseToDiscard(2))
  const [card] = game.me.getCards()
  press(card as unknown as HTMLElement)
  ui.click.hoverpopped.call(ui.cardPileButton)
  ui.window.click()
  expect([ui.currentpopped, ui.selected.cards]).toEqual([undefined, [card]])
  game.uncheck()
})

test('releasing the mouse beside a selected card keeps the selection', () => {
  startChoice((player) => player.chooseToDiscard(2))
  const [card, neighbour] = game.me.getCards() as unknown as HTMLElement[]
  press(card)
  mouse.down(card)
  mouse.up(neighbour)
  // The browser sends the click to the node that contains both cards.
  mouse.click(card.parentElement!)
  expect(ui.selected.cards).toEqual([card])
  game.uncheck()
})

test('moving a dialog by one of its options does not choose the option', () => {
  const event = startChoice((player) => player.chooseSkill(['rende', 'wusheng']))
  const option = document.querySelector<HTMLElement>('.dialog .textblock')!
  mouse.down(option)
  mouse.over(option, 50, 50)
  mouse.up(option)
  mouse.click(option)
  expect(event.result).toBeUndefined()
  // The mouse often moves a little during a press.
  mouse.down(option)
  mouse.over(option, 2, 2)
  mouse.up(option)
  mouse.click(option)
  expect(event.result!.control).toBe('rende')
})

test('a question that appears while the mouse button is down has its buttons', () => {
  startChoice((player) => {
    mouse.down(ui.arena)
    return player.chooseToDiscard(2)
  })
  expect(findEntry('取消')).toBeTruthy()
  mouse.up(ui.arena)
  game.uncheck()
})

test('a press on the badge of a known role selects the seat', () => {
  startChoice((player) => player.chooseTarget(2))
  const seat = game.players[1]
  press(seat.node.identity)
  expect(ui.selected.targets).toEqual([seat])
  game.uncheck()
})

test('a press on a mark opens its panel and selects nothing', () => {
  startChoice((player) => player.chooseTarget(2))
  const seat = game.players[1]
  const intro = vi.spyOn(ui.click, 'touchintro')
  const mark = seat.mark('酒') as HTMLElement
  press(mark)
  expect([intro.mock.contexts, ui.selected.targets]).toEqual([[mark], []])
  press(seat as unknown as HTMLElement)
  expect(ui.selected.targets).toEqual([seat])
  game.uncheck()
  intro.mockRestore()
})

test('each press on a role badge shows the next possible role', () => {
  const [, other] = sit(['caocao'], ['guanyu'])
  lib.config.mark_identity_style = 'click'
  game.getIdentityList = () => ({ fan: '反', nei: '内', cai: '猜' })
  other.setIdentity('cai')
  const guesses = Array.from({ length: 4 }, () => {
    other.node.identity.click()
    return other.node.identity.dataset.color
  })
  expect(guesses).toEqual(['fan', 'nei', 'cai', 'fan'])
})
