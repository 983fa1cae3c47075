/** Gives a seat one or two characters, exchanges one during play, or empties the seat. */
import { define } from '../../base/define.ts'
import { resetFields } from './fields.ts'
import { isBorrowed } from './skills.ts'
import { isHosting } from '../../base/hosting.ts'
import { dropStashes } from './stash.ts'

declare global {
  interface Game {
    /** Set by modes in which all seats are small. */
    minskin?: boolean
  }
  interface Seat {
    /** In a waiting room: the portrait of the guest. */
    avatar?: string
    /** Shared by all seats: functions that run after a seat gets a character, and after its display is updated. */
    inits?: ((player: Player) => void)[]
    updates?: ((player: Player) => void)[]
  }
}

/** Makes a character available whose pack is not in play. */
const lookUp = (id: unknown): void => {
  if (typeof id !== 'string' || lib.character[id]) return
  const entry = get.character(id)
  if (entry) lib.character[id] = entry
}

/** The option `double_hp`: the hit points of two characters together. Online they are always averaged. */
const DOUBLE_HP: Record<string, (a: number, b: number) => number> = {
  pingjun: (a, b) => Math.floor((a + b) / 2),
  zuidazhi: Math.max,
  zuixiaozhi: Math.min,
  zonghe: (a, b) => a + b,
  hejiansan: (a, b) => a + b - 3,
}

const takeSecond = (player: Player, id: string): void => {
  const { node, maxHp } = player
  const [, group, hp] = lib.character[id]
  const rule = _status.connectMode ? 'pingjun' : (get.config('double_hp') ?? 'pingjun')
  player.classList.add('fullskin2')
  node.avatar2.setBackground(id, 'character').show()
  player.name2 = id
  if (rule === 'pingjun') player.singleHp = (maxHp + hp) % 2 === 1
  player.hp = player.maxHp = (DOUBLE_HP[rule] ?? DOUBLE_HP.hejiansan)(maxHp, hp)
  node.count.classList.add('p2')
  node.name2.dataset.nature = get.groupnature(group)
  node.name2.innerHTML = get.slimName(id)
}

/** Changes the maximum. With averaged characters it changes by half, and `singleHp` keeps a remaining half point. */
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

/** Removes the skills of a character that leaves. Borrowed skills and those of the seat's other character stay. */
const dropSkills = (player: Player, skills: string[], vice: boolean): void => {
  const other = vice ? (player.name1 ?? player.name) : player.name2
  const printed = lib.character[other!]?.[3] ?? []
  for (const skill of skills) {
    if (printed.includes(skill)) {
      if (player.isUnseen(vice ? 0 : 1) && player.skills.remove(skill)) player.hiddenSkills.add(skill)
    } else if (isBorrowed(player, skill)) {
      player.skills.remove(skill)
      player.hiddenSkills.remove(skill)
    } else player.removeSkill(skill)
  }
}

const characters = {
  /** Gives this seat a character, or two. `skill` false leaves out their skills; so does `character2` false, for a single character. */
  init(this: Player, character: string, character2?: string | false, skill?: boolean): Player | void {
    lookUp(character)
    lookUp(character2)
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
    Object.assign(this, { name: character, sex, group, hp, maxHp: hp, hujia: 0 })
    node.intro.textContent = lib.config.intro
    node.name.dataset.nature = get.groupnature(group)
    node.name.innerHTML = get.slimName(character)
    node.name.classList.toggle('long', this.classList.contains('minskin') && node.name.getElementsByTagName('br').length > 3)
    if (character2) takeSecond(this, character2)
    if (skilled) {
      for (const id of skills.concat(character2 ? lib.character[character2][3] : [])) this.addSkill(id)
      this.checkConflict()
    }
    lib.group.add(group)
    for (const run of [...(this.inits ?? []), ...(this._inits ?? [])]) run(this)
    return this.update()
  },
  /**
   * Replaces one of this seat's characters and its skills. `maxHp` is the new character's hit points or [hp, maxHp]; with false they
   * stay, and with "nosmooth" the portrait does not fade. With `online`, only the looks change, for guests.
   */
  reinit(this: Player, from: string, to: string, maxHp?: number | [number, number] | false | 'nosmooth' | null, online?: boolean): void {
    const { node } = this
    const vice = this.name2 === from
    if (!vice && this.name !== from && this.name1 !== from) return
    const [, , oldHp, oldSkills] = lib.character[from]
    const [sex, , newHp, newSkills] = lib.character[to]
    if (vice) this.name2 = to
    else if (this.name1 === from) this.name1 = to
    // The seat has the name of the visible character.
    if (vice ? this.isUnseen(0) && !this.isUnseen(1) : !this.isUnseen(0)) Object.assign(this, { name: to, sex })
    if (maxHp !== 'nosmooth') this.smoothAvatar(vice)
    const portrait = node[vice ? 'avatar2' : 'avatar']
    portrait.setBackground(to, 'character')
    // The portrait is grey if the old character had lost its skills.
    portrait.classList.remove('disabled')
    node[vice ? 'name2' : 'name'].innerHTML = get.slimName(to)
    if (!vice && this === game.me) ui.fakeme?.setBackground(to, 'character')
    if (online) return

    dropSkills(this, oldSkills, vice)
    for (const skill of newSkills) this.addSkill(skill)
    if (Array.isArray(maxHp)) [this.hp, this.maxHp] = maxHp
    else if (maxHp !== false) {
      const wanted = typeof maxHp === 'number' ? maxHp : newHp
      // No difference can be added to infinite hit points.
      if (oldHp === Infinity) this.hp = this.maxHp = wanted
      else changeMaxHp(this, wanted - oldHp)
    }
    // An exchange must not kill the seat.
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
    dropStashes(this)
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
    resetFields(this)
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
  /** Gives this seat its run-time id. Call it before `init`, or the seat's skills never trigger. Online, the host assigns the ids. */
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
define(lib.element.player, characters)

declare global {
  interface Player extends Of<typeof characters> {}
}
