/** The skills in the info panel of a seat, with their switches and buttons. */
import { define } from '../../base/define.ts'
import { addSkillAppendix, addSkill, getShortSkillName } from './lines.ts'

declare global {
  interface Skill {
    /** Info panels show the full name of this skill without brackets. */
    nobracket?: boolean
    /** Info panels show this skill in the colour of temporary skills, even if it is permanent. */
    thundertext?: boolean
    /** Runs when the player of the seat presses the skill's button in the panel. `clickableFilter` can disable the button. */
    clickable?(player: Player): void
    clickableFilter?(player: Player): unknown
  }
}
type SkillButton = HTMLDivElement & { link: Player; func?(player: Player): void }

/** Returns whether a skill is disabled only because it has not awakened yet. */
const isDormant = ({ disabledSkills, hiddenSkills }: Player, skill: string): boolean =>
  !hiddenSkills.includes(skill) && disabledSkills[skill].length === 1 && disabledSkills[skill][0] === `${skill}_awake`

/** Returns the skills to list in a seat's info panel, and which of them are active now. */
const listSkills = (seat: Player): { skills: string[]; active: string[] } => {
  const skills = seat.getSkills(false, false)
  skills.addArray(Object.keys(seat.forbiddenSkills))
  const active = game.filterSkills(skills, seat)
  if (seat === game.me && !ui.arena.classList.contains('observe')) skills.addArray(seat.hiddenSkills)
  skills.addArray(Object.keys(seat.disabledSkills).filter((skill) => isDormant(seat, skill)))
  return { skills, active }
}

/** Adds the switch that makes a skill trigger automatically. */
const addAutoSwitch = (line: HTMLDivElement, skill: string): void => {
  const { subfrequent = [] } = lib.skill[skill]
  const isManual = [skill, ...subfrequent.map((part) => `${skill}_${part}`)].some((id) => lib.config.autoskilllist.includes(id))
  const node = Object.assign(ui.create.div('.underlinenode.gray', '自动发动', line), { link: skill })
  node.classList.toggle('on', !isManual)
  node.listen(ui.click.autoskill2)
}

const createMethods = {
  /** Adds the button that uses a `clickable` skill, in the panel of a seat or a mark. */
  skillButton(line: HTMLDivElement, seat: Player, skill: string): void {
    const { clickable, clickableFilter } = lib.skill[skill]
    const button: SkillButton = Object.assign(ui.create.div('.menubutton.skillbutton', '点击发动', line), { link: seat })
    /** Disables the button while the skill cannot be used. Returns whether it can be used. */
    const updateButton = (): boolean =>
      !button.classList.toggle('disabled', !_status.gameStarted || (!!clickableFilter && !clickableFilter(seat)))
    if (!updateButton()) return
    // Check again whether the skill can be used, because an online game continues while the panel is open.
    button.func = () => {
      if (updateButton()) clickable!(seat)
      updateButton()
    }
    button.listen(ui.click.skillbutton)
  },
}
define(ui.create, createMethods)

const addSkillLine = (panel: Dialog, seat: Player, skill: string, isActive: boolean): void => {
  const info = lib.skill[skill]
  const rules = get.skillInfoTranslation(skill, seat)
  const label = `【${get.translation(skill, 'skill')}】`
  const conflicts = seat.forbiddenSkills[skill]
  if (conflicts) {
    const reason = conflicts.length ? `（与${get.translation(conflicts)}冲突）` : '（双将禁用）'
    addSkill(panel, label, `${reason}<br>${rules}`, 'faint')
  } else if (!isActive) addSkill(panel, label, rules, 'faint')
  else if (info.temp || !seat.skills.includes(skill) || info.thundertext) addSkill(panel, label, rules, 'thundertext thunderauto')
  else if (info.frequent || info.subfrequent) addAutoSwitch(addSkill(panel, label, rules), skill)
  else if (info.clickable && seat.isIn() && seat.isUnderControl(true)) createMethods.skillButton(addSkill(panel, label, rules), seat, skill)
  else addSkill(panel, getShortSkillName(skill), rules)
  addSkillAppendix(panel, skill)
}

export const addSeatSkills = (panel: Dialog, seat: Player): void => {
  const { skills, active } = listSkills(seat)
  for (const skill of skills)
    if (lib.skill[skill] && !lib.skill[skill].nopop && lib.translate[skill + '_info'])
      addSkillLine(panel, seat, skill, active.includes(skill))
}

const clickHandlers = {
  skillbutton(this: SkillButton): void {
    this.func?.(this.link)
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Create extends Of<typeof createMethods> {}
  interface Click extends Of<typeof clickHandlers> {}
}
