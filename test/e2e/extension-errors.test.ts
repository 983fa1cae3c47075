/** Installs extensions with typical errors of beginners, and plays a game with them. */
import { expect, test } from 'vitest'
import type { Page } from 'playwright'
import { openGame, type OpenedGame, setTable } from './browser.ts'

/** Returns an extension with a valid character. `line` becomes line 4 of its code, and can define another character. */
const createExtension = (line: string, code = ''): string => `game.import('extension', function (lib, game, ui, get, ai, _status) {
  return { name: 'NAME', ${code}
    package: { character: { character: {
      ${line}
      NAME_good: ['male', 'shu', 4, ['NAME_draw'], []],
    }, translate: { NAME_one: '甲', NAME_good: '乙' } },
    skill: { skill: { NAME_draw: { trigger: { player: 'phaseBegin' }, forced: true, content: function () { player.draw() } } },
      translate: { NAME_draw: '摸', NAME_draw_info: '摸牌' } } } }
})`
const createSkillExtension = (id: string, skill: string): string => createExtension('').replace('skill: { skill: {', `$& ${id}: ${skill},`)
const createCardExtension = (list: string): string =>
  `game.import('extension', { name: 'NAME', package: { card: { card: { NAME_card: { type: 'trick' } },
    translate: { NAME_card: '牌', NAME_card_info: '无效果' }, list: ${list} } } })`
const createRunningExtension = (code: string): string => createExtension('', `content: function () {\n      ${code}\n    },`)

const CHARACTER_ERROR = "武将应写成['male','wei',4,['技能id']]，未加入"
const REFERENCE_ERROR = 'ReferenceError: nothing is not defined'

/** Scripts with errors, and the expected messages. Where no message is expected, the game corrects the error silently. */
const invalidExtensions: Record<string, [script: string, message?: string]> = {
  hpText: [createExtension(`NAME_one: ['male', 'shu', '3', ['NAME_draw']],`)],
  hole: [createExtension(`NAME_one: ['male', 'shu', 3, ['NAME_draw',,]],`)],
  row: [createCardExtension(`['heart', 8, 'NAME_card']`)],
  noHp: [createExtension(`NAME_one: ['male', 'shu', '', ['NAME_draw']],`), `，“甲”(noHp_one)：${CHARACTER_ERROR}`],
  remade: [createRunningExtension(`lib.character.zhangjiao = ['male', 'qun', 3, [], []]; lib.translate.zhangjiao = '大贤良师'`)],
  noSex: [createExtension(`NAME_one: ['shu', 3, ['NAME_draw'], []],`), `，“甲”(noSex_one)：${CHARACTER_ERROR}`],
  noSkills: [createExtension(`NAME_one: ['male', 'shu', 3],`), `，“甲”(noSkills_one)：${CHARACTER_ERROR}`],
  skillsText: [createExtension(`NAME_one: ['male', 'shu', 3, 'NAME_draw'],`), `，“甲”(skillsText_one)：${CHARACTER_ERROR}`],
  direct: [createRunningExtension(`lib.character.NAME_one = ['male', 'shu']`), `，“甲”(direct_one)：${CHARACTER_ERROR}`],
  changed: [createRunningExtension(`lib.character.liubei = ['male', 'shu']`), `，“刘备”(liubei)：${CHARACTER_ERROR}`],
  swapped: [createExtension(`NAME_one: ['shu', 'male', 3, ['NAME_draw']],`), '，“甲”(swapped_one)：性别“shu”应是male、female、none之一'],
  unknown: [createExtension(`NAME_one: ['male', 'shu', 3, ['NAME_drow']],`), '，“甲”(unknown_one)：技能“unknown_drow”不存在'],
  unnamed: [createExtension(`NAME_two: ['male', 'shu', 3, []],`), '，“unnamed_two”：武将没有名字'],
  taken: [createExtension(`caocao: ['male', 'wei', 9, []],`), '，“曹操”(caocao)：这个id已被占用，未加入'],
  takenSkill: [createSkillExtension('jianxiong', '{}'), '，“奸雄”(jianxiong)：这个id已被占用，未加入'],
  noSkill: [createSkillExtension('NAME_text', `'摸牌'`), '，“noSkill_text”：技能应写成{ }中的代码，技能无效'],
  trigger: [
    createSkillExtension('NAME_begin', `{ trigger: 'phaseBegin' }`),
    `，“trigger_begin”：trigger应写成{player:'phaseBegin'}，技能无效`,
  ],
  moment: [
    createSkillExtension('NAME_hurt', `{ trigger: { player: 'damagedEnd' }, content: function () {} }`),
    '，“moment_hurt”：时机“damagedEnd”不存在，技能不会发动',
  ],
  ownMoment: [
    createSkillExtension('NAME_hear', `{ trigger: { player: 'NAME_ownAfter' }, content: function () { game.createEvent('NAME_own') } }`),
  ],
  ownGroup: [createSkillExtension('NAME_a', `{ group: 'NAME_a' }`).replace('forced', `group: 'NAME_draw', forced`)],
  groups: [
    createSkillExtension('NAME_a', `{ group: 'NAME_b' }, NAME_b: { group: ['NAME_a', 'NAME_draw'] }`),
    '，“groups_b”：group中的“groups_a”又指向这个技能，已忽略',
  ],
  heirs: [
    createSkillExtension('NAME_a', `{ inherit: 'NAME_b' }, NAME_b: { inherit: 'NAME_a' }`),
    '，“heirs_b”：inherit中的“heirs_a”又指向这个技能，已忽略',
  ],
  idle: [createExtension('').replace(/trigger: .*?},/, ''), '，“摸”(idle_draw)：技能没有trigger或enable，不会发动'],
  misspelt: [createExtension('').replace('trigger:', 'triger:'), '，“摸”(misspelt_draw)：“triger”应写成trigger'],
  outside: [
    `game.import('extension', { name: 'NAME', card: { card: {} }, package: { character: { character: { NAME_good: ['male', 'shu', 3, []],
      translate: { NAME_good: '乙' } } } } })`,
    '：card应写在package里面，未加入',
  ],
  suit: [createCardExtension(`[['红桃', 8, 'NAME_card']]`), `：牌堆中的["红桃",8,"suit_card"]应写成['heart',8,'卡牌id']，未加入`],
  oneLevel: [
    `game.import('extension', { name: 'NAME', package: { character: { NAME_good: ['male', 'shu', 3, []] } } })`,
    '：package的character中还要有一层character，未加入',
  ],
  name: [createRunningExtension(`game.addSkill('zhangfei', {}, '飞', '无效果')`), '，“张飞”(zhangfei)：这个id已有名称，请换一个id'],
  secondTaken: [createSkillExtension('taken_draw', '{}'), '，“摸”(taken_draw)：这个id已被占用，未加入'],
  undescribed: [
    createExtension('').replace('NAME_draw_info', 'NAME'),
    '，“摸”(undescribed_draw)：技能没有描述（translate中的undescribed_draw_info）',
  ],
  kingdom: [
    createExtension(`NAME_one: ['male', '蜀', 3, ['NAME_draw']],`),
    '，“甲”(kingdom_one)：势力“蜀”不存在，已有的是wei、shu、wu、qun、shen',
  ],
  picture: [
    createExtension(`NAME_new: ['male', 'shu', 3, ['NAME_draw']],`).replace('translate: {', `$& NAME_new: '丙',`),
    '：没有图片picture_new.jpg',
  ],
  noType: [
    createCardExtension(`[['heart', 8, 'NAME_card']]`).replace(`type: 'trick'`, ''),
    `，“牌”(noType_card)：卡牌没有type，如type:'trick'`,
  ],
  noBody: [
    createCardExtension('[]').replace(`type: 'trick'`, '$&, enable: true'),
    '，“牌”(noBody_card)：卡牌没有content，使用后什么也不会发生',
  ],
  chinese: [createExtension(`NAME_one: ['male'， 'shu', 3, []],`), '，第4行：“，”是中文标点'],
  comma: [createExtension(`NAME_one: ['male', 'shu', 3, []]`), `，第5行：这里或上一行的标点有误（Unexpected identifier 'comma_good'）`],
  content: [createRunningExtension('nothing()'), `，第3行：${REFERENCE_ERROR}`],
  precontent: [createExtension('', 'precontent: function () { nothing() },'), `，第2行：${REFERENCE_ERROR}`],
  onfree: [createRunningExtension('lib.onfree.push(function () { nothing() })'), `，第3行：${REFERENCE_ERROR}`],
  arenaReady: [createRunningExtension('lib.arenaReady.push(function () { nothing() })'), `，第3行：${REFERENCE_ERROR}`],
  timer: [createRunningExtension('setTimeout(function () { nothing() })'), `，第3行：${REFERENCE_ERROR}`],
}

/** Returns the reported errors, without the quoted code. */
const readReportedErrors = async (page: Page): Promise<string[]> =>
  (await page.locator('#mistakes p').allTextContents()).map((text) => text.replace(/(第\d+行)“.*?”：/, '$1：')).toSorted()

/** Opens the game with these extensions, and replaces NAME in each script by the name of the extension. */
const openWithExtensions = async (scripts: Record<string, string>, settings: object = {}): Promise<OpenedGame> => {
  const names = Object.keys(scripts)
  return openGame({
    async prepare(page) {
      await setTable(page, {
        extensions: names,
        ...Object.fromEntries(names.map((name) => [`extension_${name}_enable`, true])),
        extensionInfo: Object.fromEntries(names.map((name) => [name, { image: ['one', 'two', 'good'].map((id) => `${name}_${id}.jpg`) }])),
        ...settings,
      })
      const namedScripts = names.map((name) => [name, scripts[name].replaceAll('NAME', name)])
      await page.addInitScript((namedScripts) => {
        for (const [name, script] of namedScripts) localStorage.setItem('tavrik_0.9_extension_' + name, script)
      }, namedScripts)
    },
  })
}

test('an error in an extension is reported once, and everything else is loaded', async () => {
  const names = Object.keys(invalidExtensions)
  const { page, run, restart, dialogs } = await openWithExtensions(
    Object.fromEntries(Object.entries(invalidExtensions).map(([name, [script]]) => [name, script])),
  )
  await page.waitForFunction(() => window.shared.ui.menuContainer && /onfree/.test(document.getElementById('mistakes')!.textContent))
  const expected = Object.entries(invalidExtensions).flatMap(([name, [, message]]) => (message ? `扩展“${name}”${message}` : []))
  expect(await readReportedErrors(page)).toEqual(expected.toSorted())

  const loaded = await run(({ lib }) => [
    Object.keys(lib.character).filter((id) => id.endsWith('_good')).length,
    lib.character.hpText_one[2],
    lib.character.liubei[2],
  ])
  const broken = ['row', 'suit', 'noType', 'noBody', 'oneLevel', 'chinese', 'comma']
  expect(loaded).toEqual([names.length - broken.length, 3, 4])

  await run(({ game }) => game.saveConfig('continue_name', ['unknown_one']))
  await restart()
  await page.waitForFunction(() => window.shared._status.gameStarted)
  await run(({ ui }) => ui.click.auto())
  await page.waitForFunction(() => window.shared.game.roundNumber > 1 || window.shared._status.over)

  await run(({ game, lib }) => {
    for (const name of lib.config.extensions) game.saveExtensionConfig(name, 'enable', false)
  })
  await restart()
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  expect([await page.locator('#mistakes').count(), dialogs]).toEqual([0, []])
}, 120_000)

test('errors in packs that an extension imports are reported, and the game starts', async () => {
  const { page, run, dialogs } = await openWithExtensions({
    packs: `game.import('extension', { name: 'NAME', precontent: function () {
      for (const type of ['characters', 'cards']) {
        lib.config.all[type].push('NAME_pack')
        lib.config[type].push('NAME_pack')
      }
      game.import('character', function () {
        return {
          name: 'NAME_pack',
          character: { NAME_bad: ['male', 'shu', 3], NAME_good: ['male', 'shu', 3, []] },
          skill: { NAME_skill: null },
          skills: {},
        }
      })
      game.import('card', function () { return { name: 'NAME_pack', card: { NAME_card: null }, translate: null, list: ['heart', 3, 'sha'] } })
      game.import('play', function () { return { name: 'NAME_play', element: { player: null } } })
    } })`,
  })
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  expect(await readReportedErrors(page)).toEqual(
    [
      '“packs_bad”：' + CHARACTER_ERROR,
      '“packs_skill”：技能应写成{ }中的代码，技能无效',
      '“packs_card”：卡牌没有内容，未加入',
      ...['skills', 'translate', 'list'].map((key) => `包“packs_pack”中的“${key}”不存在或格式有误，未加入`),
      'TypeError: Cannot convert undefined or null to object',
    ].toSorted(),
  )
  expect([await run(({ lib }) => ['packs_bad' in lib.character, 'packs_good' in lib.character]), dialogs]).toEqual([[false, true], []])
})

/** Valid `content` functions of skills in different styles. Each records that it has run. */
const validContents: Record<string, string> = {
  declares: `content: function () { const cards = get.cards(1); let num = cards.length; let target = player; if (num) target.storage.ran.add(event.name) }`,
  points: `content: () => player.storage.ran.add(event.name)`,
  takes: `content: ({ event, player }) => { player.storage.ran.add(event.name) }`,
  waits: `async content(event, trigger, player) { await Promise.resolve(); player.storage.ran.add(event.name) }`,
  lists: `content: [async ({ event }) => { event.$name = await Promise.resolve(event.name) },
    ({ event, player }) => player.storage.ran.add(event.$name)]`,
  follows: `async content(event, trigger, player) {
    if (player.hp) await player.draw(player.countCards('h') ? 1 : 2)
    if (player.isIn() && player.countCards('e') < player.hp) await player.recover()
    else if (player.countCards('h')) await player.draw()
    player.chooseBool().ai = () => player.hp > 0
    player.storage.ran.add(event.name)
  }`,
  continues: `async content() {
    'step 0'
    await player.chooseBool().set('choice', true)
    'step 1'
    if (result.bool) player.storage.ran.add(event.name)
  }`,
  limits: `limited: true, filter: (event, player) => !player.limits, content: function () {
    player.limits = true
    player.storage.ran.add(event.name)
  }`,
  学会: `content: function () {
    lib.skill.学会的 = { mod: {} }
    player.addTempSkill('学会的')
    player.storage.ran.add(event.name)
  }`,
  invents: `usables: 1, content: function () { if (lib.skill[event.name].usables) player.storage.ran.add(event.name) }`,
  mentions: `content: function () {
    'step 0'
    game.log('step 1'); player.chooseBool('step 2')
    'step 1'
    const target = player; if (result.bool !== undefined) target.storage.ran.add(event.name)
  }`,
  formats: `content() {
    ;("step 0")
    player.judge(() => 1)
    ;('step 1') // and then
    if (result.judge === 1) player.storage.ran.add(event.name)
  }`,
  parsed: `content: lib.init.parse(function () { player.storage.ran.add(event.name) })`,
  remembers: `content: function () {
    /*
    'step 0'
    if (player.chooseBool()) await player.draw()
    'step 2'
    */
    'step 0'
    var next = player.chooseBool().set('choice', true)
    'step 1'
    var next = result // 'step 3'
    if (next.bool) player.storage.ran.add(event.name)
  }`,
  reads: `content: function () {
    for (const text of [String(lib.skill.reads.content)]) if (/\\]\\) if/.test(text)) player.storage.ran.add(event.name)
  }`,
  learns: `content: function () {
    const skill = event.name + '_later'
    lib.skill[skill] = { mod: {} }
    player.addTempSkill('learns_later')
    event.trigger(event.name + 'Twice')
  }, group: 'learns_twice', subSkill: { twice: { trigger: { player: 'learnsTwice' }, forced: true,
    content: function () { player.storage.ran.add('learns') } } }`,
  inherits: `content: undefined, inherit: 'yingzi', trigger: { player: 'phaseBegin' }, content: function () { player.storage.ran.add(event.name) }`,
  holds: `Tool: class { static make() { return new this() } }, filter: Object.assign(() => true, { times: 1 }), content: function () {
    const { Tool, filter } = lib.skill.holds
    if (new Tool() && Tool.make() && filter.times) player.storage.ran.add(event.name)
  }`,
  works: `content: function () {
    let sum = '', n = 0
    outer: for (const text of ['while (1) {', \`for (;;) \${n}\`]) for (let i = 0; ; i++) {
      if (i < 2e6) continue
      sum += text.replace(/do {[/]/, '')
      continue outer
    }
    do n++; while (n < 5)
    if (n === 5 && sum === 'while (1) {for (;;) 0') player.storage.ran.add(event.name)
  }`,
  gets: `inherit: 'yingzi', get prompt() { return _status.event.player.name },
    get content() { return function () { player.storage.ran.add(event.name) } }`,
  succeeds: `inherit: 'gets', content: function () { player.storage.ran.add(event.name) }`,
}

const ANSWER_ERROR = `：chooseBool的回答在下一步的result中（'step 0'、'step 1'…）`
const STEPS_ERROR = "'step 0'、'step 1'…要从0开始依次编号，单独成行，写在content的最外层"
const ACTIVE_SKILL = `trigger: undefined, enable: 'phaseUse', usable: 1, filterTarget: true, content: function () {},`
/** Skills with errors, and the expected messages. The code of each skill starts in line 5 of its extension. */
const invalidSkills: Record<string, [code: string, ...messages: string[]]> = {
  filter: [
    `filter: function (event) { return event.card.name === 'sha' }`,
    `，第5行：TypeError: Cannot read properties of undefined (reading 'name')`,
  ],
  returns: [`filter: function (event, player) { player.hp > 2 }`, '：filter中没有return，条件永远不成立'],
  field: [`fliter: function () { return false }`, '：“fliter”应写成filter'],
  misspelt: [`content: function () {\n player.draw()\n player.drew(2)\n }`, '，第7行：TypeError: player.drew is not a function'],
  variable: [
    `content: function () {\n 'step 0'\n const n = 2\n 'step 1'\n player.draw(n)\n }`,
    `，第9行：ReferenceError: Cannot access 'n' before initialization（content的每一步只能用自己的变量，要留给下一步的写在event上）`,
  ],
  asksNobody: [
    `content: function () {\n 'step 0'\n player.draw()\n 'step 1'\n result.targets[0].draw()\n }`,
    `，第9行：TypeError: Cannot read properties of undefined (reading '0')`,
  ],
  awaits: [`async content() { if (await player.chooseBool()) player.drew() }`, ANSWER_ERROR],
  unpacks: [`async content() { const { bool } = await player.chooseBool()\n if (bool) player.draw() }`, ANSWER_ERROR],
  looks: [
    `async content(event, trigger, player) { await player.draw(); if (player.countCards('h') > 2) player.drew() }`,
    `：await不会等待draw：之后的代码要写到下一步（'step 0'、'step 1'…）`,
    '，第5行：TypeError: player.drew is not a function',
  ],
  unlimited: [
    `limited: true, filter: (event, player) => player.hp > 2, content: function () { const n = 1; player.draw(n) }`,
    `：限定技要在content中写player.awakenSkill('技能id')，否则可以反复发动`,
  ],
  noZero: [`content: function () {\n 'step 1'\n player.chooseBool()\n 'step 2'\n result.cards.length\n }`, `：${STEPS_ERROR}`],
  nested: [
    `content: function () {\n 'step 0'\n if (player.hp) {\n player.chooseBool()\n 'step 1'\n player.draw()\n }\n }`,
    `：${STEPS_ERROR}`,
  ],
  unspaced: [`content: function () {\n 'step0'\n player.judge()\n 'step1'\n result.card.fix()\n }`, `：${STEPS_ERROR}`],
  answered: [`content: function () { if (player.chooseBool()) player.drew() }`, ANSWER_ERROR],
  early: [`content: function () { player.chooseBool(); if (result.bool) player.draw() }`, ANSWER_ERROR],
  named: [`content: function () { player.gain(game.createCard('杀')) }`, '，第5行：卡牌“杀”不存在，应写它的id：sha'],
  noTarget: [`content: function () { target.damage() }`, `，第5行：TypeError: Cannot read properties of undefined (reading 'damage')`],
  text: [`content: 'player.draw()'`, '：TypeError: content应写成function () { }'],
  generator: [`*content() { yield player.draw() }`, `：SyntaxError: Unexpected identifier 'player'`],
  later: [`content: async () => { await player.drew() }`, '，第5行：TypeError: player.drew is not a function'],
  nonsense: [`content: function () { player.equip('sha') }`, '：TypeError: card.fix is not a function'],
  card: [
    `content: function () { player.useCard({ name: 'shaa' }, player) }`,
    `，第5行：TypeError: Cannot destructure property 'changeTarget' of 'lib.card[card.name]' as it is undefined.`,
  ],
  init: [`init: function (player) { player.storage.a.b = 1 }`, `，第5行：TypeError: Cannot set properties of undefined (setting 'b')`],
  mod: [`mod: { maxHandcard: function (player, num) { return num + plus } }`, '，第5行：ReferenceError: plus is not defined'],
  check: [`forced: false, check: function () { return wish > 0 }`, '，第5行：ReferenceError: wish is not defined'],
  prompt: [`forced: false, prompt: function () { return words }`, '，第5行：ReferenceError: words is not defined'],
  viewAs: [`trigger: undefined, enable: 'chooseToUse', filterCard: true, viewAs: { name: 'shaa' }`, '：卡牌“shaa”不存在，技能无效'],
  dialog: [
    `${ACTIVE_SKILL} chooseButton: { dialog: function () { return choices } }, ai: { order: 9, result: { player: 1 } }`,
    '，第5行：ReferenceError: choices is not defined',
  ],
  backup: [
    `${ACTIVE_SKILL} chooseButton: { dialog: function () { return ui.create.dialog([['sha'], 'vcard']) },
      backup: function (links) { return { viewAs: { name: links[0].name } } } }, ai: { order: 9, result: { player: 1 } }`,
    '：卡牌“undefined”不存在，技能无效',
  ],
  ai: [`${ACTIVE_SKILL} ai: { order: 9, result: { target: function () { return hate } } }`, '，第5行：ReferenceError: hate is not defined'],
  order: [
    `${ACTIVE_SKILL} ai: { order: function () { return first }, result: { target: 1 } }`,
    '，第5行：ReferenceError: first is not defined',
  ],
  target: [
    `${ACTIVE_SKILL} filterTarget: function (card, player, target) { return target.hand.length }, ai: { order: 9, result: { target: 1 } }`,
    `，第5行：TypeError: Cannot read properties of undefined (reading 'length')`,
  ],
}

const createContentExtension = (code: string): string => `game.import('extension', function (lib, game, ui, get, ai, _status) {
  return { name: 'NAME', content: function () {
    lib.translate.NAME = '技能'
    lib.skill.NAME = { trigger: { player: 'phaseBegin' }, forced: true, content: function () {},
      ${code} }
  } }
})`

/** Installs skills, gives them to both seats of a game, and lets them play a round. */
const playRoundWithSkills = async (codes: Record<string, string>, settings: object = {}): Promise<OpenedGame> => {
  const opened = await openWithExtensions(
    Object.fromEntries(Object.entries(codes).map(([name, code]) => [name, createContentExtension(code)])),
    settings,
  )
  const { page, run } = opened
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  await run(({ ui }) => ui.click.auto())
  await page.waitForFunction(() => window.shared._status.gameStarted)
  const firstRound = await run(({ game }, names) => {
    for (const seat of game.players) {
      seat.hp = seat.maxHp = 99
      seat.storage.ran = []
      seat.addSkill(names)
    }
    return game.roundNumber
  }, Object.keys(codes))
  await page.waitForFunction((firstRound) => window.shared.game.roundNumber > firstRound + 1, firstRound, { timeout: 90_000 })
  return opened
}
const formatMessage = (name: string, message: string): string => `扩展“${name}”，“技能”(${name})${message}`

test.each([
  ['without', false],
  ['with', true],
])(
  '%s compatibility mode, an error in a skill is reported once, and the game continues',
  async (_name, compatiblemode) => {
    const codes = { ...validContents, ...Object.fromEntries(Object.entries(invalidSkills).map(([name, [code]]) => [name, code])) }
    const { page, run, problems } = await playRoundWithSkills(codes, { compatiblemode })
    expect((await run(({ game }) => game.players[0].storage.ran)).toSorted()).toEqual(Object.keys(validContents).toSorted())
    const expected = Object.entries(invalidSkills).flatMap(([name, [, ...messages]]) =>
      messages.map((message) => formatMessage(name, message)),
    )
    expect(await readReportedErrors(page)).toEqual(expected.toSorted())
    expect(await page.locator('#mistakes').textContent()).toContain('第7行“player.drew(2)”：')
    expect([await page.locator('#failure').count(), problems]).toEqual([0, []])
  },
  120_000,
)

/** Skills that never end, because of endless steps, queues or loops, or because they trigger themselves. */
const endlessSkills: Record<string, string> = {
  insists: `content: function () {
    'step 0'
    player.chooseBool().set('choice', false)
    'step 1'
    if (!result.bool) event.goto(0)
  }`,
  fills: `content: function () { while (player.countCards('h') < 200) player.draw() }`,
  forgets: `content: function () { let i = 0; while (i < player.hp) player.countCards('h') }`,
  filters: `filter: function (event, player) { for (let i = 0; i < player.hp; ) player.countCards('h') }`,
  answers: `trigger: { player: ['phaseBegin', 'chooseControlAfter'] }, content: function () {
    player.chooseControl('甲', '乙')
    player.chooseControl('甲', '乙')
  }`,
  draws: `trigger: { player: 'drawAfter' }, content: function () { player.draw() }`,
}
const SELF_TRIGGERED = '（技能引起的事件又触发了它自己，应在filter中排除）'

test('a skill that would run forever is stopped, and the game continues', async () => {
  const { page, problems } = await playRoundWithSkills(endlessSkills)
  const expected = Object.keys(endlessSkills).map((name) => {
    const line = ['fills', 'forgets', 'filters'].includes(name) ? '，第5行' : ''
    return formatMessage(name, `${line}：一直重复，没有尽头${['answers', 'draws'].includes(name) ? SELF_TRIGGERED : ''}`)
  })
  expect([await readReportedErrors(page), problems]).toEqual([expected.toSorted(), []])
}, 120_000)

test('a skill that asks its owner for a card 40 times is not stopped', async () => {
  const repeats = `trigger: { player: ['phaseBegin', 'chooseToUseAfter'] },
    filter: (event, player) => player.storage.ran.length < 40,
    content: function () {
      player.storage.ran.push(event.name)
      player.chooseToUse({ nouse: true, filterCard: true, selectTarget: 0, ai1: () => 1, ai2: () => 1 })
    }`
  const { page, run } = await playRoundWithSkills({ repeats })
  expect([await run(({ game }) => game.players[0].storage.ran.length), await readReportedErrors(page)]).toEqual([40, []])
}, 120_000)

test("an extension with copies of all the game's characters, cards and skills can be loaded", async () => {
  const { page, run, restart, problems } = await openGame({ prepare: (page) => setTable(page) })
  await run(({ lib, game }) => {
    for (const type of ['characters', 'cards'] as const) game.saveConfig(type, lib.config.all[type])
  })
  await restart()
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  const copiedSkillCount = await run(({ lib, game, get }) => {
    const addPrefix = (id: string): string => 'own_' + id
    const renameEntries = <Entry>(table: Record<string, Entry>, change: (entry: Entry) => Entry): Record<string, Entry> =>
      Object.fromEntries(Object.entries(table).map(([id, entry]) => [addPrefix(id), change(entry)]))
    const translate = renameEntries(lib.translate, (text) => text)
    const { global: _, ...skills } = lib.skill
    const { list: _list, ...cards } = lib.card
    const skill = renameEntries(skills, (info) => info)
    const card = renameEntries(cards, (kind) => kind)
    const character = renameEntries(lib.character, ([sex, group, hp, skillIds, tags = []]): CharacterEntry => {
      // Keep the ids of skills without a name, because these belong to the engine.
      return [sex, group, hp, skillIds.map((id) => (lib.translate[id] ? addPrefix(id) : id)), tags]
    })
    const pack = { character: { character, translate }, card: { card, translate }, skill: { skill, translate } }
    const code = get.stringify({ name: '全', package: pack })
    localStorage.setItem('tavrik_0.9_extension_全', `game.import('extension', ${code})`)
    game.saveConfig('extension_全_enable', true)
    return game.changeList('extensions', '全', true).then(() => Object.keys(skill).length)
  })
  expect(copiedSkillCount).toBeGreaterThan(2400)
  await restart()
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  const loadedSkillCount = await run(({ lib }) => Object.keys(lib.skill).filter((id) => id.startsWith('own_')).length)
  expect(loadedSkillCount).toBeGreaterThanOrEqual(copiedSkillCount)
  expect([await page.locator('#mistakes p').allTextContents(), problems]).toEqual([[], []])
}, 120_000)
