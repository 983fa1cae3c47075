/** The panel where the player sets the role, characters and cards of a new seat. */
import { addCheckBox, addSelect, addRow, addTextField } from '../fields.ts'
import { createTextElement } from '../launcher.ts'
import { CardPicker } from './areas.ts'
import { MAX_SEATS } from '../scene/record.ts'
import { getPlaceName } from './previews.ts'

const ROLES = { zhu: '主公', zhong: '忠臣', nei: '内奸', fan: '反贼' }

const parseWholeNumber = ({ value }: HTMLInputElement): number | null => Number.parseInt(value) || null

export const buildSeatPanel = (panel: HTMLElement) => {
  const characters = Object.keys(lib.character)
    .sort(lib.sort.capt)
    .map((id): [string, string] => [id, get.translation(id)])
  const places = Array.from({ length: MAX_SEATS + 1 }, (_, place): [string, string] => [`${place}`, getPlaceName(place)])

  createTextElement('.caption', '角色信息', panel)
  const identityRow = addRow(panel)
  const identity = addSelect(identityRow, ROLES)
  const position = addSelect(identityRow, places)
  const name = addSelect(identityRow, [['random', '自选主将'], ...characters])
  const name2 = addSelect(identityRow, [['none', '无副将'], ['random', '自选副将'], ...characters])
  const stateRow = addRow(panel)
  const [hp, maxHp] = ['体力：', '体力上限：'].map((label) => Object.assign(addTextField(stateRow, label), { inputMode: 'numeric' }))
  const [linked, turnedover, playercontrol] = ['横置 ', '翻面 ', '玩家 '].map((label) => addCheckBox(stateRow, label))

  createTextElement('.caption', '添加卡牌', panel)
  const picker = new CardPicker(panel)
  const handcards = picker.addArea('手牌区')
  const equips = picker.addArea('装备区', { type: 'equip', getSlot: (card) => lib.card[card].subtype })
  const judges = picker.addArea('判定区', { type: 'delay', getSlot: (card) => card })

  identity.value = 'fan'
  position.value = '1'

  return {
    read: (): SeatEntry => ({
      name: name.value,
      name2: name2.value,
      identity: identity.value,
      position: Number(position.value),
      hp: parseWholeNumber(hp),
      maxHp: parseWholeNumber(maxHp),
      linked: linked.checked,
      turnedover: turnedover.checked,
      playercontrol: playercontrol.checked,
      handcards: handcards.entries,
      equips: equips.entries,
      judges: judges.entries,
    }),
    reset(): void {
      identity.value = 'fan'
      for (const node of [position, name, name2]) node.selectedIndex = 0
      for (const field of [hp, maxHp]) field.value = ''
      for (const box of [linked, turnedover, playercontrol]) box.checked = false
      for (const area of [handcards, equips, judges]) area.entries = []
      picker.reset()
    },
  }
}
