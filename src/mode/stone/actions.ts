/** The verbs in which spells, powers and minions are written. */
declare global {
  interface Player extends Of<typeof methods> {}
  interface Get extends Of<typeof queries> {}
}

const DEMON = 'stone_jialakesix'

const methods = {
  /** Raises hit points and their maximum directly: it is no recovery. */
  grow(this: Player, points = 1): void {
    this.maxHp += points
    this.hp += points
    this.update()
  },
  /** Sets both. */
  resize(this: Player, points: number): void {
    this.hp = this.maxHp = points
    this.update()
  },
  shrinkTo(this: Player, maxHp: number): void {
    if (this.maxHp > maxHp) this.loseMaxHp(this.maxHp - maxHp)
  },
  discardAll(this: Player, zones: Zones = 'he'): void {
    if (this.countCards(zones)) this.discard(this.getCards(zones))
  },
  /** The minion cards in hand. */
  heldMinions(this: Player): Card[] {
    return this.getCards('h', { type: 'stonecharacter' })
  },
  /** Damage along a line, to one seat after another. Nothing stands for a random pick among none. */
  strike(this: Player, seats: Player | Player[] | undefined, points = 1, nature?: 'fire' | 'thunder'): void {
    this.oneByOne([seats ?? []].flat(), (seat) => {
      this.line(seat, nature ?? 'green')
      seat.damage(points, ...(nature ? [nature] : []))
      game.delayx(0.5)
    })
  },
  /** Splits damage by chance: each seat takes its share in one blow. */
  scatter(this: Player, seats: Player[], points: number, nature?: 'fire'): void {
    const hits = Array.from({ length: points }, () => seats.randomGet())
    this.oneByOne([...new Set(hits)], (seat) => this.strike(seat, hits.filter((hit) => hit === seat).length, nature))
  },
  /** Seats die one after another, without a killer. */
  slay(this: Player, seats: Player[]): void {
    this.oneByOne(seats, (seat) => seat.die())
  },
  /** A priest's healing, as the minions of its side change it. */
  heal(this: Player, target: Player, points: number): void {
    if (this.hasFellowSkill('stone_shenyou')) points *= 2
    if (this.hasFellowSkill('priest_hunwu')) target.loseHp(points)
    else target.recover(points)
  },
  mayHeal(this: Player, target: Player): boolean {
    return target.isDamaged() || this.hasFellowSkill('priest_hunwu')
  },
  /** Uses a card that neither counts nor costs. */
  useFree(this: Player, card: CardLike, targets: Player[] = []): GameEvent {
    return Object.assign(this.useCard(card, targets, false), { noActCount: true })
  },
  /** Uses one of these minion cards of its hand or deck for free, by chance, if a slot is free. */
  summonFrom(this: Player, cards: Card[]): void {
    if (!cards.length || !this.canAddFellow()) return
    const card = cards.randomGet()
    this.deckCards?.remove(card)
    this.useFree(card)
  },
  /** Must take one of three new cards, by chance among these names. */
  discover(this: Player, names: string[], prompt = '选择一张加入手牌'): void {
    this.chooseNewCard(names.randomGets(3), { prompt, forced: true, ai: () => 1 })
  },
  /** A minion lets its leader choose a seat. A no ends the skill; on a yes its next steps have `target`. */
  askLeader(this: Player, aim: Aim): void {
    const asking = _status.event
    const leader = this.getLeader()
    this.line(leader)
    leader.askTarget({ ...aim, skill: false })
    game.createEvent('aimed', false).setContent([
      () => {
        if (asking.finished) return
        leader.line(asking.target)
        game.delayx()
      },
    ])
  },
  /** A leader takes over a minion of the other side. */
  steal(this: Player, minion: Player): void {
    if (!this.canAddFellow()) return
    minion.getLeader().removeFellow(minion)
    minion.side = this.side
    this.addFellow(minion)
  },
  /** Is set up anew as another character. Its cards, its place and its face stay, and it does not enter again. */
  become(this: Player, name: string): void {
    this.removeSkill(Object.keys(this.tempSkills))
    game.addVideo('reinit2', this, name)
    this.init(name)
  },
  /** A warlock's last form. Whoever has it already is healed, gets the price back, and has stronger infernals. */
  becomeDemon(this: Player, price: number): void {
    if (this.name === DEMON) {
      this.storage.stone_lianyu++
      this.resize(this.maxHp)
      this.gainAct(price)
    } else {
      this.storage.stone_lianyu = this.name2 ? 1 : 0
      this.become(DEMON)
    }
    this.syncStorage('stone_lianyu')
    this.markSkill('stone_lianyu')
  },
  /** That form is one character, also where the leader was two. */
  dropSecond(this: Player): void {
    const { node } = this
    delete this.name2
    delete this.singleHp
    this.classList.remove('fullskin2')
    node.avatar2.hide()
    node.name2.replaceChildren()
    node.count.classList.remove('p2')
  },
}

const queries = {
  /** The first weapon of the piles, set aside; a new one where they hold none. */
  weapon(): Card {
    const card = get.cardPile((each) => get.subtype(each) === 'equip1') ?? game.createCard('qinggang')
    ui.special.append(card.fix())
    return card
  },
}

export default { element: { player: methods }, get: queries } satisfies Partial<ModeModule>
