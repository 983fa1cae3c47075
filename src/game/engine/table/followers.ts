/** Puts a follower into play in place of the seat's own character, switches followers, and brings the character back. */
import { define } from '../../base/define.ts'
import { queueEvent } from '../../base/arguments.ts'
import { queueCardContent } from '../effects/lose.ts'

declare global {
  /** The hit points and cards of a character while it is not in play. */
  interface RestingCharacter {
    hp: number
    maxHp: number
    hs: Card[]
    es: Card[]
  }
  interface GameEvent {
    /** Only followers that this skill has created can be chosen. */
    tag?: string
    /** The follower is removed for good when it leaves play. */
    remove?: boolean
  }
}

/** Queues an event. A text in `args` is the id of the follower to use. */
const queueFollowerEvent = (player: Player, name: string, args: unknown[]): GameEvent => {
  const event = queueEvent(player, name)
  event.directresult = args.findLast((arg) => typeof arg === 'string')
  return event
}

const playerMethods = {
  /** Puts a follower into play: the given follower, or one that the player chooses. Does nothing if a follower is already in play. */
  callSubPlayer(this: Player, ...args: unknown[]): GameEvent | void {
    if (!this.hasSkill('subplayer')) return queueFollowerEvent(this, 'callSubPlayer', args)
  },
  /** Replaces the follower in play with another one. */
  toggleSubPlayer(this: Player, ...args: unknown[]): GameEvent | void {
    if (this.hasSkill('subplayer')) return queueFollowerEvent(this, 'toggleSubPlayer', args)
  },
  /** Takes the follower out of play, and brings back the seat's own character. With `remove`, the follower is sacrificed. */
  exitSubPlayer(this: Player, remove?: boolean): GameEvent | void {
    if (this.hasSkill('subplayer')) return Object.assign(queueEvent(this, 'exitSubPlayer'), { remove })
  },
}

const readCharacterState = (player: Player): RestingCharacter => ({
  hp: player.hp,
  maxHp: player.maxHp,
  hs: player.getCards('h'),
  es: player.getCards('e'),
})

/** Returns the id of the character in play: the follower or, if a card has replaced the follower, another character. */
const getCharacterInPlay = ({ storage, name, name1 = name, name2 }: Player): string => (storage.subplayer.isVice ? name2! : name1)

/** Sets a character's cards aside without triggering skills or effects of lost equipment. */
const setCardsAside = (player: Player, { hs, es }: RestingCharacter): void => {
  player.lose([...hs, ...es], ui.special).quiet().type = 'rest'
}

const returnCards = (player: Player, { hs, es }: RestingCharacter): void => {
  if (hs.length) player.directgain(hs)
  if (!es.length) return
  player.directequip(es)
  // `removeEquipTrigger()` has run `onLose` for cards with `clearLose`, so their `onEquip` must run here.
  for (const card of es) {
    const { clearLose, onEquip } = lib.card[card.name]
    if (clearLose && onEquip) queueCardContent('equip_', player, card, onEquip)
  }
}

/** Asks the player to choose a follower, if there is a choice. */
const chooseFollower = (event: GameEvent, list: string[], title: string): void => {
  event.list = list
  if (event.directresult) {
    if (!list.includes(event.directresult)) event.finish()
  } else if (list.length > 1) event.player.chooseButton(ui.create.dialog(title, [list, 'character'], 'hidden'), true)
  else if (list.length) [event.directresult] = list
  else event.finish()
}

const getChosenFollower = (event: GameEvent, result: Result): string | undefined =>
  event.directresult ?? (result.bool ? result.links[0] : undefined)

const steps: Record<string, Steps> = {
  callSubPlayer: [
    ({ event, player }) => chooseFollower(event, player.getSubPlayers(event.tag), '调遣一个随从'),
    ({ event, player, result }) => {
      const id = getChosenFollower(event, result)
      if (!id) return event.finish()
      const follower = player.storage[id]
      const name = follower.source ?? player.name
      const own = readCharacterState(player)
      game.log(player, '调遣了随从', '#g' + id)
      player.storage.subplayer = {
        ...own,
        name,
        name2: id,
        isVice: name === player.name2,
        skills: event.list.slice(),
        intro2: follower.intro2,
      }
      player.removeSkill(event.list)
      player.reinit(name, id, [follower.hp, follower.maxHp])
      player.addSkill('subplayer')
      setCardsAside(player, own)
      returnCards(player, follower)
    },
    () => game.delay(),
  ],
  toggleSubPlayer: [
    ({ event, player }) => {
      const { skills, name2 } = player.storage.subplayer
      const list: string[] = event.list ?? skills
      chooseFollower(
        event,
        list.filter((id) => id !== name2),
        '更换一个随从',
      )
    },
    ({ event, player, result }) => {
      const id = getChosenFollower(event, result)
      const { subplayer: out } = player.storage
      if (!id || !out || id === out.name2) return event.finish()
      const last = readCharacterState(player)
      Object.assign(player.storage[out.name2], last)
      setCardsAside(player, last)
      const follower = player.storage[id]
      player.reinit(getCharacterInPlay(player), id, [follower.hp, follower.maxHp])
      out.name2 = id
      returnCards(player, follower)
    },
  ],
  exitSubPlayer: [
    ({ event, player }) => {
      const { subplayer: out } = player.storage
      if (!out) return
      const id: string = out.name2
      const follower = player.storage[id]
      const last = readCharacterState(player)
      if (event.remove) player.lose([...last.hs, ...last.es]).quiet()
      else {
        Object.assign(follower, last)
        setCardsAside(player, last)
      }
      player.reinit(getCharacterInPlay(player), out.name, [out.hp, out.maxHp])
      player.update()
      if (event.remove) {
        follower.onremove?.(player)
        delete player.storage[id]
        out.skills.remove(id)
      }
      game.log(player, event.remove ? '牺牲了随从' : '收回了随从', '#g' + id)
      player.addSkill(out.skills)
    },
    ({ player }) => {
      if (player.storage.subplayer) returnCards(player, player.storage.subplayer)
      player.removeSkill('subplayer')
    },
    ({ event, player }) => {
      if (event.remove) event.trigger('subPlayerDie')
      // 周泰 may return without hit points, and without the 不屈 cards that kept him alive.
      player.dying({})
    },
  ],
}

const skills: Record<string, Skill> = {
  /** Active while a follower is in play. When the follower dies, the seat's own character returns. */
  subplayer: {
    trigger: { player: 'dieBefore' },
    forced: true,
    priority: -9,
    onremove: true,
    mark: 'character',
    intro: {
      name: ({ name }: { name: string }) => get.rawName(name),
      content: (storage: any, player: Player) => {
        const { intro2 } = storage
        return (typeof intro2 === 'function' ? intro2(storage, player) : intro2) ?? '死亡前切换回主武将'
      },
    },
    content: [
      ({ player, trigger }) => {
        trigger.cancel()
        const damage = trigger.getParent('damage')
        if (damage.player === player) damage.untrigger(false, player)
        player.exitSubPlayer(true)
      },
    ],
    ai: { nosave: true },
  },
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)
define(lib.skill, skills)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
