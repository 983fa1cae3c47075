/** Triggers: which skills react to a stage, in which order, and how one of them fires. */
import { define } from '../../base/define.ts'
import { memoize } from '../../base/memoize.ts'
import { findExtension } from '../content/guard.ts'
import { removeBorrowedSkill } from '../seats/skills.ts'
import { InfiniteLoopError } from './errors.ts'

declare global {
  /** The keys of `trigger` in a skill: the event field that must contain the owner, or `global` for the events of all seats. */
  type TriggerKey = 'player' | 'source' | 'target' | 'global'
  /** A skill that reacts to a trigger. The skill with the highest weight fires first. Skills with equal weights keep their order. */
  type Reaction = [skill: string, seat: Player, weight: number]

  interface Status {
    gameStarted?: boolean
  }
  interface GameEvent {
    list: any
    /** Set by modes: the owner has revealed a hidden character to use the skill, and is not asked again. */
    revealed?: boolean
    skillHidden?: boolean
    _direct?: boolean
    multitarget?: boolean
  }
  interface Game {
    /** Defined by modes in which a player controls several seats. Gives the local player control of this seat. */
    modeSwapPlayer?(seat: Player): void
  }
}

const SEAT_FIELDS = ['player', 'source', 'target'] as const

const matchesName = (names: unknown, name: string): boolean => names === name || (Array.isArray(names) && names.includes(name))

const isExpired = (expiry: Expiry, event: GameEvent, seat: Player, name: string): boolean => {
  if (typeof expiry === 'function') return !!expiry(event, seat, name)
  if (typeof expiry === 'string' || Array.isArray(expiry)) return matchesName(expiry, name)
  return SEAT_FIELDS.some((field) => event[field] === seat && matchesName(expiry[field], name))
}

/** Ends the temporary skills that expire at this trigger. Returns whether there were any. */
const endExpiredSkills = (seat: Player, event: GameEvent, name: string): boolean => {
  const { tempSkills } = seat
  let ended = false
  for (const skill in tempSkills) {
    if (!isExpired(tempSkills[skill], event, seat, name)) continue
    delete tempSkills[skill]
    removeBorrowedSkill(seat, skill)
    ended = true
  }
  // Replace the object with a copy, because browsers iterate objects with deleted keys slowly.
  if (ended) seat.tempSkills = { ...seat.tempSkills }
  return ended
}

/** Returns the keys of a trigger name in the hook tables. */
const getHookKeys = memoize((name): Record<TriggerKey, string> => ({
  player: 'player_' + name,
  source: 'source_' + name,
  target: 'target_' + name,
  global: 'global_' + name,
}))

/** Adds the skills of a seat to the reactions, without duplicates. `first` is the index of the seat's first reaction. */
const addReactions = (seat: Player, skills: string[], reactions: Reaction[], first: number): void => {
  next: for (const skill of skills) {
    for (let i = first; i < reactions.length; i++) if (reactions[i][0] === skill) continue next
    if (seat.forbiddenSkills[skill] || seat.disabledSkills[skill]) continue
    const { priority = 0, forced } = lib.skill[skill]
    reactions.push([skill, seat, priority * 100 + (forced ? 1 : 0)])
  }
}

/** Skills that react to the events of all seats. */
type GlobalListeners = {
  /** Skills that every seat has. */
  everybody?: string[]
  /** Skills that only some seats have, by `playerid`. */
  bySeat?: Record<string, string[]>
}
const findGlobalListeners = (name: string, { global }: Record<TriggerKey, string>): GlobalListeners => ({
  everybody: lib.hook.globalskill[global],
  bySeat: lib.hook.globaltrigger[name],
})

/** Returns the skills of a seat for a key from `getHookKeys()`. Checks `_heard` first, because the hook table is slower. */
const findOwnListeners = (seat: Player, key: string): string[] | undefined =>
  !seat._heard || seat._heard.has(key) ? lib.hook[`${seat.playerid}_${key}`] : undefined

/** Adds the skills that react to an event of `seat`: first the seat's own skills, then those that every seat has. */
const addReactionsOfOwner = (seat: Player, key: string, reactions: Reaction[], first: number): void => {
  const own = findOwnListeners(seat, key)
  const everybody: string[] | undefined = lib.hook.globalskill[key]
  if (own) addReactions(seat, own, reactions, first)
  if (everybody) addReactions(seat, everybody, reactions, first)
}

const reactsToOwnEvent = (seat: Player | undefined, key: string): boolean =>
  !!seat && !!(lib.hook.globalskill[key] || findOwnListeners(seat, key))

const hasTempSkills = (): boolean => {
  for (const { tempSkills } of game.players) for (const _ in tempSkills) return true
  return false
}

/** Whether a trigger can be ignored: no skill reacts to it, and there are no temporary skills that could expire. */
const hasNoEffect = (
  { player, source, target }: GameEvent,
  keys: Record<TriggerKey, string>,
  { everybody, bySeat }: GlobalListeners,
): boolean =>
  !everybody &&
  !bySeat &&
  !reactsToOwnEvent(player, keys.player) &&
  !reactsToOwnEvent(source, keys.source) &&
  !reactsToOwnEvent(target, keys.target) &&
  !hasTempSkills()

/** For compatibility mode: searches all skills of a seat for those that react, without the hook tables. */
const findSkillsWithTrigger = (event: GameEvent, name: string, seat: Player): string[] => {
  const takesPart: Record<TriggerKey, boolean> = {
    player: event.player === seat,
    target: event.target === seat || !!(event.multitarget && event.targets?.includes(seat)),
    source: event.source === seat,
    global: true,
  }
  const listensToEvent = (skill: string): boolean => {
    const trigger = lib.skill[skill]?.trigger
    return !!trigger && (Object.keys(takesPart) as TriggerKey[]).some((field) => takesPart[field] && matchesName(trigger[field], name))
  }
  const skills = game.expandSkills(seat.getSkills(true).concat(lib.skill.global))
  return skills.filter(listensToEvent)
}

const markGameStarted = (): void => {
  _status.brawl?.gameStart?.()
  _status.gameStarted = true
  ui.showSystemButtons()
  game.showHistory()
}

const eventMethods = {
  /** Fires a trigger: queues the skills that react to it. Skills that a seat gains afterwards do not react. */
  trigger(this: GameEvent, name: string): void {
    if (_status.video) return
    if (name === 'gameStart') markGameStarted()
    const { compatiblemode } = lib.config
    if (!lib.hookmap[name] && !compatiblemode) return
    if (!game.players.length) return
    const keys = getHookKeys(name)
    let globalListeners = findGlobalListeners(name, keys)
    if (!compatiblemode && hasNoEffect(this, keys, globalListeners)) return
    let start = this.player ?? game.me ?? game.players[0]
    if (!game.players.includes(start)) start = game.findNext(start)
    const { player, source, target } = this
    const reactions: Reaction[] = []
    let seat = start
    for (let left = game.players.length + game.dead.length + 1; left > 0 && seat; left--) {
      if (endExpiredSkills(seat, this, name)) globalListeners = findGlobalListeners(name, keys)
      const first = reactions.length
      if (compatiblemode) addReactions(seat, findSkillsWithTrigger(this, name, seat), reactions, first)
      else {
        if (seat === player) addReactionsOfOwner(seat, keys.player, reactions, first)
        if (seat === source) addReactionsOfOwner(seat, keys.source, reactions, first)
        if (seat === target) addReactionsOfOwner(seat, keys.target, reactions, first)
        const { everybody, bySeat } = globalListeners
        if (everybody) addReactions(seat, everybody, reactions, first)
        if (bySeat) addReactions(seat, bySeat[seat.playerid] ?? [], reactions, first)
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

/** Whether a trigger has to be fired. Always true if an extension has replaced `trigger()`. */
export const hasListeners = ({ trigger }: GameEvent, name: string): boolean =>
  lib.hookmap[name] || lib.config.compatiblemode || trigger !== eventMethods.trigger

/** Whether a skill reacts to a trigger now. False if its filter throws an error. */
const doesSkillReact = (event: GameEvent, seat: Player, name: string, skill: string): boolean => {
  if (seat.isOut() || seat.isDead() || seat.removed) return false
  // Filters read the owner of the skill from `_status.event.player`.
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

/** How many times in a row a skill of an extension can trigger itself. The game's own skills do this at most 7 times. */
const MAX_SELF_TRIGGERS = 30
/** Skills that were stopped in an endless loop. They can no longer trigger themselves. */
const endlessSkills = new Set<string>()

/** Whether a skill of an extension triggers itself endlessly, for example by drawing a card when its owner draws. Reports such a skill. */
const triggersItselfEndlessly = (skill: string, seat: Player): boolean => {
  if (!findExtension(skill)) return false
  let uses = 0
  for (let event: GameEvent | undefined = _status.event; event; event = event.parent) {
    // Skills that let their owner use another card are not endless, because the cards run out.
    if (event.name === 'chooseToUse' && event.result?.cards?.length) break
    if (event.name === 'trigger' && event.skill === skill && event.player === seat) uses++
  }
  if (uses < (endlessSkills.has(skill) ? 1 : MAX_SELF_TRIGGERS)) return false
  endlessSkills.add(skill)
  game.reportError(new InfiniteLoopError(), { id: skill, hint: '（技能引起的事件又触发了它自己，应在filter中排除）' })
  return true
}

const gameMethods = {
  /** Queues a skill, if it reacts to this trigger now. */
  createTrigger(name: string, skill: string, seat: Player, event: GameEvent): GameEvent | undefined {
    if (!doesSkillReact(event, seat, name, skill) || triggersItselfEndlessly(skill, seat)) return
    const next = game.createEvent('trigger', false)
    next.skill = skill
    next.player = seat
    next.triggername = name
    next._trigger = event
    return next.setContent('createTrigger')
  },
  /** Fires `enterGame` for a seat that joins a running game. */
  triggerEnter(seat: Player): void {
    const next = game.createEvent('enterGame', false)
    next.player = seat
    next.setContent([({ event }) => event.trigger('enterGame')])
  },
}

/** Triggers at which skills can cancel the event. */
const CANCEL_TRIGGERS = new Set([
  'phaseJudgeBefore',
  'phaseDrawBefore',
  'phaseUseBefore',
  'phaseDiscardBefore',
  'damageBefore',
  'dieBefore',
  'judge',
])

const filters = {
  /** Whether a skill can fire now. */
  filterTrigger(event: GameEvent, seat: Player, name: string, skill: string): boolean {
    // Another skill has cancelled the event already.
    if (event.finished && CANCEL_TRIGGERS.has(name)) return false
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

const hasVisibleSkill = (seat: Player, skill: string): boolean => {
  const skills = seat.getSkills().concat(lib.skill.global)
  return skills.includes(skill) || game.expandSkills(skills).includes(skill)
}

const hasConcealedSkill = (seat: Player, skill: string): boolean => game.expandSkills(seat.hiddenSkills.slice()).includes(skill)

const hasHiddenAdditionalSkill = (seat: Player, skill: string): boolean =>
  Object.entries(seat.additionalSkills).some(
    ([source, skills]) => source.startsWith('hidden:') && game.expandSkills([skills].flat()).includes(skill),
  )

/** Returns whether the seat still has the skill. A seat can lose skills, or return as another character, while its skills wait. */
const isStillOwned = (seat: Player, skill: string): boolean =>
  hasVisibleSkill(seat, skill) || hasConcealedSkill(seat, skill) || hasHiddenAdditionalSkill(seat, skill)

/** Returns whether the seat still has the skill. For a concealed character's skill, the mode can ask whether to reveal the character. */
const checkSkillOwner = (event: GameEvent, seat: Player, skill: string): boolean => {
  if (hasVisibleSkill(seat, skill)) return true
  if (!hasConcealedSkill(seat, skill)) return hasHiddenAdditionalSkill(seat, skill)
  const { silent, direct } = lib.skill[skill]
  if (!silent && seat.hasSkillTag('nomingzhi', undefined, undefined, true)) return false
  if (direct) event.skillHidden = true
  else event.trigger('triggerHidden')
  return true
}

/** Whether a `frequent` skill fires without asking its owner. */
const firesAutomatically = (event: GameEvent, seat: Player, skill: string): boolean => {
  const { frequent, check } = lib.skill[skill]
  if (!frequent || seat.hasSkillTag('nofrequent', false, skill) || lib.config.autoskilllist.includes(skill)) return false
  if (typeof frequent === 'function') return !!frequent(event, seat)
  return frequent === true || (frequent === 'check' && !!check?.(event, seat))
}

/** Returns the seats to name in the question and in the log. */
const getLogTargets = (event: GameEvent, seat: Player, skill: string): any => {
  const { logTarget } = lib.skill[skill]
  if (typeof logTarget === 'function') return logTarget(event, seat)
  return typeof logTarget === 'string' ? event[logTarget as keyof GameEvent] : undefined
}

const askSkillOwner = (event: GameEvent, seat: Player, skill: string): void => {
  const { prompt, prompt2, check } = lib.skill[skill]
  const question = prompt ?? get.prompt(skill, getLogTargets(event, seat, skill), seat)
  const next = seat.chooseBool(typeof question === 'function' ? question(event, seat) : question)
  // Not `set()`, because online guests do not need this function.
  next.ai = () => !check || !!check(event, seat)
  if (typeof prompt2 === 'function') next.set('prompt2', prompt2(event, seat))
  else if (typeof prompt2 === 'string') next.set('prompt2', prompt2)
  else if (prompt2 !== false && lib.translate[skill + '_info']) next.set('prompt2', get.skillInfoTranslation(skill, seat))
}

const announceSkill = (event: GameEvent, seat: Player, skill: string): void => {
  const { popup, direct, logTarget, logLine, line } = lib.skill[skill]
  if (popup === false || direct) return
  if (typeof popup === 'string') {
    seat.popup(popup)
    game.log(seat, '发动了', '【', get.skillTranslation(skill, seat), '】')
  } else if (logTarget && logLine !== false) {
    if (typeof logTarget === 'string' || typeof logTarget === 'function') seat.logSkill(skill, getLogTargets(event, seat, skill), line)
  } else seat.logSkill(skill, false, line)
}

/** Returns the optional skills from which their owner can choose the next one. If it returns fewer than two, there is nothing to choose. */
const listOptionalSkills = ({ _trigger: trigger, triggername, list }: GameEvent): Reaction[] => {
  const [[, owner]]: Reaction[] = list
  const isOptionalSkill = ([skill, seat]: Reaction): boolean =>
    seat === owner && !lib.skill[skill].forced && lib.skill[skill].popup !== false && seat.hasSkill(skill, true)
  const choices: Reaction[] = isOptionalSkill(list[0]) ? list.filter(isOptionalSkill) : []
  return choices.length < 2 ? [] : choices.filter(([skill, seat]) => doesSkillReact(trigger, seat, triggername!, skill))
}

const startSkillContent = (event: GameEvent): void => {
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
  announceSkill(trigger, player, skill)
}

const steps: Record<string, Steps> = {
  /** Fires the skills that react, one by one. If a seat has several optional skills, the seat chooses their order. */
  arrangeTrigger: [
    ({ event }) => {
      const list: Reaction[] = event.list
      while (list.length) {
        event.choice = listOptionalSkills(event)
        if (event.choice.length > 1) return
        const [skill, seat] = list.shift()!
        if (isStillOwned(seat, skill) && game.createTrigger(event.triggername!, skill, seat, event._trigger)) return event.redo()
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
      const chosenIndex = list.findIndex(([skill, owner]) => owner === seat && skill === result.control)
      const [[skill]] = list.splice(Math.max(0, chosenIndex), 1)
      game.createTrigger(event.triggername!, skill, seat, trigger)
      event.goto(0)
    },
  ],
  /** Fires one skill: asks its owner, and runs its content in a new event. */
  createTrigger: [
    ({ event, player, skill }) => {
      if (!checkSkillOwner(event, player, skill)) event.finish()
    },
    ({ event, player, skill, trigger }) => {
      const { forced, direct } = lib.skill[skill]
      if (event.cancelled) return event.finish()
      if (event.revealed || forced) return
      if (direct && player.isUnderControl()) {
        game.modeSwapPlayer?.(player)
        event._direct = true
      } else if (!firesAutomatically(trigger, player, skill)) {
        if (!direct) return askSkillOwner(trigger, player, skill)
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
      if (result.bool !== false) return startSkillContent(event)
      lib.skill[skill].oncancel?.(trigger, player)
      event.finish()
    },
    ({ event, player }) => {
      if (player._hookTrigger?.some((hook) => lib.skill[hook].hookTrigger?.after?.(event, player, event.triggername!)))
        event.trigger('triggerAfter')
    },
  ],
}
define(lib.element.event, eventMethods)
define(lib.element.content, steps)
define(game, gameMethods)
define(lib.filter, filters)

declare global {
  interface GameEvent extends Of<typeof eventMethods> {}
  interface Game extends Of<typeof gameMethods> {}
  interface Filter extends Of<typeof filters> {}
}
