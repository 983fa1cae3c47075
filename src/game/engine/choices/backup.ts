/** Switching a choice into the selection of a skill, and back. */
import { define } from '../../base/define.ts'
import { guard, ownerOf } from '../content/guard.ts'
import { knowsCard } from '../content/normalise.ts'

const SELECTION = ['filterButton', 'selectButton', 'filterTarget', 'selectTarget', 'filterCard', 'selectCard', 'position'] as const
const COMPLEX = ['complexSelect', 'complexCard', 'complexTarget'] as const
const REPLACED = [...SELECTION, 'forced', ...COMPLEX] as const
const SAVED = [...REPLACED, 'fakeforce', '_aiexclude', '_cardChoice', '_targetChoice', '_skillChoice', 'ai1', 'ai2'] as const

type Fields = Record<string, any>
const pick = (from: Fields, keys: readonly string[]): Fields => {
  const fields: Fields = {}
  for (const key of keys) fields[key] = from[key]
  return fields
}

const SUFFIX = '_backup'

/**
 * Defines what the chosen buttons make of a skill that has buttons: a skill of its own, under the id with "_backup". False when its author
 * has made nothing that can be used.
 */
export const makeBackup = (backup: string, links: any[], player: Player): boolean => {
  const sourceSkill = backup.slice(0, -SUFFIX.length)
  const made = lib.skill[sourceSkill].chooseButton!.backup(links, player)
  const info = (lib.skill[backup] = { ...made, sourceSkill })
  const extension = ownerOf(sourceSkill)
  if (extension) guard(extension, sourceSkill, info)
  return !!made && knowsCard(sourceSkill, info)
}

const methods = {
  /** Saves the selection settings and, with a skill, takes over its own. */
  backup(this: GameEvent, skill?: string): void {
    this._backup = pick(this, SAVED)
    if (skill) {
      const info: Fields = lib.skill[skill]
      this.skill = skill
      this._aiexclude = []
      // A skill that makes a card leaves that card its own targets.
      const settings = pick(info, info.viewAs ? REPLACED.filter((key) => info[key] !== undefined) : REPLACED)
      for (const key of ['ai1', 'ai2']) if (info[key] !== undefined) settings[key] = info[key]
      for (const key of ['filterButton', 'filterCard', 'filterTarget']) if (settings[key]) settings[key] = get.filter(settings[key])
      Object.assign(this, settings, { fakeforce: undefined })
    }
    this.resume()
  },
  restore(this: GameEvent): void {
    if (this._backup) Object.assign(this, this._backup)
    this.skill = undefined
  },
}
define(lib.element.event, methods)

declare global {
  interface GameEvent extends Of<typeof methods> {
    custom: { add: Record<string, any>; replace: Record<string, any> }
    filterButton?: any
    selectButton?: Select
    filterCard?: any
    selectCard?: Select
    filterTarget?: any
    selectTarget?: Select
    /** Zone letters; of a loss or a judgement, the zone that the cards go to. */
    position?: any
    complexSelect?: boolean
    complexCard?: boolean
    complexTarget?: boolean
    /** No cancel is offered, although declining is allowed. */
    fakeforce?: boolean
    ai1?: any
    ai2?: any
    _backup?: Record<string, any>
    /** The skill into whose selection an online guest's copy is switched. */
    _backupevent?: string
    _cardChoice?: any
    _targetChoice?: any
    _skillChoice?: string[]
  }
}
