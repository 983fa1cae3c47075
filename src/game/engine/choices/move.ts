/** Moves equipment or a delayed trick from one seat to another. */
import { define } from '../../base/define.ts'
import { queueEvent, readArguments } from '../../base/arguments.ts'

declare global {
  interface GameEvent {
    /** The seat that gets the moved card. */
    receiver?: Player
  }
}

const isFriend = (player: Player, seat: Player): boolean => get.attitude(player, seat) > 0

const isTrick = (card: Card): boolean => get.position(card) === 'j'

const playerMethods = {
  /**
   * Whether equipment or a delayed trick can be moved to this seat. The slot for the equipment must be free, and a seat cannot have the
   * same trick twice.
   */
  hasRoomFor(this: Player, card: Card): boolean {
    if (get.position(card) === 'j') return !this.hasJudge(card)
    return !this.isMin() && !this.getEquip(get.subtype(card))
  },
  /**
   * Whether any card on the table can be moved. With `helps`, only considers moves that help this seat: equipment from enemies to
   * friends, and tricks from friends to enemies.
   */
  canMoveCard(this: Player, helps?: boolean): boolean {
    const isUsefulMove = (card: Card, giver: Player, taker: Player): boolean =>
      !helps || (isFriend(this, giver) === isTrick(card) && isFriend(this, taker) !== isTrick(card))
    return game.hasPlayer((giver) =>
      giver
        .getCards('ej')
        .some((card) => game.hasPlayer((taker) => taker !== giver && taker.hasRoomFor(card) && isUsefulMove(card, giver, taker))),
    )
  },
  /** Arguments: whether the choice is forced, the question, and the labels of the two seats. */
  moveCard(this: Player, ...args: AnyOrder<boolean | string | string[]>): GameEvent {
    const next = queueEvent(this, 'moveCard')
    return readArguments(next, args, {
      flag: (forced) => ({ forced }),
      text: (text) => get.evtprompt(next, text),
      list: (list) => (list.every((item) => typeof item === 'string') ? { targetprompt: list } : {}),
    })
  },
}

/** AI: returns the value of selecting a seat. The first selected seat gives the card, the second receives it. */
const getSeatValue = (seat: Player): number => {
  const { player } = _status.event
  const [giver] = ui.selected.targets
  const attitude = get.attitude(player, seat)
  const canReceiveCard = (taker: Player, owner: Player): boolean => owner.getCards('e').some((card) => taker.hasRoomFor(card))
  if (giver) return attitude > 0 && !canReceiveCard(seat, giver) ? 0 : -attitude * get.attitude(player, giver)
  if (attitude > 0) return seat.countCards('j') ? 10 : 0
  return game.hasPlayer((taker) => isFriend(player, taker) && canReceiveCard(taker, seat)) ? -attitude : 0
}

const steps: Record<string, Steps> = {
  moveCard: [
    ({ event, player }) => {
      if (!player.canMoveCard()) return event.finish()
      const next = player.chooseTarget(2, event.forced, (_card: CardLike, _player: Player, target: Player) => {
        const canGiveCard = (giver: Player, taker: Player): boolean =>
          giver !== taker && giver.getCards('ej').some((card) => taker.hasRoomFor(card))
        const [giver] = ui.selected.targets
        return giver ? canGiveCard(giver, target) : game.hasPlayer((taker) => canGiveCard(target, taker))
      })
      next.ai = getSeatValue
      next.set('multitarget', true).set('targetprompt', event.targetprompt ?? ['被移走', '移动目标'])
      next.set('prompt', event.prompt ?? '移动场上的一张牌').set('prompt2', event.prompt2)
    },
    ({ event, player, result }) => {
      if (!result.bool || !result.targets.length) return event.finish()
      event.targets = result.targets
      player.line2(result.targets, 'green')
    },
    () => game.delay(),
    ({ player, targets: [giver, taker] }) => {
      const next = player.choosePlayerCard(giver, 'ej', true).set('receiver', taker)
      next.set('filterButton', (button: Button) => _status.event.receiver!.hasRoomFor(button.link))
      const toFriend = get.attitude(player, giver) <= get.attitude(player, taker)
      next.ai = ({ link }: Button) => (isTrick(link) ? (toFriend ? -10 : 10) : toFriend ? get.equipValue(link) : 0)
    },
    ({ targets: [giver, taker], result }) => {
      const card: Card | undefined = result.bool ? result.links[0] : undefined
      if (!card) return
      // Do not check the type. Equipment that is used as a delayed trick is in the judgement zone.
      if (get.position(card) === 'e') taker.equip(card)
      else if (card.viewAs) taker.addJudge({ name: card.viewAs }, [card])
      else taker.addJudge(card)
      giver.$give(card, taker)
      game.delay()
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
