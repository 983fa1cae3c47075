/** The local player picks three challengers, or plays the boss against three random ones. */
import { type BossList, selectBoss } from './list.ts'

export interface LineUp {
  /** Whether the local player controls the boss. */
  boss: boolean
  /** The ids of the challengers. */
  links: string[]
}

declare global {
  interface Game {
    chooseChallengers(list: BossList): GameEvent
  }
  interface Status {
    /** The extra control of the selected boss. It stays if the player selects another boss with the same `link`. */
    bosschoice?: { control: Control; rules: Partial<BossRules>; link: string }
  }
}

const CHALLENGER_COUNT = 3
const OFFER_SIZE = 20
const EXCLUDED_TAGS: CharacterTag[] = ['minskin', 'boss', 'hiddenboss', 'forbidai']

const canChallenge = (id: string): boolean =>
  !lib.character[id][4]?.some((tag) => EXCLUDED_TAGS.includes(tag)) &&
  !lib.config.forbidboss.includes(id) &&
  !lib.filter.characterDisabled(id)

/** Returns the line-up that was saved for a rematch, if its characters still exist. */
export const takeLastLineUp = (): LineUp | undefined => {
  const last: LineUp | undefined = lib.config.continue_name_boss
  if (!last) return undefined
  game.saveConfig('continue_name_boss')
  return last.links?.length === CHALLENGER_COUNT && last.links.every((id) => get.character(id)) ? last : undefined
}

const cancelBossControl = (): void => void _status.bosschoice?.rules.control!('cancel', _status.bosschoice.control)

const closeBossControl = (): void => {
  _status.bosschoice?.control.close()
  delete _status.bosschoice
}

const showBossControl = (id: string): void => {
  const rules = lib.boss[id] ?? {}
  const link = rules.controlid ?? id
  if (_status.bosschoice?.link === link) return
  cancelBossControl()
  closeBossControl()
  // Skip a control that is still fading out.
  _status.createControl = ([...ui.control.children] as Control[]).find((control) => ui.controls.includes(control))
  const control = rules.control?.()
  delete _status.createControl
  if (!control) return
  control.classList.add('bosschoice')
  _status.bosschoice = { control, rules, link }
}

/** Adds random characters until there are enough challengers. */
const drawChallengers = (chosen: string[], candidates: string[], rules?: Partial<BossRules>): string[] => {
  while (chosen.length < CHALLENGER_COUNT) {
    const drawn = candidates.filter((id) => !chosen.includes(id)).randomGet()
    chosen.push(rules?.randchoice?.(drawn, chosen) ?? drawn)
  }
  return chosen
}

const createChoiceSteps = (list: BossList): Steps => {
  const candidates = Object.keys(lib.character).filter(canChallenge)
  let acceptControl: Control
  let opponents: string[] | undefined

  const takeBossSide = (): void => {
    const selected = ui.selected.buttons.map(({ link }) => link)
    opponents = drawChallengers(selected, candidates, lib.boss[list.current.name])
    game.uncheck()
    game.resume()
  }
  const pressTile = (tile: Player): void => {
    selectBoss(list, tile)
    showBossControl(tile.name)
  }

  return [
    ({ event }) => {
      if (game.lacksCharacters(candidates.length, CHALLENGER_COUNT)) return
      event.reroll = () => {
        cancelBossControl()
        return candidates.randomGets(OFFER_SIZE)
      }
      const dialog = ui.create.dialog('选择参战角色', 'hidden', [event.reroll(), 'character'])
      dialog.classList.add('fixed', 'bosscharacter')
      ui.create.div('.rule', '三名，或点“应战”来扮演BOSS', dialog.querySelector('.caption')!)
      const choice = game.me.chooseButton(dialog, true, CHALLENGER_COUNT, () => Math.random())
      choice.onfree = true
      choice.custom.replace.target = pressTile
      game.preparePicker(event)
      showBossControl(list.current.name)
      game.showCharacterControls()
      acceptControl = ui.create.control('应战', takeBossSide)
    },
    ({ event, result }) => {
      game.closeCharacterControls()
      acceptControl.close()
      closeBossControl()
      // Save the boss for a rematch, even if the player has not pressed its tile.
      game.save('current', list.current.name)
      const lineUp: LineUp = { boss: !!opponents, links: opponents ?? result.links }
      if (!lineUp.boss) _status.coinCoeff = get.coinCoeff(lineUp.links)
      event.result = lineUp as unknown as Result
    },
  ]
}

export default {
  game: {
    chooseChallengers: (list) =>
      Object.assign(game.createEvent('chooseCharacter', false).setContent(createChoiceSteps(list)), { showConfig: true }),
  },
} satisfies Partial<ModeModule>
