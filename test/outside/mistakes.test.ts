/** Extensions as people write them who are no programmers: all of them are installed, and a game is played. */
import { expect, test } from 'vitest'
import { openGame, setTable } from './browser.ts'

/** An extension around the lines that matter: they stand in its third one, and one of its two characters is well made. */
const withCharacter = (line: string, code = ''): string => `game.import('extension', function (lib, game, ui, get, ai, _status) {
  return { name: 'NAME', ${code}
    package: { character: { character: {
      ${line}
      NAME_good: ['male', 'shu', 4, ['NAME_draw'], []],
    }, translate: { NAME_one: '甲', NAME_good: '乙' } },
    skill: { skill: { NAME_draw: { trigger: { player: 'phaseBegin' }, forced: true, content: function () { player.draw() } } },
      translate: { NAME_draw: '摸' } } } }
})`
const withSkill = (id: string, skill: string): string => withCharacter('').replace('skill: { skill: {', `$& ${id}: ${skill},`)
const withCards = (list: string): string =>
  `game.import('extension', { name: 'NAME', package: { card: { card: { NAME_card: {} }, translate: {}, list: ${list} } } })`
const running = (code: string): string => withCharacter('', `content: function () {\n      ${code}\n    },`)

const CHARACTER = "武将应写成['male','wei',4,['技能id']]，未加入"
const THROWN = 'ReferenceError: nothing is not defined'

/** Each with what the player reads after the extension's name; without that, it is put right in silence. */
const mistakes: Record<string, [script: string, message?: string]> = {
  hpText: [withCharacter(`NAME_one: ['male', 'shu', '3', ['NAME_draw']],`)],
  hole: [withCharacter(`NAME_one: ['male', 'shu', 3, ['NAME_draw',,]],`)],
  row: [withCards(`['heart', 8, 'NAME_card']`)],
  noHp: [withCharacter(`NAME_one: ['male', 'shu', '', ['NAME_draw']],`), `，“甲”(noHp_one)：${CHARACTER}`],
  noSex: [withCharacter(`NAME_one: ['shu', 3, ['NAME_draw'], []],`), `，“甲”(noSex_one)：${CHARACTER}`],
  noSkills: [withCharacter(`NAME_one: ['male', 'shu', 3],`), `，“甲”(noSkills_one)：${CHARACTER}`],
  skillsText: [withCharacter(`NAME_one: ['male', 'shu', 3, 'NAME_draw'],`), `，“甲”(skillsText_one)：${CHARACTER}`],
  direct: [running(`lib.character.NAME_one = ['male', 'shu']`), `，“甲”(direct_one)：${CHARACTER}`],
  unknown: [withCharacter(`NAME_one: ['male', 'shu', 3, ['NAME_drow']],`), '，“甲”(unknown_one)：技能“unknown_drow”不存在'],
  unnamed: [withCharacter(`NAME_two: ['male', 'shu', 3, []],`), '，“unnamed_two”：武将没有名字'],
  taken: [withCharacter(`caocao: ['male', 'wei', 9, []],`), '，“曹操”(caocao)：这个id已被占用，未加入'],
  takenSkill: [withSkill('jianxiong', '{}'), '，“奸雄”(jianxiong)：这个id已被占用，未加入'],
  noSkill: [withSkill('NAME_text', `'摸牌'`), '，“noSkill_text”：技能应写成{ }中的代码，技能无效'],
  trigger: [withSkill('NAME_begin', `{ trigger: 'phaseBegin' }`), `，“trigger_begin”：trigger应写成{player:'phaseBegin'}，技能无效`],
  suit: [withCards(`[['红桃', 8, 'NAME_card']]`), `：牌堆中的["红桃",8,"suit_card"]应写成['heart',8,'卡牌id']，未加入`],
  chinese: [withCharacter(`NAME_one: ['male'， 'shu', 3, []],`), '，第4行：“，”是中文标点'],
  comma: [withCharacter(`NAME_one: ['male', 'shu', 3, []]`), `，第5行：这里或上一行的标点有误（Unexpected identifier 'comma_good'）`],
  content: [running('nothing()'), `，第3行：${THROWN}`],
  precontent: [withCharacter('', 'precontent: function () { nothing() },'), `，第2行：${THROWN}`],
  onfree: [running('lib.onfree.push(function () { nothing() })'), `，第3行：${THROWN}`],
  arenaReady: [running('lib.arenaReady.push(function () { nothing() })'), `，第3行：${THROWN}`],
  timer: [running('setTimeout(function () { nothing() })'), `，第3行：${THROWN}`],
}

test('a mistake in an extension costs one message, and everything else is there', async () => {
  const names = Object.keys(mistakes)
  const { page, run, dialogs } = await openGame({
    async prepare(page) {
      await setTable(page, { extensions: names, ...Object.fromEntries(names.map((name) => [`extension_${name}_enable`, true])) })
      const scripts = Object.entries(mistakes).map(([name, [script]]) => [name, script.replaceAll('NAME', name)])
      await page.addInitScript((scripts) => {
        for (const [name, script] of scripts) localStorage.setItem('tavrik_0.9_extension_' + name, script)
      }, scripts)
    },
  })
  await page.waitForFunction(() => window.shared.ui.menuContainer && /onfree/.test(document.getElementById('mistakes')!.textContent))
  const told = await page.locator('#mistakes p').allTextContents()
  const expected = Object.entries(mistakes).flatMap(([name, [, message]]) => (message ? `扩展“${name}”${message}` : []))
  expect(told.toSorted()).toEqual(expected.toSorted())

  const there = await run(({ lib }) => [
    Object.keys(lib.character).filter((id) => id.endsWith('_good')).length,
    lib.character.hpText_one[2],
  ])
  const broken = ['row', 'suit', 'chinese', 'comma']
  expect(there).toEqual([names.length - broken.length, 3])

  await run(({ game }) => game.saveConfig('continue_name', ['unknown_one']))
  await run(({ game }) => game.reload())
  await page.waitForFunction(() => window.shared?._status.gameStarted)
  await run(({ ui }) => ui.click.auto())
  await page.waitForFunction(() => window.shared.game.roundNumber > 1 || window.shared._status.over)
  expect(dialogs).toEqual([])
}, 120_000)
