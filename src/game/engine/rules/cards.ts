/** May this card be used, played as an answer, put away or taken? A skill's modifier has the last word. */
import { define } from '../../base/define.ts'

// These tests are given to choices and reach online guests as text: they call each other through `lib.filter`.
const cards = {
  all(): boolean {
    return true
  },
  /** With "forceEnable" only modifiers count: the card need not be one that is used actively. */
  cardEnabled(card: CardLike, player: Player = _status.event.player, event?: GameEvent | 'forceEnable'): boolean {
    card = get.autoViewAs(card)
    const { enable } = lib.card[card.name]
    if (event !== 'forceEnable' && !enable) return false
    const answer = game.checkMod<unknown>(card, player, 'unchanged', 'cardEnabled', player)
    if (answer !== 'unchanged') return !!answer
    return event === 'forceEnable' || (typeof enable === 'function' ? !!enable(card, player, event) : true)
  },
  /** Whether the play phase's limit still allows this card. Outside of it there is none. */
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
  /** Skills are told what the discard is due to: the name of the choice's parent. */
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
  /** What the computer has tried in vain it does not try again. */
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
  /** Settles a response at once when the seat has nothing to answer with. */
  autoRespondSha(this: GameEvent): boolean {
    return !this.player.hasSha(true)
  },
  autoRespondShan(this: GameEvent): boolean {
    return !this.player.hasShan()
  },
  /** Whether the person at this page does not want to be asked about a nullification. */
  wuxieSwap(event: GameEvent): boolean {
    if (event.type !== 'wuxie') return false
    if (ui.wuxie.classList.contains('glow')) return true
    const trigger = event.getTrigger()
    const use = trigger?.getParent()
    const { tempnowuxie } = ui
    // The temporary control belongs to one card's use, and only to prompts about its taking effect.
    if (tempnowuxie?.classList.contains('glow') && event.state > 0 && tempnowuxie._origin === (trigger ? use.id : _status.event.id2))
      return true
    if (_status.connectMode || !lib.config.wuxie_self || !event.getParent().state || !use?.player) return false
    return use.player.isUnderControl(true) && !use.player.hasSkillTag('noautowuxie') && use.targets?.length === 1 && !use.noai
  },
}
define(lib.filter, cards)

declare global {
  interface Filter extends Of<typeof cards> {}
  interface GameEvent {
    /** Identifies a use of a card, and in a nullification's prompt the use that it is about. */
    id?: any
    id2?: any
    state?: any
  }
  interface Ui {
    /** Stops nullification prompts for one card, as the switch `wuxie` does for all. */
    tempnowuxie?: Control & { _origin?: unknown }
  }
}
