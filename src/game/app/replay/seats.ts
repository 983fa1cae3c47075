/** Replays what happens to seats: new players, characters, hit points and marks, death and revival. */
import { removeDeadSeat } from '../../engine/effects/die.ts'
import { removeFromBoard } from './board.ts'
import { updateSeatMap, findSeatAt, addSeatHandlers, addTableHandlers } from './handlers.ts'

/** Shows the recorded hand of a seat that the local player takes over. */
const showHand = (seat: Player, faces: PileRow[]): void => {
  for (const row of [seat.node.handcards1, seat.node.handcards2]) row.replaceChildren()
  seat.directgain(get.infoCards(faces))
}

declare global {
  interface Skill {
    /** Replays what the skill did, with the data that it has recorded. */
    video?(player: Player, data?: any): void
  }
}

interface CharacterMark {
  id: string
  name: unknown
  content: unknown
  /** The character to show on the mark: its id, or the position of its seat. */
  target: string
}

addSeatHandlers({
  changeSeat: (seat, position: number) => {
    seat.changeSeat(position)
    updateSeatMap()
  },
  swapControl: (seat, faces) => {
    showHand(seat, faces)
    game.swapControl(seat)
    if (game.chess) ui.create.fakeme()
  },
  swapPlayer: (seat, faces) => {
    showHand(seat, faces)
    game.swapPlayer(seat)
    updateSeatMap()
  },

  reinit3: (seat, { from, to, hp }: { from: string; to: string; hp: number }) => seat.reinit(from, to, [seat.hp, hp ?? Infinity]),
  setIdentity: (seat, identity: string) => void seat.setIdentity(identity),
  identityText: ({ node }, text: string) => {
    node.identity.firstElementChild!.innerHTML = text
  },
  identityColor: ({ node }, colour: string) => {
    node.identity.dataset.color = colour
  },
  smoothAvatar: (seat, vice: boolean) => seat.smoothAvatar(vice),
  setAvatar: (seat, [character, picture]: [string, string]) => seat.setAvatar(character, picture),
  setAvatarQueue: (seat, [character, pictures]: [string, string[]]) => seat.setAvatarQueue(character, pictures),
  /** Adds a follower, which consists of a skill and a character. */
  addSubPlayer: (seat, [id, skill, entry, name, record]: [string, Skill, CharacterEntry, string, object]) => {
    if (!id.startsWith('subplayer_')) return
    lib.skill[id] = skill
    lib.character[id] = entry
    lib.translate[id] = name
    seat.storage[id] = record
  },
  /** Updates the number of cards, hit points and armour of a seat. `null` means infinity, which JSON cannot represent. */
  update: (seat, [cards, hp, maxHp, hujia]: [number, number | null, number | null, number]) => {
    Object.assign(seat, { hp: hp ?? Infinity, maxHp: maxHp ?? Infinity, hujia })
    seat.update(cards)
  },
  link: (seat, linked: boolean) => (linked ? seat.addLink() : seat.removeLink()),
  turnOver: (seat, over: boolean) => void seat.classList.toggle('turnedover', over),
  out: (seat, out: boolean) => void seat.classList.toggle('out', out),
  phaseChange: (seat) => {
    for (const other of [...game.players, ...game.dead]) other.classList.remove('glow_phase')
    if (lib.config.glow_phase) seat.classList.add('glow_phase')
  },

  diex: (seat) => {
    if (!game.reserveDead) for (const mark of [...seat.node.marks.children].slice(1)) mark.remove()
    removeDeadSeat(seat, seat.getCards('hej'))
    if (get.mode() !== 'stone') return
    // Remove the dead seat, because the next character takes the same position.
    game.dead.remove(seat)
    game.arrangePlayers()
    setTimeout(() => seat.delete(), 500)
  },
  die: (seat) => {
    seat.$die()
    if (!game.chess) return
    removeFromBoard(seat)
    setTimeout(() => seat.delete(), 500)
  },
  /** Revives the dead seat at this position. On a board, a living unit may have moved to the same cell. */
  revive: (seat) => game.dead.findLast(({ dataset }) => dataset.position === seat.dataset.position)?.revive(undefined, false),

  markCharacter: (seat, { id, name, content, target }: CharacterMark) => {
    const shown = findSeatAt(target) ?? target
    if (id) seat.markSkillCharacter(id, shown, name, content)
    else seat.markCharacter(shown, { name, content })
  },
  changeMarkCharacter: (seat, { id, name, content, target }: CharacterMark) => {
    if (seat.marks[id]) seat.markSkillCharacter(id, target, name, content)
  },
  mark: (seat, info: { id: string }) => seat.mark(info.id, info),
  markSkill: (seat, [skill, face]: [string, PileRow?]) => void seat.markSkill(skill, undefined, face && get.infoCard(face)),
  unmarkSkill: (seat, id: string) => seat.dropMark(id),
  unmarkname: (seat, name: string) => seat.unmark(name),
  unmark: (seat, id: string) => seat.dropMark(id),
  markId: (seat, [face, id]: [PileRow, string]) => seat.mark(get.infoCard(face), id),
  unmarkId: (seat, [face, id]: [PileRow, string]) => seat.unmark(get.infoCard(face), id),
  /** Sets a stored value, and updates the marks, because they can show it. */
  storage: (seat, [key, value, kind]: [string, any, ('card' | 'cards')?]) => {
    seat.storage[key] = kind === 'cards' ? get.infoCards(value) : kind === 'card' ? get.infoCard(value) : value
    seat.updateMarks()
  },
  skill: (seat, content: string | [string, unknown]) => {
    const [skill, data] = [content].flat() as [string, unknown?]
    lib.skill[skill]?.video?.(seat, data)
  },
})

addTableHandlers({
  swapSeat: ([first, second]: [string, string]) => {
    const [one, other] = [findSeatAt(first), findSeatAt(second)]
    if (!one || !other) return
    game.swapSeat(one, other, false)
    updateSeatMap()
  },
  addFellow: ([position, character, animation]: [number, string, string]) => {
    game.addFellow(position, character, animation)
    updateSeatMap()
  },
  /** Adds a mark whose skill existed only in the recorded game. */
  newmark: ({ id, name, glyph, content }: Record<string, string>) => {
    if (id in lib.skill) return
    lib.skill[id] = { intro: { content } }
    Object.assign(lib.translate, { [id]: name, [id + '_bg']: glyph })
  },
  /** Adds a card that was created in the recorded game. It shows the picture of the card on which it is based. */
  newcard: ({ name, translate, info, card, subtype, ...rarities }: Record<string, any>) => {
    if (Object.hasOwn(lib.card, name) && !lib.card[name].cardimage) return
    const rarity = ['legend', 'epic', 'unique'].find((rarity) => rarities[rarity])
    lib.translate[name] = translate
    lib.translate[name + '_info'] = info
    lib.card[name] = { ...lib.card[card], cardimage: card, ...(subtype && { subtype }), ...(rarity && { [rarity]: true }) }
  },
})
