/** Small rules for all seats: a healthy seat cannot recover, minions cannot use equipment, and thrown cards are removed from the table. */
import { define } from '../../base/define.ts'

const skills: Record<string, Skill> = {
  _recovercheck: {
    trigger: { player: 'recoverBefore' },
    priority: 100,
    forced: true,
    popup: false,
    filter: (_event, player) => player.hp >= player.maxHp,
    content: [({ trigger }) => trigger.cancel()],
  },
  _ismin: {
    mod: {
      cardEnabled: (card: CardLike, player: Player) => {
        if (player.isMin() && get.type(card) === 'equip') return false
      },
    },
  },
  _usecard: {
    trigger: { global: 'useCardAfter' },
    priority: -100,
    forced: true,
    popup: false,
    filter: (event) => !event._cleared && event.card.name !== 'wuxie',
    content: [
      ({ trigger }) => {
        trigger._cleared = true
        game.broadcastAll(() => ui.clear())
      },
    ],
  },
  _discard: {
    trigger: { global: 'discardAfter' },
    priority: -100,
    forced: true,
    popup: false,
    filter: (event) => !!ui.todiscard[event.discardid!],
    content: [
      ({ trigger }) =>
        game.broadcastAll((id) => {
          const copies = ui.todiscard[id]
          delete ui.todiscard[id]
          if (!copies) return
          // Each thrown card stays on the table for a second.
          const left = Math.max(0, copies._discardtime! + 1000 - get.time())
          setTimeout(() => {
            for (const copy of copies) copy.delete()
          }, left)
        }, trigger.discardid!),
    ],
  },
}
define(lib.skill, skills)

declare global {
  interface GameEvent {
    /** The thrown cards were removed from the table after this event. */
    _cleared?: boolean
  }
}
