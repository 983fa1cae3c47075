/** Returns texts about characters: names without the prefix of their version, skills and biographies. */
import { define } from '../../base/define.ts'

/** Returns the tag with the location of a character's picture. */
export const findPictureTag = (id: string): string | undefined =>
  lib.character[id]?.[4]?.find((tag) => /^(ext|db|mode|character):/.test(tag))

const HTML_ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;' }
const GROUP_COLOUR_CLASSES: Record<string, string> = { shen: 'thunder', wei: 'water', shu: 'soil', wu: 'wood', qun: 'metal' }
const TEXT_COLOUR_CLASSES: Record<string, string> = { r: 'fire', p: 'legend', b: 'blue', g: 'green' }

/** Returns the prefix that marks a version of a character, such as 界 for a revised character. */
const findVersionPrefix = (id: string, name: string): string | undefined => {
  if (name.startsWith('sp')) return 'sp'
  if (name.startsWith('界sp')) return '界sp'
  if (name.startsWith('界') && lib.characterPack.refresh?.[id]) return '界'
  if (name.startsWith('旧') && lib.characterPack.old?.[id]) return '旧'
  return name.startsWith('新') && id.startsWith('re_') ? '新' : undefined
}

const queries = {
  /** Returns HTML that shows a text from top to bottom. Text between backticks stays on one line. */
  verticalStr(text: unknown, sp?: boolean): string {
    if (typeof text !== 'string') return ''
    const characters = [...text.toUpperCase()]
    let together = false
    return characters
      .map((character, i) => {
        if (character === '`') {
          together = !together
          return ''
        }
        const next = characters[i + 1]
        const pair = (sp && character === 'S' && next === 'P') || (/\d/.test(character) && /\d/.test(next))
        return (HTML_ENTITIES[character] ?? character) + (together || pair || next === undefined ? '' : '<br>')
      })
      .join('')
  },
  rawName(id: string): string {
    const name = lib.translate[id] ?? ''
    return name.slice(findVersionPrefix(id, name)?.length ?? 0)
  },
  rawName2(id: string): string {
    return (lib.translate[id] ?? '').replace(/^界?sp/, '')
  },
  /** Returns the HTML for the name label of a seat. */
  slimName(id: string): string {
    return get.verticalStr(get.rawName2(id), true)
  },
  /** Returns the CSS class for the colour of a group. */
  groupnature(group: string, raw?: string): string {
    const nature = GROUP_COLOUR_CLASSES[group] ?? ''
    return nature && raw !== 'raw' ? nature + 'mm' : nature
  },
  /** Returns HTML for a text. A prefix sets its colour: `#r`, `#p`, `#b` or `#g`. */
  colorspan(text: string): string {
    if (!text.startsWith('#')) return text
    const colour = TEXT_COLOUR_CLASSES[text[1]]
    return colour ? `<span class="${colour}text ${colour}auto">${text.slice(2)}</span>` : text.slice(2)
  },
  /** Returns HTML with a character's skills and their rules. With `learn`, skills that cannot be learnt are faint. */
  skillintro(id: string, learn?: boolean, learn2?: boolean): string {
    const { translate, skill: skills } = lib
    const characterSkills: string[] = get.character(id, 3) ?? []
    return characterSkills
      .filter((skill) => translate[skill] && translate[skill + '_info'] && skills[skill])
      .map((skill) => {
        const { unique, gainable } = skills[skill]
        const faint = learn && unique && (learn2 || !gainable) ? ' style="opacity:0.5"' : ''
        const name = `<div class="skill"${faint}>【${translate[skill].slice(0, 2)}】</div>`
        return `${name}<div${faint}>${translate[skill + '_info']}</div><div style="display:block;height:10px"></div>`
      })
      .join('')
  },
  intro(id: string): string {
    const [sex, group, hp, skills] = lib.character[id]
    const lines = ['性别：' + get.translation(sex), '势力：' + get.translation(group), '体力：' + hp, '技能：' + get.translation(skills)]
    return lines.join('<br>')
  },
  characterIntro(id: string): string {
    const tags: string[] = get.character(id, 4) ?? []
    const biography = lib.characterIntro[id] ?? tags.find((tag) => tag.startsWith('des:'))?.slice(4)
    if (biography !== undefined) return biography
    // Versions of a character use the biography of the original.
    const prefix = id.indexOf('_') + 1
    return prefix ? get.characterIntro(id.slice(prefix)) : '暂无武将介绍'
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
