/**
 * Validates stored settings at startup. Options define which values are valid. Other settings must have the type of their default.
 * Settings without a default belong to modes or extensions, and are kept.
 */
import { isFolderName } from '../extensions/settings.ts'
import { hasSameType } from '../storage/change.ts'
import { MODE_SEPARATOR, settingOf } from '../storage/config.ts'
import { storedOptions } from './stored.ts'

type Test = (value: any) => boolean
type Settings = Record<string, any>

const isText: Test = (value) => typeof value === 'string'
const isId: Test = (value) => isText(value) && !(value in Object.prototype)
const isNumber: Test = Number.isFinite
const maybe =
  (test: Test): Test =>
  (value) =>
    value == null || test(value)
const listOf =
  (test: Test): Test =>
  (value) =>
    Array.isArray(value) && value.every(test)
const recordOf =
  (test: Test): Test =>
  (value) =>
    get.is.object(value) && Object.values(value).every(test)
const shaped =
  (shape: Test[] | Record<string, Test>): Test =>
  (value) =>
    hasSameType(value, shape) && Object.entries(shape).every(([key, test]) => test(value[key]))

const bannedRows = recordOf(listOf(isNumber))
const addedRows = recordOf(listOf(shaped([isText, (number) => isNumber(Number(number)), isId])))

/** Tests for settings that need more than the type of their default. The first test whose pattern matches the name is used. */
const SHAPES: [RegExp, Test][] = [
  // Set at every start, so stored values are not used.
  [/^(all|mode_config|defaultcharacters|defaultcards|sort_card)$/, () => false],
  [/^(mode|connect_mode|directstartmode)$/, isId],
  [/^sort$/, (sort) => isId(sort) && !!get.sortCard(sort)],
  [/^extensions$/, listOf(isFolderName)],
  [/^extensionInfo$/, recordOf(shaped({ image: maybe(listOf(isText)), mode: maybe(listOf(isText)) }))],
  [/^gameRecord$/, recordOf(shaped({ data: maybe((data) => hasSameType(data, {})), str: maybe(isText) }))],
  [/^customcardpile$/, recordOf(shaped([bannedRows, addedRows]))],
  [/^(forbid|customforbid)$/, listOf(listOf(isId))],
  [/^(translate|replacecharacter)$/, recordOf(isText)],
  [/^skin$/, recordOf(isNumber)],
  [/^(dialog|roundmenu)_transform$/, shaped([isNumber, isNumber])],
  [/^(?!extension_)\w+_banned(cards)?$|^(hidden|custom)[A-Z]\w+Pack$|^(connect_)?(characters|cards)$/, listOf(isId)],
  [/^(plays|banned|bannedcards|forbid(ai_user|[a-z]+)|autoskilllist|vintageSkills|brokenFile|continue_name)$/, listOf(isId)],
  [/^favouriteCharacter$|^recentCharacter_mode_config_/, listOf(isId)],
  [/^cardpilename_mode_config_/, isText],
]

/** Any text or number is valid while the list of choices is empty, because it may come from a function or be filled later. */
const fitsOption = (value: unknown, { init, item, input }: OptionRecord): boolean => {
  if (Array.isArray(init)) return Array.isArray(value)
  if (!item) return input ? isText(value) : hasSameType(value, init ?? false)
  const choices = Object.keys(item)
  return (isText(value) || isNumber(value)) && (value === init || !choices.length || choices.includes(String(value)))
}

let defaults: Settings | undefined
/** Must be called before stored settings override the defaults. */
const firstSettings = (): Settings => (defaults ??= structuredClone(lib.config))

export const defaultOf = (name: string): unknown => storedOptions().get(name)?.init ?? settingOf(firstSettings(), name)

/** If the default is a table, such as the roles by number of seats, the value must have as many rows, of the same length. */
const hasShapeOf = (value: any, model: any): boolean =>
  hasSameType(value, model) &&
  (!Array.isArray(model[0]) || model.every((row: unknown[], i: number) => hasSameType(value[i], row) && value[i].length === row.length))

export const validSettings = (settings: Settings): Settings => {
  const first = firstSettings()
  const options = storedOptions()
  const fits = ([name, value]: [string, unknown]): boolean => {
    if (value == null || !name.split(MODE_SEPARATOR).every(isId)) return false
    const option = options.get(name)
    if (option) return fitsOption(value, option)
    const shape = SHAPES.find(([names]) => names.test(name))
    const model = settingOf(first, name)
    return shape ? shape[1](value) : model === undefined || hasShapeOf(value, model)
  }
  return Object.fromEntries(Object.entries(settings).filter(fits))
}
