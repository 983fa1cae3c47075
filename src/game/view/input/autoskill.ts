/** The switch 自动发动 under the text of a skill. It lets the skill trigger automatically. */
import { define } from '../../base/define.ts'

declare global {
  interface Skill {
    /** Sub-skills that the skill's switch 自动发动 controls. */
    subfrequent?: string[]
  }
}

type SkillSwitch = HTMLDivElement & { link: string }

const storeSwitch = (isAutomatic: boolean, skills: string[]): void => void game.changeList('autoskilllist', skills, !isAutomatic)

const clickHandlers = {
  autoskill(isAutomatic: boolean, { link }: SkillSwitch): void {
    storeSwitch(isAutomatic, [link])
  },
  autoskill2(this: SkillSwitch, press: Event): void {
    const { frequent, subfrequent = [] } = lib.skill[this.link]
    const subSkills = subfrequent.map((part) => `${this.link}_${part}`)
    storeSwitch(this.classList.toggle('on'), frequent ? [this.link, ...subSkills] : subSkills)
    // A press on the switch must not close the panel.
    ui.click.touchpop()
    press.stopPropagation()
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
