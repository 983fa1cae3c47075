/** Checks whether a card can be used, played as a response, discarded or taken. Skills can overrule this with `mod`. */
import { define } from '../../base/define.ts'

// These functions are sent to online guests as text, so they must call each other through `lib.filter`.
const filters = {
  all(): boolean {
    return true
  },
  /** Returns whether a card can be used now. With "forceEnable", ignores the rules of the card and only asks the skills. */
  cardEnabled(card: CardLike, player: Player = _status.event.player, event?: GameEvent | 'forceEnable'): boolean {
    card = get.autoViewAs(card)
    const { enable } = lib.card[card.name]
    if (event !== 'forceEnable' && !enable) return false
    const answer = game.checkMod<unknown>(card, player, 'unchanged', 'cardEnabled', player)
    if (answer !== 'unchanged') return !!answer
    return event === 'forceEnable' || (typeof enable === 'function' ? !!enable(card, player, event) : true)
  },
  /**
   * Returns false if skills forbid a card that the filter of the choice accepts: because the filter only names the cards, such as "use a 杀",
   * or because the selected skill turns the card into another one.
   */
  cardPermitted(card: CardLike, player: Player = _status.event.player, event: GameEvent = _status.event): boolean {
    const { name, skill, type, filterCard, selectCard } = event
    if (name !== 'chooseToUse') return true
    const viewAs = skill && lib.skill[skill]?.viewAs
    if (viewAs ? get.select(selectCard)[1] !== 1 : skill || !filterCard?._filter_args) return true
    const used = viewAs ? get.autoViewAs(viewAs, [card as Card]) : card
    const answer = game.checkMod<unknown>(used, player, 'unchanged', type === 'dying' ? 'cardSavable' : 'cardEnabled', player)
    return answer === 'unchanged' || !!answer
  },
  /** Returns whether the limit of the play phase allows another use of this card. Outside of that phase there is no limit. */
  cardUsable(card: CardLike, player: Player = _status.event.player, event: GameEvent = _status.event): boolean {
    card = get.autoViewAs(card)
    if (player !== _status.event.player) return true
    const phase = event.getParent()
    if (phase.name !== 'phaseUse' || phase.player !== player) return true
    const { usable } = lib.card[card.name]
    const limit = game.checkMod<unknown>(card, player, typeof usable === 'function' ? usable(card, player) : usable, 'cardUsable', player)
    return typeof limit !== 'number' || player.countUsed(card) < limit
  },
  cardRespondable(card: CardLike, player: Player = _status.event.player, event: GameEvent = _status.event): boolean {
    if (event.name !== 'chooseToRespond') return true
    const asking = event.getParent().player
    if (asking && asking !== player && asking.hasSkillTag('norespond', false, [card, player, event], true)) return false
    const answer = game.checkMod<unknown>(card, player, 'unchanged', 'cardRespondable', player)
    return answer === 'unchanged' || !!answer
  },
  /** Returns whether a card can be discarded. Skills get the name of the event, so that they can protect a card from certain events. */
  cardDiscardable(card: CardLike, player: Player, event: GameEvent = _status.event): boolean {
    const answer = game.checkMod<unknown>(card, player, event.getParent().name, 'unchanged', 'cardDiscardable', player)
    return answer === 'unchanged' || !!answer
  },
  canBeDiscarded(card: CardLike, player: Player, target: Player, event: GameEvent = _status.event): boolean {
    const answer = game.checkMod<unknown>(card, player, target, event.getParent().name, 'unchanged', 'canBeDiscarded', target)
    return answer === 'unchanged' || !!answer
  },
  canBeGained(card: CardLike, player: Player, target: Player, event: GameEvent = _status.event): boolean {
    const answer = game.checkMod<unknown>(card, player, target, event.getParent().name, 'unchanged', 'canBeGained', target)
    return answer === 'unchanged' || !!answer
  },
  /** Returns false for cards that the AI has already tried without success. */
  cardAiIncluded(card: Card): boolean {
    return _status.event.isMine() || !_status.event._aiexclude.includes(card)
  },
  filterCard(card: CardLike, player: Player = _status.event.player, event?: GameEvent): boolean {
    const { toself, multicheck } = lib.card[card.name]
    if (toself && !lib.filter.targetEnabled(card, player, player)) return false
    if (multicheck && !multicheck(card, player)) return false
    return lib.filter.cardEnabled(card, player, event) && lib.filter.cardUsable(card, player, event)
  },
  buttonIncluded(button: Button): boolean {
    return !_status.event.excludeButton?.includes(button)
  },
  filterButton(_button: Button): boolean {
    return true
  },
  /** Returns true if the player cannot respond with 杀. The choice is then skipped. */
  autoRespondSha(this: GameEvent): boolean {
    return !this.player.hasSha(true)
  },
  autoRespondShan(this: GameEvent): boolean {
    return !this.player.hasShan()
  },
  /** Returns whether the local player has turned off the questions about nullifying this card. */
  wuxieSwap(event: GameEvent): boolean {
    if (event.type !== 'wuxie') return false
    if (ui.wuxie.classList.contains('glow')) return true
    const trigger = event.getTrigger()
    const use = trigger?.getParent()
    const { tempnowuxie } = ui
    // `tempnowuxie` skips the question for a single card, unless that card is already nullified.
    if (tempnowuxie?.classList.contains('glow') && event.state > 0 && tempnowuxie._origin === (trigger ? use.id : _status.event.id2))
      return true
    if (_status.connectMode || !lib.config.wuxie_self || !event.getParent().state || !use?.player) return false
    return use.player.isUnderControl(true) && !use.player.hasSkillTag('noautowuxie') && use.targets?.length === 1 && !use.noai
  },
}
define(lib.filter, filters)

declare global {
  interface Filter extends Of<typeof filters> {}
  interface GameEvent {
    /** The id of this use of a card. */
    id?: any
    /** When a seat is asked whether to nullify a card: the id of that card's use. */
    id2?: any
    state?: any
  }
  interface Ui {
    /** Turns off the questions about nullifying one card. The control `wuxie` turns them off for all cards. */
    tempnowuxie?: Control & { _origin?: unknown }
  }
}
