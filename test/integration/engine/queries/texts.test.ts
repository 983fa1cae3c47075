import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'

const numeralCases: [unknown, unknown][] = [
  [0, '〇'],
  [2, '两'],
  [10, '十'],
  [12, '十二'],
  [20, '二十'],
  [22, '二十二'],
  [100, 100],
  [-1, -1],
  ['3', '3'],
  [Infinity, '∞'],
  [undefined, ''],
]
test.each(numeralCases)('get.cnNumber(%s) returns "%s"', (number, text) => {
  expect(get.cnNumber(number)).toBe(text)
})

test('the name of a card includes its nature, tags, suit and number', () => {
  const card = ui.create.card().init(['heart', 3, 'leisha', null, ['probe']])
  Object.assign(lib.translate, { probe_tag: '国', lebusishu: '乐' })
  expect(get.translation(card)).toBe('雷杀·国【♥︎3】')
  card.viewAs = 'lebusishu'
  expect(get.translation(card, 'viewAs')).toBe('乐·国（雷杀·国【♥︎3】）')
  expect(get.translation([card, 'basic', 5, undefined])).toBe('雷杀·国【♥︎3】、基本、5、')
})

test('a sub-skill shows the rules of its main skill', () => {
  Object.assign(lib.translate, { probe: '三字名', probe_info: '规则' })
  expect(['probe', 'probe2', 'probe_backup'].map((id) => get.translation(id, 'info'))).toEqual(['规则', '规则', '规则'])
  expect(get.translation('probe', 'skill')).toBe('三字')
  lib.skill.bare = { prompt: () => '？' }
  expect(get.translation('bare', 'info')).toBe('bare')
})

test('the prompt marks the newer version of a skill if the seat has both versions', () => {
  const [player] = sit(['caocao'], ['guanyu'])
  Object.assign(lib.translate, { probe: '技', reprobe: '技', reprobe_info: '规则' })
  lib.skill.probe = {}
  player.addSkill('probe')
  expect(get.prompt2('reprobe', player, player)).toBe('###是否对曹操（你）发动【界技】？###规则')
})

test('a vertical name does not split "SP" or a number', () => {
  expect(get.verticalStr('sp赵`云 x`10', true)).toBe('SP<br>赵<br>云 X10')
  expect(get.verticalStr('`<img>`')).toBe('&lt;IMG>')
})

const markTextCases: [string, unknown, unknown, unknown][] = [
  ['says how many marks the seat has', 'mark', 2, '共有2个标记'],
  ['is hidden if the mark has 0 turns left', 'turn', 0, false],
  ['is "没有卡牌" if the mark has no cards', 'cards', [], '没有卡牌'],
  ['shows the names of characters', 'characters', ['caocao', 'guanyu'], '曹操、关羽'],
  ['can contain the stored value', '已摸#次，共&张$', 2, '已摸2次，共两张2'],
  ['can come from a function', (value: number) => value + 1, 2, 3],
]
test.each(markTextCases)('the text of a mark %s', (_name, content, value, text) => {
  expect(get.storageintro(content, value, game.me, undefined, 'probe')).toEqual(text)
})

test('get.characterIntro returns the same description for all versions of a character', () => {
  lib.character.probe = ['male', 'wei', 3, [], ['des:生平']]
  expect(['probe', 'gz_re_probe', 'nobody'].map(get.characterIntro)).toEqual(['生平', '生平', '暂无武将介绍'])
  delete lib.character.probe
})
