import { expect, test, vi } from 'vitest'
import { countMissingHp, equip, listCards, play, press, proceed, run, runUntilAsked, sit, stack, useCard } from '../../../page.ts'
import { startEvent } from '../../../table.ts'

test.each([
  ['a duel takes effect if nobody can nullify it', [], [], 1, ['', '']],
  ['a friend of the target nullifies a duel', [], ['wuxie'], 0, ['', '']],
  ['a second nullification cancels the first', ['wuxie'], ['wuxie'], 1, ['', '']],
  ['a third nullification cancels the second', ['wuxie'], ['wuxie', 'wuxie'], 0, ['', '']],
  ['the user does not nullify their own duel', ['wuxie'], [], 1, ['wuxie', '']],
])('%s', (_name, own, friends, hurt, left) => {
  const [user, target, friend] = sit(['guanyu', ...own], ['guanyu'], ['guanyu', ...friends])
  useCard(user, 'juedou', target)
  expect([countMissingHp(target), [listCards(user), listCards(friend)]]).toEqual([[hurt], left])
})

test.each([
  ['lebu', ''],
  ['shandian', 'shandian'],
])('the delayed trick "%s" can be nullified before its judgement', (trick, passedOn) => {
  const [seat, next] = sit(['guanyu', 'wuxie'], ['guanyu'])
  equip(seat, trick)
  stack(['spade', 5, 'tao'])
  play(() => seat.phaseJudge())
  expect([seat.skipList, countMissingHp(seat), listCards(seat, 'hj'), listCards(next, 'j')]).toEqual([[], [0], '', passedOn])
})

test('after pressing 不无懈, a player is not asked to nullify the trick again', () => {
  const [me, ...others] = sit(['guanyu', 'wuxie', 'sha'], ['guanyu'], ['guanyu'], ['guanyu'])
  const asked: (string | null)[] = []
  runUntilAsked(() => others[0].useCard({ name: 'nanman' }, [...others.slice(1), me]))
  for (const answer of ['取消', '不无懈南蛮', '取消']) {
    asked.push(ui.dialog!.textContent)
    press(answer)
  }
  const nullify = '南蛮入侵对关羽将生效，是否无懈？'
  expect(asked).toEqual([nullify, nullify, '请打出一张杀响应南蛮入侵来自关羽'])
})

test('if several seats have the same name, the question shows which of them is the target', () => {
  const [, user, target] = sit(['guanyu', 'wuxie'], ['guanyu'], ['guanyu'])
  const findLabelled = () => game.players.filter((seat) => seat.node.prompt)
  runUntilAsked(() => user.useCard({ name: 'juedou' }, target))
  const labelled = findLabelled()
  press('取消')
  expect([labelled, findLabelled()]).toEqual([[target], []])
})

/** Connects a guest to each of these seats. Returns the questions that the guests receive. */
const connectGuests = (guests: Player[]): [seat: Player, id: string][] => {
  const questions: [seat: Player, id: string][] = []
  _status.connectMode = true
  lib.configOL = { mode: 'identity', choose_timeout: '30' }
  Object.assign(lib, { host: { clients: [], torespond: {}, torespondtimeout: {} } })
  for (const guest of guests)
    guest.ws = { inited: true, send: (_ask: unknown, seat?: Player, about?: any) => void (seat && questions.push([seat, about.id])) }
  return questions
}

test.each([
  ['if two guests want to nullify a trick, only the first uses a card', [true, true, false], [0], ['', 'wuxie']],
  ['a trick takes effect if all guests decline to nullify it', [false, false], [1], ['wuxie', 'wuxie']],
])('%s', (_name, answers, hurt, left) => {
  const [user, target, ...guests] = sit(['guanyu'], ['guanyu'], ['guanyu', 'wuxie'], ['guanyu', 'wuxie'])
  const questions = connectGuests(guests)

  startEvent(() => {
    user.useCard({ name: 'juedou' }, target)
  })
  for (const bool of answers) {
    while (!questions.length) vi.advanceTimersToNextTimer()
    const [seat, id] = questions.shift()!
    seat.unwait({ bool, id, cards: seat.getCards('h'), targets: [] })
  }
  run()

  expect([countMissingHp(target), guests.map((guest) => listCards(guest))]).toEqual([hurt, left])
})

test("the host's own prompt closes when a guest nullifies first", () => {
  const [me, user, target, ...guests] = sit(['guanyu', 'wuxie'], ['guanyu'], ['guanyu'], ['guanyu', 'wuxie'], ['guanyu', 'wuxie'])
  const questions = connectGuests(guests)
  runUntilAsked(() => user.useCard({ name: 'juedou' }, target))
  const asked = [ui.dialog!.textContent]
  const [[first, id], [second]] = questions
  first.unwait({ bool: true, id, cards: first.getCards('h'), targets: [] })
  asked.push(ui.dialog?.textContent ?? '')
  second.unwait({ bool: false, id })
  proceed()
  asked.push(ui.dialog!.textContent)
  expect(asked).toEqual(['决斗对关羽将生效，是否无懈？', '', '决斗对关羽将失效，是否无懈？'])
  second.unwait({ bool: false })
  press('取消')
  expect([countMissingHp(target), listCards(me), listCards(first), listCards(second)]).toEqual([[0], 'wuxie', '', 'wuxie'])
})
