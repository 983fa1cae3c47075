import { readdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate'
import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { readCatalogue } from '../../src/shell/manifests.ts'
import { type OpenedGame, openOnDesktop, openTable, setTable } from './browser.ts'
import { openMenu } from './phone.ts'

const picture = createCanvas(7, 9).toBuffer('image/png')

const createActions = (page: Page) => {
  const maker = page.locator('.maker')
  return {
    maker,
    press: (name: string) => maker.getByRole('button', { name, exact: true }).click(),
    go: (text: string) => maker.getByText(text, { exact: true }).first().click(),
    fill: (label: string, text: string) => maker.getByLabel(label).fill(text),
    pick: (name: string) => maker.locator('[type=file]').setInputFiles({ name, mimeType: 'image/png', buffer: picture }),
    select: (place: number, value: string) => maker.locator('select:visible').nth(place).selectOption(value),
    async type(code: string) {
      await page.locator('.codepopup:not(.removing) .cm-content').fill(code)
      await page.keyboard.press('Control+s')
    },
  }
}

const importArchive = async (page: Page, entries: Record<string, string>): Promise<void> => {
  const archive = zipSync(Object.fromEntries(Object.entries(entries).map(([name, text]) => [name, strToU8(text)])))
  const file = { name: 'a.zip', mimeType: 'application/zip', buffer: Buffer.from(archive) }
  await page.getByText('导入扩展').click()
  await page.locator('.catalogue [type=file]').setInputFiles(file)
  await page.locator('.catalogue').getByRole('button', { name: '确定' }).click()
  await page.getByText('导入成功').waitFor()
}

/** Dismisses all further browser dialogs. Returns an array that collects their texts. */
const dismissDialogs = (page: Page): string[] => {
  const questions: string[] = []
  page.removeAllListeners('dialog')
  page.on('dialog', (dialog) => {
    questions.push(`${dialog.type()} ${dialog.message()}`)
    void dialog.dismiss()
  })
  return questions
}

/** Checks the new character, its skill and the new card in a game. */
const expectCharacterWorks = async ({ page, run, restart, problems }: OpenedGame): Promise<void> => {
  await run(({ game }) => game.saveConfig('continue_name', ['mine']))
  await restart()
  await page.waitForFunction(() => window.shared._status.gameStarted && window.shared._status.imchoosing)
  await run(({ game, ui }) => {
    const [foe, card] = [game.me.next, game.createCard('gift')]
    game.me.hp = 3
    foe.directgain([card])
    foe.useCard(card, game.me)
    ui.click.auto()
  })
  await page.waitForFunction(() => /发动了【我雄】.*礼物/.test(window.shared.ui.sidebar.textContent))
  const seen = await run(({ lib, game }) => [
    game.me.node.avatar.style.backgroundImage.slice(0, 15),
    lib.character.mine.slice(0, 4),
    lib.card.list.filter(([, , name]) => name === 'gift'),
  ])
  expect(seen).toEqual(['url("data:image', ['female', 'wu', 3, ['mine_xiong']], [['club', '7', 'gift']]])
  expect(problems).toEqual([])
}

test('a new character and a new card can be played, exported and imported on another device', async () => {
  const opened = await openTable()
  const { page, dialogs } = opened
  const { maker, press, go, fill, pick, select, type } = createActions(page)
  await openMenu(opened, '扩展', '制作扩展')
  await fill('扩展名', '我的"包')
  await press('确定')

  await go('编辑武将')
  await fill('姓名', 'caocao|重名')
  await press('创建武将')
  await fill('姓名', 'jianxiong|奸人')
  await press('创建武将')
  await fill('姓名', 'mine|我将')
  await press('创建武将')
  expect(dialogs.map((text) => text.split('\n')[0])).toEqual([
    '武将名与现有武将重复，请更改',
    '“jianxiong”已是“奸雄”的id，请更改',
    '请选择武将头像',
  ])
  await pick('face.jpg')
  await fill('体力', '3.9')
  await select(0, 'female')
  await select(1, 'wu')
  await press('创建')
  await fill('名称', 'mine_xiong ｜ 我雄')
  await press('引用代码')
  await select(0, 'caocao')
  await select(1, 'xinjianxiong')
  await press('引用')
  await page.locator('.codepopup').getByText('保存').click()
  await press('创建技能')
  await press('创建武将')
  await go('返回')

  await go('编辑卡牌')
  await fill('名称', 'gift|礼物')
  await fill('描述', '对一名角色造成1点伤害')
  await pick('gift.png')
  await press('编辑代码')
  for (const mistake of ['true true', 'true,,', '‘true’', `true,content:function(){'step 0';if(1){'step 1'}}`]) {
    await type(`card={\n  type:"basic",\n  enable:${mistake}\n}`)
    expect([dialogs.at(-1), await page.locator('.cm-line').count()]).toEqual([
      expect.stringMatching(/^代码语法有错误，请仔细检查（第3行/),
      4,
    ])
  }
  await type('{\n  type:"basic",\n  enable:true\n}')
  expect(dialogs.at(-1)).toBe('代码语法有错误，请仔细检查（第1行：开头缺少“card=”）')
  await type('card=5')
  expect(dialogs.at(-1)).toBe('代码格式有错误，请对比示例代码仔细检查')
  await type('card={type:"basic",enable:true,filterTarget:true,content:function(){target.damage()}}')
  await press('创建卡牌')
  await go('编辑牌堆')
  await select(1, 'club')
  await select(2, '7')
  await press('确定')
  await go('返回')
  await press('保存')
  await maker.getByText('扩展已保存').waitFor()
  await expectCharacterWorks(opened)

  await openMenu(opened, '扩展', '我的"包')
  await page.getByText('编辑此扩展').click()
  const [download] = await Promise.all([page.waitForEvent('download'), press('导出')])
  const archive = unzipSync(await readFile(await download.path()))
  expect([download.suggestedFilename(), Buffer.from(archive['mine.jpg'])]).toEqual(['我的.包.zip', picture])
  expect(readCatalogue(strFromU8(archive['package.js']))).toMatchObject([{ version: '1.0', files: ['mine.jpg', 'gift.png'] }])
  expect(strFromU8(archive['extension.js'])).not.toContain('ext:')

  const other = await openTable()
  await openMenu(other, '扩展', '获取扩展')
  await other.page.getByText('导入扩展').click()
  await other.page.locator('.catalogue [type=file]').setInputFiles(await download.path())
  await other.restart(() => other.page.getByRole('button', { name: '确定' }).click())
  await expectCharacterWorks(other)
}, 120_000)

test('an extension keeps its old name if the new name is rejected', async () => {
  const opened = await openTable()
  const { press, fill } = createActions(opened.page)
  const saveAs = async (name: string): Promise<void> => {
    await press('选项')
    await fill('扩展名称', name)
    await press('确定')
    await press('保存')
  }
  const expectInstalled = expect.poll(() => opened.run(({ lib }) => lib.config.extensions))
  await openMenu(opened, '扩展', '制作扩展')
  await press('确定')
  await saveAs('')
  await expectInstalled.toEqual(['Tavrik扩展'])
  await saveAs('boss')
  await press('导出')
  const reason = '“boss”是游戏自带的扩展，请换一个名称'
  await expect.poll(() => opened.dialogs).toEqual([`导入失败：${reason}`, `导出失败：${reason}`])
  await expectInstalled.toEqual(['Tavrik扩展'])
  await saveAs('新名')
  await expectInstalled.toEqual(['新名'])
  await saveAs('')
  await expectInstalled.toEqual(['Tavrik扩展'])
  await press('重置')
  expect(await opened.page.getByLabel('扩展名').inputValue()).toBe('Tavrik扩展(1)')
})

test('an extension that was switched off because the game did not start can be repaired in the maker', async () => {
  const opened = await openTable()
  const { page, run, restart } = opened
  const install = (intro: string): Promise<void> => {
    const script = `game.import('extension', { name: '甲', precontent() { window.ran = true }, package: { intro: '${intro}' } })`
    return run(({ game }, script) => new Promise<void>((done) => game.importExtension({ 'extension.js': script }, done)), script)
  }
  await install('旧')
  await run(({ game }) => {
    game.saveExtensionConfig('甲', 'enable', false)
    game.saveExtensionConfig('甲', 'suspended', true)
  })
  await restart()
  const editExtension = async (): Promise<string> => {
    await openMenu(opened, '扩展', '甲')
    await page.getByText('编辑此扩展').click()
    return page.getByLabel('扩展描述').inputValue()
  }
  expect(await editExtension()).toBe('旧')
  // The maker also opens a version that was imported later.
  await install('新')
  expect(await editExtension()).toBe('新')
  await createActions(page).press('保存')
  await restart(() => createActions(page).go('重新启动'))
  expect(await page.evaluate('ran')).toBe(true)
})

test('saving an edited extension does not store the changes that its code made at run time', async () => {
  const hiddenPlayPack = ['boss', 'cardpile', 'coin', 'soldier', 'weather', 'wuxing']
  const opened = await openTable({ hiddenPlayPack })
  const { page, run, restart } = opened
  const scripts = [await readFile('extension/好运/extension.js', 'utf8'), `game.import('extension', { name: '乙' })`]
  for (const script of scripts)
    await run(({ game }, script) => new Promise<void>((done) => game.importExtension({ 'extension.js': script }, done)), script)
  await restart()
  await openMenu(opened, '扩展', '好运')
  await page.getByText('编辑此扩展').click()
  await createActions(page).press('保存')
  await restart(() => createActions(page).go('重新启动'))
  expect(await run(({ lib }) => lib.translate.haoyun_info.match(/当前/g)!.length)).toBe(1)

  await openMenu(opened, '扩展', '好运')
  await page.getByText('删除此扩展').dblclick()
  await page.locator('.page > .right').getByText('删除此扩展').waitFor()
  expect(await page.locator('.page > .left > .active').textContent()).toBe('乙')
})

test('renaming or deleting a skill or card of an extension updates all references, and keeps handwritten code', async () => {
  const opened = await openTable()
  const { page, run, restart, problems } = opened
  const { maker, press, go, fill, pick, select, type } = createActions(page)
  const saveAndRestart = async (): Promise<void> => {
    await go('返回')
    await press('保存')
    await restart(() => go('重新启动'))
  }
  await openMenu(opened, '扩展', '制作扩展')
  await press('确定')
  await go('编辑卡牌')
  for (const id of ['a', 'b']) {
    if (id === 'b') await go('创建卡牌')
    await fill('名称', id)
    await fill('描述', '无效果')
    await pick('framed.png')
    await press('编辑代码')
    await type('card={type:"basic"}')
    await press('创建卡牌')
  }
  await go('编辑牌堆')
  await press('确定')
  await go('返回')
  await go('编辑技能')
  await fill('名称', 'gives')
  await press('引用代码')
  await select(0, 'liubei')
  await select(1, 'rende')
  await press('引用')
  await page.locator('.codepopup').getByText('保存').click()
  await press('创建技能')
  await go('返回')
  await go('编辑代码')
  await go('选项代码')
  await type('config={level:{name:"级",init:"2",item:{1:"一",2:"二"}}}')
  await go('主代码')
  await type('function(config){lib.translate.level=config.level} // why')
  await saveAndRestart()

  await openMenu(opened, '扩展', 'Tavrik扩展')
  await page.getByText('编辑此扩展').click()
  await go('编辑卡牌')
  await maker.locator('.painted[data-id=b]').click()
  await maker.getByRole('button', { name: '删除' }).dblclick()
  await maker.locator('.painted[data-id=a]').click()
  await fill('名称', 'c|丙')
  await pick('whole.jpg')
  await press('编辑卡牌')
  await go('返回')
  await go('编辑技能')
  await maker.getByText('gives').click()
  await fill('名称', 'shares')
  await press('编辑技能')
  await saveAndRestart()
  expect(await run(({ lib }) => [lib.translate.level, lib.extensionPack['Tavrik扩展'].card, lib.config.extensionInfo])).toEqual([
    '2',
    { card: { c: { type: 'basic', fullimage: true } }, translate: { c: '丙', c_info: '无效果' }, list: [['heart', '1', 'c']] },
    { Tavrik扩展: { image: ['c.jpg'] } },
  ])
  const code = await run(({ lib, get }) => get.stringify(lib.skill.shares))
  expect(new Set(code.match(/(?<=(storage|skill)\.)\w+/g))).toEqual(new Set(['shares']))
  expect(problems).toEqual([])
})

test('the player is asked before unsaved changes of an extension are lost', async () => {
  const opened = await openTable()
  const { page, run, restart } = opened
  const { maker, press, go, fill, pick, type } = createActions(page)
  await openMenu(opened, '扩展', '制作扩展')
  await press('确定')
  await go('编辑武将')
  await fill('姓名', 'mine')
  await pick('face.jpg')
  await go('返回')
  await go('编辑技能')
  await press('编辑代码')
  await type('skill={}')

  const questions = dismissDialogs(page)
  await openMenu(opened, '扩展', '获取扩展')
  await importArchive(page, { 'extension.js': `game.import('extension', { name: '乙' })` })
  await page.getByText('导入成功，重启后生效').waitFor()
  await openMenu(opened, '选项', '其它')
  await page.getByText('重置游戏设置').click()
  await page.getByText('单击以确认').click()
  await page.locator('.menu > .tabs').getByText('开始').click()
  await page.getByText('启', { exact: true }).click()
  await page.close({ runBeforeUnload: true })
  const question = 'confirm 制作的扩展有改动还没有保存，是否放弃这些改动？'
  await expect.poll(() => questions).toEqual([question, question, 'beforeunload '])

  await openMenu(opened, '扩展', '制作扩展')
  await go('返回')
  await press('保存')
  await maker.getByText('扩展已保存').waitFor()
  expect(questions.splice(0)).toContainEqual(expect.stringContaining('“编辑技能”中的内容还不完整，没有保存：请填写技能名'))
  await go('编辑技能')
  await press('取消')
  await go('返回')
  await restart(() => go('重新启动'))
  expect([await run(({ lib }) => [lib.character.mine?.[2], lib.config.extensions.length]), questions]).toEqual([[1, 2], []])
})

test('a handwritten extension can be edited and renamed without losing files', async () => {
  const opened = await openOnDesktop()
  const { page, run, restart, dialogs, folder } = opened
  const { maker, press, go, fill } = createActions(page)
  await openMenu(opened, '扩展', '获取扩展')
  const options = `config: { x: { name: 'X', onclick: () =>\r\n5 } }`
  const pack = `package: { character: { character: { fx: ['female', 'xian', 3, [], ['unseen']] }, translate: { fx: '仙女', xian: '仙' } } }`
  const content = 'content() { window.poem = `一\n\t二` }'
  const script = `game.import('extension', () => { const own = 1; return { name: '甲', ${options}, ${pack}, ${content} } })`
  await importArchive(page, { 'extension.js': script, 'sound/a.mp3': 'sound', 'fx.jpg': 'picture' })
  await restart(() => {})
  await openMenu(opened, '扩展', '甲')
  await page.getByText('编辑此扩展').click()
  await go('编辑代码')
  await go('选项代码')
  await page.locator('.codepopup').getByText('保存').click()
  expect(await maker.locator('.changed').count()).toBe(0)
  await go('返回')
  await go('编辑武将')
  await go('仙女')
  await fill('体力', '4')
  await press('编辑武将')
  await go('返回')
  await press('选项')
  await fill('扩展名称', '乙')
  await press('确定')
  await press('保存')
  await expect.poll(() => readdir(join(folder, 'extension'))).toEqual(['乙'])
  expect((await readdir(join(folder, 'extension/乙'), { recursive: true })).sort()).toEqual([
    'extension.js',
    'fx.jpg',
    'sound',
    'sound/a.mp3',
  ])
  // Count only this warning, because other dialogs appear on a slow machine.
  const countWarnings = (): number => dialogs.filter((text) => text.startsWith('“甲”是手写的扩展')).length
  expect(countWarnings()).toBe(1)
  await press('保存')
  await restart()
  expect([await run(({ lib }) => String(lib.extensionMenu['extension_乙'].x.onclick)), countWarnings()]).toEqual(['() =>\n5', 1])
  expect(await page.evaluate('poem')).toBe('一\n\t二')
  expect(await run(({ lib }) => lib.character.fx)).toEqual(['female', 'xian', 4, [], ['unseen', 'ext:乙/fx.jpg']])
})

test('the player is asked before a tab overwrites an extension that another tab has saved', async () => {
  const opened = await openTable()
  const { page, restart } = opened
  const other = await page.context().newPage()
  await setTable(other)
  await other.goto(page.url())
  const [one, two] = [page, other].map(createActions)
  const questions = dismissDialogs(other)
  const openMaker = async (tab: Page, entry: string): Promise<void> => {
    await tab.getByText('选项', { exact: true }).first().click()
    await tab.locator('.menu > .tabs').getByText('扩展').click()
    await tab.locator('.page > .left').getByText(entry, { exact: true }).click()
  }
  for (const tab of [page, other]) await openMaker(tab, '制作扩展')
  for (const { press } of [one, two]) await press('确定')
  await one.press('保存')
  await one.maker.getByText('扩展已保存').waitFor()
  await two.press('保存')
  await expect.poll(() => questions).toEqual(['confirm 已有扩展“Tavrik扩展”，是否覆盖？'])

  await restart(() => one.go('重新启动'))
  await other.reload()
  for (const tab of [page, other]) {
    await openMaker(tab, 'Tavrik扩展')
    await tab.getByText('编辑此扩展').click()
  }
  await one.press('选项')
  await one.fill('扩展描述', '新')
  await one.press('确定')
  await one.press('保存')
  await one.maker.getByText('扩展已保存').waitFor()
  await two.press('保存')
  await expect.poll(() => questions.slice(1)).toEqual(['confirm 扩展“Tavrik扩展”在打开之后又从别处保存过，是否覆盖？'])
})
