/** Methods shared by spells, career powers and minions. */

declare global {
  interface Player extends Of<typeof methods> {}
  interface Get extends Of<typeof queries> {}
}

const DEMON = 'stone_jialakesix'

const methods = {
  /** Raises hit points and their maximum without triggering recovery. */
  grow(this: Player, points = 1): void {
    this.maxHp += points
    this.hp += points
    this.update()
  },
  /** Sets hit points and their maximum. */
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
  heldMinions(this: Player): Card[] {
    return this.getCards('h', { type: 'stonecharacter' })
  },
  /** Damages seats one after another, and draws a line to each. Ignores undefined, which `randomGet` returns for an empty array. */
  strike(this: Player, seats: Player | Player[] | undefined, points = 1, nature?: 'fire' | 'thunder'): void {
    this.oneByOne([seats ?? []].flat(), (seat) => {
      this.line(seat, nature ?? 'green')
      seat.damage(points, ...(nature ? [nature] : []))
      game.delayx(0.5)
    })
  },
  /** Distributes damage randomly. A seat that is hit several times takes the sum at once. */
  scatter(this: Player, seats: Player[], points: number, nature?: 'fire'): void {
    const hits = Array.from({ length: points }, () => seats.randomGet())
    this.oneByOne([...new Set(hits)], (seat) => this.strike(seat, hits.filter((hit) => hit === seat).length, nature))
  },
  /** Kills seats one after another, without a source. */
  slay(this: Player, seats: Player[]): void {
    this.oneByOne(seats, (seat) => seat.die())
  },
  /** Heals a seat. Friendly minions can double the healing, or turn it into a loss of hit points. */
  heal(this: Player, target: Player, points: number): void {
    if (this.hasFellowSkill('stone_shenyou')) points *= 2
    if (this.hasFellowSkill('priest_hunwu')) target.loseHp(points)
    else target.recover(points)
  },
  mayHeal(this: Player, target: Player): boolean {
    return target.isDamaged() || this.hasFellowSkill('priest_hunwu')
  },
  /** Uses a card at no cost. The use does not count towards limits. */
  useFree(this: Player, card: CardLike, targets: Player[] = []): GameEvent {
    return Object.assign(this.useCard(card, targets, false), { noActCount: true })
  },
  /** Uses a random one of these minion cards at no cost, if a slot is free. */
  summonFrom(this: Player, cards: Card[]): void {
    if (!cards.length || !this.canAddFellow()) return
    const card = cards.randomGet()
    this.deckCards?.remove(card)
    this.useFree(card)
  },
  /** The seat must choose one of three new cards, picked randomly from these names. */
  discover(this: Player, names: string[], prompt = '选择一张加入手牌'): void {
    this.chooseNewCard(names.randomGets(3), { prompt, forced: true, ai: () => 1 })
  },
  /** Asks a minion's leader for a target. The skill's next steps get `target`. Declining ends the skill. */
  askLeader(this: Player, settings: AskTargetSettings): void {
    const asking = _status.event
    const leader = this.getLeader()
    this.line(leader)
    leader.askTarget({ ...settings, skill: false })
    game.createEvent('aimed', false).setContent([
      () => {
        if (asking.finished) return
        leader.line(asking.target)
        game.delayx()
      },
    ])
  },
  /** Takes a minion from the other side. */
  steal(this: Player, minion: Player): void {
    if (!this.canAddFellow()) return
    minion.getLeader().removeFellow(minion)
    minion.side = this.side
    this.addFellow(minion)
  },
  /** Replaces the seat's character. The seat keeps its cards. */
  become(this: Player, name: string): void {
    this.removeSkill(Object.keys(this.tempSkills))
    game.addVideo('reinit2', this, name)
    this.init(name)
  },
  /** Turns a warlock into the demon. A leader who is already the demon becomes stronger instead. */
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
  /** Removes the second character, because the demon replaces both. */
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
  /** Takes the first weapon from the piles, or creates one if there is none. */
  weapon(): Card {
    const card = get.cardPile((each) => get.subtype(each) === 'equip1') ?? game.createCard('qinggang')
    ui.special.append(card.fix())
    return card
  },
}

export default { element: { player: methods }, get: queries } satisfies Partial<ModeModule>
