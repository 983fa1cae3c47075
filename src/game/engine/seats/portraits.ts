/** Changes a seat's portraits, permanently or for a second. */
import { define } from '../../base/define.ts'
import { shouldAnimate } from '../../base/visibility.ts'

/** The pictures that a portrait will show next, one per second. */
const queuedPictures = new WeakMap<HTMLElement, string[]>()

/** Returns a character that has this skill. Searches visible packs before hidden ones. */
const findCharacterWithSkill = (skill: string): string | undefined => {
  for (const pack of [...lib.config.all.characters, ...Object.keys(lib.characterPack)])
    for (const [id, [, , , skills]] of Object.entries(lib.characterPack[pack] ?? {})) if (skills.includes(skill)) return id
}

const playerMethods = {
  /** Fades out the current portrait. The caller must then set the new portrait. */
  smoothAvatar(this: Player, vice?: boolean, video?: boolean): void {
    if (video !== false) game.addVideo('smoothAvatar', this, !!vice)
    if (!shouldAnimate()) return
    const portrait = this.node[vice ? 'avatar2' : 'avatar']
    const old = ui.create.div('.fullsize', portrait, 0)
    old.css({ backgroundImage: portrait.style.backgroundImage, backgroundSize: 'cover', transition: 'all 1s' })
    setTimeout(() => old.classList.add('removing'), 100)
    setTimeout(() => old.remove(), 2100)
  },
  /** Shows the picture of `name2` in place of this seat's character `name`. */
  setAvatar(this: Player, name: string, name2: string, video?: boolean, fakeme?: boolean): void {
    const vice = this.name2 === name
    if (vice || this.name === name) {
      this.smoothAvatar(vice, video)
      this.node[vice ? 'avatar2' : 'avatar'].setBackground(name2, 'character')
      if (this === game.me && fakeme !== false) ui.fakeme?.setBackground(name2, 'character')
      if (video !== false) game.addVideo('setAvatar', this, [name, name2])
    }
    game.broadcast((player: Player, name: string, name2: string) => player.setAvatar(name, name2, false), this, name, name2)
  },
  /** Shows pictures for a second each, and then the character's own picture again. */
  setAvatarQueue(this: Player, name: string, list: string[]): void {
    const portrait = this.node[this.name2 === name ? 'avatar2' : 'avatar']
    const queue = queuedPictures.get(portrait)
    if (queue) queue.push(...list)
    else {
      const pictures = list.slice()
      const showNextPicture = (): void => this.setAvatar(name, pictures.shift() ?? name, false, false)
      queuedPictures.set(portrait, pictures)
      showNextPicture()
      const timer = setInterval(() => {
        if (!pictures.length) {
          clearInterval(timer)
          queuedPictures.delete(portrait)
        }
        showNextPicture()
      }, 1000)
    }
    game.addVideo('setAvatarQueue', this, [name, list])
  },
  /** Shows the portrait of `name` for a second, in place of the character that has `skill`. */
  flashAvatar(this: Player, skill: string, name: string): void {
    // If `name` is a skill, show a character that has this skill.
    if (lib.skill[name] && !lib.character[name]) name = findCharacterWithSkill(name) ?? name
    const isSecond = this.name2 && lib.character[this.name2]?.[3].includes(skill)
    this.setAvatarQueue(isSecond ? this.name2! : this.name, [name])
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface Ui {
    /** The small portrait of the local player, in layouts with a single row of hand cards. */
    fakeme?: HTMLDivElement
  }
}
