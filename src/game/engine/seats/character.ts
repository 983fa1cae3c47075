/** Gives a seat one or two characters, replaces a character during the game, or empties the seat. */
import { define } from '../../base/define.ts'
import { resetSeatFields } from './fields.ts'
import { isBorrowed } from './skills.ts'
import { isHosting } from '../../base/hosting.ts'
import { removeAllStashes } from './stash.ts'

declare global {
  interface Game {
    /** Set by modes in which all seats are small. */
    minskin?: boolean
  }
  interface Seat {
    /** In a waiting room: the portrait of the guest. */
    avatar?: string
    /** Functions that run for every seat: `inits` after it gets a character, and `updates` after its display is updated. */
    inits?: ((player: Player) => void)[]
    updates?: ((player: Player) => void)[]
    /** The characters that the seat had before the first one was replaced. */
    startingCharacters?: string[]
  }
}

/** Returns the one or two characters with which a seat has started, even if skills have replaced them. */
export const getStartingCharacters = ({ name, name1 = name, name2, startingCharacters }: Player): string[] =>
  startingCharacters ?? (name2 ? [name1, name2] : [name1])

/** Adds a character to `lib.character`, even if its pack is disabled. */
const makeCharacterAvailable = (id: unknown): void => {
  if (typeof id !== 'string' || lib.character[id]) return
  const entry = get.character(id)
  if (entry) lib.character[id] = entry
}

/** The values of the option `double_hp`, which determines the hit points of a seat with two characters. */
const HP_RULES: Record<string, (a: number, b: number) => number> = {
  pingjun: (a, b) => Math.floor((a + b) / 2),
  zuidazhi: Math.max,
  zuixiaozhi: Math.min,
  zonghe: (a, b) => a + b,
  hejiansan: (a, b) => a + b - 3,
}

const addSecondCharacter = (player: Player, id: string): void => {
  const { node, maxHp } = player
  const [, group, hp] = lib.character[id]
  const rule = _status.connectMode ? 'pingjun' : (get.config('double_hp') ?? 'pingjun')
  player.classList.add('fullskin2')
  node.avatar2.setBackground(id, 'character').show()
  player.name2 = id
  if (rule === 'pingjun') player.singleHp = (maxHp + hp) % 2 === 1
  player.hp = player.maxHp = (HP_RULES[rule] ?? HP_RULES.hejiansan)(maxHp, hp)
  node.count.classList.add('p2')
  node.name2.dataset.nature = get.groupnature(group)
  node.name2.innerHTML = get.slimName(id)
}

/** Changes the maximum hit points after a character was replaced. `singleHp` is true if the seat has half a point more than `maxHp`. */
const changeMaxHp = (player: Player, change: number): void => {
  const { singleHp } = player
  if (singleHp === undefined) player.maxHp += change
  else if (change % 2 === 0) player.maxHp += change / 2
  else {
    player.maxHp += (change + (singleHp ? 1 : -1)) / 2
    player.singleHp = !singleHp
    if (!singleHp && !game.online) player.doubleDraw()
  }
}

/** Removes the skills of a character that is replaced. Keeps borrowed skills, and the skills of the seat's other character. */
const removeCharacterSkills = (player: Player, skills: string[], vice: boolean): void => {
  const other = vice ? (player.name1 ?? player.name) : player.name2
  const skillsOfOther = lib.character[other!]?.[3] ?? []
  for (const skill of skills) {
    if (skillsOfOther.includes(skill)) {
      if (player.isUnseen(vice ? 0 : 1) && player.skills.remove(skill)) player.hiddenSkills.add(skill)
    } else if (isBorrowed(player, skill)) {
      player.skills.remove(skill)
      player.hiddenSkills.remove(skill)
    } else player.removeSkill(skill)
  }
}

const playerMethods = {
  /** Gives this seat one or two characters. If `skill` or `character2` is false, the seat gets no skills. */
  init(this: Player, character: string, character2?: string | false, skill?: boolean): Player | void {
    makeCharacterAvailable(character)
    makeCharacterAvailable(character2)
    if (!lib.character[character]) return
    const skilled = skill !== false && character2 !== false
    if (!character2 || !lib.character[character2]) character2 = undefined
    else if (get.is.jun(character2)) [character, character2] = [character2, character]
    const [sex, group, hp, skills, tags = []] = lib.character[character]
    lib.character[character][4] = tags
    const { node } = this
    if (!this.playerid) this.getId()
    this.clearSkills(true)
    if (!this.classList.contains('fullskin')) lib.setIntro(this)
    this.classList.add('fullskin')
    this.classList.toggle('minskin', !!game.minskin || tags.includes('minskin'))
    node.avatar.setBackground(character, 'character')
    for (const part of [node.avatar, node.count, node.equips]) part.show()
    Object.assign(this, { name: character, sex, group, hp, maxHp: hp, hujia: 0, startingCharacters: undefined })
    node.intro.textContent = lib.config.intro
    node.name.dataset.nature = get.groupnature(group)
    node.name.innerHTML = get.slimName(character)
    node.name.classList.toggle('long', this.classList.contains('minskin') && node.name.getElementsByTagName('br').length > 3)
    if (character2) addSecondCharacter(this, character2)
    if (skilled) {
      for (const id of skills.concat(character2 ? lib.character[character2][3] : [])) this.addSkill(id)
      this.checkConflict()
    }
    lib.group.add(group)
    for (const run of [...(this.inits ?? []), ...(this._inits ?? [])]) run(this)
    return this.update()
  },
  /**
   * Replaces one of this seat's characters and its skills.
   * - `maxHp`: a number to use instead of the new character's hit points, `[hp, maxHp]`, or false to keep the current ones. With
   *   "nosmooth", the portrait does not fade.
   * - `online`: true changes only the display. Used on the pages of guests.
   */
  reinit(this: Player, from: string, to: string, maxHp?: number | [number, number] | false | 'nosmooth' | null, online?: boolean): void {
    const { node } = this
    const vice = this.name2 === from
    if (!vice && this.name !== from && this.name1 !== from) return
    const [, , oldHp, oldSkills] = lib.character[from]
    const [sex, , newHp, newSkills] = lib.character[to]
    this.startingCharacters ??= getStartingCharacters(this)
    if (vice) this.name2 = to
    else if (this.name1 === from) this.name1 = to
    // The seat's `name` and `sex` are always those of a visible character.
    if (vice ? this.isUnseen(0) && !this.isUnseen(1) : !this.isUnseen(0)) Object.assign(this, { name: to, sex })
    if (maxHp !== 'nosmooth') this.smoothAvatar(vice)
    const portrait = node[vice ? 'avatar2' : 'avatar']
    portrait.setBackground(to, 'character')
    // The portrait is grey if the old character had lost its skills.
    portrait.classList.remove('disabled')
    node[vice ? 'name2' : 'name'].innerHTML = get.slimName(to)
    if (!vice && this === game.me) ui.fakeme?.setBackground(to, 'character')
    if (online) return

    removeCharacterSkills(this, oldSkills, vice)
    for (const skill of newSkills) this.addSkill(skill)
    if (Array.isArray(maxHp)) [this.hp, this.maxHp] = maxHp
    else if (maxHp !== false) {
      const wanted = typeof maxHp === 'number' ? maxHp : newHp
      // A difference to infinite hit points cannot be computed.
      if (oldHp === Infinity) this.hp = this.maxHp = wanted
      else changeMaxHp(this, wanted - oldHp)
    }
    // The seat must not die because a character was replaced.
    if (maxHp !== false) this.maxHp = Math.max(1, this.maxHp)
    if (isHosting())
      game.broadcast(
        (player: Player, from: string, to: string, skills: SkillState) => {
          player.reinit(from, to, null, true)
          player.applySkills(skills)
        },
        this,
        from,
        to,
        get.skillState(this),
      )
    game.addVideo('reinit3', this, { from, to, hp: this.maxHp, avatar2: vice })
    this.update()
  },
  uninit(this: Player): Player {
    const { node } = this
    const seat: Partial<Player> = this
    for (const part of [node.avatar, node.count, node.wuxing]) part?.hide()
    this.clearSkills(true)
    removeAllStashes(this)
    for (const skill of this.initedSkills.slice()) this.removeSkillTrigger(skill)
    for (const field of ['name', 'sex', 'group', 'hp', 'maxHp', 'hujia'] as const) delete seat[field]
    node.identity.style.backgroundColor = ''
    for (const part of [node.intro, node.name, node.name2, node.hp]) part.replaceChildren()
    node.count.textContent = '0'
    if (this.name2) {
      node.avatar2.hide()
      delete this.name2
      this.classList.remove('fullskin2')
      node.count.classList.remove('p2')
    }
    for (const id in this.marks) this.marks[id].remove()
    ui.updatem(this)
    resetSeatFields(this)
    return this
  },
  /** Shows a guest on a seat of the waiting room. */
  initOL(this: Player, name: string, character: string): void {
    const { node } = this
    node.avatar.setBackground(character, 'character').show()
    node.name.textContent = name
    this.nickname = name
    this.avatar = character
    node.nameol.textContent = ''
  },
  uninitOL(this: Player): void {
    const { node } = this
    node.avatar.hide()
    node.name.textContent = ''
    node.identity.firstChild!.textContent = ''
    delete this.nickname
    delete this.avatar
  },
  /**
   * Gives this seat its id. Must be called before `init()`, because otherwise the seat's skills never trigger. Online, the host assigns the
   * ids.
   */
  getId(this: Player): Player {
    if (_status.video || _status.connectMode) return this
    if (this.playerid) delete game.playerMap[this.playerid]
    this.playerid = get.id()
    game.playerMap[this.playerid] = this
    return this
  },
  /** Slides this seat to another place at the table. */
  changeSeat(this: Player, position: number, video?: boolean): void {
    if (video !== false) game.addVideo('changeSeat', this, position)
    const { offsetLeft, offsetTop, style, dataset } = this
    style.transition = 'none'
    dataset.position = String(position)
    const dx = offsetLeft - this.offsetLeft
    const dy = offsetTop - this.offsetTop
    const turned = this.classList.contains('linked') && (game.chess || position !== 0)
    style.transform = turned ? `rotate(-90deg) translate(${-dy}px,${dx}px)` : `translate(${dx}px,${dy}px)`
    setTimeout(() => {
      style.transition = ''
      style.transform = ''
    }, 100)
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
