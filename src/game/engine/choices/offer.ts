/** The controls next to a selection: the skills that can be used, and the buttons to confirm and cancel. */
import { cachePerSkills } from '../ai/cache.ts'
import { closeSkillControls } from './bars.ts'

declare global {
  interface GameEvent {
    /** The choice does not offer skills with `chooseButton`. */
    noButton?: boolean
    /** The choice has no buttons to confirm or cancel it. */
    noconfirm?: boolean
  }
  interface Status {
    noconfirm?: boolean
  }
}

/** The maximum distance to a target on a grid board. */
export const GRID_REACH = 7

const isEnabledInChoice = ({ enable }: Skill, event: GameEvent): unknown => {
  if (typeof enable === 'function') return enable(event)
  if (Array.isArray(enable)) return enable.includes(event.name)
  return enable === 'phaseUse' ? event.type === 'phase' : enable === event.name
}

const isUsableSkill = (event: GameEvent, skill: string): boolean => {
  const { player } = event
  const info = lib.skill[skill]
  if (!info || !isEnabledInChoice(info, event)) return false
  const { usable, round, chooseButton, filter, viewAs, viewAsFilter } = info
  if (usable && get.skillCount(skill, player) >= usable) return false
  if (round && game.roundNumber - player.storage[skill + '_roundcount'] < round) return false
  if (chooseButton && event.noButton) return false
  if (filter && !info.filter!(event, player, event.name)) return false
  return !viewAs || (event.accepts(viewAs as CardLike) && !(viewAsFilter && info.viewAsFilter!(player) === false))
}

/** The active skills of a seat, including those that all seats have. */
const findActiveSkills = cachePerSkills((skills) => [...new Set(skills)].filter((skill) => lib.skill[skill]?.enable))

const listActiveSkills = ({ player }: GameEvent): string[] => {
  const hidden = get.mode() !== 'guozhan' || !player.hasSkillTag('nomingzhi', false, undefined, true)
  return game.filterSkills(findActiveSkills(player, hidden), player)
}

/** Splits skills into the seat's own, those that all seats have, and those of its equipment. */
const groupSkillsByOrigin = (event: GameEvent, skills: string[]): [own: string[], shared: string[], fromEquipment: string[]] => {
  const shared = game.expandSkills(lib.skill.global.slice())
  const own = game.expandSkills(event.player.getSkills(true, false))
  const rest = skills.filter((skill) => !shared.includes(skill))
  return [
    rest.filter((skill) => own.includes(skill)),
    skills.filter((skill) => shared.includes(skill)),
    rest.filter((skill) => !own.includes(skill)),
  ]
}

const listUsableSkills = (event: GameEvent): string[] => {
  const skills = listActiveSkills(event).filter((skill) => isUsableSkill(event, skill))
  return skills.length > 1 ? groupSkillsByOrigin(event, skills).flat() : skills
}

const listOfferedSkills = (event: GameEvent): string[] => {
  event._skillChoice ??= listUsableSkills(event)
  const excluded: unknown[] = event._aiexclude
  return event.isMine() ? event._skillChoice : event._skillChoice.filter((skill) => !excluded.includes(skill))
}

/** A skill can only be selected before cards, targets and buttons. */
const canSelectSkill = (event: GameEvent): boolean => !event.skill && !_status.noconfirm && get.noSelected()

/** Returns the skills that the AI or an online guest can select. */
export const listSelectableSkills = (event: GameEvent): string[] => (canSelectSkill(event) ? listOfferedSkills(event) : [])

const showSkills = (event: GameEvent): void => {
  const skills = listOfferedSkills(event)
  if (!skills.length) return closeSkillControls()
  const [own, shared, fromEquipment] = groupSkillsByOrigin(event, skills)
  ui.create.skills3(fromEquipment)
  ui.create.skills(own)
  ui.create.skills2(shared)
}

/** Whether the card or skill affects all its targets together. */
const isMultitarget = (event: GameEvent): boolean => {
  if (event.name !== 'chooseToUse') return !!event.multitarget
  const affectsTargetsTogether = (info?: Skill | CardKind): boolean => !!(info?.multitarget && !info.multiline)
  const info = event.skill ? lib.skill[event.skill] : undefined
  return affectsTargetsTogether(info) || ((!info || !!info.viewAs) && affectsTargetsTogether(get.info(get.card())))
}

/** Shows the distance to each seat. If the option is off, hides the distances that were shown before. */
const updateDistances = (): void => {
  const shown = get.config('show_distance')
  for (const seat of game.players) {
    const { action } = seat.node
    if (!shown || seat === game.me) action.hide()
    else {
      const steps = get.distance(game.me, seat, 'pure')
      action.show()
      action.textContent = `距离：${get.distance(game.me, seat)}/${steps}`
      action.classList.toggle('thunder', steps > GRID_REACH)
    }
  }
}

/** Confirms the choice automatically. When this returns, another choice may already be running. */
const confirmAutomatically = (event: GameEvent): void => {
  if (event.skill && lib.skill[event.skill].preservecancel && !ui.confirm) ui.create.confirm('c')
  if (event.skillDialog === true) event.skillDialog = false
  ui.click.ok()
  _status.mousedragging = undefined
}

/** Whether the selection contains only cards that were selected automatically. The player cannot deselect them. */
const hasOnlyAutomaticCards = ({ selectCard }: GameEvent): boolean =>
  get.select(selectCard)[1] === -1 && !ui.selected.buttons.length && !ui.selected.targets.length

const showConfirmButtons = (event: GameEvent, complete: boolean): void => {
  const { forced, fakeforce, position } = event
  ui.arena.classList.add('selecting')
  if (event.filterTarget && !(event.filterCard && typeof position === 'string' && position.includes('e'))) ui.arena.classList.add('tempnoe')
  const isNew = !_status.imchoosing
  game.countChoose()
  // The buttons do not change while the mouse button is down, but a new question needs them at once.
  const pressing = _status.mousedown && !_status.mouseleft && !isNew
  const canCancel = !forced && !fakeforce && (get.noSelected() || (!complete && hasOnlyAutomaticCards(event)))
  if (!_status.noconfirm && !event.noconfirm && !pressing) ui.create.confirm((complete ? 'o' : '') + (canCancel ? 'c' : ''))
  const last = ui.confirm?.lastChild as (HTMLElement & { link?: string }) | null | undefined
  if (last?.link === 'cancel') last.textContent = event.type === 'phase' && !event.skill ? '结束' : '取消'
}

/** Updates the controls after each change of the local player's selection, or confirms a complete selection automatically. */
export const updateControls = (event: GameEvent, complete: boolean, canAutoConfirm: boolean, hasPoppedEquipment: boolean): void => {
  if (canSelectSkill(event)) showSkills(event)
  else closeSkillControls()
  _status.multitarget = isMultitarget(event)
  if (game.chess && game.me) updateDistances()
  const confirmsItself = (lib.config.auto_confirm && !hasPoppedEquipment) || (event.skill && lib.skill[event.skill].direct)
  const pressing = (_status.mousedragging && _status.mouseleft) || _status.mousedown || _status.touchnocheck
  if (complete && canAutoConfirm && confirmsItself && !pressing) confirmAutomatically(event)
  else showConfirmButtons(event, complete)
}
