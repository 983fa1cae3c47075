import { expect, test } from 'vitest'
import { ask, labels, press, selectable, sit } from '../../../page.ts'

test('a person uses a card on a seat in two presses', () => {
  const [me, other] = sit(['caocao', 'sha', 'shan'], ['guanyu'])
  ask(() => me.chooseToUse())
  const [sha] = me.getCards()
  expect(selectable(me.getCards())).toEqual([sha])

  press(sha)
  expect(selectable(game.players)).toEqual([other])
  press(other)

  expect([me.countCards('h'), other.hp]).toEqual([1, 3])
})

test.each([
  ['the end of the turn', () => press('结束回合')],
  ['an answer without a press', () => ui.click.ok()],
  ['the computer, when the seat is handed over', () => ui.click.auto('forced')],
])('all that a question has put on the bar goes with its answer: %s', (_name, answer) => {
  const [me, other] = sit(['caocao', 'sha'], ['guanyu'])
  lib.config.auto_confirm = false
  ask(() => {
    me.chooseToUse().type = 'phase'
  })
  press(me.getCards()[0])
  press(other)
  expect(labels()).toEqual(['结束回合', '确定'])
  answer()
  expect(labels()).toEqual([])
})

test('a skill is taken up and given back, and makes its card', () => {
  const [me, other] = sit(['guanyu', 'tao'], ['guanyu'])
  const [tao] = me.getCards()
  tao.suit = 'heart'
  ask(() => me.chooseToUse())
  expect(labels()).toEqual(['武圣', '取消'])

  press('武圣')
  expect([selectable(me.getCards()), ui.dialog!.innerText]).toEqual([[tao], expect.stringContaining('武圣')])
  press('取消')
  expect([selectable(me.getCards()), labels()]).toEqual([[], ['武圣', '取消']])
  press('武圣')
  press(tao)
  press(other)

  expect([me.countCards('h'), other.hp]).toEqual([0, 3])
})

test.each([
  ['tuxi', ''],
  ['ganglie', '夏侯惇的【刚烈】：'],
])('a question that only names a skill tells what it does, and whose it is: %s', (skill, whose) => {
  const [me] = sit(['zhangliao'], ['xiahoudun', 'sha'])
  ask(() => me.chooseTarget(get.prompt(skill)))
  expect(ui.dialog!.innerText).toContain(whose + lib.translate[skill + '_info'])
})

test('in a dialog that everybody sees, the question stands while the person is asked', () => {
  const [me] = sit(['caocao', 'sha', 'shan'])
  const dialog = get.idDialog(game.openCardDialog('五谷丰登', me.getCards()))!
  ask(() => me.chooseButton(true).set('dialog', dialog.videoId).set('closeDialog', false).set('prompt', '选择一张牌获得'))
  const caption = (): string => dialog.querySelector('.caption')!.textContent
  expect(caption()).toBe('选择一张牌获得')
  press(dialog.buttons[0])
  expect(caption()).toBe('五谷丰登')
})

test('a dialog of cards opens without any when the pile has run out', () => {
  sit(['caocao'], ['guanyu'])
  expect(get.idDialog(game.openCardDialog('五谷丰登', []))!.buttons).toEqual([])
})

test('a selected card asks for its targets by what they are for', () => {
  const [me, armed, other] = sit(['caocao', 'jiedao'], ['guanyu'], ['lvbu'])
  armed.directequip([ui.create.card().init(['spade', 1, 'qinglong'])])
  ask(() => {
    me.chooseToUse().type = 'phase'
  })
  const question = (): string => ui.dialog!.innerText
  const asked = [question()]
  for (const item of [me.getCards()[0], armed, other]) {
    press(item)
    asked.push(question())
  }
  expect(asked).toEqual(['请选择要使用的牌', '请选择两个目标：被借刀', '请选择两个目标：出杀目标', '请选择两个目标'])
})

test.each([
  ['the user', 0, 0],
  ['somebody else', 1, 1],
])('借刀杀人 can be selected when a weapon is worn by %s', (_name, wearer, count) => {
  const seats = sit(['caocao', 'jiedao'], ['guanyu'], ['lvbu'])
  seats[wearer].directequip([ui.create.card().init(['spade', 1, 'qinglong'])])
  ask(() => seats[0].chooseToUse())
  expect(selectable(seats[0].getCards())).toHaveLength(count)
})

test('a skill that offers something without a question shows its rules', () => {
  const [me] = sit(['dongzhuo'], ['caocao'])
  ask(() => me.useSkill('benghuai'))
  expect([ui.dialog!.innerText, labels()]).toEqual([expect.stringContaining(lib.translate.benghuai_info), ['体力', '体力上限']])
  press('体力上限')
  expect([me.maxHp, ui.dialog]).toEqual([7, undefined])
})

test('skills to choose from bear their names, a companion that of its skill; the buttons of one come with its rules', () => {
  const [me] = sit(['xunyou', 'sha'], ['caocao'])
  ask(() => {
    me.chooseControl(['mouduan2', 'ganglie'])
    me.chooseToUse().type = 'phase'
  })
  expect(labels()).toEqual(['谋断', '刚烈'])
  press('刚烈')
  press('奇策')
  expect(ui.dialog!.innerText).toContain(lib.translate.qice_info)
})

test('several cards are counted while they are chosen; one that may not be discarded stays', () => {
  const [me] = sit(['caocao', 'sha', 'shan', 'tao', 'sha'])
  lib.skill.probe_keep = { mod: { cardDiscardable: (card) => (card.name === 'tao' ? false : undefined) } }
  me.addSkill('probe_keep')
  const [sha, shan, tao, other] = me.getCards()
  ask(() => me.chooseToDiscard([2, 3], true))
  expect([ui.dialog!.innerText, selectable(me.getCards()), labels()]).toEqual(['请弃置两至三张手牌\n0/3', [sha, shan, other], ['提示']])

  press(sha)
  press(shan)
  expect([ui.dialog!.innerText, labels()]).toEqual(['请弃置两至三张手牌\n2/3', ['提示', '确定']])
  press('确定')

  expect([me.getCards(), tao.classList.contains('uncheck')]).toEqual([[tao, other], false])
})

test('the end of a turn gives up a skill that is taken up as well', () => {
  const [me] = sit(['guanyu', 'sha'], ['caocao'])
  me.getCards()[0].suit = 'heart'
  let choice: GameEvent
  ask(() => {
    choice = me.chooseToUse()
    choice.type = 'phase'
  })
  expect(labels()).toEqual(['结束回合', '武圣'])
  press('武圣')
  press('结束回合')
  expect([choice!.result!.bool, labels()]).toEqual([false, []])
})

test('a card finds its place between others', () => {
  const [me] = sit(['caocao', 'sha', 'shan'])
  let choice: GameEvent
  ask(() => {
    choice = me.chooseControl()
    choice.sortcard = me.getCards()
  })
  const places = [...ui.dialog!.querySelectorAll<ControlEntry>('.pointerdiv')]
  expect(places.map(({ innerText }) => innerText)).toEqual(['第一张', '第二张', '第三张', '牌堆底'])

  ui.click.dialogcontrol.call(places[3])
  expect(choice!.result).toMatchObject({ control: '三', index: 3 })
})

test('a seat that no trick may aim at can stand second in one', () => {
  const [me, first, second] = sit(['caocao', 'shengdong'], ['guanyu'], ['jiaxu'])
  ask(() => me.phaseUse())
  press(me.getCards()[0])
  expect(selectable(game.players)).toEqual([first])
  press(first)
  expect(selectable(game.players)).toEqual([first, second])
})
