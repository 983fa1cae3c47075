/** Returns the texts that explain marks. */
import { define } from '../../base/define.ts'

const describeCount = (value: any, before: string, after: string): string | false => (value > 0 ? before + value + after : false)

/** Adds items to the dialog. Without a dialog, returns the names of the items. */
const describeItems = (items: any[], dialogContent: any, dialog: Dialog | undefined): string | false => {
  if (!dialog) return get.translation(items)
  dialog.addAuto(dialogContent)
  return false
}

type DescribeValue = (value: any, dialog: Dialog | undefined, skill: string) => string | false
const textFunctions: Record<string, DescribeValue> = {
  mark: (value) => describeCount(value, '共有', '个标记'),
  turn: (value) => describeCount(value, '剩余', '个回合'),
  time: (value) => describeCount(value, '剩余', '次'),
  limited: (value) => (value ? '已发动' : '未发动'),
  info: (_value, _dialog, skill) => get.skillInfoTranslation(skill),
  cardCount: (value) => (Array.isArray(value) ? `共有${get.cnNumber(value.length)}张牌` : false),
  cards: (value, dialog) => {
    const cards = get.itemtype(value) === 'card' ? [value] : value
    if (Array.isArray(cards) && !cards.length) return '没有卡牌'
    return get.itemtype(cards) === 'cards' && describeItems(cards, cards, dialog)
  },
  players: (value, dialog) => {
    const seats = get.itemtype(value) === 'player' ? [value] : value
    return get.itemtype(seats) === 'players' && describeItems(seats, seats, dialog)
  },
  characters: (value, dialog) => {
    const ids = typeof value === 'string' ? [value] : value
    return Array.isArray(ids) && ids.length > 0 && describeItems(ids, [ids, 'character'], dialog)
  },
}
for (const kind of ['card', 'player', 'character']) textFunctions[kind] = textFunctions[kind + 's']

const queries = {
  /** Returns the text for a stored value. In `content`, `#` stands for the value, `&` for its Chinese numeral and `$` for its name. */
  storageintro(content: any, value: any, player: Player, dialog: Dialog | undefined, skill: string): string | false {
    if (typeof content === 'function') return content(value, player, skill)
    if (typeof content !== 'string') return false
    if (Object.hasOwn(textFunctions, content)) return textFunctions[content](value, dialog, skill)
    return content
      .replaceAll('#', () => String(value))
      .replaceAll('&', () => String(get.cnNumber(value)))
      .replaceAll('$', () => get.translation(value))
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
