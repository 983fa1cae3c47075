/** Announces skills, and shows short texts and countdowns over a seat. */
import { define } from '../../base/define.ts'
import { describeTargets } from '../effects/targets.ts'
import { isHosting } from '../../base/hosting.ts'

/** Shows the full-screen animation of a skill. Returns false if it has none. */
export const animateSkill = (player: Player, skill: string, character: 'main' | 'vice' | false): boolean => {
  const { skill_animation_type: type } = lib.config
  const { skillAnimation, textAnimation, animationStr, animationColor } = lib.skill[skill] ?? {}
  if (!skillAnimation || type === 'off') return false
  const portrait = type === 'default' && !textAnimation ? character || 'main' : undefined
  player.$skill(animationStr || lib.translate[skill], skillAnimation, animationColor, portrait)
  return true
}

/** Starts the cooldown of a skill that can only be used again after some rounds. */
export const startCooldown = (player: Player, skill: string): void => {
  const counter = skill + '_roundcount'
  player.storage[counter] = game.roundNumber
  player.syncStorage(counter)
  player.markSkill(counter)
}

const playerMethods = {
  /**
   * Announces that this seat uses a skill, and draws lines to the targets.
   * - `name`: the skill, or `[skill, text]` to show this text instead of the skill's name.
   * - `nature`: the colour of the lines, or false for no lines.
   */
  logSkill(this: Player, name: string | string[], targets?: any, nature?: any, logv?: boolean): void {
    let skill = name as string
    if (Array.isArray(name)) {
      this.popup(name[1])
      skill = name[0]
    }
    if (get.itemtype(targets) === 'player') targets = [targets]
    const seats: Player[] = Array.isArray(targets) ? targets : []
    const info = lib.skill[skill]
    const character = this.checkShow(skill)
    if (lib.translate[skill]) {
      const text = get.skillTranslation(skill, this)
      if (!animateSkill(this, skill, character) && !Array.isArray(name)) this.popup(text)
      game.log(this, describeTargets(this, seats) + '发动了', `【${text}】`)
    }
    nature ??= 'green'
    if (nature) this.line(seats, nature)
    const expose = info?.ai?.expose
    if (expose !== undefined && !(seats.length === 1 && seats[0] === this)) this.logAi?.(expose)
    if (info?.round) startCooldown(this, skill)
    game.trySkillAudio(skill, this, true)
    if (game.chess) this.chessFocus?.()
    if (logv === true || (info && info.logv !== false)) game.logv(this, skill, targets, undefined, logv === true)
    for (const hook of this._hookTrigger ?? []) lib.skill[hook].hookTrigger?.log?.(this, skill, targets)
  },
  /** Shows a label over this seat until `unprompt()` is called. */
  prompt(this: Player, str: string, nature = 'soil'): void {
    let label = this.node.prompt
    if (!label) {
      label = this.node.prompt = ui.create.div('.damage.normal-font.damageadded.staying.hidden', this)
      ui.refresh(label)
      label.show()
    }
    label.textContent = str
    label.dataset.nature = nature
  },
  unprompt(this: Player): void {
    this.node.prompt?.delete()
    delete this.node.prompt
  },
  /** Shows a short text that floats up over this seat. */
  popup(this: Player, name: any, className = 'water'): void {
    const text = get.translation(name)
    if (text) this.$damagepop(text, className, true)
  },
  /** Shows a countdown on this seat while others wait for it. `time` is in milliseconds. */
  showTimer(this: Player, time?: number): void {
    time ||= lib.configOL ? Number(lib.configOL.choose_timeout) * 1000 : 0
    if (isHosting()) game.broadcast((player: Player, time: number) => player.showTimer(time), this, time)
    if (this === game.me) return
    this.node.timer?.remove()
    const bar = (this.node.timer = ui.create.div('.timerbar', this))
    ui.create.div(bar)
    const left = ui.create.div(bar)
    left.style.setProperty('--time', `${time}ms`)
    ui.refresh(left)
    left.style.width = '0'
  },
  hideTimer(this: Player): void {
    if (isHosting()) game.broadcast((player: Player) => player.hideTimer(), this)
    this.node.timer?.delete()
    delete this.node.timer
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {
    /** Defined by modes with hidden roles. Tells the AI what this seat does, so that it can guess the role. */
    logAi?(targets: Player[] | number, item?: any): void
  }
}
