import { expect, test } from 'vitest'
import { play, press, runUntilAsked } from '../../../page.ts'
import { listFoes, countHands, kill, startBattleWithoutTurns, watchResult } from './table.ts'

const listLoyalists = (seats: Player[]): Player[] => seats.filter(({ identity }) => identity === 'zhong')

test('sub-mode "four": the death of a leader ends the game', () => {
  const seats = startBattleWithoutTurns('four', { ladder: false })
  const end = watchResult()
  const [ours, theirs] = [game.me.getFriends(true), listFoes()]
  const [leader, otherLeader] = [ours, theirs].map((side) => side.find(({ isZhu }) => isZhu)!)
  expect([ours.length, listLoyalists(seats).length, lib.card.list.length]).toEqual([4, 6, 160])
  const [first, second] = listLoyalists(ours)
  kill(first, leader)
  expect(countHands(leader)).toEqual([0])
  kill(second)
  kill(listLoyalists(theirs)[0], leader)
  expect([countHands(leader), end.won]).toEqual([[4], undefined])
  kill(otherLeader)
  expect(end.won).toBe(true)
})

test('sub-mode "four": the button "投降" disappears when the player dies', () => {
  startBattleWithoutTurns('four', { ladder: false })
  const [first, second, third] = listLoyalists(game.me.getFriends(true))
  game.swapPlayer(first)
  kill(second)
  kill(third)
  expect(ui.giveup).toBeDefined()
  play(() => ui.giveup!.click())
  expect([first.isAlive(), ui.giveup]).toEqual([false, undefined])
})

test('sub-mode "four": a player who controls the whole side can give up after the death of a seat', () => {
  startBattleWithoutTurns('four', { ladder: false, four_phaseswap: true })
  for (const seat of listLoyalists(game.me.getFriends(true)).slice(1)) {
    game.swapPlayer(seat)
    kill(seat)
  }
  expect([game.me.isAlive(), ui.giveup?.isConnected]).toEqual([true, true])
})

test('sub-mode "two": a dead seat is replaced by its own reserve, then by the reserve of its teammate', () => {
  startBattleWithoutTurns('two', { replace_character_two: true })
  const end = watchResult()
  const { me } = game
  const [[mate], [foe]] = [me.getFriends(), listFoes()]
  const reserves = [me.replacetwo, mate.replacetwo]
  const entered = reserves.map(() => {
    kill(me, foe)
    return me.name
  })
  expect([entered, countHands(foe), game.additionaldead!.length, game.players[0] === me]).toEqual([reserves, [10], 2, true])
  kill(mate, foe)
  expect(end.won).toBe(false)
})

test('a reserve does not continue the events of the character that it replaces', () => {
  startBattleWithoutTurns('standard')
  const [foe] = listFoes()
  let wentOn = false
  play(() => {
    game.createEvent('deed').setContent([({ player }) => player.die(), () => void (wentOn = true)]).player = foe
  })
  expect([foe.isAlive(), wentOn, _status.enemy!.length, _status.enemyCount!.textContent]).toEqual([true, false, 2, '杀敌: 一'])
})

test.each([
  ['one reserve', {}, 1],
  ['no reserves', { number: 2, noreplace_end: false }, 0],
])('with %s, a side loses when both of its seats die at the same time', (_name, rules, reserves) => {
  startBattleWithoutTurns('standard', {}, rules)
  const end = watchResult()
  const [first, second] = listFoes()
  _status.enemy!.length = reserves
  const { dieAfter } = first
  first.dieAfter = () => {
    second.die()
    dieAfter!.call(first)
  }
  kill(first)
  expect(end.won).toBe(true)
})

test.each<[string, rules: object, won: unknown]>([
  ['ends the game if there are no reserves', { replace_number: 0 }, false],
  ['ends the game if `main_zhu` is on', { main_zhu: true }, false],
  ['does not end the game if `noreplace_end` is off', { replace_number: 0, noreplace_end: false }, undefined],
])('sub-mode "standard": the death of the friendly leader %s', (_name, rules, won) => {
  startBattleWithoutTurns('standard', {}, rules)
  const end = watchResult()
  kill(game.friendZhu!)
  expect(end.won).toBe(won)
  if (won === undefined) expect([game.me.isAlive(), game.me === game.friendZhu, game.friend!.length]).toEqual([true, true, 2])
})

test.each([
  ['弃牌', 'discards all cards', 0],
  ['无', 'keeps all cards', 4],
  ['摸牌', 'draws three cards', 7],
])('sub-mode "standard": with the rule "%s", the killer of a teammate %s', (versus_punish, _result, left) => {
  startBattleWithoutTurns('standard', {}, { versus_punish })
  kill(game.me.getFriends()[0], game.me)
  expect(countHands(game.me)).toEqual([left])
})

test('sub-mode "standard": the player can choose a reserve even if the death triggers a skill of the killer', () => {
  startBattleWithoutTurns('standard')
  const [mate] = game.me.getFriends()
  lib.skill.mourning = { trigger: { player: 'discardEnd' }, content: [] }
  mate.addSkill('mourning')
  runUntilAsked(() => game.me.die({ source: mate }))
  press('确定')
  expect(ui.dialog!.textContent).toContain('选择替补角色')
})

test('sub-mode "standard": the player can choose a reserve while out of the game', () => {
  startBattleWithoutTurns('standard')
  const [mate] = game.me.getFriends()
  game.me.out('probe')
  runUntilAsked(() => mate.die())
  expect(ui.dialog!.textContent).toContain('选择替补角色')
})

test('sub-mode "three": the local player controls the leader after the vanguard dies', () => {
  startBattleWithoutTurns('three')
  const [foe] = listFoes()
  kill(game.me, foe)
  expect([game.me === game.friendZhu, game.friend!.length, countHands(foe), lib.card.list.length]).toEqual([true, 2, [6], 156])
})

test('sub-mode "endless": killing one enemy wins the game', () => {
  startBattleWithoutTurns('endless')
  kill(listFoes()[0])
  expect(lib.config.gameRecord.versus.str).toBe('一人：1胜 0负<br>')
})

test('the ladder score is reset each month, and the player can reset it', () => {
  startBattleWithoutTurns('four', {}, { ladder: { current: 1500, top: 1600, month: (new Date().getMonth() + 1) % 12 } })
  expect(lib.storage.ladder).toMatchObject({ current: 860, top: 1600 })
  play(() => listFoes()[0].damage(2, game.me))
  expect(_status.ladder_mmr).toBe(1)
  const option = lib.mode.versus.config!.ladder_reset
  const row = Object.assign(ui.create.div(), { option })
  ui.create.div(row)
  for (let presses = 2; presses; presses--) option.onclick!.call(row, true)
  expect([lib.storage.ladder.current, _status.ladder_tmp]).toEqual([900, undefined])
  expect([899, 1000, 2499, 2500].map(game.getLadderName!)).toEqual(['平民', '卫士四', '大将一', '枭雄'])
})
