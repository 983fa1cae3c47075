/**
 * Finds common mistakes in the skills and cards of extensions, and explains the first one to the author. Code that may be correct is not
 * reported.
 */
import { functionText, extensionScriptPath, scripts, withoutComments } from '../../base/functions.ts'
import { hasInvalidSteps, stepsOf } from '../events/steps.ts'
import { functionsIn, ownerOf } from './guard.ts'

/** A message for the author. If the mistake is certain, it is also the cause of later errors in the skill. */
type Fault = [text: string, isCertain?: boolean]

const ROLES = ['player', 'source', 'target', 'global']
const USES = ['phaseUse', 'chooseToUse', 'chooseToRespond']
const BODIES = ['contentBefore', 'content', 'contentAfter', 'effect']
const SLOTS = /^equip[1-5]$/
const STAGE = /^(.+?)(Before|Begin|End|After|Omitted|Cancelled|Skipped)$/
/** Triggers that are not stages of an event. */
const SPECIAL_TRIGGERS = new Set(
  `boss_baonuwash changeHp compare damage discard dying enterGame fellow gameStart judge phaseDiscard phaseJudge removeSubPlayer respond
  roundStart shaDamage shaHit shaMiss shaUnhirt subPlayerDie triggerAfter triggerHidden useCard zhuUpdate`.split(/\s+/),
)
/** Events that only exist in some modes. */
const MODE_EVENTS = new Set(
  `addFellowAuto chooseToMove combat guozhanDraw mayChangeVice phaseLoop replaceChessPlayer replaceHandcards replacePlayer versusDraw
  viewCharacter`.split(/\s+/),
)

/** Code that creates events and skills at run time. */
const MAKES_EVENT = /\b(?:createEvent|insertEvent|trigger)\((?!\s*\))/g
const MAKES_SKILL = /\bgame\.addSkill\(|\blib\.skill(?:\.(?=[\w$]+\s*=[^=])|\[(?=[^\]]+\]\s*=[^=]))/g
const NAME = /^\s*(?:(['"`])([^'"`$]+)\1\s*[,)\]]|([\w$]+)\s*=)/

/** Returns the name after each match, or undefined if the name is computed. */
const namesAfter = (script: string, making: RegExp): (string | undefined)[] =>
  Array.from(script.matchAll(making), ({ 0: found, index }) => {
    const [, , text, word] = NAME.exec(script.slice(index + found.length)) ?? []
    return text ?? word
  })

/** Whether an extension may create something with this id. True if its names are computed, or if its script cannot be read. */
const mayCreate = (making: RegExp, id: string, extension: string): boolean => {
  const own = scripts.get(extensionScriptPath(extension))
  if (own === undefined || namesAfter(own, making).includes(undefined)) return true
  return Array.from(scripts.values()).some((script) => namesAfter(script, making).includes(id))
}

/** Returns a skill with its inherited fields. */
export const getCompleteSkill = (info: Skill): Skill => {
  const { [info.inherit!]: heritage } = lib.skill
  return heritage ? { ...getCompleteSkill(heritage), ...info } : info
}

const isDefined = (id: string): boolean =>
  id in lib.skill ||
  Object.keys(lib.skill).some((parent) => id.startsWith(parent + '_') && lib.skill[parent].subSkill?.[id.slice(parent.length + 1)])

const isEvent = (name: string): boolean =>
  MODE_EVENTS.has(name) || [lib.element.content, lib.element.player, lib.card].some((table) => name in table) || isDefined(name)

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
    SPECIAL_TRIGGERS.has(name) ||
    (event !== name && isEvent(event)) ||
    isHeard(name) ||
    [name, event].some((id) => mayCreate(MAKES_EVENT, id, extension))
  )
}

/** Returns the code of all functions in a definition. */
const codeOf = (definition: object): string =>
  functionsIn(definition)
    .map((run) => withoutComments(functionText(run)))
    .join('\n')

/** Matches a choice whose result is used in the same step. */
const ANSWERED = /\bif\s*\(\s*!?[\w$.]+\.(choose\w+)\(|\b(\w+)\s*=\s*[\w$.]+\.(choose\w+)\([^]*?\b\2\.bool\b/
/** Matches a use of `result` after a choice in the first step, where there is no result yet. */
const EARLY = /\.(choose\w+|judge)\([^]*?(?<![\w$.])result\??\./
/** Code in which `EARLY` may be correct: steps are repeated, or `result` is a variable. */
const MAYBE_CORRECT = /\b(?:goto|redo|insert|insertAfter|setContent)\(|\.step\b|(?<![\w$.])result\b(?!\s*(?:\??\.|:))/

const findBodyError = (body: Content): string | undefined => {
  if (typeof body === 'function' && hasInvalidSteps(body)) return "'step 0'、'step 1'…要从0开始依次编号，单独成行，写在content的最外层"
  const steps = stepsOf(body)
  const early = MAYBE_CORRECT.test(steps.join('\n')) ? null : EARLY.exec(steps[0])
  const verb = [early, ...steps.map((step) => ANSWERED.exec(step))].flatMap((found) => found?.[1] ?? found?.[3] ?? [])[0]
  return lib.element.content[verb] && `${verb}的回答在下一步的result中（'step 0'、'step 1'…）`
}

const findBodyErrors = (definition: Record<string, any>): string | undefined =>
  BODIES.map((key) => definition[key])
    .filter((body) => typeof body === 'function' || Array.isArray(body))
    .map(findBodyError)
    .find(Boolean)

const findTriggerError = (trigger: object, extension: string): string | undefined => {
  const role = Object.keys(trigger).find((key) => !ROLES.includes(key))
  if (role) return `trigger中的“${role}”应是${ROLES.join('、')}之一`
  const moment = Object.values(trigger)
    .flat()
    .find((name) => !isFired(name, extension))
  return moment && `时机“${moment}”不存在，技能不会发动`
}

/** Whether code calls a method that the extension itself has defined, which may do what seems to be missing. */
const callsHelper = (code: string, extension: string): boolean => {
  const script = scripts.get(extensionScriptPath(extension)) ?? ''
  return Array.from(code.matchAll(/\.(\w+)\(/g)).some(([, name]) => new RegExp(`\\.${name}\\s*=(?!=)`).test(script))
}

const GIVEN_SKILL = /(?<!\bgame)\.add(?:Temp)?Skill\(\s*(['"])([\w\u4e00-\u9fff]+)\1\s*[,)]/g

const guessError = (info: Skill, extension: string): string | undefined => {
  const code = codeOf(info)
  if (info.limited && !/awakenSkill|storage|(?:remove|disable)Skill/.test(code) && !callsHelper(code, extension))
    return "限定技要在content中写player.awakenSkill('技能id')，否则可以反复发动"
  const given = Array.from(code.matchAll(GIVEN_SKILL), ([, , id]) => id).find(
    (id) => !isDefined(id) && !mayCreate(MAKES_SKILL, id, extension),
  )
  return given ? `技能“${given}”不存在` : info.trigger && findTriggerError(info.trigger, extension)
}

const DOES = ['content', 'contentBefore', 'contentAfter', 'onuse', 'viewAs', 'chooseButton'] as const

export const findSkillError = (written: Skill, extension: string): Fault | undefined => {
  const info = getCompleteSkill(written)
  const { trigger, subSkill = {} } = info
  const enable: unknown = info.enable
  const use = [enable ?? []].flat().find((name) => name === true || (typeof name === 'string' && !USES.includes(name) && !isEvent(name)))
  if (use) return [`enable中的“${use as string}”应是${USES.join('、')}之一`, true]
  if ((trigger || enable) && !DOES.some((key) => info[key]) && !/\.(?:content|viewAs)\s*=(?!=)/.test(codeOf(info)))
    return ['技能没有content，发动后什么也不会发生', true]
  const certain = findBodyErrors(info)
  if (certain) return [certain, true]
  const guessed = guessError(info, extension)
  if (guessed) return [guessed]
  return Object.values(subSkill)
    .map((sub) => findSkillError(sub, extension))
    .find(Boolean)
}

export const findCardError = (id: string): string | undefined => {
  const { type, subtype = '', enable, autoViewAs, skills = [], ...kind } = lib.card[id]
  const body = type === 'delay' ? 'effect' : 'content'
  // Cards without a name only exist to give the AI values.
  if (!type) return lib.translate[id] && "卡牌没有type，如type:'trick'"
  if (!lib.translate[type]) return `类别“${type}”不存在，常用的是basic、trick、delay、equip`
  if (type === 'equip' && !SLOTS.test(subtype))
    return '装备的subtype应是equip1（武器）、equip2（防具）、equip3（防御马）、equip4（进攻马）、equip5（宝物）之一'
  if (enable && type !== 'equip' && !autoViewAs && ![body, 'contentBefore', 'contentAfter', 'global'].some((key) => key in kind))
    return `卡牌没有${body}，使用后什么也不会发生`
  const missing = skills.find((skill) => !lib.skill[skill])
  return missing ? `技能“${missing}”不存在` : findBodyErrors(kind)
}
