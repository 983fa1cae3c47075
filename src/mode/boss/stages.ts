/** Helpers for fights with several stages, each with a new boss. */

declare global {
  interface Skill {
    /** The possible bosses of the first stage. */
    $first?: string[]
  }
}

const STAGE_LABELS = ['第一关', '第二关', '第三关', '第四关']

/** Creates the skills that start the next stage when a boss dies. */
export const createStageSkills = (id: string): Record<string, Skill> => ({
  [id]: {
    mode: ['boss'],
    unique: true,
    fixed: true,
    // Give all seats the skill that starts the next stage, because the skills of the dead boss do not trigger.
    global: id + 'x',
    trigger: { player: 'dieBegin' },
    silent: true,
    content: [({ player }) => game.bossinfo.hideStage?.(player)],
  },
  [id + 'x']: {
    mode: ['boss'],
    trigger: { global: 'dieAfter' },
    silent: true,
    priority: -10,
    filter: ({ player: dead }) => !dead.removed && game.bossinfo.endsStage?.(dead),
    content: [({ trigger }) => game.bossinfo.nextStage!(trigger.player)],
  },
})

export interface StageRules {
  endsStage(dead: Player): boolean
  /** Hides the boss's side when the boss begins to die, so that all its seats fade out together. */
  hideStage(dying: Player): void
  nextStage(dead: Player): void
}

declare global {
  interface BossRules extends Partial<StageRules> {}
}

export const createStagedRules = (rules: StageRules & Partial<BossRules>): Partial<BossRules> => ({
  ...rules,
  chongzheng: 0,
  checkResult: (dead) => (dead === game.boss && rules.endsStage(dead) ? false : undefined),
  init() {
    _status.additionalReward = () => 500
    rules.init?.()
  },
})

export const hideSeat = (seat: Player): void => {
  seat.hide()
  game.addVideo('hidePlayer', seat)
}

interface StagedFight {
  id: string
  title: string
  colour: string
  /** The id of the skill that turns this character into the first boss when the game starts. */
  skill: string
  first: string[]
  /** For each stage, a text that names its possible bosses. */
  stages: string[]
  /** An explanation below the description of the last stage. */
  note?: string
}

/** Creates a placeholder boss, which becomes the first boss when the game starts. */
export const createMultiStageBoss = ({ id, title, colour, skill, first, stages, note }: StagedFight): Character => {
  const captions = stages.map((_, i) => `${skill}_intro${i + 1}`)
  const skills: Record<string, Skill> = {
    [skill]: {
      unique: true,
      fixed: true,
      trigger: { global: 'gameStart' },
      silent: true,
      $first: first,
      content: [
        ({ event, player }) => {
          const name = lib.skill[event.name].$first!.randomGet()
          player.smoothAvatar()
          game.addVideo('reinit2', player, name)
          player.init(name)
        },
      ],
    },
  }
  const texts = { [id]: title, ...(note && { [captions.at(-1) + '_append']: note }) }
  captions.forEach((caption, i) => {
    skills[caption] = { nobracket: true }
    Object.assign(texts, { [caption]: '&nbsp;' + STAGE_LABELS[i], [caption + '_info']: '挑战' + stages[i] })
  })
  return { entry: ['male', '', 0, [skill, ...captions], ['boss'], colour], skills, texts }
}
