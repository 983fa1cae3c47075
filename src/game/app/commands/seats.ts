/** Developer commands that change seats or make them act. */
import { define } from '../../base/define.ts'
import { updateChoice } from './cards.ts'

/** Prefixes that can be left out when typing the id of a character. */
const CHARACTER_ID_PREFIXES = ['swd', 'hs', 'pal', 'gjqt', 'ow', 'gw']

/** Character ids for the lord, by the short form that the developer command `z` accepts. */
const LORDS_BY_SHORT_FORM: Record<string, string> = {
  cc: 're_caocao',
  lb: 're_liubei',
  sq: 'sunquan',
  dz: 'dongzhuo',
  ys: 're_yuanshao',
  zj: 'sp_zhangjiao',
  ls: 'liushan',
  sc: 'sunce',
  cp: 'caopi',
  cr: 'caorui',
  sx: 'sunxiu',
  lc: 'liuchen',
  sh: 'sunhao',
}

const findCharacter = (name: string): string =>
  [name, ...CHARACTER_ID_PREFIXES.map((prefix) => `${prefix}_${name}`)].find((id) => lib.character[id]) ?? name

const isSeat = (value: unknown): value is Player => get.itemtype(value) === 'player'

const removeAllCards = (seat: Player): void => {
  seat.removeEquipTrigger()
  for (const card of seat.getCards('hej')) card.discard()
  seat.update()
}

const seatCommands = {
  /** Kills the next player who is not the lord. */
  dy(): void {
    let seat = game.me.next
    for (let left = 10; left > 1 && seat.identity === 'zhu'; left--) seat = seat.next
    seat.die()
  },
  /** Changes the character of the next seat, or of the seat at `place`. `true` also switches the layout of the table. */
  p(name: string, place?: number | true, skin?: number): void {
    const id = findCharacter(name)
    if (skin !== undefined) lib.config.skin[id] = skin
    const seat = typeof place === 'number' ? game.players[place] : game.me.next
    if (lib.character[id]) seat.init(id)
    else seat.node.avatar.setBackground(id, 'character').show()
    if (place === true) lib.init.layout(lib.config.layout === 'long2' ? 'mobile' : 'long2', true)
  },
  /** Puts equipment on a seat without triggering skills. */
  e(...what: (string | Player)[]): void {
    const seat = what.findLast(isSeat) ?? game.me
    const names = what.filter((item) => typeof item === 'string')
    for (const name of names.length ? names : ['qilin', 'bagua', 'dilu', 'chitu', 'muniu']) {
      const card = game.createCard(name)
      const worn = seat.getEquip(card)
      if (worn) {
        worn.discard()
        seat.removeEquipTrigger(worn)
      }
      seat.$equip(card)
    }
  },
  /** Shows the roles of all players. */
  id(): void {
    game.showIdentity!()
  },
  /** In the stone duel mode: makes the opponent use a spell, or the local player if `me` is set. */
  uy(me?: unknown): void {
    const seat = me ? game.me : game.me.getEnemy()
    seat.useCard({ name: 'spell_yexinglanghun' }, seat)
  },
  /** Makes the next player use a card that forces the local player to attack the previous player. */
  uj(): void {
    lib.cheat.e('qilin')
    game.me.next.useCard({ name: 'jiedao' }, [game.me, game.me.previous])
  },
  /** Makes a seat use a card. By default, the next seat attacks the local player. */
  u(...what: (Player | Player[] | VirtualCard | string)[]): void {
    let seat = game.me.next
    let targets: Player[] = []
    let card: VirtualCard = { name: 'sha' }
    for (const item of what) {
      if (isSeat(item)) seat = item
      else if (Array.isArray(item)) targets = item
      else card = typeof item === 'string' ? { name: item } : item
    }
    seat.useCard(game.createCard(card), targets.length ? targets : [game.me])
  },
  s(...skills: string[]): void {
    for (const skill of skills) game.me.addSkill(skill, true)
    updateChoice()
  },
  /** Removes all cards from one seat, or from every seat. */
  t(who?: number | Player): void {
    if (who === undefined) game.players.forEach(removeAllCards)
    else removeAllCards(typeof who === 'number' ? game.players[who] : who)
  },
  /** Removes all cards from every seat except the local player's. */
  to(): void {
    for (const seat of game.players) if (seat !== game.me) lib.cheat.t(seat)
  },
  /** Leaves a seat one hit point and no cards, and gives the local player the card 决斗 to kill it. */
  k(place = 1): void {
    game.players[place].hp = 1
    lib.cheat.t(place)
    lib.cheat.g('juedou')
  },
  /** Changes the lord's character, by its id or short form. */
  z(name: string): void {
    const lord = game.zhu!
    lord.init(LORDS_BY_SHORT_FORM[name] ?? name)
    lord.maxHp++
    lord.hp++
    lord.update()
  },
}
define(lib.cheat, seatCommands)

declare global {
  interface Cheat extends Of<typeof seatCommands> {}
  interface Player {
    /** Returns the opponent in the stone duel mode. */
    getEnemy(): Player
  }
}
