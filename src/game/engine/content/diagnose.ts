/**
 * Finds common mistakes in the skills and cards of extensions, and explains the first one to the author. Code that may be correct is not
 * reported.
 */
import { functionText, extensionScriptPath, extensionSources, withoutComments } from '../../base/functions.ts'
import { hasInvalidSteps, getStepCode } from '../events/steps.ts'
import { findFunctions, findExtension, getFields } from './guard.ts'
import { findTypo } from './typos.ts'

/** A message for the author. If `isCertain`, later errors in the same skill are not reported, because they have the same cause. */
type SkillError = [text: string, isCertain?: boolean]

const TRIGGER_KEYS = ['player', 'source', 'target', 'global']
const ENABLE_VALUES = ['phaseUse', 'chooseToUse', 'chooseToRespond']
const CONTENT_FIELDS = ['contentBefore', 'content', 'contentAfter', 'effect']
const EQUIPMENT_SLOT = /^equip[1-5]$/
const STAGE_TRIGGER = /^(.+?)(Before|Begin|End|After|Omitted|Cancelled|Skipped)$/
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

/** Match code that creates an event or a skill, up to its name. */
const EVENT_CREATION = /\b(?:createEvent|insertEvent|trigger)\((?!\s*\))/g
const SKILL_CREATION = /\bgame\.addSkill\(|\blib\.skill(?:\.(?=[\p{L}\w$]+\s*=[^=])|\[(?=[^\]]+\]\s*=[^=]))/gu
/** Matches the name that follows `EVENT_CREATION` or `SKILL_CREATION`, unless the name is computed. */
const LITERAL_NAME = /^\s*(?:(['"`])([^'"`$]+)\1\s*[,)\]]|([\p{L}\w$]+)\s*=)/u

/** Returns the names of the events or skills that a script creates. Computed names are undefined. */
const findCreatedNames = (script: string, creation: RegExp): (string | undefined)[] =>
  Array.from(script.matchAll(creation), ({ 0: found, index }) => {
    const [, , text, word] = LITERAL_NAME.exec(script.slice(index + found.length)) ?? []
    return text ?? word
  })

/** Whether an extension might create an event or a skill with this id. Also true if its script computes names or cannot be read. */
const mayCreateId = (creation: RegExp, id: string, extension: string): boolean => {
  const own = extensionSources.get(extensionScriptPath(extension))
  if (own === undefined || findCreatedNames(own, creation).includes(undefined)) return true
  return Array.from(extensionSources.values()).some((script) => findCreatedNames(script, creation).includes(id))
}

/**
 * Returns a skill with its inherited fields. The value of getters is undefined: they are not called, because they may need a running game.
 */
export const getCompleteSkill = (info: Skill): Skill => {
  const { [info.inherit!]: heritage } = lib.skill
  const own = Object.fromEntries(getFields(info))
  return heritage ? { ...getCompleteSkill(heritage), ...own } : own
}

const isDefinedSkill = (id: string): boolean =>
  id in lib.skill ||
  Object.keys(lib.skill).some((parent) => id.startsWith(parent + '_') && lib.skill[parent].subSkill?.[id.slice(parent.length + 1)])

const isEventName = (name: string): boolean =>
  MODE_EVENTS.has(name) || [lib.element.content, lib.element.player, lib.card].some((table) => name in table) || isDefinedSkill(name)

const hasBuiltInListener = (name: string): boolean =>
  Object.keys(lib.skill).some(
    (id) =>
      !findExtension(id) &&
      Object.values(lib.skill[id].trigger ?? {})
        .flat()
        .includes(name),
  )

const isTriggerName = (name: string, extension: string): boolean => {
  const [, event = name] = STAGE_TRIGGER.exec(name) ?? []
  return (
    SPECIAL_TRIGGERS.has(name) ||
    (event !== name && isEventName(event)) ||
    hasBuiltInListener(name) ||
    [name, event].some((id) => mayCreateId(EVENT_CREATION, id, extension))
  )
}

/** Returns the code of all functions in a definition. */
const getCode = (definition: object): string =>
  findFunctions(definition)
    .map((run) => withoutComments(functionText(run)))
    .join('\n')

/** Match a choice whose result is used in the same step. There is no result yet, even after `await`. */
const RESULT_IN_SAME_STEP = [
  /\bif\s*\(\s*!?(?:await\s+)?[\w$.]+\.(?<verb>choose\w+)\(/,
  /\}\s*=\s*(?:await\s+)?[\w$.]+\.(?<verb>choose\w+)\(/,
  /\b(\w+)\s*=\s*(?:await\s+)?[\w$.]+\.(?<verb>choose\w+)\([^]*?\b\1\.bool\b/,
]
/** Matches a use of `result` after a choice in the first step, where there is no result yet. */
const RESULT_IN_FIRST_STEP = /\.(?<verb>choose\w+|judge)\([^]*?(?<![\w$.])result\??\./
/** Matches code that may read `result` correctly in the first step, for example because the step is repeated. */
const POSSIBLY_CORRECT_RESULT = /\b(?:goto|redo|insert|insertAfter|setContent)\(|\.step\b|(?<![\w$.])result\b(?!\s*(?:\??\.|:))/

const diagnoseContent = (body: Content): string | undefined => {
  if (typeof body === 'function' && hasInvalidSteps(body)) return "'step 0'、'step 1'…要从0开始依次编号，单独成行，写在content的最外层"
  const steps = getStepCode(body)
  const early = POSSIBLY_CORRECT_RESULT.test(steps.join('\n')) ? null : RESULT_IN_FIRST_STEP.exec(steps[0])
  const resultMatches = steps.flatMap((step) => RESULT_IN_SAME_STEP.map((pattern) => pattern.exec(step)))
  const { verb } = [early, ...resultMatches].find(Boolean)?.groups ?? {}
  return lib.element.content[verb] && `${verb}的回答在下一步的result中（'step 0'、'step 1'…）`
}

const getContents = (definition: Record<string, any>): Content[] =>
  CONTENT_FIELDS.map((key) => definition[key]).filter((body) => typeof body === 'function' || Array.isArray(body))

const findContentError = (definition: Record<string, any>): string | undefined => getContents(definition).map(diagnoseContent).find(Boolean)

const findTriggerError = (trigger: object, extension: string): string | undefined => {
  const wrongKey = Object.keys(trigger).find((key) => !TRIGGER_KEYS.includes(key))
  if (wrongKey) return `trigger中的“${wrongKey}”应是${TRIGGER_KEYS.join('、')}之一`
  const unknownTrigger = Object.values(trigger)
    .flat()
    .find((name) => !isTriggerName(name, extension))
  return unknownTrigger && `时机“${unknownTrigger}”不存在，技能不会发动`
}

const FILTER_FIELDS = ['filter', 'filterCard', 'filterTarget', 'filterButton']
/** Calls that only read something, such as `player.countCards('h')` or `get.suit(card)`. */
const QUERY_CALL = /^get\.|\.(?:can|contains|count|every|get|has|in|includes|is|some)(?:[A-Z]\w*)?$/

/** Whether a function contains only a condition, and no `return`. */
const lacksReturn = (run: unknown): boolean => {
  if (typeof run !== 'function' || !functionText(run).endsWith('}')) return false
  const [code] = getStepCode([run as Steps[number]])
  if (!code.trim() || /[;{}]\s*\S|\breturn\b|[^=!<>]=(?![=>])|\+\+|--/.test(code)) return false
  return Array.from(code.matchAll(/([\w$.]+)\(/g)).every(([, call]) => QUERY_CALL.test(call))
}

const findFilterError = (definition: Record<string, any>): string | undefined => {
  const key = FILTER_FIELDS.find((each) => lacksReturn(definition[each]))
  return key && `${key}中没有return，条件永远不成立`
}

/** The arguments of a call, with up to two levels of parentheses in them. */
const CALL_ARGUMENTS = String.raw`\((?:[^()]|\((?:[^()]|\([^()]*\))*\))*\)`
/** The statements after a call, up to the next block, function or `else`. */
const FOLLOWING_STATEMENTS = String.raw`[^\S\n]*[;\n](?:(?!=>|\b(?:function|else)\b)[^{}])*?`
/** Patterns for code such as `await player.draw(); player.countCards()`. `await` does not wait for events, so the count is still the old one. */
const READ_TOO_EARLY = [
  ['draw|gain|discard|lose', String.raw`(?:count|get|has)Cards?\((?!\s*['"][ej]+['"])`],
  ['damage|recover|loseHp', String.raw`(?:hp\b(?!\s*=[^=])|is(?:Alive|Damaged|Dead|Healthy)\()`],
].map(
  ([verbs, reads]) =>
    new RegExp(String.raw`(?<!\breturn\s+)\bawait\s+([\w$.]+)\.(${verbs})${CALL_ARGUMENTS}${FOLLOWING_STATEMENTS}(?<![\w$.])\1\.${reads}`),
)

const findAwaitError = (definition: Record<string, any>): string | undefined => {
  const steps = getContents(definition).flatMap(getStepCode)
  const [, , verb] = steps.flatMap((step) => READ_TOO_EARLY.map((pattern) => pattern.exec(step))).find(Boolean) ?? []
  return verb && `await不会等待${verb}：之后的代码要写到下一步（'step 0'、'step 1'…）`
}

/** Whether code calls a method that the extension has defined. Such a method may record the use of a skill. */
const callsHelper = (code: string, extension: string): boolean => {
  const script = extensionSources.get(extensionScriptPath(extension)) ?? ''
  return Array.from(code.matchAll(/\.([\p{L}\w$]+)\(/gu)).some(([, name]) => script.includes(`.${name} =`) || script.includes(`.${name}=`))
}

const VARIABLE_DECLARATION = /\b(?:const|let|var)\s+[\p{L}\w$]+\s*=/gu
/** Code that may record that a skill was used. */
const USE_RECORDING_CODE = /storage|[^=!<>]=(?![=>])|\+\+|--|\.(?:add|push|set|\w+(?:Mark|Skill))\(/
/** Triggers that fire only once for each seat. */
const ONE_TIME_TRIGGERS = /^(?:gameStart|enterGame|die)/
const firesOnce = ({ trigger, enable }: Skill): boolean => {
  const names = Object.values(trigger ?? {}).flat()
  return !enable && names.every((name) => ONE_TIME_TRIGGERS.test(name))
}

/** Whether a limited skill can fire more than once, because its code does not record the use. */
const lacksUseLimit = (info: Skill, extension: string): boolean => {
  if (!info.limited || info.group || firesOnce(info)) return false
  const code = getCode(info).replace(VARIABLE_DECLARATION, '')
  return !USE_RECORDING_CODE.test(code) && !callsHelper(code, extension)
}

const SKILL_GRANT = /(?<!\bgame)\.add(?:Temp)?Skill\(\s*(['"])([\p{L}\w]+)\1\s*[,)]/gu

const findMissingSkill = (info: Skill, extension: string): string | undefined => {
  const ids = Array.from(getCode(info).matchAll(SKILL_GRANT), ([, , id]) => id)
  const missingSkill = ids.find((id) => !isDefinedSkill(id) && !mayCreateId(SKILL_CREATION, id, extension))
  return missingSkill && `技能“${missingSkill}”不存在`
}

const EFFECT_FIELDS = ['content', 'contentBefore', 'contentAfter', 'onuse', 'viewAs', 'chooseButton']

const findCertainError = (info: Skill, extension: string): string | undefined => {
  const { trigger } = info
  const enable: unknown = info.enable
  const use = [enable ?? []]
    .flat()
    .find((name) => name === true || (typeof name === 'string' && !ENABLE_VALUES.includes(name) && !isEventName(name)))
  if (use) return `enable中的“${use as string}”应是${ENABLE_VALUES.join('、')}之一`
  const isEmpty = (trigger || enable) && !EFFECT_FIELDS.some((key) => key in info) && !/\.(?:content|viewAs)\s*=(?!=)/.test(getCode(info))
  if (isEmpty) return findTypo(info, lib.skill, extension) ?? '技能没有content，发动后什么也不会发生'
  return findContentError(info) ?? findFilterError(info)
}

const findLikelyError = (info: Skill, extension: string): string | undefined =>
  findTypo(info, lib.skill, extension) ??
  findAwaitError(info) ??
  (lacksUseLimit(info, extension) ? "限定技要在content中写player.awakenSkill('技能id')，否则可以反复发动" : undefined) ??
  findMissingSkill(info, extension) ??
  (info.trigger && findTriggerError(info.trigger, extension))

/** Returns the first error in a skill or its sub-skills. Certain errors take precedence over likely ones. */
export const findSkillError = (written: Skill, extension: string): SkillError | undefined => {
  const whole = getCompleteSkill(written)
  const skills = [whole, ...Object.values(whole.subSkill ?? {}).map(getCompleteSkill)]
  const findFirstError = (find: typeof findCertainError): string | undefined => skills.map((info) => find(info, extension)).find(Boolean)
  const certain = findFirstError(findCertainError)
  const likely = certain ?? findFirstError(findLikelyError)
  return likely ? [likely, !!certain] : undefined
}

export const findCardError = (id: string, extension: string): string | undefined => {
  const { type, subtype = '', enable, autoViewAs, skills = [], ...kind } = lib.card[id]
  const body = type === 'delay' ? 'effect' : 'content'
  // Cards without a name only provide values for the AI, and unusable cards only provide a picture. Neither needs a `type`.
  const isUsableCard = enable || body in kind || lib.card.list.some((row) => row[2] === id)
  if (!type) return lib.translate[id] && isUsableCard ? "卡牌没有type，如type:'trick'" : undefined
  if (!lib.translate[type]) return `类别“${type}”不存在，常用的是basic、trick、delay、equip`
  if (type === 'equip' && !EQUIPMENT_SLOT.test(subtype))
    return '装备的subtype应是equip1（武器）、equip2（防具）、equip3（防御马）、equip4（进攻马）、equip5（宝物）之一'
  if (enable && type !== 'equip' && !autoViewAs && ![body, 'contentBefore', 'contentAfter', 'global'].some((key) => key in kind))
    return findTypo(lib.card[id], lib.card, extension) ?? `卡牌没有${body}，使用后什么也不会发生`
  const missing = skills.find((skill) => !lib.skill[skill])
  if (missing) return `技能“${missing}”不存在`
  return findContentError(kind) ?? findFilterError(kind) ?? findTypo(lib.card[id], lib.card, extension) ?? findAwaitError(kind)
}
