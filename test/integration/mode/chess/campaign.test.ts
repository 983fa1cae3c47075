import { beforeEach, expect, test, vi } from 'vitest'
import { endArenaBattle } from '../../../../src/mode/chess/campaign/arena.ts'
import { drawChallengedSide, calculateReward } from '../../../../src/mode/chess/campaign/battle.ts'
import { pruneLists } from '../../../../src/mode/chess/campaign/rarity.ts'
import { listLabels, play, press, proceed, runUntilAsked } from '../../../page.ts'
import { startEvent } from '../../../table.ts'
import { createBoard } from './table.ts'

const OWNED = ['guanyu', 'zhangfei', 'machao', 'zhaoyun']

const storeCampaign = (data: Partial<Campaign>): void => {
  Object.assign(lib.character, lib.characterPack.mode_chess)
  _status.mode = 'leader'
  pruneLists()
  game.save('save1', (game.data = { money: 300, dust: 0, legend: 0, character: OWNED.slice(), challenge: ['lvbu'], ...data }))
}

const readStoredCampaign = (): Campaign => JSON.parse(localStorage.getItem(lib.configprefix + 'chess')!).save1

const openCamp = (data: Partial<Campaign> = {}): void => {
  createBoard(['a'])
  ui.control.show()
  storeCampaign(data)
  startEvent(() => game.leaderView())
}

const findAll = (selector: string): HTMLElement[] => [...ui.arena.querySelectorAll<HTMLElement>(selector)]

beforeEach(() => {
  Object.assign(window, { confirm: () => true, alert: vi.fn() })
  game.reload = vi.fn()
})

test('the campaign is saved before the recruits are revealed', () => {
  openCamp({ money: 120 })
  const draws = ['lvbu', 'lvbu', 'diaochan']
  game.getLeaderCharacter = () => draws.shift()!
  press('招募')
  expect(readStoredCampaign()).toMatchObject({ money: 20, dust: 10, character: [...OWNED, 'lvbu', 'diaochan'] })
  expect([readStoredCampaign().challenge!.includes('lvbu'), findAll('.facedown').length, findAll('.control.disabled').length]).toEqual([
    false,
    3,
    3,
  ])
})

test('after 120 draws without a legendary character, the next draw gives one', () => {
  storeCampaign({ legend: 120 })
  expect([game.getRarity(game.getLeaderCharacter()), readStoredCampaign().legend]).toEqual(['legend', 0])
})

test.each([
  ['dismissing one of four characters gives five tokens', 1, 3, 5],
  ['a campaign keeps at least three characters', 2, 4, 0],
])('%s', (_name, count, left, dust) => {
  openCamp()
  for (const button of findAll('.letters + .buttons > *').slice(0, count)) button.click()
  press('遣返')
  expect([readStoredCampaign().character.length, readStoredCampaign().dust]).toEqual([left, dust])
})

test('the money for a win depends on the tiers of both sides and the difficulty', () => {
  Object.assign(lib.rank, { b: ['b'], c: ['c'], bp: ['bp'], am: ['am'] })
  const getReward = (mylist: string[], difficulty?: Status['difficulty']): number =>
    calculateReward({ mylist, enemylist: ['b', 'bp', 'am'], difficulty })
  expect([getReward(['b', 'b', 'c'], 'leader_medium'), getReward(['c'], 'leader_easy'), getReward(Array(6).fill('am'))]).toEqual([
    61, 85, 9,
  ])
})

test('a challenged character gets companions even if it has no tier', () => {
  storeCampaign({})
  lib.rank.s = lib.rank.ap = []
  const side = drawChallengedSide('chess_xingtian', OWNED)
  expect(new Set(side.filter((id) => lib.character[id] && !OWNED.includes(id))).size).toBe(4)
})

test('a won challenge gives money and offers the defeated character for tokens', () => {
  const [, foe] = createBoard(['aB'])
  storeCampaign({ dust: 50 })
  Object.assign(_status, { challenge: 'lvbu', challengeMoney: 40 })
  game.reward = 33
  play(() => foe.die())
  vi.advanceTimersByTime(1000)
  press('招降吕布')
  expect(readStoredCampaign()).toMatchObject({ money: 333, dust: 10, character: [...OWNED, 'lvbu'] })
})

test('persuading an enemy to surrender recruits it and ends the battle', () => {
  const [ruler, foe] = createBoard(['aB'], ['leader_liubei'], ['lvbu'])
  storeCampaign({ dust: 10 })
  foe.hp = 1
  play(() => ruler.useSkill('leader_zhaoxiang', [foe]))
  expect([_status.over, readStoredCampaign()]).toMatchObject([true, { money: 300, dust: 0, character: [...OWNED, 'lvbu'] }])
})

test('each turn, a ruler can take one skill of a character that is not in the battle', () => {
  const [ruler] = createBoard(['ab.C'], ['leader_liubei'], ['guanyu'])
  storeCampaign({ character: ['guanyu', 'zhangfei', 'daqiao'] })
  ruler.addSkill('tongshuai')
  const takeSkill = (id: string, skill: string): void => {
    press(ui.dialog!.buttons.find(({ link }) => link === id)!)
    press(get.translation(skill))
  }
  runUntilAsked(() => _status.event.trigger('gameStart'))
  expect([ui.dialog!.buttons.length, listLabels()]).toEqual([2, []])
  takeSkill('zhangfei', 'paoxiao')
  runUntilAsked(() => void Object.assign(ruler.phase(), { content: () => _status.event.finish() }))
  takeSkill('daqiao', 'liuli')
  expect([ruler.hasSkill('paoxiao'), ruler.hasSkill('liuli'), ruler.sex]).toEqual([false, true, 'female'])
})

test('the arena saves the campaign after each pick', () => {
  openCamp()
  press('竞技场')
  expect(readStoredCampaign()).toMatchObject({ money: 150, arena: { arenachoice: [] } })
  for (let picks = 1; picks <= 9; picks++) {
    const { choice } = readStoredCampaign().arena!
    findAll('.stagecard').at(-1)!.click()
    expect(readStoredCampaign().arena!.arenachoice.slice(picks - 1)).toEqual([choice!.at(-1)])
    vi.advanceTimersByTime(1000)
  }
  press('放弃')
  const { arena, money, dust, legend } = readStoredCampaign()
  expect([arena, money + dust > 150, legend > 1]).toEqual([undefined, true, true])
})

test('after a win in the arena, fallen units cannot be used again', () => {
  const [survivor, fallen] = createBoard(['ab..C'], ['guanyu'], ['zhangfei'])
  storeCampaign({ arena: { win: 2, dead: ['guanyu', 'zhangfei'], acted: ['zhaoyun'], arenachoice: OWNED } })
  Object.assign(_status, { enterArena: true, victory: true, mylist: ['guanyu', 'zhangfei'] })
  for (const unit of [survivor, fallen]) unit.fieldedAs = unit.name
  play(() => fallen.die())
  runUntilAsked(() => survivor.useSkill('arenaAdd'))
  press(ui.dialog!.buttons[0])
  proceed()
  endArenaBattle()
  expect([game.players.length, readStoredCampaign().arena]).toMatchObject([3, { win: 3, dead: ['zhangfei', 'machao'], acted: ['guanyu'] }])
})

test('"清除进度" deletes the saved campaign even if another mode is running', () => {
  storeCampaign({})
  lib.config.mode = 'identity'
  const option = lib.mode.chess.config!.chess_leader_clear as OptionRecord
  const row = Object.assign(ui.create.div('', '<div></div>'), { option })
  for (let presses = 2; presses; presses--) option.onclick!.call(row, undefined)
  expect(readStoredCampaign()).toBeUndefined()
})
