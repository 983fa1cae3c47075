import { expect, onTestFinished, test, vi } from 'vitest'
import { play, sit } from '../../../page.ts'

const sitTeam = (): Player[] => {
  const seats = sit(['guanyu', 'sha'], ['guanyu', 'shan', 'tao'], ['zhangfei'], ['caocao', 'wuxie'])
  seats.forEach((seat, i) => (seat.side = i < 3))
  return seats
}

test('commandSeat highlights a seat and shows its hand, but moves no seat', () => {
  const seats = sitTeam()
  onTestFinished(() => game.showSingleHand(false))
  game.me = seats[0]
  game.showSingleHand()
  game.moveSeatsUp()
  for (const seat of [seats[0], seats[2], seats[1]]) {
    play(() => game.commandSeat(seat))
    expect(seats.filter(({ classList }) => classList.contains('current_action'))).toEqual([seat])
    expect(ui.fakeme!.style.backgroundImage).toContain(seat.name)
  }
  expect([ui.handcards1.childElementCount, ui.handcards2.childElementCount]).toEqual([2, 0])
  expect([ui.arena.dataset.number, ...seats.map(({ dataset }) => dataset.position)]).toEqual(['5', '1', '2', '3', '4'])
})

test('the button 手牌 shows only the hands of teammates', () => {
  game.me = sitTeam()[0]
  const button = ui.create.teamHands()
  onTestFinished(() => button.remove())
  const panel = button._poppedfunc!()!
  expect([...panel.querySelectorAll('.card')].map((card) => (card as unknown as Card).name).sort()).toEqual(['shan', 'tao'])
  expect(panel.textContent).toMatch(/关羽.*张飞（无）$/)
})

test('fixSeats disables skills that move seats', () => {
  Object.assign(lib.skill, { wander: { changeSeat: true, enable: 'phaseUse' } })
  lib.translate.wander_info = '换座位'
  game.fixSeats()
  expect([lib.skill.wander, lib.translate.wander_info, !!lib.skill.wusheng.enable]).toEqual([{}, '此模式下不可用', true])
})

test('offerSeats highlights the position that the player has chosen', () => {
  sitTeam()
  const choice = {} as GameEvent
  const dialog = ui.create.dialog('hidden')
  const wish = vi.fn()
  game.offerSeats(choice, () => wish.mock.lastCall?.[0], wish)
  choice.addSetting!(dialog)
  expect(dialog.querySelector('.bluebg')).toBeNull()
  dialog.querySelectorAll<HTMLElement>('.tdnode')[2].click()
  expect([wish.mock.calls, dialog.querySelector('.bluebg')!.textContent]).toEqual([[[2]], '三'])
  choice.removeSetting!()
  expect(dialog.textContent).toBe('')
})
