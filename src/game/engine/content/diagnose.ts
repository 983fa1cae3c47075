/** Why a skill or card of an extension does not do what its author means: the first reason that is found, in words for them. */
import { scripts } from '../../base/functions.ts'
import { isMisstepped } from '../events/steps.ts'
import { isPlain, ownerOf } from './guard.ts'

const ROLES = ['player', 'source', 'target', 'global']
const USES = ['phaseUse', 'chooseToUse', 'chooseToRespond']
const SLOTS = /^equip[1-5]$/
const STAGE = /^(.+?)(Before|Begin|End|After|Omitted|Cancelled|Skipped)$/
/** What is fired by a name of its own. */
const MOMENTS = ['changeHp', 'compare', 'dying', 'enterGame', 'gameStart', 'judge', 'respond', 'roundStart', 'shaHit', 'shaMiss', 'useCard']

const isEvent = (name: string): boolean => [lib.element.content, lib.element.player, lib.skill, lib.card].some((table) => name in table)

const MADE = /\b(?:createEvent|insertEvent|trigger)\(\s*(['"`])(.+?)\1/g

let made: Set<string> | undefined
/** Whether an extension fires it: they may have events of their own. */
const isMade = (name: string): boolean => {
  made ??= new Set(Array.from(scripts.values()).flatMap((text) => Array.from(text.matchAll(MADE), ([, , event]) => event)))
  return made.has(name)
}

const isHeard = (name: string): boolean =>
  Object.keys(lib.skill).some(
    (id) =>
      !ownerOf(id) &&
      Object.values(lib.skill[id].trigger ?? {})
        .flat()
        .includes(name),
  )

const isFired = (name: string): boolean => {
  const event = STAGE.exec(name)?.[1]
  return MOMENTS.includes(name) || (event && (isEvent(event) || isMade(event))) || isMade(name) || isHeard(name)
}

/** The code of all functions in a definition. */
const codeOf = (value: unknown): string => {
  if (typeof value === 'function') return value.toString()
  if (Array.isArray(value)) return value.map(codeOf).join('\n')
  return isPlain(value) ? codeOf(Object.values(value)) : ''
}

/** A question whose answer is looked for where it was asked. */
const ANSWERED = /\bif\s*\(\s*!?[\w$.]+\.(choose\w+)\(|\b(\w+)\s*=\s*[\w$.]+\.(choose\w+)\([^]*?\b\2\.bool\b/
const GIVEN_SKILL = /\.add(?:Temp)?Skill\(\s*(['"])([\w\u4e00-\u9fff]+)\1\s*[,)]/g

const isDefined = (id: string): boolean =>
  id in lib.skill ||
  Object.keys(lib.skill).some((parent) => id.startsWith(parent + '_') && lib.skill[parent].subSkill?.[id.slice(parent.length + 1)])

const faultOfCode = (code: string): string | undefined => {
  const [, tested, , kept] = ANSWERED.exec(code) ?? []
  if (tested ?? kept) return `${tested ?? kept}的回答在下一步的result中（'step 0'、'step 1'…）`
  const given = Array.from(code.matchAll(GIVEN_SKILL), ([, , id]) => id).find((id) => !isDefined(id))
  return given && `技能“${given}”不存在`
}

const faultOfTrigger = (trigger: object): string | undefined => {
  const role = Object.keys(trigger).find((key) => !ROLES.includes(key))
  if (role) return `trigger中的“${role}”应是${ROLES.join('、')}之一`
  const moment = Object.values(trigger)
    .flat()
    .find((name) => !isFired(name))
  return moment && `时机“${moment}”不存在，技能不会发动`
}

export const faultOfSkill = (info: Skill): string | undefined => {
  const { trigger, enable, content, viewAs, chooseButton, inherit, limited } = info
  if (typeof content === 'function' && isMisstepped(content)) return "'step 0'、'step 1'…要从0开始依次编号，单独成行，写在content的最外层"
  const use = [enable].flat().find((name) => typeof name === 'string' && !USES.includes(name) && !isEvent(name))
  if (use) return `enable中的“${use as string}”应是${USES.join('、')}之一`
  if ((trigger || enable) && !content && !viewAs && !chooseButton && !inherit) return '技能没有content，发动后什么也不会发生'
  const code = codeOf(info)
  if (limited && !/awakenSkill|storage/.test(code)) return "限定技要在content中写player.awakenSkill('技能id')，否则可以反复发动"
  return faultOfCode(code) ?? (trigger && faultOfTrigger(trigger))
}

export const faultOfCard = (id: string): string | undefined => {
  const { type, subtype = '', enable, autoViewAs, skills = [], ...kind } = lib.card[id]
  const body = type === 'delay' ? 'effect' : 'content'
  if (!type) return "卡牌没有type，如type:'trick'"
  if (!lib.translate[type]) return `类别“${type}”不存在，常用的是basic、trick、delay、equip`
  if (type === 'equip' && !SLOTS.test(subtype))
    return '装备的subtype应是equip1（武器）、equip2（防具）、equip3（防御马）、equip4（进攻马）、equip5（宝物）之一'
  if (enable && type !== 'equip' && !autoViewAs && !kind[body]) return `卡牌没有${body}，使用后什么也不会发生`
  const missing = skills.find((skill) => !lib.skill[skill])
  return missing && `技能“${missing}”不存在`
}
