/**
 * Why a skill or card of an extension does not do what its author means: the first reason that is found, in words for them. A skill counts with
 * all that it inherits, and what may be right is not accused.
 */
import { functionText, extensionScriptPath, scripts, withoutComments } from '../../base/functions.ts'
import { isMisstepped, stepsOf } from '../events/steps.ts'
import { functionsIn, ownerOf } from './guard.ts'

/** In words for the author, and whether that is certain: then what breaks in the skill later is the same mistake. */
type Fault = [text: string, isCertain?: boolean]

const ROLES = ['player', 'source', 'target', 'global']
const USES = ['phaseUse', 'chooseToUse', 'chooseToRespond']
const BODIES = ['contentBefore', 'content', 'contentAfter', 'effect']
const SLOTS = /^equip[1-5]$/
const STAGE = /^(.+?)(Before|Begin|End|After|Omitted|Cancelled|Skipped)$/
/** What is fired by a name of its own. */
const MOMENTS = new Set(
  `boss_baonuwash changeHp compare damage discard dying enterGame fellow gameStart judge phaseDiscard phaseJudge removeSubPlayer respond
  roundStart shaDamage shaHit shaMiss shaUnhirt subPlayerDie triggerAfter triggerHidden useCard zhuUpdate`.split(/\s+/),
)
/** Events of some modes, which the others do not know. */
const ELSEWHERE = new Set(
  `addFellowAuto chooseToMove combat guozhanDraw mayChangeVice phaseLoop replaceChessPlayer replaceHandcards replacePlayer versusDraw
  viewCharacter`.split(/\s+/),
)

/** Where a script makes events and skills while it runs. */
const MAKES_EVENT = /\b(?:createEvent|insertEvent|trigger)\((?!\s*\))/g
const MAKES_SKILL = /\bgame\.addSkill\(|\blib\.skill(?:\.(?=[\w$]+\s*=[^=])|\[(?=[^\]]+\]\s*=[^=]))/g
const NAME = /^\s*(?:(['"`])([^'"`$]+)\1\s*[,)\]]|([\w$]+)\s*=)/

/** The names that follow; nothing for one that is worked out. */
const namesAfter = (script: string, making: RegExp): (string | undefined)[] =>
  Array.from(script.matchAll(making), ({ 0: found, index }) => {
    const [, , text, word] = NAME.exec(script.slice(index + found.length)) ?? []
    return text ?? word
  })

/** Whether an extension may make it: the names that it works out are its own. Where the script cannot be read, all is possible. */
const mayMake = (making: RegExp, id: string, extension: string): boolean => {
  const own = scripts.get(extensionScriptPath(extension))
  if (own === undefined || namesAfter(own, making).includes(undefined)) return true
  return Array.from(scripts.values()).some((script) => namesAfter(script, making).includes(id))
}

/** A skill with what it inherits. */
export const wholeSkill = (info: Skill): Skill => {
  const { [info.inherit!]: heritage } = lib.skill
  return heritage ? { ...wholeSkill(heritage), ...info } : info
}

const isDefined = (id: string): boolean =>
  id in lib.skill ||
  Object.keys(lib.skill).some((parent) => id.startsWith(parent + '_') && lib.skill[parent].subSkill?.[id.slice(parent.length + 1)])

const isEvent = (name: string): boolean =>
  ELSEWHERE.has(name) || [lib.element.content, lib.element.player, lib.card].some((table) => name in table) || isDefined(name)

const isHeard = (name: string): boolean =>
  Object.keys(lib.skill).some(
    (id) =>
      !ownerOf(id) &&
      Object.values(lib.skill[id].trigger ?? {})
        .flat()
        .includes(name),
  )

const isFired = (name: string, extension: string): boolean => {
  const [, event = name] = STAGE.exec(name) ?? []
  return (
    MOMENTS.has(name) ||
    (event !== name && isEvent(event)) ||
    isHeard(name) ||
    [name, event].some((id) => mayMake(MAKES_EVENT, id, extension))
  )
}

/** The functions of a definition as their author wrote them. */
const codeOf = (definition: object): string =>
  functionsIn(definition)
    .map((run) => withoutComments(functionText(run)))
    .join('\n')

/** A question whose answer is looked for in the step that asks. */
const ANSWERED = /\bif\s*\(\s*!?[\w$.]+\.(choose\w+)\(|\b(\w+)\s*=\s*[\w$.]+\.(choose\w+)\([^]*?\b\2\.bool\b/
/** In the first step nobody has answered before, unless steps come again, or something in the body has a `result` of its own. */
const EARLY = /\.(choose\w+|judge)\([^]*?(?<![\w$.])result\??\./
const OTHERWISE = /\b(?:goto|redo|insert|insertAfter|setContent)\(|\.step\b|(?<![\w$.])result\b(?!\s*(?:\??\.|:))/

const faultOfBody = (body: Content): string | undefined => {
  if (typeof body === 'function' && isMisstepped(body)) return "'step 0'、'step 1'…要从0开始依次编号，单独成行，写在content的最外层"
  const steps = stepsOf(body)
  const early = OTHERWISE.test(steps.join('\n')) ? null : EARLY.exec(steps[0])
  const verb = [early, ...steps.map((step) => ANSWERED.exec(step))].flatMap((found) => found?.[1] ?? found?.[3] ?? [])[0]
  return lib.element.content[verb] && `${verb}的回答在下一步的result中（'step 0'、'step 1'…）`
}

const faultOfBodies = (definition: Record<string, any>): string | undefined =>
  BODIES.map((key) => definition[key])
    .filter((body) => typeof body === 'function' || Array.isArray(body))
    .map(faultOfBody)
    .find(Boolean)

const faultOfTrigger = (trigger: object, extension: string): string | undefined => {
  const role = Object.keys(trigger).find((key) => !ROLES.includes(key))
  if (role) return `trigger中的“${role}”应是${ROLES.join('、')}之一`
  const moment = Object.values(trigger)
    .flat()
    .find((name) => !isFired(name, extension))
  return moment && `时机“${moment}”不存在，技能不会发动`
}

/** Whether code calls what the extension itself has added to the engine: that may do the rest. */
const callsHelper = (code: string, extension: string): boolean => {
  const script = scripts.get(extensionScriptPath(extension)) ?? ''
  return Array.from(code.matchAll(/\.(\w+)\(/g)).some(([, name]) => new RegExp(`\\.${name}\\s*=(?!=)`).test(script))
}

const GIVEN_SKILL = /(?<!\bgame)\.add(?:Temp)?Skill\(\s*(['"])([\w\u4e00-\u9fff]+)\1\s*[,)]/g

const guessedFault = (info: Skill, extension: string): string | undefined => {
  const code = codeOf(info)
  if (info.limited && !/awakenSkill|storage|(?:remove|disable)Skill/.test(code) && !callsHelper(code, extension))
    return "限定技要在content中写player.awakenSkill('技能id')，否则可以反复发动"
  const given = Array.from(code.matchAll(GIVEN_SKILL), ([, , id]) => id).find(
    (id) => !isDefined(id) && !mayMake(MAKES_SKILL, id, extension),
  )
  return given ? `技能“${given}”不存在` : info.trigger && faultOfTrigger(info.trigger, extension)
}

const DOES = ['content', 'contentBefore', 'contentAfter', 'onuse', 'viewAs', 'chooseButton'] as const

export const faultOfSkill = (written: Skill, extension: string): Fault | undefined => {
  const info = wholeSkill(written)
  const { trigger, subSkill = {} } = info
  const enable: unknown = info.enable
  const use = [enable ?? []].flat().find((name) => name === true || (typeof name === 'string' && !USES.includes(name) && !isEvent(name)))
  if (use) return [`enable中的“${use as string}”应是${USES.join('、')}之一`, true]
  if ((trigger || enable) && !DOES.some((key) => info[key]) && !/\.(?:content|viewAs)\s*=(?!=)/.test(codeOf(info)))
    return ['技能没有content，发动后什么也不会发生', true]
  const certain = faultOfBodies(info)
  if (certain) return [certain, true]
  const guessed = guessedFault(info, extension)
  if (guessed) return [guessed]
  return Object.values(subSkill)
    .map((sub) => faultOfSkill(sub, extension))
    .find(Boolean)
}

export const faultOfCard = (id: string): string | undefined => {
  const { type, subtype = '', enable, autoViewAs, skills = [], ...kind } = lib.card[id]
  const body = type === 'delay' ? 'effect' : 'content'
  // What has no name only tells computer seats what something is worth.
  if (!type) return lib.translate[id] && "卡牌没有type，如type:'trick'"
  if (!lib.translate[type]) return `类别“${type}”不存在，常用的是basic、trick、delay、equip`
  if (type === 'equip' && !SLOTS.test(subtype))
    return '装备的subtype应是equip1（武器）、equip2（防具）、equip3（防御马）、equip4（进攻马）、equip5（宝物）之一'
  if (enable && type !== 'equip' && !autoViewAs && ![body, 'contentBefore', 'contentAfter', 'global'].some((key) => key in kind))
    return `卡牌没有${body}，使用后什么也不会发生`
  const missing = skills.find((skill) => !lib.skill[skill])
  return missing ? `技能“${missing}”不存在` : faultOfBodies(kind)
}
