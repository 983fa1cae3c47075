/** Choosing characters: first the lord, then the local player, then the AI seats. */
import { dealRoles, dealRoleTo, getPublicRole, getOption, type Wish } from './roles.ts'
import { markWishes, wishes } from './wishes.ts'

declare global {
  interface Game {
    chooseCharacter?(): void
  }
  interface GameEvent {
    /** The role and seat that the local player asked for. Used by the next deal. */
    wish?: Wish
    special_identity?: string[]
    pool?: unknown
    /** For extensions that add a seat during the choice: gives the new seat a role. */
    addPlayer?(seat: Player): void
    /** For extensions that remove a seat during the choice: returns the seat to remove. */
    removePlayer?(): Player
    /** Characters that the local player gets without a choice. */
    chosen?: string[]
    /** The local player's characters in a scene. "random" is replaced by the player's choice. */
    modchosen?: string[]
  }
}

/** Characters that can still be chosen. */
interface Pool {
  all: string[]
  lords: string[]
  others: string[]
}

const countCharactersPerSeat = (): number => (getOption('double_character') ? 2 : 1)

/** Returns how many characters a seat with this role is offered. */
export const getOfferSize = (role: string): number => {
  if (_status.mode === 'zhong') return role === 'zhong' || role === 'fan' ? 6 : 8
  return Number(get.config(`choice_${role as 'zhu' | 'zhong' | 'nei' | 'fan'}`))
}

/** Returns at least `count` characters. If too few are allowed, adds banned ones, then duplicates. Returns an empty array if there are none. */
export const ensureCharacters = (allowed: string[], existing: string[], count: number): string[] => {
  if (allowed.length >= count) return allowed
  const { forbidai } = lib.config
  const banned = existing.filter((id) => !allowed.includes(id) && !forbidai.includes(id) && !lib.filter.characterDisabled2(id))
  const list = allowed.concat(banned.randomSort())
  while (list.length && list.length < count) list.push(...list)
  return list
}

const listEnabledCharacters = (count: number, taken: string[]): string[] => {
  const existing = Object.keys(lib.character).filter((id) => !taken.includes(id))
  return ensureCharacters(existing.filter((id) => !lib.filter.characterDisabled(id)).randomSort(), existing, count)
}

const listCharacters = (count: number, taken: string[]): string[] => {
  const enabled = listEnabledCharacters(count, taken)
  if (enabled.length) return enabled
  // If the enabled packs have no characters to offer, use all packs.
  Object.assign(lib.character, ...Object.values(lib.characterPack))
  return listEnabledCharacters(count, taken)
}

const isLord = (id: string): boolean => !!lib.character[id][4]?.includes('zhu')

const fillPool = (event: GameEvent): Pool => {
  const all = listCharacters(game.players.length * countCharactersPerSeat(), event.chosen!)
  const ids = Object.keys(lib.character)
  const pool = {
    all,
    lords: all.filter(isLord).sort((a, b) => ids.indexOf(a) - ids.indexOf(b)),
    others: all.filter((id) => !isLord(id)),
  }
  _status.brawl?.chooseCharacterFilter?.(pool.all, pool.lords, pool.others)
  return pool
}

/** With more than four seats, the seat with the public role gets an extra hit point. */
export const strengthenPublicRole = (player: Player): void => {
  if (player !== game.zhu || player.identity !== getPublicRole() || game.players.length <= 4) return
  player.hp++
  player.maxHp++
  player.update()
}

const assignCharacters = (player: Player, characters: string[]): void => {
  player.init(characters[0], characters[1])
  strengthenPublicRole(player)
}

const chooseAsLord = (candidates: string[], lords: string[]): string[] => {
  if (!lords.length || Math.random() >= 0.8) return candidates
  const lord = lords.randomGet()
  return [lord, candidates[lord === candidates[0] ? 1 : 0]]
}

/** A loyalist often picks a character of the lord's group. */
const chooseAsLoyalist = (candidates: string[]): string[] => {
  const place = candidates.findIndex((id) => lib.character[id][1] === game.zhu!.group)
  return Math.random() < 0.5 || place <= 0 ? candidates : [candidates[place], candidates[place - 1]]
}

/** Chooses the characters of an AI seat, and adds the other candidates to `back`. */
const chooseForAi = (player: Player, candidates: string[], lords: string[] = [], back?: string[]): void => {
  const { brawl, mode } = _status
  if (brawl?.chooseCharacterAi && brawl.chooseCharacterAi(player, candidates, lords, back) !== false) return
  let wanted = candidates
  if (mode !== 'zhong' && player.identity === 'zhu') wanted = chooseAsLord(candidates, lords)
  if (mode !== 'zhong' && player.identity === 'zhong') wanted = chooseAsLoyalist(candidates)
  const chosen = wanted.slice(0, countCharactersPerSeat())
  assignCharacters(player, chosen)
  candidates.remove(chosen)
  back?.push(...candidates)
}

/** Returns the characters offered to the local player. */
const drawOffer = ({ all, lords, others }: Pool, again?: boolean): string[] => {
  const { brawl, mode } = _status
  const { me, zhu } = game
  const count = getOfferSize(me.identity)
  const given = me === zhu ? brawl?.chooseCharacter?.(lords, others, count) : brawl?.chooseCharacter?.(all, count)
  if (Array.isArray(given)) return given
  let offer = all.slice(0, count)
  if (me === zhu && given !== 'nozhu') offer = mode === 'zhong' ? others.slice(0, again ? 6 : count) : [...lords, ...others.slice(0, count)]
  return offer.length < countCharactersPerSeat() ? all : offer
}

export const PAIR_HINT = '<div class="text center">请选择两名武将，先选的是主将</div>'

/** Returns how many characters the local player chooses. */
const getPickCount = (): number => (_status.brawl?.doubleCharacter ? 2 : countCharactersPerSeat())

const askLocalPlayer = (event: GameEvent, offer: string[]): void => {
  const { brawl } = _status
  const { me } = game
  if (event.dialog) {
    event.dialog.offer(offer)
    markWishes(event.dialog)
  } else {
    event.dialog = ui.create.dialog('选择角色', 'hidden', ...(getPickCount() === 2 ? [PAIR_HINT] : []), [offer, 'character'])
    if (get.config('change_identity') && !brawl?.noAddSetting) event.addSetting!(event.dialog)
    game.preparePicker(event, 'heightset')
  }
  const role = me.special_identity
  event.dialog.setCaption(role ? `选择角色（${get.translation(role)}）` : (brawl?.chooseCharacterStr ?? '选择角色'))
  const next = me.chooseButton(event.dialog, true, getPickCount())
  next.onfree = true
  if (!brawl?.chooseCharacterFixed) game.showCharacterControls()
}

const chooseCharacterSteps: Steps = [
  ({ event }) => {
    const { me } = game
    ui.arena.classList.add('choose-character')
    event.special_identity = dealRoles(event.wish)
    event.wish = undefined
    const pool = fillPool(event)
    event.pool = pool
    event.reroll = () => {
      pool.all.randomSort()
      pool.others.randomSort()
      return drawOffer(pool, true)
    }
    // During auto-play, no offer is needed, unless a brawl decides which characters are offered.
    const needsOffer = !_status.auto || !!_status.brawl?.chooseCharacter
    if (game.zhu !== me || !needsOffer) chooseForAi(game.zhu!, pool.all, pool.lords)
    const offer = needsOffer && !event.chosen!.length ? drawOffer(pool) : []
    // In some brawls, `drawOffer` sets `event.chosen`.
    if (!_status.auto && !event.chosen!.length) return askLocalPlayer(event, offer)
    event.$taken = offer.slice(0, getPickCount())
    lib.init.onfree()
  },
  ({ event, result }) => {
    const { me, players, zhu } = game
    const { all, lords } = event.pool as Pool
    game.closeCharacterControls()
    const picked: string[] = event.$taken ?? result.links ?? []
    const fallbackCharacters = event.modchosen?.map((id) => (id === 'random' ? (picked[0] ?? all[0]) : id)) ?? picked
    const characters = event.chosen!.length ? event.chosen! : fallbackCharacters
    if (characters.length) {
      assignCharacters(me, characters)
      game.addRecentCharacter(...characters)
      all.remove(characters)
    }
    for (const player of players)
      if (player === me ? !me.name : player !== zhu) chooseForAi(player, all.splice(0, getOfferSize(player.identity)), lords, all)
    for (const role of event.special_identity!) zhu!.addSkill(role)
    setTimeout(() => ui.arena.classList.remove('choose-character'), 500)
  },
]

/** Returns the characters of the last game, if the player wanted to keep them. */
const takeLastCharacters = (): string[] => {
  const last: string[] = lib.config.continue_name ?? []
  if (last.length) game.saveConfig('continue_name')
  return last.filter((id) => get.character(id))
}

export default {
  game: {
    chooseCharacter() {
      const event = game.createEvent('chooseCharacter', false).setContent(chooseCharacterSteps)
      Object.assign(event, {
        showConfig: true,
        chosen: takeLastCharacters(),
        ai: chooseForAi,
        ...wishes,
        addPlayer: dealRoleTo,
        removePlayer: () => game.players.randomGet([game.me, game.zhu!]),
      })
    },
  },
} satisfies Partial<ModeModule>
