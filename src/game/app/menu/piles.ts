/** The editor of draw piles. Players can remove or add cards, and select a pile for each mode. */
import { confirmOnSecondClick } from '../../view/screen/modals.ts'
import { type MenuEntry, type MenuPage, addEntry } from './frame.ts'
import { addFold, createConfig, pressSwitch } from './rows.ts'

type AddedRow = [suit: string, number: number, card: string]

type Piles = Config['customcardpile']

const EDITED_PILE_NAME = '当前牌堆'
const DEFAULT_PILE_NAME = '默认牌堆'
const NEW_PILE_NAME = '自定义牌堆'

const SUIT_CHOICES = [
  ['heart', '红桃'],
  ['diamond', '方片'],
  ['club', '梅花'],
  ['spade', '黑桃'],
]
/** The elemental kinds of 杀, which the editor lists as separate cards. */
const ELEMENTAL_ATTACKS = [
  ['huosha', '火杀'],
  ['leisha', '雷杀'],
]

let pileEntry: MenuEntry | undefined
let rebuildPilePage: (() => void) | undefined

const changePiles = (change: (piles: Piles) => void): Promise<boolean> => game.changeConfig<Piles>('customcardpile', {}, change)
const copyEditedPile = (): Piles[string] => structuredClone([lib.config.bannedpile, lib.config.addedpile])

/** Saves the edited draw pile, and selects it for the running mode. */
const storeEditedPile = (): void => {
  const pile = copyEditedPile()
  void changePiles((piles) => void (piles[EDITED_PILE_NAME] = pile))
  game.saveConfig('cardpilename', EDITED_PILE_NAME, true)
  if (pileEntry) pileEntry.fill = rebuildPilePage
}

const getCardName = (card: string): string => Object.fromEntries(ELEMENTAL_ATTACKS)[card] ?? get.translation(card)
const formatPileRow = ([suit, number, card]: PileRow | AddedRow): string => `${getCardName(card)} ${get.translation(suit)}${number}`

/** Returns the ids and names of all cards in packs that are switched on. */
const listCards = (): string[][] =>
  lib.config.cards.flatMap((pack) =>
    (lib.cardPack[pack] ?? []).flatMap((card) => [[card, get.translation(card)], ...(card === 'sha' ? ELEMENTAL_ATTACKS : [])]),
  )

const showAddedRow = (row: AddedRow, added: AddedRow[], above: Element): void => {
  const node = ui.create.div('.config')
  ui.create.div('.label', formatPileRow(row), node)
  const removeAddedRow = (): void => {
    added.splice(
      added.findIndex((other) => String(other) === String(row)),
      1,
    )
    node.remove()
    storeEditedPile()
  }
  ui.create.div('.label.pointerdiv', '删除', node, confirmOnSecondClick(removeAddedRow))
  above.after(node)
}

/** Builds the pile editor of a pack: a switch for each card, and a form to add cards. */
const buildPileEditor = (pack: string, box: HTMLDivElement): void => {
  const { bannedpile, addedpile } = lib.config
  const banned = (bannedpile[pack] ??= [])
  const added = (addedpile[pack] ??= []) as AddedRow[]
  box.classList.add('rows')
  const buttons = ui.create.div('.form', box)
  const form = ui.create.div('.form.nodisplay', box)

  const switchPileRow = (place: number, on: boolean): void => {
    if (on) banned.remove(place)
    else banned.add(place)
    storeEditedPile()
  }
  const rows = lib.cardPile[pack].map((row, place) =>
    createConfig({ name: formatPileRow(row), init: !banned.includes(place), onclick: (on: boolean) => switchPileRow(place, on) }, box),
  )
  const switchAll = (on: boolean) => (): void => {
    for (const row of rows) if (row.classList.contains('on') !== on) pressSwitch(row)
  }
  ui.create.node('button', '添加卡牌', buttons, () => form.classList.toggle('nodisplay'))
  ui.create.node('button', '全部关闭', buttons, switchAll(false))
  ui.create.node('button', '全部开启', buttons, switchAll(true))

  const card = ui.create.selectlist(listCards(), undefined, form)
  const suit = ui.create.selectlist(SUIT_CHOICES, undefined, form)
  const number = ui.create.selectlist(
    Array.from({ length: 13 }, (_, i) => i + 1),
    undefined,
    form,
  )
  ui.create.node('button', '确定', form, () => {
    const row: AddedRow = [suit.value, Number(number.value), card.value]
    added.push(row)
    showAddedRow(row, added, form)
    storeEditedPile()
  })
  for (const row of added) showAddedRow(row, added, form)
}

export const addPileEditor = (pack: string, pane: Element): void => void addFold('编辑牌堆', pane, (box) => buildPileEditor(pack, box))

const selectPile = (mode: string | true, name?: string): void => game.saveConfig('cardpilename', name, mode)

/** Saves the edited pile under an unused name. Modes that used the edited pile switch to the saved one. */
const savePile = async (wanted: string): Promise<void> => {
  const { mode_config } = lib.config
  const pile = copyEditedPile()
  let name = wanted
  const stored = await changePiles((piles) => {
    piles[(name = get.uniqueName(wanted, piles, [EDITED_PILE_NAME, DEFAULT_PILE_NAME]))] = pile
    delete piles[EDITED_PILE_NAME]
  })
  if (!stored) return
  for (const mode of Object.keys(lib.mode))
    if (mode_config[mode] && (mode_config[mode].cardpilename ?? EDITED_PILE_NAME) === EDITED_PILE_NAME) selectPile(mode, name)
}

const deletePile = async (name: string): Promise<void> => {
  const { mode_config } = lib.config
  if (!(await changePiles((piles) => void delete piles[name]))) return
  for (const [mode, { cardpilename }] of Object.entries(mode_config)) if (mode !== 'global' && cardpilename === name) selectPile(mode)
}

const buildPilePage = (pane: HTMLDivElement): void => {
  const { customcardpile } = lib.config
  const names = Object.keys(customcardpile).sort((a, b) => Number(b === EDITED_PILE_NAME) - Number(a === EDITED_PILE_NAME))
  pane.replaceChildren()
  const refreshPilePage = (): void => buildPilePage(pane)

  const choice = ui.create.div('.config', pane)
  ui.create.div('.label', '选择牌堆', choice)
  const used = get.config('cardpilename') ?? (names.includes(EDITED_PILE_NAME) ? EDITED_PILE_NAME : DEFAULT_PILE_NAME)
  const list = ui.create.selectlist([DEFAULT_PILE_NAME, ...names], used, choice, () => {
    selectPile(true, list.value)
    restart.show()
  })
  for (const name of names) {
    const row = ui.create.div('.config', pane)
    ui.create.div('.label', row).textContent = name
    ui.create.div(
      '.label.pointerdiv',
      '删除',
      row,
      confirmOnSecondClick(() => void deletePile(name).then(refreshPilePage)),
    )
  }
  const restart = createConfig({ name: '重新启动', clear: true, onclick: () => game.reload() }, pane)
  restart.hide()

  const form = ui.create.div('.form', addFold('保存当前牌堆', pane))
  form.textContent = '名称：'
  const input: HTMLInputElement = ui.create.node('input', form)
  input.value = NEW_PILE_NAME
  ui.create.node('button', '确定', form, () => void savePile(input.value.trim() || NEW_PILE_NAME).then(refreshPilePage))
}

export const addPilePage = (page: MenuPage): void => {
  pileEntry = addEntry(page, '牌堆')
  const { link: pane } = pileEntry
  pileEntry.fill = rebuildPilePage = () => buildPilePage(pane)
}
