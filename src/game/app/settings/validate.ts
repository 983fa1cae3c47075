/**
 * Validates stored settings at startup. Options define which values are valid. Other settings must have the type of their default.
 * Settings without a default belong to modes or extensions, and are kept.
 */
import { isFolderName } from '../extensions/settings.ts'
import { hasSameType } from '../storage/change.ts'
import { MODE_SEPARATOR, getSetting } from '../storage/config.ts'
import { listStoredOptions } from './stored.ts'

type ValueTest = (value: any) => boolean
type Settings = Record<string, any>

const isText: ValueTest = (value) => typeof value === 'string'
const isId: ValueTest = (value) => isText(value) && !(value in Object.prototype)
const isNumber: ValueTest = Number.isFinite
const isMissingOr =
  (test: ValueTest): ValueTest =>
  (value) =>
    value == null || test(value)
const isArrayOf =
  (test: ValueTest): ValueTest =>
  (value) =>
    Array.isArray(value) && value.every(test)
const isRecordOf =
  (test: ValueTest): ValueTest =>
  (value) =>
    get.is.object(value) && Object.values(value).every(test)
const matchesShape =
  (shape: ValueTest[] | Record<string, ValueTest>): ValueTest =>
  (value) =>
    hasSameType(value, shape) && Object.entries(shape).every(([key, test]) => test(value[key]))

/** Validates the cards removed from a custom pile: an array of indexes for each pack. */
const isRemovedCards = isRecordOf(isArrayOf(isNumber))
/** Validates the cards added to a custom pile: arrays of suit, number and name for each pack. */
const isAddedCards = isRecordOf(isArrayOf(matchesShape([isText, (number) => isNumber(Number(number)), isId])))

/** Tests for settings whose values need more than the right type. The first test whose pattern matches the name is used. */
const SETTING_TESTS: [RegExp, ValueTest][] = [
  // Reject stored values of settings that the game sets at every start.
  [/^(all|mode_config|defaultcharacters|defaultcards|sort_card)$/, () => false],
  [/^(mode|connect_mode|directstartmode)$/, isId],
  [/^sort$/, (sort) => isId(sort) && !!get.sortCard(sort)],
  [/^extensions$/, isArrayOf(isFolderName)],
  [/^extensionInfo$/, isRecordOf(matchesShape({ image: isMissingOr(isArrayOf(isText)), mode: isMissingOr(isArrayOf(isText)) }))],
  [/^gameRecord$/, isRecordOf(matchesShape({ data: isMissingOr((data) => hasSameType(data, {})), str: isMissingOr(isText) }))],
  [/^customcardpile$/, isRecordOf(matchesShape([isRemovedCards, isAddedCards]))],
  [/^(forbid|customforbid)$/, isArrayOf(isArrayOf(isId))],
  [/^(translate|replacecharacter)$/, isRecordOf(isText)],
  [/^skin$/, isRecordOf(isNumber)],
  [/^(dialog|roundmenu)_transform$/, matchesShape([isNumber, isNumber])],
  [/^(?!extension_)\w+_banned(cards)?$|^(hidden|custom)[A-Z]\w+Pack$|^(connect_)?(characters|cards)$/, isArrayOf(isId)],
  [/^(plays|banned|bannedcards|forbid(ai_user|[a-z]+)|autoskilllist|vintageSkills|brokenFile|continue_name)$/, isArrayOf(isId)],
  [/^favouriteCharacter$|^recentCharacter_mode_config_/, isArrayOf(isId)],
  [/^cardpilename_mode_config_/, isText],
]

/** Whether a value is valid for an option. While its list of choices is empty, any text or number is valid. */
export const isValidForOption = (value: unknown, { init, item, input }: OptionRecord): boolean => {
  if (Array.isArray(init)) return Array.isArray(value)
  if (!item) return input ? isText(value) : hasSameType(value, init ?? false)
  const choices = Object.keys(item)
  return (isText(value) || isNumber(value)) && (value === init || !choices.length || choices.includes(String(value)))
}

let defaultSettings: Settings | undefined
/** Returns the default settings. The first call must come before stored settings override them. */
const getDefaultSettings = (): Settings => (defaultSettings ??= structuredClone(lib.config))

export const getDefaultSetting = (name: string): unknown => listStoredOptions().get(name)?.init ?? getSetting(getDefaultSettings(), name)

/** Whether a value has the same type as `model`. In an array of arrays, the inner arrays must also have the same lengths. */
const hasShapeOf = (value: any, model: any): boolean =>
  hasSameType(value, model) &&
  (!Array.isArray(model[0]) || model.every((row: unknown[], i: number) => hasSameType(value[i], row) && value[i].length === row.length))

export const getValidSettings = (settings: Settings): Settings => {
  const defaults = getDefaultSettings()
  const options = listStoredOptions()
  const isValidSetting = ([name, value]: [string, unknown]): boolean => {
    if (value == null || !name.split(MODE_SEPARATOR).every(isId)) return false
    const option = options.get(name)
    if (option) return isValidForOption(value, option)
    const [, isValid] = SETTING_TESTS.find(([names]) => names.test(name)) ?? []
    const model = getSetting(defaults, name)
    return isValid ? isValid(value) : model === undefined || hasShapeOf(value, model)
  }
  return Object.fromEntries(Object.entries(settings).filter(isValidSetting))
}
