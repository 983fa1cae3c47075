/** 诸神降临: adds the characters of the boss fights and of 剑阁 to the other modes. Their skills are added when the table is ready. */
import { MODELS } from '../../mode/versus/jiange/models.ts'
import { type BossMode, type Characters, fillBossStore, readBossStore } from './store.ts'

const PACK_NAMES = { mode_extension_boss_character_config: '挑战武将', mode_extension_jiange_character_config: '剑阁武将' }

const addCharacters = (characters: Characters): void => {
  Object.assign(lib.character, characters)
  const { boss_enableai_playpackconfig: isAllowed, forbidai, forbidai_user: forbiddenByUser = [] } = lib.config
  forbidai.addArray(Object.keys(characters).filter((id) => !isAllowed || forbiddenByUser.includes(id)))
}

const addPack = (pack: string, mode: string, characters: Characters = {}): void => {
  for (const entry of Object.values(characters)) {
    // JSON stores `Infinity` as null.
    if (typeof entry[2] !== 'number') entry[2] = Infinity
    ;(entry[4] ??= []).push(`mode:${mode}`)
  }
  addCharacters((lib.characterPack['mode_extension_' + pack] = characters))
}

const addTexts = (texts: Record<string, string> = {}): void => {
  for (const id in texts) lib.translate[id] ??= texts[id]
}

/** Adds all skills before preparing them with `finishSkill()`, because they inherit from each other. */
const addSkills = ({ skill: { versus_ladder: _ladder, ...skills } = {} }: BossMode): void => {
  const ids = Object.keys(skills)
  const newSkills = ids.filter((id) => !lib.skill[id])
  for (const id of ids) if (lib.skill[id]) console.log(`The boss modes replace the skill "${id}"`)
  Object.assign(lib.skill, skills)
  for (const id of ids) game.finishSkill(id)
  // Some seats already have one of these characters, but not its skills.
  for (const seat of game.players)
    for (const name of [seat.name, seat.name2]) seat.addSkill((lib.character[name!]?.[3] ?? []).filter((id) => newSkills.includes(id)))
}

/** How long a rematch waits for the skills, in case they cannot be loaded. */
const MAX_WAIT_MS = 3000

const isRematch = (): boolean => Object.entries(lib.config).some(([key, value]) => key.startsWith('continue_name') && value)

/** Delays the game until its skills are loaded. */
const waitForSkills = (isLoaded: () => boolean): void => {
  const end = Date.now() + MAX_WAIT_MS
  game.createEvent('waitForSkills', false).setContent([
    ({ event }) => {
      if (isLoaded() || Date.now() > end) return
      game.delay(0, 50)
      event.redo()
    },
  ])
}

export default {
  init() {
    const { mode } = lib.config
    if (mode === 'tafang') return
    const { boss, versus = {}, translate } = readBossStore()
    if (mode !== 'boss') addPack('boss', 'boss', boss)
    if (mode === 'versus' && get.config('versus_mode') === 'jiange') addCharacters(versus)
    else {
      addPack('jiange', 'versus', versus)
      for (const [id, model] of Object.entries(MODELS)) lib.characterIntro[id] = lib.characterIntro[model]
    }
    addTexts({ ...translate, ...PACK_NAMES })
  },
  arenaReady() {
    const { mode } = lib.config
    if (mode === 'tafang') return
    const otherModes = (['boss', 'versus'] as const).filter((other) => other !== mode)
    let loadedCount = 0
    fillBossStore(readBossStore(), otherModes, (module) => {
      addTexts(module.translate)
      addSkills(module)
      loadedCount++
    })
    // A rematch deals the cards at once, and some skills trigger then.
    if (isRematch()) waitForSkills(() => loadedCount === otherModes.length)
  },
} satisfies Partial<PlayPack>
