/** The settings of skills: which ones are used without asking, and which must not be combined. */
import { confirmOnSecondClick } from '../../view/screen/modals.ts'
import { addFold } from './rows.ts'

/** Returns the name of a skill in the menu. Some skills share a name, and have a distinct one under `_noconf`. */
const getListedName = (skill: string): string | undefined => lib.translate[skill + '_noconf'] ?? lib.translate[skill]

/** Returns the press handler of a switch. `setting` contains the options that are switched off. */
const createSwitchHandler = (setting: 'autoskilllist' | 'forbidlist'): OptionRecord['onclick'] =>
  function (on: boolean) {
    void game.changeList(setting, this.option._name!, !on)
  }

const formatSkillRules = (skills: string[]): string =>
  skills.map((skill) => `${get.translation(skill)}：${get.skillInfoTranslation(skill)}`).join('<div class="placeholder"></div>')

/** Adds options for skills that can be used automatically, and for groups of skills that must not be combined by default. */
export const addSkillOptions = (): void => {
  const { skilllist, skill: skills, configMenu } = lib
  const options = configMenu.skill.config as Options
  game.expandSkills(skilllist)
  const known = new Set(skilllist)
  for (const skill of Object.keys(skills)) {
    const name = known.has(skill) && skills[skill].frequent && getListedName(skill)
    if (!name) continue
    const intro = get.skillInfoTranslation(skill)
    options[skill] = { name, init: true, type: 'autoskill', intro, onclick: createSwitchHandler('autoskilllist') }
  }
  for (const group of lib.config.forbid)
    if (group.every((skill) => known.has(skill)))
      options[group.join('+')] = {
        name: get.translation(group).replaceAll('、', '+'),
        init: true,
        type: 'banskill',
        intro: formatSkillRules(group),
        onclick: createSwitchHandler('forbidlist'),
      }
}

const isSameGroup = (a: string[], b: string[]): boolean => a.length === b.length && a.every((skill) => b.includes(skill))

const setGroupBanned = (group: string[], banned: boolean): void =>
  void game.changeConfig<string[][]>('customforbid', [], (groups) => {
    const others = groups.filter((other) => !isSameGroup(other, group))
    return banned ? [...others, group] : others
  })

/** Adds a list of characters, and a list of the selected character's skills. Returns a function that reads the selected skill. */
const addSkillChoice = (position: Element): (() => string) => {
  const owners = Object.keys(lib.character)
    .filter((id) => lib.character[id][3].length)
    .sort(lib.sort.capt)
  const createLabelledChoices = (ids: string[]): [string, string][] => ids.map((id) => [id, get.translation(id)])
  const owner = ui.create.selectlist(createLabelledChoices(owners), owners[0], position, () => {
    const list = ui.create.selectlist(createLabelledChoices(lib.character[owner.value][3]))
    skill.replaceChildren(...list.options)
  })
  const skill = ui.create.selectlist(createLabelledChoices(lib.character[owners[0]]?.[3] ?? []), undefined, position)
  return () => skill.value
}

/** Adds the groups of skills that the player has banned, and a form to ban others. */
const addCustomGroups = (pane: Element): void => {
  const addGroup = (group: string[]): void => {
    const row = ui.create.div('.config')
    ui.create.div('.label', group.map((skill) => get.translation(skill)).join('+'), row)
    const removeGroup = (): void => {
      setGroupBanned(group, false)
      row.remove()
    }
    ui.create.div('.label.pointerdiv', '删除', row, confirmOnSecondClick(removeGroup))
    form.after(row)
  }
  const form = addFold('添加...', pane, () => {
    const [first, second] = [ui.create.div('.form', form), ui.create.div('.form', form)]
    const choices = [addSkillChoice(first), addSkillChoice(second)]
    first.append('＋')
    ui.create.node('button', '确定', second, () => {
      const group = [...new Set(choices.map((choice) => choice()))]
      if (lib.config.customforbid.some((other) => isSameGroup(other, group))) return
      setGroupBanned(group, true)
      addGroup(group)
    })
  })
  lib.config.customforbid.forEach(addGroup)
}

/** Arranges the rows of the options that `addSkillOptions` has added. */
export const arrangeSkillRows = (pane: HTMLDivElement, rows: OptionRow[]): void => {
  const getRowsOfType = (type: OptionRecord['type']): OptionRow[] => rows.filter(({ option }) => option.type === type)
  addFold('自动发动', pane).append(...getRowsOfType('autoskill'))
  const groups = addFold('双将禁配', pane)
  addCustomGroups(groups)
  groups.append(...getRowsOfType('banskill'))
}
