/** Triggers: which skills react to a stage, in which order, and how one of them fires. */
import { define } from '../../base/define.ts'
import { memoize } from '../../base/memoize.ts'
import { endLoan } from '../seats/skills.ts'

declare global {
  type Role = 'player' | 'source' | 'target' | 'global'
  /** A skill about to react: the highest weight fires first, equal ones in order of collection. */
  type Reaction = [skill: string, seat: Player, weight: number]

  interface Status {
    gameStarted?: boolean
  }
  interface GameEvent {
    list: any
    /** Set by a mode: the owner showed a hidden character to use the skill, or refused to. */
    revealed?: boolean
    skillHidden?: boolean
    _direct?: boolean
    multitarget?: boolean
  }
  interface Game {
    /** Supplied by modes in which a person plays several seats: gives them this one. */
    modeSwapPlayer?(seat: Player): void
  }
}

const ROLES = ['player', 'source', 'target'] as const

const names = (expiry: unknown, name: string): boolean => expiry === name || (Array.isArray(expiry) && expiry.includes(name))

const expires = (expiry: Expiry, event: GameEvent, seat: Player, name: string): boolean => {
  if (typeof expiry === 'function') return !!expiry(event, seat, name)
  if (typeof expiry === 'string' || Array.isArray(expiry)) return names(expiry, name)
  return ROLES.some((role) => event[role] === seat && names(expiry[role], name))
}

/** Ends the temporary skills that last until this name; whether there were any. */
const expire = (seat: Player, event: GameEvent, name: string): boolean => {
  const { tempSkills } = seat
  let ended = false
  for (const skill in tempSkills) {
    if (!expires(tempSkills[skill], event, seat, name)) continue
    delete tempSkills[skill]
    endLoan(seat, skill)
    ended = true
  }
  // A record that has lost entries is slow to go through, and this one is asked for all the time.
  if (ended) seat.tempSkills = { ...seat.tempSkills }
  return ended
}

/** A name in each role, as the tables have it. */
const inRoles = memoize((name): Record<Role, string> => ({
  player: 'player_' + name,
  source: 'source_' + name,
  target: 'target_' + name,
  global: 'global_' + name,
}))

/** Adds what a seat hears, each skill once. Its own reactions begin at `first`. */
const collect = (seat: Player, skills: string[], reactions: Reaction[], first: number): void => {
  next: for (const skill of skills) {
    for (let i = first; i < reactions.length; i++) if (reactions[i][0] === skill) continue next
    if (seat.forbiddenSkills[skill] || seat.disabledSkills[skill]) continue
    const { priority = 0, forced } = lib.skill[skill]
    reactions.push([skill, seat, priority * 100 + (forced ? 1 : 0)])
  }
}

/** Who hears a name whoever it happens to: skills of everybody, and by the id of their seats others. */
type Audience = { everybody?: string[]; watching?: Record<string, string[]> }
const audienceOf = (name: string, { global }: Record<Role, string>): Audience => ({
  everybody: lib.hook.globalskill[global],
  watching: lib.hook.globaltrigger[name],
})

/** What a seat itself hears in a role. The key is long: it is looked up only where there may be something. */
const heardBy = (seat: Player, heard: string): string[] | undefined =>
  !seat._heard || seat._heard.has(heard) ? lib.hook[`${seat.playerid}_${heard}`] : undefined

/** What it hears in one role: its own skills before those of everybody. */
const collectRole = (seat: Player, heard: string, reactions: Reaction[], first: number): void => {
  const own = heardBy(seat, heard)
  const everybody: string[] | undefined = lib.hook.globalskill[heard]
  if (own) collect(seat, own, reactions, first)
  if (everybody) collect(seat, everybody, reactions, first)
}

const isAddressed = (seat: Player | undefined, heard: string): boolean => !!seat && !!(lib.hook.globalskill[heard] || heardBy(seat, heard))

const somebodyBorrows = (): boolean => {
  for (const { tempSkills } of game.players) for (const _ in tempSkills) return true
  return false
}

/** Whether nobody is there who hears a name now, and no skill that may end with it: so it is with most names that were ever heard. */
const passesUnheard = ({ player, source, target }: GameEvent, names: Record<Role, string>, { everybody, watching }: Audience): boolean =>
  !everybody &&
  !watching &&
  !isAddressed(player, names.player) &&
  !isAddressed(source, names.source) &&
  !isAddressed(target, names.target) &&
  !somebodyBorrows()

/** Compatibility mode trusts no table: it looks at every skill. */
const scan = (event: GameEvent, name: string, seat: Player): string[] => {
  const takesPart: Record<Role, boolean> = {
    player: event.player === seat,
    target: event.target === seat || !!(event.multitarget && event.targets?.includes(seat)),
    source: event.source === seat,
    global: true,
  }
  const hears = (skill: string): boolean => {
    const trigger = lib.skill[skill]?.trigger
    return !!trigger && (Object.keys(takesPart) as Role[]).some((role) => takesPart[role] && names(trigger[role], name))
  }
  const skills = game.expandSkills(seat.getSkills(true).concat(lib.skill.global))
  return skills.filter(hears)
}

const beginGame = (): void => {
  _status.brawl?.gameStart?.()
  _status.gameStarted = true
  ui.showSystemButtons()
  game.showHistory()
}

const methods = {
  /** Queues the skills that react to a name. They are collected now: a skill gained meanwhile does not join them. */
  trigger(this: GameEvent, name: string): void {
    if (_status.video) return
    if (name === 'gameStart') beginGame()
    const { compatiblemode } = lib.config
    if (!lib.hookmap[name] && !compatiblemode) return
    if (!game.players.length) return
    const names = inRoles(name)
    let audience = audienceOf(name, names)
    if (!compatiblemode && passesUnheard(this, names, audience)) return
    let start = this.player ?? game.me ?? game.players[0]
    if (!game.players.includes(start)) start = game.findNext(start)
    const { player, source, target } = this
    const reactions: Reaction[] = []
    let seat = start
    for (let left = game.players.length + game.dead.length + 1; left > 0 && seat; left--) {
      if (expire(seat, this, name)) audience = audienceOf(name, names)
      const first = reactions.length
      if (compatiblemode) collect(seat, scan(this, name, seat), reactions, first)
      else {
        if (seat === player) collectRole(seat, names.player, reactions, first)
        if (seat === source) collectRole(seat, names.source, reactions, first)
        if (seat === target) collectRole(seat, names.target, reactions, first)
        const { everybody, watching } = audience
        if (everybody) collect(seat, everybody, reactions, first)
        if (watching) collect(seat, watching[seat.playerid] ?? [], reactions, first)
      }
      seat = seat.next
      if (seat === start) break
    }
    if (!reactions.length) return
    if (reactions.length > 1) reactions.sort((a, b) => b[2] - a[2])
    const arrangement = game.createEvent('arrangeTrigger', false, this)
    arrangement.setContent('arrangeTrigger')
    arrangement.list = reactions
    arrangement._trigger = this
    arrangement.triggername = name
  },
}

/** Whether firing a name may do anything. An extension that listens by a `trigger` of its own, on all events or on one, is told of all. */
export const hasListeners = ({ trigger }: GameEvent, name: string): boolean =>
  lib.hookmap[name] || lib.config.compatiblemode || trigger !== methods.trigger

/** The one place that judges whether a skill reacts now. A filter that breaks says no. */
const reacts = (event: GameEvent, seat: Player, name: string, skill: string): boolean => {
  if (seat.isOut() || seat.isDead() || seat.removed) return false
  // What a filter asks may depend on whose skill it is.
  const { event: running } = _status
  const { player } = running
  running.player = seat
  try {
    return lib.filter.filterTrigger(event, seat, name, skill)
  } catch (error) {
    game.reportError(error, { id: skill })
    return false
  } finally {
    running.player = player
  }
}

const triggers = {
  /** The one way to fire a skill: its event is queued on the running one, if it reacts. */
  createTrigger(name: string, skill: string, seat: Player, event: GameEvent): GameEvent | undefined {
    if (!reacts(event, seat, name, skill)) return
    const next = game.createEvent('trigger', false)
    next.skill = skill
    next.player = seat
    next.triggername = name
    next._trigger = event
    return next.setContent('createTrigger')
  },
  /** Lets skills that hear `enterGame` react to a seat that joins a running game. */
  triggerEnter(seat: Player): void {
    const next = game.createEvent('enterGame', false)
    next.player = seat
    next.setContent([({ event }) => event.trigger('enterGame')])
  },
}

/** Where skills replace, prevent or turn aside what is about to happen. */
const REPLACED = new Set(['phaseJudgeBefore', 'phaseDrawBefore', 'phaseUseBefore', 'phaseDiscardBefore', 'damageBefore', 'dieBefore'])

const filters = {
  /** Whether a collected skill may fire now. What another one has called off before it began is not called off once more. */
  filterTrigger(event: GameEvent, seat: Player, name: string, skill: string): boolean {
    if (event.finished && REPLACED.has(name)) return false
    const info = lib.skill[skill]
    if (seat._hookTrigger?.some((hook) => lib.skill[hook].hookTrigger?.block?.(event, seat, name, skill))) return false
    if (info.filter && !info.filter(event, seat, name)) return false
    if (info.among && !info.among(event, seat).length) return false
    if (event._notrigger.includes(seat) && !lib.skill.global.includes(skill)) return false
    const { usable, round } = info
    if (typeof usable === 'number' && seat.hasSkill('counttrigger') && (seat.storage.counttrigger?.[skill] ?? 0) >= usable) return false
    return !(round && round - (game.roundNumber - seat.storage[skill + '_roundcount']) > 0)
  },
}

/** The skill of a seat that may be hidden: false when it must not fire. */
const mayFire = (event: GameEvent, seat: Player, skill: string): boolean => {
  const skills = seat.getSkills().concat(lib.skill.global)
  if (skills.includes(skill) || game.expandSkills(skills).includes(skill)) return true
  const { silent, direct } = lib.skill[skill]
  if (game.expandSkills(seat.hiddenSkills.slice()).includes(skill)) {
    if (!silent && seat.hasSkillTag('nomingzhi', undefined, undefined, true)) return false
    if (direct) event.skillHidden = true
    else event.trigger('triggerHidden')
    return true
  }
  return Object.entries(seat.additionalSkills).some(
    ([source, skills]) => source.startsWith('hidden:') && game.expandSkills([skills].flat()).includes(skill),
  )
}

/** Whether a skill fires without its owner being asked. */
const firesByItself = (event: GameEvent, seat: Player, skill: string): boolean => {
  const { frequent, check } = lib.skill[skill]
  if (!frequent || seat.hasSkillTag('nofrequent', false, skill) || lib.config.autoskilllist.includes(skill)) return false
  if (typeof frequent === 'function') return !!frequent(event, seat)
  return frequent === true || (frequent === 'check' && !!check?.(event, seat))
}

/** The seats that a skill names when it fires, for its question and its log line. */
const logTargets = (event: GameEvent, seat: Player, skill: string): any => {
  const { logTarget } = lib.skill[skill]
  if (typeof logTarget === 'function') return logTarget(event, seat)
  return typeof logTarget === 'string' ? event[logTarget as keyof GameEvent] : undefined
}

const ask = (event: GameEvent, seat: Player, skill: string): void => {
  const { prompt, prompt2, check } = lib.skill[skill]
  const question = prompt ?? get.prompt(skill, logTargets(event, seat, skill), seat)
  const next = seat.chooseBool(typeof question === 'function' ? question(event, seat) : question)
  // Assigned, not set: an online guest needs the question alone.
  next.ai = () => !check || !!check(event, seat)
  if (typeof prompt2 === 'function') next.set('prompt2', prompt2(event, seat))
  else if (typeof prompt2 === 'string') next.set('prompt2', prompt2)
  else if (prompt2 !== false && lib.translate[skill + '_info']) next.set('prompt2', get.skillInfoTranslation(skill, seat))
}

const announce = (event: GameEvent, seat: Player, skill: string): void => {
  const { popup, direct, logTarget, logLine, line } = lib.skill[skill]
  if (popup === false || direct) return
  if (typeof popup === 'string') {
    seat.popup(popup)
    game.log(seat, '发动了', '【', get.skillTranslation(skill, seat), '】')
  } else if (logTarget && logLine !== false) {
    if (typeof logTarget === 'string' || typeof logTarget === 'function') seat.logSkill(skill, logTargets(event, seat, skill), line)
  } else seat.logSkill(skill, false, line)
}

/** What the owner of the first reaction may choose from, when there are several. */
const choicesOf = ({ _trigger: trigger, triggername, list }: GameEvent): Reaction[] => {
  const [[, first]]: Reaction[] = list
  const optional = ([skill, seat]: Reaction): boolean =>
    seat === first && !lib.skill[skill].forced && lib.skill[skill].popup !== false && seat.hasSkill(skill, true)
  const choices: Reaction[] = optional(list[0]) ? list.filter(optional) : []
  return choices.length < 2 ? [] : choices.filter(([skill, seat]) => reacts(trigger, seat, triggername!, skill))
}

/** The content of a skill begins. */
const begin = (event: GameEvent): void => {
  const { player, _trigger: trigger } = event
  const skill = event.skill!
  const { usable, content = [] } = lib.skill[skill]
  if (typeof usable === 'number') {
    player.addSkill('counttrigger')
    const uses = (player.storage.counttrigger ??= {})
    uses[skill] = (uses[skill] ?? 0) + 1
  }
  const next = game.createEvent(skill)
  next.player = player
  next._trigger = trigger
  next.triggername = event.triggername
  next.skillHidden = event.skillHidden
  next.setContent(content)
  announce(trigger, player, skill)
}

const steps: Record<string, Steps> = {
  /** Fires the collected skills one by one. The owner of the first chooses among its optional ones. */
  arrangeTrigger: [
    ({ event }) => {
      const list: Reaction[] = event.list
      while (list.length) {
        event.choice = choicesOf(event)
        if (event.choice.length > 1) return
        const [skill, seat] = list.shift()!
        if (game.createTrigger(event.triggername!, skill, seat, event._trigger)) return event.redo()
      }
      event.finish()
    },
    ({ event }) => {
      const [[, seat]] = event.choice
      seat.chooseControl(event.choice.map(([skill]: Reaction) => skill)).set('prompt', '选择下一个触发的技能')
    },
    ({ event, trigger, result }) => {
      const list: Reaction[] = event.list
      const [[, seat]] = event.choice
      const chosen = list.findIndex(([skill, owner]) => owner === seat && skill === result.control)
      const [[skill]] = list.splice(Math.max(0, chosen), 1)
      game.createTrigger(event.triggername!, skill, seat, trigger)
      event.goto(0)
    },
  ],
  /** One skill: may it fire, does its owner want it, and then its content as an event of its own. */
  createTrigger: [
    ({ event, player, skill }) => {
      if (!mayFire(event, player, skill)) event.finish()
    },
    ({ event, player, skill, trigger }) => {
      const { forced, direct } = lib.skill[skill]
      if (event.cancelled) return event.finish()
      if (event.revealed || forced) return
      if (direct && player.isUnderControl()) {
        game.modeSwapPlayer?.(player)
        event._direct = true
      } else if (!firesByItself(trigger, player, skill)) {
        if (!direct) return ask(trigger, player, skill)
        event._direct = true
      }
      event._result = { bool: true } as Result
    },
    ({ event, skill, result }) => {
      const { autodelay, forced } = lib.skill[skill]
      if (result.bool === false || !autodelay || (!forced && event.isMine())) return
      game.delayx(typeof autodelay === 'number' ? autodelay : undefined)
    },
    ({ event, player, skill, trigger, result }) => {
      if (result.bool !== false) return begin(event)
      lib.skill[skill].oncancel?.(trigger, player)
      event.finish()
    },
    ({ event, player }) => {
      if (player._hookTrigger?.some((hook) => lib.skill[hook].hookTrigger?.after?.(event, player, event.triggername!)))
        event.trigger('triggerAfter')
    },
  ],
}
define(lib.element.event, methods)
define(lib.element.content, steps)
define(game, triggers)
define(lib.filter, filters)

declare global {
  interface GameEvent extends Of<typeof methods> {}
  interface Game extends Of<typeof triggers> {}
  interface Filter extends Of<typeof filters> {}
}
