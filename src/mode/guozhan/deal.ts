/** Deals characters, offline and online: fills the pool, offers characters to each seat, and hides the chosen pairs. */
import { isKingdom, getKingdom, getOption } from './kingdoms.ts'
import { isSoldier } from './places.ts'

declare global {
  interface Game {
    /** Takes up to `num` characters from the list. Leaves out characters without a partner of the same kingdom. */
    getCharacterChoice(list: string[], num: number): string[]
  }
  interface Player {
    /** Turns both characters face down on this page, and hides the seat's side. */
    layFaceDown(): void
    /** Names a hidden seat after its place in the order of play. */
    nameSeat(label: string): void
  }
}

/** Whether the options allow a character. The option `junzhu` replaces some characters by their versions as rulers. */
export const isAllowed = (id: string): boolean => {
  if (isSoldier(id)) return false
  if (!getOption('onlyguozhan')) return true
  return id in lib.characterPack.mode_guozhan && (getOption('junzhu') ? !lib.junList.includes(id.slice(3)) : !get.is.jun(id))
}

/** Returns the first two characters of the same kingdom. */
export const findFirstPair = (ids: string[]): string[] | undefined => {
  for (const [i, main] of ids.entries()) {
    const vice = ids.slice(i + 1).find((id) => getKingdom(id) === getKingdom(main))
    if (vice) return [main, vice]
  }
}

const countPairs = (ids: string[]): number =>
  Object.values(Object.groupBy(ids, getKingdom)).reduce((sum, members) => sum + Math.floor(members!.length / 2), 0)

/** Returns the characters for this game. If there are too few pairs, adds banned characters from the mode's own roster. */
export const fillPool = (allowed: string[], taken: string[] = []): string[] => {
  const pool = allowed.slice()
  const roster = lib.characterPack.mode_guozhan
  const reserve = Object.keys(roster).filter((id) => isAllowed(id) && !pool.includes(id) && !taken.includes(id))
  if (countPairs(pool) < game.players.length) game.broadcastAll(() => game.enlistRoster(true))
  while (countPairs(pool) < game.players.length) pool.push(reserve.randomRemove())
  Object.assign(_status, { characterlist: pool.slice(), yeidentity: [] })
  return pool
}

/** Takes the characters for one offer from the list. Every offer contains a pair of the same kingdom. */
export const takeOffer = (list: string[], num: number): string[] => {
  const offer = game.getCharacterChoice(list, num)
  if (findFirstPair(offer)) return offer
  const pair = findFirstPair(list) ?? findFirstPair(_status.characterlist!.slice().randomSort())!
  list.remove(pair)
  return [...new Set([...offer, ...pair])]
}

export const PAIR_HINT = '<div class="text center">请选择两名同势力的武将，先选的是主将</div>'

/** Allows only pairs of the same kingdom. Highlights characters that have a perfect partner on offer. */
export const filterPairButton = (button: Button): boolean => {
  const { event } = _status
  const buttons: Button[] = event.dialog.buttons
  if (event.isMine() && buttons.length <= 10) {
    const isPerfectPartner = ({ link }: Button): boolean =>
      link !== button.link && lib.element.player.perfectPair.call({ name1: button.link, name2: link })
    button.classList.toggle('glow2', buttons.some(isPerfectPartner))
  }
  const [main] = ui.selected.buttons
  return !main || lib.character[button.link]?.[1] === lib.character[main.link][1]
}

/** Turns all characters face down and removes them from the pool. Their skills stay hidden, but can already trigger. */
export const hideAllCharacters = (): void => {
  game.broadcastAll(() => {
    for (const seat of game.players) seat.layFaceDown()
    setTimeout(() => ui.arena.classList.remove('choose-character'), 500)
  })
  for (const seat of game.players) {
    _status.characterlist!.remove([seat.name1!, seat.name2!])
    seat.hiddenSkills = [...new Set([...seat.skillsAt(0), ...seat.skillsAt(1)])]
    for (const skill of seat.hiddenSkills) seat.addSkillTrigger(skill, true)
    seat.update()
  }
  // One call is enough: it sends the skills of all seats to the guests.
  game.players[0].syncSkills()
}

export default {
  junList: ['liubei', 'zhangjiao', 'sunquan'],
  game: {
    getCharacterChoice(list, num) {
      const drawn = list.splice(0, num)
      const singles = drawn.filter(
        (id) => isKingdom(getKingdom(id)) && !drawn.some((other) => other !== id && getKingdom(other) === getKingdom(id)),
      )
      const paired = drawn.filter((id) => !singles.includes(id))
      list.push(...singles)
      const present = paired.map(getKingdom).filter(isKingdom)
      const missing = num - paired.length
      // Fill the offer with one character of a kingdom that is already present, or with several of a new kingdom.
      const newKingdom = list.map(getKingdom).find((kingdom) => !present.includes(kingdom))
      const joining = list
        .filter((id) => (missing === 1 ? present.includes(getKingdom(id)) : getKingdom(id) === newKingdom))
        .slice(0, missing)
      list.remove(joining)
      return [...paired, ...joining]
    },
  },
  element: {
    player: {
      layFaceDown() {
        const { name: main, node } = this
        Object.assign(this, {
          name1: main,
          _group: getKingdom(main),
          name: 'unknown',
          identity: 'unknown',
          group: 'unknown',
          sex: 'unknown',
        })
        this.face([true, true])
        if (this === game.me) return
        node.identity.firstChild!.textContent = '猜'
        node.identity.dataset.color = 'unknown'
        node.identity.classList.add('guessing')
      },
      nameSeat(label) {
        this.name = label
        this.node.name_seat = ui.create.div('.name.name_seat', get.verticalStr(lib.translate[label].slice(0, 3)), this)
      },
    },
  },
} satisfies Partial<ModeModule>
