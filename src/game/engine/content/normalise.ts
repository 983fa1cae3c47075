/** Prepares card and skill definitions for the running mode: texts, defaults, sub-skills and cooldowns. Can run more than once. */
import { define } from '../../base/define.ts'
import { cutCycles } from './cycles.ts'
import { findExtension } from './guard.ts'

/** Sets the fields that are missing, and returns the object. */
const setDefaults = <T extends object>(record: T, defaults: Partial<T>): T => {
  for (const key in defaults) if (record[key] === undefined) record[key] = defaults[key]!
  return record
}

/** Uses the special rules text for the running mode, if there is one. */
const chooseRulesText = (id: string): void => {
  const { translate } = lib
  const mode = get.mode()
  const lords = mode === 'identity' || (mode === 'guozhan' && _status.mode === 'four')
  const text =
    translate[`${id}_info_${mode}`] ??
    (lords ? translate[id + '_info_zhu'] : undefined) ??
    (get.is.versus() ? translate[id + '_info_combat'] : undefined)
  if (text !== undefined) translate[id + '_info'] = text
}

/** Default fields of equipment. */
const EQUIPMENT_DEFAULTS = {
  enable: true,
  selectTarget: -1,
  filterTarget: (_card, player, target) => target === player,
  modTarget: true,
  allowMultiple: false,
  toself: true,
  ai: {
    basic: {
      order: (card, player) => {
        const worth = get.equipValue(card, player) / 20
        return player && player.hasSkillTag('reverseEquip') ? 8.5 - worth : 8 + worth
      },
      useful: 2,
      value: (card, player) => {
        const worn = player.getEquip(get.subtype(card))
        const loss = worn && worn !== card ? get.value(worn, player) : 0
        const { equipValue = get.info(card).ai.basic.equipValue } = get.info(card).ai
        if (typeof equipValue === 'function') return equipValue(card, player) - loss
        return (typeof equipValue === 'number' ? equipValue : 0) - loss
      },
    },
    result: {
      // `item` is a card, or the id of a skill that uses other cards as equipment.
      target: (player: Player, target: Player, item: any = get.card()) =>
        get.equipResult(player, target, typeof item === 'string' ? get.info(item).viewAs.name : item.name),
    },
  },
} satisfies CardKind

const completeEquipment = (kind: CardKind): void => {
  const { subtype } = kind
  const { basic, result } = EQUIPMENT_DEFAULTS.ai
  setDefaults(kind, { ...EQUIPMENT_DEFAULTS, content: lib.element.content.equipCard, ai: {} })
  const info = setDefaults(kind.ai!, { basic: {}, result: {} })
  setDefaults(info.basic!, { ...basic, equipValue: subtype === 'equip3' ? 7 : subtype === 'equip4' ? 4 : 1 })
  Object.assign(info.result!, result)
}

const completeCard = (name: string): void => {
  const kind = lib.card[name]
  chooseRulesText(name)
  if (kind.filterTarget && kind.selectTarget === undefined) kind.selectTarget = 1
  if (kind.autoViewAs) {
    const info = (kind.ai ??= {})
    const { ai: seen = {} } = lib.card[kind.autoViewAs] ?? {}
    info.order ||= seen.order || seen.basic?.order
  }
  if (kind.type === 'equip') completeEquipment(kind)
  if (kind.type === 'delay')
    setDefaults(kind, { enable: true, filterTarget: lib.filter.judge, content: lib.element.content.addJudgeCard, allowMultiple: false })
}

const removeSkillEffects = (id: string, text?: string): void => {
  lib.skill[id] = {}
  if (text !== undefined) lib.translate[id + '_info'] = text
}

const isSkillAvailable = ({ forbid, mode: modes, available: test }: Skill): boolean => {
  const mode = get.mode()
  return !forbid?.includes(mode) && !(modes && !modes.includes(mode)) && test?.(mode) !== false
}

/** Turns a `viewAs` name into an object. Returns false if there is no such card. */
export const normaliseViewAs = (id: string, info: Skill): boolean => {
  if (typeof info.viewAs === 'string') info.viewAs = { name: info.viewAs }
  if (!info.viewAs || lib.card[info.viewAs.name]) return true
  if (findExtension(id)) game.reportError(`卡牌“${info.viewAs.name}”不存在，技能无效`, { id })
  return false
}

/** Copies the AI values of the `viewAs` card, except for those that the skill has itself. */
const copyCardValues = (info: Skill, card: string): void => {
  const own: Record<string, any> = (info.ai ??= {})
  for (const [key, value] of Object.entries(lib.card[card].ai ?? {})) {
    if (own[key] === undefined) own[key] = value
    else if (typeof own[key] === 'object' && own[key]) for (const sub in value) if (own[key][sub] === undefined) own[key][sub] = value[sub]
  }
}

const inheritFields = (id: string, info: Skill): void => {
  const { inherit: source } = info
  const { skill, translate } = lib
  const heritage = skill[source!] ?? {}
  if (heritage.inherit) inheritFields(source!, heritage)
  // Getters are copied without being called: they may need a running game.
  for (const [key, member] of Object.entries(Object.getOwnPropertyDescriptors(heritage))) {
    if (key in info) continue
    const ownVoice = key === 'audio' && ['number', 'boolean'].includes(typeof member.value)
    Object.defineProperty(info, key, ownVoice ? { ...member, value: source } : member)
  }
  translate[id] ??= translate[source!]
  translate[id + '_info'] ??= translate[source + '_info']
}

const completeSubSkills = (id: string, info: Skill): void => {
  const { translate } = lib
  for (const [key, sub] of Object.entries(info.subSkill ?? {})) {
    const name = `${id}_${key}`
    lib.skill[name] = sub
    sub.sub = true
    translate[name] = sub.name ?? translate[name] ?? translate[id]
    if (sub.description) translate[name + '_info'] = sub.description
    if (sub.marktext) translate[name + '_bg'] = sub.marktext
    game.finishSkill(name, true)
  }
}

/** Adds to `group` a skill that shows the cooldown. */
const addRoundCounter = (id: string, info: Skill): void => {
  const { translate } = lib
  const counter = id + '_roundcount'
  const countRoundsLeft = (lastUsed: number): number => info.round! - (game.roundNumber - lastUsed)
  info.group = [info.group ?? []].flat()
  info.group.add(counter)
  lib.skill[counter] = {
    init: (player, skill) => {
      player.storage[skill] = 1 - info.round!
    },
    intro: {
      content: (lastUsed: number, player: Player) => {
        const rounds = countRoundsLeft(lastUsed)
        const state = rounds > 0 ? get.cnNumber(rounds) + '轮后' + (info.roundtext ?? '技能重置') : '技能可发动'
        return (info.addintro?.(lastUsed, player) ?? '') + state
      },
      markcount: (lastUsed: number) => Math.max(0, countRoundsLeft(lastUsed)),
    },
    trigger: { global: 'roundStart' },
    forced: true,
    popup: false,
    silent: true,
    content: [
      ({ player }) => {
        if (countRoundsLeft(player.storage[counter]) > 0) player.updateMarks()
        else player.unmarkSkill(counter)
      },
    ],
  }
  translate[counter] = translate[id] ?? ''
  translate[counter + '_bg'] = translate[id + '_bg'] ?? translate[counter][0]
}

/** Makes the browser store objects as hash tables. This is faster for hundreds of definitions with different fields. */
const keepAsDictionaries = (...records: (object | undefined)[]): void => {
  for (const record of records) {
    if (!record || !Object.isExtensible(record)) continue
    const fields: Record<string, unknown> = Object.assign(record, { ' ': 0, '  ': 0 })
    // Browsers switch to a hash table when a field other than the last one is deleted.
    delete fields[' ']
    delete fields['  ']
  }
}

const gameMethods = {
  finishCards(): void {
    for (const name in lib.card) {
      completeCard(name)
      keepAsDictionaries(lib.card[name], lib.card[name].ai)
    }
    for (const id of Object.keys(lib.skill)) {
      try {
        game.finishSkill(id)
      } catch (error) {
        game.reportError(error, { id })
        removeSkillEffects(id)
      }
    }
    for (const id in lib.skill) {
      cutCycles('group', id)
      keepAsDictionaries(lib.skill[id], lib.skill[id].ai, lib.skill[id].mod)
    }
  },
  /** For modes with fixed seats: removes the effects of all skills that move seats, and replaces their rules with `text`. */
  fixSeats(text = '此模式下不可用'): void {
    for (const id in lib.skill) if (lib.skill[id].changeSeat) removeSkillEffects(id, lib.translate[id + '_info'] ? text : undefined)
  },
  finishSkill(id: string, sub?: boolean): void {
    const info = lib.skill[id]
    const { translate } = lib
    if (info.alter && translate[id + '_info_alter'] !== undefined) {
      // Set only once, because in later runs `_info` may already be the revised text.
      translate[id + '_info_origin'] ??= translate[id + '_info']
      translate[id + '_info'] = translate[id + (get.is.altered(id) ? '_info_alter' : '_info_origin')]
    } else chooseRulesText(id)
    if (!isSkillAvailable(info)) return removeSkillEffects(id, id + '_info' in translate ? '此模式下不可用' : undefined)
    if (!normaliseViewAs(id, info)) return removeSkillEffects(id, '技能不可用')
    if (typeof info.viewAs === 'object') copyCardValues(info, info.viewAs.name)
    if (info.inherit) inheritFields(id, info)
    if (info.limited) {
      setDefaults(info, { mark: true, intro: {}, skillAnimation: true, init: (player, skill) => (player.storage[skill] = false) })
      setDefaults(info.intro!, { content: 'limited' })
    }
    if (!sub) completeSubSkills(id, info)
    if (info.round) addRoundCounter(id, info)
    if (info.marktext) translate[id + '_bg'] = info.marktext
    if (info.silent) setDefaults(info, { forced: true, popup: false })
    if (id.startsWith('_')) game.addGlobalSkill(id)
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
  interface Status {
    mode?: string
  }
}
