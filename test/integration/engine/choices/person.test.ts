import { expect, test } from 'vitest'
import { listLabels, play, press, runUntilAsked, findSelectable, sit } from '../../../page.ts'

test('to use a card, the local player presses it and then the target', () => {
  const [me, other] = sit(['caocao', 'sha', 'shan'], ['guanyu'])
  runUntilAsked(() => me.chooseToUse())
  const [sha] = me.getCards()
  expect(findSelectable(me.getCards())).toEqual([sha])

  press(sha)
  expect(findSelectable(game.players)).toEqual([other])
  press(other)

  expect([me.countCards('h'), other.hp]).toEqual([1, 3])
})

test.each([
  ['ending the turn', () => press('结束回合')],
  ['confirming', () => ui.click.ok()],
  ['starting auto-play', () => ui.click.auto('forced')],
])('the controls of a choice disappear after %s', (_name, answer) => {
  const [me, other] = sit(['caocao', 'sha'], ['guanyu'])
  lib.config.auto_confirm = false
  runUntilAsked(() => {
    me.chooseToUse().type = 'phase'
  })
  press(me.getCards()[0])
  press(other)
  expect(listLabels()).toEqual(['结束回合', '确定'])
  answer()
  expect(listLabels()).toEqual([])
})

test('a player can select a skill, cancel it, and select it again', () => {
  const [me, other] = sit(['guanyu', 'tao'], ['guanyu'])
  const [tao] = me.getCards()
  tao.suit = 'heart'
  runUntilAsked(() => me.chooseToUse())
  expect(listLabels()).toEqual(['武圣', '取消'])

  press('武圣')
  expect([findSelectable(me.getCards()), ui.dialog!.innerText]).toEqual([[tao], expect.stringContaining('武圣')])
  press('取消')
  expect([findSelectable(me.getCards()), listLabels()]).toEqual([[], ['武圣', '取消']])
  press('武圣')
  press(tao)
  press(other)

  expect([me.countCards('h'), other.hp]).toEqual([0, 3])
})

test.each([
  ["the rules of the player's own skill", 'tuxi', ''],
  ["the owner's name if another seat has the skill", 'ganglie', '夏侯惇的【刚烈】：'],
])('get.prompt shows %s', (_name, skill, whose) => {
  const [me] = sit(['zhangliao'], ['xiahoudun', 'sha'])
  runUntilAsked(() => me.chooseTarget(get.prompt(skill)))
  expect(ui.dialog!.innerText).toContain(whose + lib.translate[skill + '_info'])
})

test('a shared dialog shows the prompt only while the local player chooses', () => {
  const [me] = sit(['caocao', 'sha', 'shan'])
  const dialog = get.idDialog(game.openCardDialog('五谷丰登', me.getCards()))!
  runUntilAsked(() => me.chooseButton(true).set('dialog', dialog.videoId).set('closeDialog', false).set('prompt', '选择一张牌获得'))
  const getCaption = (): string => dialog.querySelector('.caption')!.textContent
  expect(getCaption()).toBe('选择一张牌获得')
  press(dialog.buttons[0])
  expect(getCaption()).toBe('五谷丰登')
})

test('a card dialog can open without cards', () => {
  sit(['caocao'], ['guanyu'])
  expect(get.idDialog(game.openCardDialog('五谷丰登', []))!.buttons).toEqual([])
})

test('for a card with two targets, the prompt describes the next target to select', () => {
  const [me, armed, other] = sit(['caocao', 'jiedao'], ['guanyu'], ['lvbu'])
  armed.directequip([ui.create.card().init(['spade', 1, 'qinglong'])])
  runUntilAsked(() => {
    me.chooseToUse().type = 'phase'
  })
  const getQuestion = (): string => ui.dialog!.innerText
  const asked = [getQuestion()]
  for (const item of [me.getCards()[0], armed, other]) {
    press(item)
    asked.push(getQuestion())
  }
  expect(asked).toEqual(['请选择要使用的牌', '请选择两个目标：被借刀', '请选择两个目标：出杀目标', '请选择两个目标'])
})

test.each([
  ['cannot be selected if only the user has a weapon', 0, 0],
  ['can be selected if another seat has a weapon', 1, 1],
])('借刀杀人 %s', (_name, wearer, count) => {
  const seats = sit(['caocao', 'jiedao'], ['guanyu'], ['lvbu'])
  seats[wearer].directequip([ui.create.card().init(['spade', 1, 'qinglong'])])
  runUntilAsked(() => seats[0].chooseToUse())
  expect(findSelectable(seats[0].getCards())).toHaveLength(count)
})

test('if a skill asks without a prompt, the dialog shows the rules of the skill', () => {
  const [me] = sit(['dongzhuo'], ['caocao'])
  runUntilAsked(() => me.useSkill('benghuai'))
  expect([ui.dialog!.innerText, listLabels()]).toEqual([expect.stringContaining(lib.translate.benghuai_info), ['体力', '体力上限']])
  press('体力上限')
  expect([me.maxHp, ui.dialog]).toEqual([7, undefined])
})

test('the dialog with the buttons of a skill shows the rules of the skill', () => {
  const [me] = sit(['xunyou', 'sha'], ['caocao'])
  runUntilAsked(() => {
    me.chooseControl(['mouduan2', 'ganglie'])
    me.chooseToUse().type = 'phase'
  })
  expect(listLabels()).toEqual(['谋断', '刚烈'])
  press('刚烈')
  press('奇策')
  expect(ui.dialog!.innerText).toContain(lib.translate.qice_info)
})

test('cards that a skill protects from being discarded cannot be selected', () => {
  const [me] = sit(['caocao', 'sha', 'shan', 'tao', 'sha'])
  lib.skill.probe_keep = { mod: { cardDiscardable: (card) => (card.name === 'tao' ? false : undefined) } }
  me.addSkill('probe_keep')
  const [sha, shan, tao, other] = me.getCards()
  runUntilAsked(() => me.chooseToDiscard([2, 3], true))
  expect([ui.dialog!.innerText, findSelectable(me.getCards()), listLabels()]).toEqual([
    '请弃置两至三张手牌\n0/3',
    [sha, shan, other],
    ['提示'],
  ])

  press(sha)
  press(shan)
  expect([ui.dialog!.innerText, listLabels()]).toEqual(['请弃置两至三张手牌\n2/3', ['提示', '确定']])
  press('确定')

  expect([me.getCards(), tao.classList.contains('uncheck')]).toEqual([[tao, other], false])
})

test('提示 selects nothing if there are too few cards, so that the player can still cancel', () => {
  const [me] = sit(['caocao', 'sha', 'shan'])
  runUntilAsked(() => me.chooseToDiscard(3))
  press('提示')
  expect([findSelectable(me.getCards()).length, listLabels()]).toEqual([2, ['提示', '取消']])
})

test('without a valid target, a skill that selects its cards automatically can only be cancelled', () => {
  lib.skill.storm = {
    enable: 'phaseUse',
    filterCard: true,
    selectCard: -1,
    filterTarget: (_card, _player, target) => target.isLinked(),
    selectTarget: -1,
    content: [({ target }) => target.damage()],
  }
  const [me, other] = sit(['caocao', 'shan'], ['guanyu'])
  me.addSkill('storm')
  lib.config.auto_confirm = false
  runUntilAsked(() => {
    me.chooseToUse().type = 'phase'
  })
  press('storm')
  expect(listLabels()).toEqual(['结束回合', '取消'])
  other.addLink()
  game.check()
  expect(listLabels()).toEqual(['结束回合', '确定'])
})

test('ending the turn cancels a selected skill', () => {
  const [me] = sit(['guanyu', 'sha'], ['caocao'])
  me.getCards()[0].suit = 'heart'
  let choice: GameEvent
  runUntilAsked(() => {
    choice = me.chooseToUse()
    choice.type = 'phase'
  })
  expect(listLabels()).toEqual(['结束回合', '武圣'])
  press('武圣')
  press('结束回合')
  expect([choice!.result!.bool, listLabels()]).toEqual([false, []])
})

test('the cancel button stays visible while a skill with `preservecancel` runs', () => {
  lib.skill.searching = {
    enable: 'phaseUse',
    direct: true,
    delay: false,
    preservecancel: true,
    content: [
      () => game.delay(),
      () => {
        _status.imchoosing = true
        game.pause()
      },
    ],
  }
  const [me] = sit(['caocao'], ['guanyu'])
  me.addSkill('searching')
  runUntilAsked(() => {
    me.chooseToUse().type = 'phase'
  })
  press('searching')
  expect(listLabels()).toEqual(['取消'])
  _status.imchoosing = false
  game.resume()
  play(() => game.delay())
  expect(listLabels()).toEqual([])
})

test('a player can choose a position in a row of cards', () => {
  const [me] = sit(['caocao', 'sha', 'shan'])
  let choice: GameEvent
  runUntilAsked(() => {
    choice = me.chooseControl()
    choice.sortcard = me.getCards()
  })
  const places = [...ui.dialog!.querySelectorAll<ControlEntry>('.pointerdiv')]
  expect(places.map(({ innerText }) => innerText)).toEqual(['第一张', '第二张', '第三张', '牌堆底'])

  ui.click.dialogcontrol.call(places[3])
  expect(choice!.result).toMatchObject({ control: '三', index: 3 })
})

test('the second target of 声东击西 can be a seat that is immune to tricks', () => {
  const [me, first, second] = sit(['caocao', 'shengdong'], ['guanyu'], ['jiaxu'])
  runUntilAsked(() => me.phaseUse())
  press(me.getCards()[0])
  expect(findSelectable(game.players)).toEqual([first])
  press(first)
  expect(findSelectable(game.players)).toEqual([first, second])
})

test.each([
  ['red', 0],
  ['black', 1],
])('a seat that must not use %s cards cannot turn them into others', (colour, count) => {
  const [me] = sit(['guanyu', 'tao'], ['lvbu'])
  const [card] = me.getCards()
  card.init(['heart', 3, 'shan'])
  me.storage.qianxi2 = colour
  me.addSkill('qianxi2')
  runUntilAsked(() => {
    me.chooseToUse().type = 'phase'
  })
  ui.click.skill('wusheng')
  expect(findSelectable([card])).toHaveLength(count)
})
