/** Followers: extra characters that a skill gives to a seat. Each follower is implemented as a skill, with its data in the seat's `storage`. */
import { define } from '../../base/define.ts'

declare global {
  interface Follower {
    /** The character whose picture and name the follower uses. */
    name: string
    /** The hand cards and equipment of the follower while it is not in play. */
    hs?: Card[]
    es?: Card[]
    skills?: string[]
    hp?: number
    maxHp?: number
    sex?: string
    group?: string
    /** The skill that created the follower. */
    skill?: string
    /** The character that the follower replaces while it is in play. */
    source?: string
    intro?: string
    intro2?: string | ((storage: any, player: Player) => string)
    caption?: string
    onremove?(player: Player): void
  }
  interface Skill {
    /** For a skill that represents a follower: the skill that created the follower. */
    subplayer?: string
  }
}

/** Returns the character that has the skill. */
const findCharacterWithSkill = (player: Player, skill: string): string => {
  const { name, name2 } = player
  return name2 && player.hasSkill(skill) && lib.character[name2]?.[3].includes(skill) ? name2 : name
}

const playerMethods = {
  /** Gives this seat a follower and returns the follower's id. */
  addSubPlayer(this: Player, cfg: Follower): string {
    // A follower replaces a visible character. The owner of a borrowed skill can still be concealed.
    if (this.isUnseen()) this.showCharacter!(0)
    const id = `subplayer_${cfg.name}_${get.id()}`
    const maker = _status.event.name
    const defaults = {
      hs: [],
      es: [],
      skills: [],
      hp: 1,
      maxHp: 1,
      sex: 'male',
      group: 'qun',
      skill: maker,
      intro: '',
      caption: get.rawName(cfg.name),
      source: findCharacterWithSkill(this, maker),
    }
    const record = Object.assign(cfg, { ...defaults, ...cfg })
    for (const card of [...record.hs, ...record.es]) if (!card.hasPosition()) ui.special.append(card.fix())
    const skill = { intro: { content: record.intro }, mark: 'character', subplayer: record.skill, ai: { subplayer: true } }
    const entry: CharacterEntry = [record.sex, record.group, record.maxHp, record.skills, [`character:${cfg.name}`, 'unseen']]
    game.log(this, '获得了随从', '#g' + cfg.name)
    game.broadcastAll(
      (player: Player, id: string, skill: Skill, entry: CharacterEntry, caption: string, record: Follower) => {
        lib.skill[id] = skill
        lib.character[id] = entry
        lib.translate[id] = caption
        player.storage[id] = record
      },
      this,
      id,
      skill,
      entry,
      record.caption,
      record,
    )
    game.addVideo('addSubPlayer', this, [id, skill, entry, record.caption, { name: cfg.name }])
    this.addSkill(id)
    return id
  },
  /** Sacrifices a follower. Its cards go to the discard pile. */
  removeSubPlayer(this: Player, name: string): void {
    if (this.storage.subplayer?.name2 === name) {
      this.exitSubPlayer(true)
      return
    }
    const follower: Follower | undefined = this.storage[name]
    follower?.onremove?.(this)
    this.removeSkill(name)
    delete this.storage[name]
    // Otherwise, the seat would get the sacrificed follower back later.
    this.storage.subplayer?.skills.remove(name)
    for (const card of [...(follower?.hs ?? []), ...(follower?.es ?? [])]) card.discard()
    game.log(this, '牺牲了随从', '#g' + name)
    _status.event.trigger('removeSubPlayer')
  },
  /** Returns the ids of the followers that can be put into play. If `tag` is given, only returns followers that the skill `tag` has created. */
  getSubPlayers(this: Player, tag?: string): string[] {
    return this.getSkills().filter((skill) => {
      const info = lib.skill[skill]
      return info?.ai?.subplayer && this.storage[skill]?.name && (!tag || info.subplayer === tag)
    })
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
