/** The player's own draw piles: rows of a pack can be left out, cards added, and a pile selected for each mode. */
import { confirmOnSecondClick } from '../../view/screen/modals.ts'
import { type Entry, type Page, addEntry } from './frame.ts'
import { addFold, createConfig, pressSwitch } from './rows.ts'

type AddedRow = [suit: string, number: number, card: string]

type Piles = Config['customcardpile']

/** Names of piles: the edited pile, the unchanged pile of the packs, and a newly saved pile. */
const CURRENT = '当前牌堆'
const DEFAULT = '默认牌堆'
const NEW = '自定义牌堆'

const SUITS = [
  ['heart', '红桃'],
  ['diamond', '方片'],
  ['club', '梅花'],
  ['spade', '黑桃'],
]
/** Attacks with an element. They are listed like cards of their own. */
const NATURED = [
  ['huosha', '火杀'],
  ['leisha', '雷杀'],
]

/** The entry and builder of the page, which is rebuilt after a change. */
let entry: Entry | undefined
let rebuild: (() => void) | undefined

const changePiles = (change: (piles: Piles) => void): Promise<boolean> => game.changeConfig<Piles>('customcardpile', {}, change)
const copyEditedPile = (): Piles[string] => structuredClone([lib.config.bannedpile, lib.config.addedpile])

/** Saves the edited pile, and selects it for the running mode. */
const storeChanges = (): void => {
  const pile = copyEditedPile()
  void changePiles((piles) => void (piles[CURRENT] = pile))
  game.saveConfig('cardpilename', CURRENT, true)
  if (entry) entry.fill = rebuild
}

const nameOf = (card: string): string => Object.fromEntries(NATURED)[card] ?? get.translation(card)
const labelOf = ([suit, number, card]: PileRow | AddedRow): string => `${nameOf(card)} ${get.translation(suit)}${number}`

/** The cards of all packs that are switched on. */
const listCards = (): string[][] =>
  lib.config.cards.flatMap((pack) =>
    (lib.cardPack[pack] ?? []).flatMap((card) => [[card, get.translation(card)], ...(card === 'sha' ? NATURED : [])]),
  )

const addOwnRow = (row: AddedRow, added: AddedRow[], above: Element): void => {
  const node = ui.create.div('.config')
  ui.create.div('.label', labelOf(row), node)
  const remove = (): void => {
    added.splice(
      added.findIndex((other) => String(other) === String(row)),
      1,
    )
    node.remove()
    storeChanges()
  }
  ui.create.div('.label.pointerdiv', '删除', node, confirmOnSecondClick(remove))
  above.after(node)
}

/** Fills the editor of a pack: a switch for each of its own rows, and the cards that the player adds. */
const fillEditor = (pack: string, box: HTMLDivElement): void => {
  const { bannedpile, addedpile } = lib.config
  const banned = (bannedpile[pack] ??= [])
  const added = (addedpile[pack] ??= []) as AddedRow[]
  box.classList.add('rows')
  const buttons = ui.create.div('.form', box)
  const form = ui.create.div('.form.nodisplay', box)

  const toggle = (place: number, on: boolean): void => {
    if (on) banned.remove(place)
    else banned.add(place)
    storeChanges()
  }
  const rows = lib.cardPile[pack].map((row, place) =>
    createConfig({ name: labelOf(row), init: !banned.includes(place), onclick: (on: boolean) => toggle(place, on) }, box),
  )
  const switchAll = (on: boolean) => (): void => {
    for (const row of rows) if (row.classList.contains('on') !== on) pressSwitch(row)
  }
  ui.create.node('button', '添加卡牌', buttons, () => form.classList.toggle('nodisplay'))
  ui.create.node('button', '全部关闭', buttons, switchAll(false))
  ui.create.node('button', '全部开启', buttons, switchAll(true))

  const card = ui.create.selectlist(listCards(), undefined, form)
  const suit = ui.create.selectlist(SUITS, undefined, form)
  const number = ui.create.selectlist(
    Array.from({ length: 13 }, (_, i) => i + 1),
    undefined,
    form,
  )
  ui.create.node('button', '确定', form, () => {
    const row: AddedRow = [suit.value, Number(number.value), card.value]
    added.push(row)
    addOwnRow(row, added, form)
    storeChanges()
  })
  for (const row of added) addOwnRow(row, added, form)
}

export const addPileEditor = (pack: string, pane: Element): void => void addFold('编辑牌堆', pane, (box) => fillEditor(pack, box))

const usePile = (mode: string | true, name?: string): void => game.saveConfig('cardpilename', name, mode)

/** Saves the edited pile under a free name, and selects it for all modes that were using it. */
const savePile = async (wanted: string): Promise<void> => {
  const { mode_config } = lib.config
  const pile = copyEditedPile()
  let name = wanted
  const stored = await changePiles((piles) => {
    piles[(name = get.uniqueName(wanted, piles, [CURRENT, DEFAULT]))] = pile
    delete piles[CURRENT]
  })
  if (!stored) return
  for (const mode of Object.keys(lib.mode))
    if (mode_config[mode] && (mode_config[mode].cardpilename ?? CURRENT) === CURRENT) usePile(mode, name)
}

const deletePile = async (name: string): Promise<void> => {
  const { mode_config } = lib.config
  if (!(await changePiles((piles) => void delete piles[name]))) return
  for (const [mode, { cardpilename }] of Object.entries(mode_config)) if (mode !== 'global' && cardpilename === name) usePile(mode)
}

const buildPage = (pane: HTMLDivElement): void => {
  const { customcardpile } = lib.config
  const names = Object.keys(customcardpile).sort((a, b) => Number(b === CURRENT) - Number(a === CURRENT))
  pane.replaceChildren()
  const again = (): void => buildPage(pane)

  const choice = ui.create.div('.config', pane)
  ui.create.div('.label', '选择牌堆', choice)
  const used = get.config('cardpilename') ?? (names.includes(CURRENT) ? CURRENT : DEFAULT)
  const list = ui.create.selectlist([DEFAULT, ...names], used, choice, () => {
    usePile(true, list.value)
    restart.show()
  })
  for (const name of names) {
    const row = ui.create.div('.config', pane)
    ui.create.div('.label', row).textContent = name
    ui.create.div(
      '.label.pointerdiv',
      '删除',
      row,
      confirmOnSecondClick(() => void deletePile(name).then(again)),
    )
  }
  const restart = createConfig({ name: '重新启动', clear: true, onclick: () => game.reload() }, pane)
  restart.hide()

  const form = ui.create.div('.form', addFold('保存当前牌堆', pane))
  form.textContent = '名称：'
  const input: HTMLInputElement = ui.create.node('input', form)
  input.value = NEW
  ui.create.node('button', '确定', form, () => void savePile(input.value.trim() || NEW).then(again))
}

export const addPilePage = (page: Page): void => {
  entry = addEntry(page, '牌堆')
  const { link: pane } = entry
  entry.fill = rebuild = () => buildPage(pane)
}
