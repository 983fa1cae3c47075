import { beforeEach, expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'

let me: Player
let other: Player

beforeEach(() => {
  ;[me, other] = sit(['caocao', 'sha', 'shan'], ['guojia', 'sha'], ['guanyu'], ['zhenji'])
  _status.gameStarted = true
  lib.config.change_skin = false
})

const readPanelLines = (node: unknown, short?: boolean): string[] =>
  Array.from(get.nodeintro(node, short)!.content.children, (line) => (line as HTMLElement).textContent!).filter(Boolean)
const readPanelText = (node: unknown, short?: boolean): string => readPanelLines(node, short).join('\n')
const openPanel = (node: unknown): Dialog | undefined => ui.click.intro.call(node, { clientX: 100, clientY: 100 })
const isPaused = (): boolean => !!_status.paused2

test('the panel of a seat shows distance, hand cards, turns and damage', () => {
  const readStatistics = (seat: Player): string[] =>
    Array.from(get.nodeintro(seat)!.content.querySelectorAll('.standing tr:last-child td'), (cell) => cell.textContent!)
  other.stat = [
    { card: {}, skill: {} },
    { card: {}, skill: {}, damage: 2 },
    { card: {}, skill: {}, damage: 1 },
  ]
  expect(readStatistics(other)).toEqual(['1', '1', '2', '3'])
  expect(readStatistics(me)[0]).toBe('-')
  me.$equip(ui.create.card().init(['spade', 5, 'dilu']))
  expect(readStatistics(other)[0]).toBe('1/2')
})

test('the panel of a seat shows the state of each skill', () => {
  const findSkillLine = (skill: string): Element | undefined =>
    Array.from(get.nodeintro(other)!.content.children).find((node) =>
      node.textContent!.startsWith(`【${get.translation(skill, 'skill')}】`),
    )
  expect(findSkillLine('yiji')!.querySelector('.underlinenode')!.classList.contains('on')).toBe(true)
  other.disableSkill('test', 'yiji')
  expect(findSkillLine('yiji')).toBeUndefined()
  other.enableSkill('test')
  other.forbiddenSkills.yiji = []
  expect(findSkillLine('yiji')!.textContent).toContain('（双将禁用）')
  expect(findSkillLine('yiji')!.classList.contains('faint')).toBe(true)
  delete other.forbiddenSkills.yiji
  other.addTempSkill('jianxiong')
  expect(findSkillLine('jianxiong')!.classList.contains('thundertext')).toBe(true)
})

test('panels do not reveal hidden cards', () => {
  expect(readPanelText(me)).not.toContain('手牌区')
  expect(readPanelLines(other)).not.toContain('手牌')
  ui.arena.classList.add('observe')
  expect(get.nodeintro(me.getCards('h')[0])).toBeUndefined()
  ui.arena.classList.remove('observe')
})

const createCard = (name: string): Card => ui.create.card().init(['spade', 6, name])

test('the panel of a card shows its type and range', () => {
  expect(readPanelLines(createCard('qinggang'))[1]).toBe('攻击范围：2')
  expect(readPanelLines(createCard('zhuge'))[1]).toBe('攻击范围：1')
  expect(readPanelLines(createCard('wuzhong'))[1]).toBe('锦囊牌')
})

test('the panel of a card that is used as 乐不思蜀 shows the rules of 乐不思蜀', () => {
  const stands = createCard('sha')
  stands.viewAs = 'lebu'
  me.node.judges.append(stands)
  const [name, own, rules] = readPanelLines(stands)
  expect([name, own]).toEqual([get.translation('lebu'), `（${get.translation(stands)}）`])
  expect(rules).toBe(lib.translate.lebu_info)
})

test('the panel of a mark shows the stored value', () => {
  lib.skill.t_mark = { intro: { content: '还剩#枚' } }
  lib.translate.t_mark = '标记'
  me.storage.t_mark = 4
  me.markSkill('t_mark')
  expect(readPanelLines(me.marks.t_mark)).toEqual(['标记', '还剩4枚'])
})

test('the panel of the chain mark shows all chained seats', () => {
  other.addLink()
  expect(readPanelLines(me.node.link)[0]).toBe('已横置')
  expect(get.nodeintro(me.node.link)!.buttons.map(({ link }) => link.name)).toEqual(['guojia'])
})

test('the game is paused while a panel is open, even when one panel opens another', () => {
  const panel = openPanel(other)!
  expect(isPaused()).toBe(true)
  panel._close()
  panel._close()
  expect([isPaused(), document.querySelectorAll('.poplayer').length]).toEqual([false, 0])

  const first = openPanel(other)!
  first.noresume = true
  const second = openPanel(me)!
  first._close()
  expect(isPaused()).toBe(true)
  second._close()
  expect(isPaused()).toBe(false)
})

test('the button "全部禁用" bans a character in all modes', () => {
  const button = ui.create.button('caocao', 'character', ui.create.div(), true) as Button & { updateBanned(): void }
  button._banning = 'offline'
  button.updateBanned = vi.fn()
  const panel = openPanel(button)!
  const all = panel.querySelector<HTMLElement>('.menubutton')!
  const isBanned = (): boolean => !!lib.config.identity_banned?.includes('caocao')
  expect(all.textContent).toBe('全部禁用')
  all.click()
  expect([isBanned(), all.textContent]).toEqual([true, '全部启用'])
  expect(button.updateBanned).toHaveBeenCalled()
  all.click()
  expect([isBanned(), panel.isConnected]).toEqual([false, true])
  panel._close()
})

test('pressing a skill on the character card plays its next recording', () => {
  const spoken = vi.spyOn(game, 'playAudio').mockReturnValue(undefined)
  lib.skill.t_speaks = { audio: 2, alter: true }
  Object.assign(lib.translate, { t_speaks: '试声', t_speaks_info: '新', t_speaks_info_alter: '新', t_speaks_info_origin: '旧' })
  lib.character.t_speaker = ['male', 'wei', 4, ['t_speaks']]
  game.pause2()
  ui.click.charactercard('t_speaker', undefined, undefined, true)
  const layer = document.querySelector<HTMLElement>('.cardlayer')!
  const rules = layer.querySelector('.intro2')!
  expect(spoken).not.toHaveBeenCalled()
  const skill = layer.querySelector<HTMLElement>('.characterskill > div')!
  for (let i = 0; i < 3; i++) skill.click()
  expect(spoken.mock.calls.map(([, voice]) => voice)).toEqual(['t_speaks1', 't_speaks2', 't_speaks1'])

  rules.querySelector<HTMLElement>('.skillversion')!.click()
  expect(rules.textContent).toContain('旧')
  expect(rules.textContent).toContain('切换至新版')
  expect(lib.config.vintageSkills).toContain('t_speaks')
  rules.querySelector<HTMLElement>('.skillversion')!.click()
  expect(lib.config.vintageSkills).not.toContain('t_speaks')

  layer.click()
  expect(isPaused()).toBe(true)
  vi.advanceTimersByTime(1000)
  layer.click()
  expect(isPaused()).toBe(false)
  delete lib.character.t_speaker
  spoken.mockRestore()
})
