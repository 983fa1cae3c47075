/** Texts that are shown to players: names, numbers, and the questions of choices. */
import { define } from '../../base/define.ts'

const CHINESE_DIGITS = ['〇', '一', '二', '三', '四', '五', '六', '七', '八', '九', '十']

const getTagText = ({ cardid }: Card): string => {
  let text = ''
  if (cardid) for (const tag in _status.cardtag) if (_status.cardtag[tag].includes(cardid)) text += lib.translate[tag + '_tag'] ?? ''
  return text
}

const describeCardOrSeat = (item: any, mode?: string): string => {
  let text = get.translation((mode === 'viewAs' && item.viewAs) || item.name)
  if (text === '杀' && (item.nature === 'fire' || item.nature === 'thunder')) text = lib.translate[item.nature] + text
  if (get.itemtype(item) !== 'card') return text
  const tags = getTagText(item)
  if (tags) text += '·' + tags
  if (!item.suit || !item.number) return text
  if (mode === 'viewAs' && item.viewAs && item.viewAs !== item.name) return `${text}（${get.translation(item)}）`
  return `${text}【${get.translation(item.suit)}${item.number}】`
}

/** Returns a skill's id and the ids of skills that it may belong to, such as `ganglie` for `ganglie2`. */
export const findRelatedSkills = (id: string): string[] => {
  const end = id.lastIndexOf('_')
  return [id, id.slice(0, -1), end > 0 ? id.slice(0, end) : id, id.slice(0, -2)]
}

/** Returns the rules of a skill, or of the skill that it is a part of. */
const findRules = (id: string): string | undefined => {
  const { translate, skill } = lib
  const rules = findRelatedSkills(id)
    .map((each) => translate[each + '_info'])
    .find(Boolean)
  const prompt = skill[id]?.prompt
  // If `prompt` is a function, it returns a question and not rules.
  return rules || (typeof prompt === 'string' ? prompt : undefined)
}

const queries = {
  /**
   * Returns the name of an id, a card, a seat, or an array of these. `mode` selects another text:
   * - `'skill'`: a short name
   * - `'info'`: the rules
   * - `'viewAs'`: the name of the trick that a card is used as
   */
  translation(item: any, mode?: string): string {
    if (Array.isArray(item)) return item.map((each) => get.translation(each, mode)).join('、')
    if (item && typeof item === 'object' && item.name) return describeCardOrSeat(item, mode)
    const { translate } = lib
    if (mode === 'skill') return translate[item + '_ab'] || translate[item]?.slice(0, 2) || item
    const rules = mode === 'info' && typeof item === 'string' ? findRules(item) : undefined
    return rules || translate[item] || (typeof item === 'object' ? '' : String(item ?? ''))
  },
  /** Returns the name of a skill. If the seat also has an older version of the skill, the name gets a prefix. */
  skillTranslation(skill: string, player: Player): string {
    const text = get.translation(findRelatedSkills(skill).find((id) => lib.translate[id]) ?? skill)
    for (const [prefix, mark] of [
      ['re', '界'],
      ['xin', '新'],
    ]) {
      const older = skill.slice(prefix.length)
      if (skill.startsWith(prefix) && older && get.translation(older) === text && player.hasSkill(older)) return mark + text
    }
    return text
  },
  /** Returns the rules of a skill. With `player`, includes changes during the game. */
  skillInfoTranslation(skill: string, player?: Player): string {
    return (player && lib.skill[skill]?.changedInfo?.(player)) ?? lib.translate[skill + '_info'] ?? ''
  },
  /** Returns the Chinese numeral of a number up to 99. 2 becomes 两, or 二 if `two` is true. */
  cnNumber(number: any, two?: boolean): any {
    if (number === Infinity) return '∞'
    if (Number.isNaN(Number(number ?? NaN))) return ''
    if (typeof number !== 'number' || number < 0 || number > 99) return number
    if (number === 2 && !two) return '两'
    if (number <= 10) return CHINESE_DIGITS[number]
    const tens = Math.floor(number / 10)
    return `${tens > 1 ? CHINESE_DIGITS[tens] : ''}十${number % 10 ? CHINESE_DIGITS[number % 10] : ''}`
  },
  /** Returns a number as text. With `method`, Infinity becomes the number of available cards or targets. */
  numStr(number: number, method?: 'card' | 'target'): string {
    if (number !== Infinity) return String(number)
    if (method === 'card') return String(get.selectableCards().length + ui.selected.cards.length)
    return method === 'target' ? String(get.selectableTargets().length + ui.selected.targets.length) : '∞'
  },
  /** Returns the question whether to use a skill. */
  prompt(skill: string, target?: any, player: Player = _status.event.player): string {
    const name = get.skillTranslation(skill, player)
    if (!target) return `是否发动【${name}】？`
    return `是否对${get.translation(target)}${target === player ? '（你）' : ''}发动【${name}】？`
  },
  /** Like `prompt()`, with the rules as second line. */
  prompt2(skill: string, target?: any, player: Player = _status.event.player): string {
    const question = get.prompt(skill, target, player)
    const rules = get.skillInfoTranslation(skill, player)
    return rules ? `###${question}###${rules}` : question
  },
  /** Sets the question of a choice. If there is one already, sets the second line instead. */
  evtprompt(event: GameEvent, text: string): void {
    if (event.prompt) event.set('prompt2', text)
    else if (text.startsWith('###')) {
      const [prompt, prompt2] = text.slice(3).split('###')
      if (prompt) event.set('prompt', prompt)
      if (prompt2) event.set('prompt2', prompt2)
    } else event.set('prompt', text)
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
  interface Status {
    /** The ids of the cards with each tag. */
    cardtag?: Record<string, string[]>
  }
}
