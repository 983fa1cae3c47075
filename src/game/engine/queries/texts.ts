/** What is shown in words: names of things, numbers, and the questions of choices. */
import { define } from '../../base/define.ts'

const DIGITS = ['〇', '一', '二', '三', '四', '五', '六', '七', '八', '九', '十']

/** The marks that a card carries, as one text. */
const tagsOf = ({ cardid }: Card): string => {
  let text = ''
  if (cardid) for (const tag in _status.cardtag) if (_status.cardtag[tag].includes(cardid)) text += lib.translate[tag + '_tag'] ?? ''
  return text
}

const named = (item: any, mode?: string): string => {
  let text = get.translation((mode === 'viewAs' && item.viewAs) || item.name)
  if (text === '杀' && (item.nature === 'fire' || item.nature === 'thunder')) text = lib.translate[item.nature] + text
  if (get.itemtype(item) !== 'card') return text
  const tags = tagsOf(item)
  if (tags) text += '·' + tags
  if (!item.suit || !item.number) return text
  if (mode === 'viewAs' && item.viewAs && item.viewAs !== item.name) return `${text}（${get.translation(item)}）`
  return `${text}【${get.translation(item.suit)}${item.number}】`
}

/** A skill, and those that it may belong to by its id. */
export const kinOf = (id: string): string[] => {
  const end = id.lastIndexOf('_')
  return [id, id.slice(0, -1), end > 0 ? id.slice(0, end) : id, id.slice(0, -2)]
}

/** A skill's rules text; that of the skill it belongs to when it has none. */
const rulesOf = (id: string): string | undefined => {
  const { translate, skill } = lib
  const rules = kinOf(id)
    .map((each) => translate[each + '_info'])
    .find(Boolean)
  const prompt = skill[id]?.prompt
  // A prompt that is a function speaks to who is asked.
  return rules || (typeof prompt === 'string' ? prompt : undefined)
}

const queries = {
  /** The text shown for an id, a card, a seat or a list. `mode`: "viewAs" as what a judgement card counts, "skill" short, "info" the rules. */
  translation(item: any, mode?: string): string {
    if (Array.isArray(item)) return item.map((each) => get.translation(each, mode)).join('、')
    if (item && typeof item === 'object' && item.name) return named(item, mode)
    const { translate } = lib
    if (mode === 'skill') return translate[item + '_ab'] || translate[item]?.slice(0, 2) || item
    const rules = mode === 'info' && typeof item === 'string' ? rulesOf(item) : undefined
    return rules || translate[item] || (typeof item === 'object' ? '' : String(item ?? ''))
  },
  /** A companion without a name has that of its skill. The newer version is marked for a seat that has both. */
  skillTranslation(skill: string, player: Player): string {
    const text = get.translation(kinOf(skill).find((id) => lib.translate[id]) ?? skill)
    for (const [prefix, mark] of [
      ['re', '界'],
      ['xin', '新'],
    ]) {
      const older = skill.slice(prefix.length)
      if (skill.startsWith(prefix) && older && get.translation(older) === text && player.hasSkill(older)) return mark + text
    }
    return text
  },
  /** Its rules, as they stand now for a seat that has it. */
  skillInfoTranslation(skill: string, player?: Player): string {
    return (player && lib.skill[skill]?.changedInfo?.(player)) ?? lib.translate[skill + '_info'] ?? ''
  },
  /** Chinese numerals up to 99; two things are 两, the number two is 二. */
  cnNumber(number: any, two?: boolean): any {
    if (number === Infinity) return '∞'
    if (Number.isNaN(Number(number ?? NaN))) return ''
    if (typeof number !== 'number' || number < 0 || number > 99) return number
    if (number === 2 && !two) return '两'
    if (number <= 10) return DIGITS[number]
    const tens = Math.floor(number / 10)
    return `${tens > 1 ? DIGITS[tens] : ''}十${number % 10 ? DIGITS[number % 10] : ''}`
  },
  /** How many may be selected: with no limit, as many as there are. */
  numStr(number: number, method?: 'card' | 'target'): string {
    if (number !== Infinity) return String(number)
    if (method === 'card') return String(get.selectableCards().length + ui.selected.cards.length)
    return method === 'target' ? String(get.selectableTargets().length + ui.selected.targets.length) : '∞'
  },
  /** The question whether a skill is to fire. */
  prompt(skill: string, target?: any, player: Player = _status.event.player): string {
    const name = get.skillTranslation(skill, player)
    if (!target) return `是否发动【${name}】？`
    return `是否对${get.translation(target)}${target === player ? '（你）' : ''}发动【${name}】？`
  },
  /** The same with the rules text for a second line. */
  prompt2(skill: string, target?: any, player: Player = _status.event.player): string {
    const question = get.prompt(skill, target, player)
    const rules = get.skillInfoTranslation(skill, player)
    return rules ? `###${question}###${rules}` : question
  },
  /** Gives a choice a line of prompt: the second one when it has a first. */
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
    /** By tag, the ids of the cards that carry it. */
    cardtag?: Record<string, string[]>
  }
}
