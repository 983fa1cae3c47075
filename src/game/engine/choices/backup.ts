/** When a skill is selected, its selection settings replace those of the running choice, until it is deselected. */
import { define } from '../../base/define.ts'
import { guardFunctions, findExtension } from '../content/guard.ts'
import { normaliseViewAs } from '../content/normalise.ts'

const SELECTION_SETTINGS = ['filterButton', 'selectButton', 'filterTarget', 'selectTarget', 'filterCard', 'selectCard', 'position'] as const
const COMPLEX_FLAGS = ['complexSelect', 'complexCard', 'complexTarget'] as const
const REPLACED_SETTINGS = [...SELECTION_SETTINGS, 'forced', ...COMPLEX_FLAGS] as const
const SAVED_SETTINGS = [
  ...REPLACED_SETTINGS,
  'fakeforce',
  '_aiexclude',
  '_cardChoice',
  '_targetChoice',
  '_skillChoice',
  'targetRequired',
  'ai1',
  'ai2',
] as const

type SkillFields = Record<string, any>
const pickFields = (from: SkillFields, keys: readonly string[]): SkillFields => {
  const fields: SkillFields = {}
  for (const key of keys) fields[key] = from[key]
  return fields
}

const BACKUP_SUFFIX = '_backup'

/**
 * Defines the skill that `chooseButton` creates from the selected buttons. Its id is `<skill>_backup`. Returns false if the skill cannot be
 * used.
 */
export const defineBackupSkill = (backup: string, links: any[], player: Player): boolean => {
  const sourceSkill = backup.slice(0, -BACKUP_SUFFIX.length)
  const made = lib.skill[sourceSkill].chooseButton!.backup(links, player)
  const info = (lib.skill[backup] = { ...made, sourceSkill })
  const extension = findExtension(sourceSkill)
  if (extension) guardFunctions(extension, sourceSkill, info)
  return !!made && normaliseViewAs(sourceSkill, info)
}

const eventMethods = {
  /** Saves the selection settings of this choice. If a skill is given, replaces them with the settings of the skill. */
  backup(this: GameEvent, skill?: string): void {
    this._backup = pickFields(this, SAVED_SETTINGS)
    if (skill) {
      const info: SkillFields = lib.skill[skill]
      this.skill = skill
      this._aiexclude = []
      // Settings that a `viewAs` skill does not define stay unchanged.
      const settings = pickFields(info, info.viewAs ? REPLACED_SETTINGS.filter((key) => info[key] !== undefined) : REPLACED_SETTINGS)
      for (const key of ['ai1', 'ai2']) if (info[key] !== undefined) settings[key] = info[key]
      for (const key of ['filterButton', 'filterCard', 'filterTarget']) if (settings[key]) settings[key] = get.filter(settings[key])
      Object.assign(this, settings, { fakeforce: undefined })
      // The content of such a skill runs once for each target, and fails without one.
      if (!info.viewAs && !info.multitarget && !info.contentAfter) this.targetRequired = true
    }
    this.resume()
  },
  restore(this: GameEvent): void {
    if (this._backup) Object.assign(this, this._backup)
    this.skill = undefined
  },
}
define(lib.element.event, eventMethods)

declare global {
  interface GameEvent extends Of<typeof eventMethods> {
    custom: { add: Record<string, any>; replace: Record<string, any> }
    filterButton?: any
    selectButton?: Select
    filterCard?: any
    selectCard?: Select
    filterTarget?: any
    selectTarget?: Select
    /** In choices: letters of zones, such as `he`. In losses and judgements: the zone that the cards move to. */
    position?: any
    complexSelect?: boolean
    complexCard?: boolean
    complexTarget?: boolean
    /** Hides the cancel button, although the player can decline. */
    fakeforce?: boolean
    ai1?: any
    ai2?: any
    _backup?: Record<string, any>
    /** The id of the skill whose settings an online guest's page applies to the choice. */
    _backupevent?: string
    _cardChoice?: any
    _targetChoice?: any
    _skillChoice?: string[]
  }
}
