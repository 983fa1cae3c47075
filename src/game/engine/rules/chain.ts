/** Passes fire and thunder damage on to the other chained seats. */
import { define } from '../../base/define.ts'

/** Unchains a dead seat, on all pages and in the replay. */
const unchainDeadSeat = ({ trigger: { player } }: Step): void => {
  game.broadcastAll((player: Player) => player.removeLink(), player)
  game.addVideo('link', player, false)
}

const skills: Record<string, Skill> = {
  /** Passes damage from a surviving seat to the next chained seat, which passes it on in the same way. */
  _lianhuan: {
    trigger: { player: 'damageAfter' },
    priority: -5,
    forced: true,
    popup: false,
    filter: (event, player) => lib.linked.includes(event.nature!) && player.isLinked(),
    content: [
      ({ event, player, trigger }) => {
        player.link()
        event.logvid = trigger.getLogv()
      },
      ({ player, trigger: { num, nature, source, cards, card } }) => {
        const next = game.players
          .slice()
          .sortBySeat(player)
          .find((seat) => seat.isIn() && seat.isLinked())
        next?.damage(num, nature, source ?? 'nosource', cards, card)
      },
    ],
    ai: {
      effect: {
        // The AI does not burn a chained enemy if the chain would hit more friends than enemies, or kill the AI itself or a friend, unless the
        // attack could kill a lord.
        player: (card, player, target) => {
          // Other seats still have to defend themselves.
          if (player !== _status.event.player || !target?.isLinked() || !get.tag(card, 'natureDamage')) return
          const isFriend = (seat: Player): boolean => seat === player || get.attitude(player, seat) > 0
          // Do not change the value of damage to the AI itself or its friends.
          if (isFriend(target)) return
          const damage = player.hasSkillTag('damageBonus') ? 2 : 1
          if (target.identity === 'zhu' && target.hp <= damage) return
          const chained = game.filterPlayer((seat) => seat.isLinked())
          const friends = chained.filter(isFriend)
          const enemyCount = chained.filter((seat) => get.attitude(player, seat) < 0).length
          if (friends.length > enemyCount || friends.some(({ hp }) => hp <= damage)) return 'zeroplayertarget'
        },
      },
    },
  },
  /** Passes damage from a dead seat to the first chained seat. */
  _lianhuan2: {
    trigger: { global: 'damageAfter' },
    priority: -5,
    forced: true,
    filter: (event, player) => lib.linked.includes(event.nature!) && event.player.isLinked() && event.player.isDead() && player.isLinked(),
    content: [
      // Unchain the dead seat first. Otherwise, this skill also fires for the other chained seats.
      unchainDeadSeat,
      ({ player, trigger: { num, nature, source, cards, card } }) => player.damage(num, nature, source ?? 'nosource', cards, card),
    ],
  },
  _lianhuan3: {
    trigger: { global: 'damageAfter' },
    priority: -10,
    forced: true,
    popup: false,
    filter: (event) => event.player.isDead() && event.player.isLinked(),
    content: [unchainDeadSeat],
  },
  _lianhuan4: {
    trigger: { global: 'dieAfter' },
    priority: -10,
    forced: true,
    popup: false,
    filter: (event) => event.player.isLinked() && event.getParent(2).name !== 'damage',
    content: [unchainDeadSeat],
  },
}
define(lib.skill, skills)
