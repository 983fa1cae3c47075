/** Runs before each turn: makes a turned-over seat miss its turn, and counts the rounds. */
import { define } from '../../base/define.ts'

const skills: Record<string, Skill> = {
  _turnover: {
    trigger: { player: 'phaseBefore' },
    priority: 100,
    forced: true,
    popup: false,
    content: [
      ({ event, player, trigger }) => {
        player.phaseSkipped = player.isTurnedOver()
        if (player.phaseSkipped) {
          trigger.cancel()
          player.turnOver()
        }
        // The first seat's turn starts a new round, even if the seat misses this turn. Extra turns do not count.
        if (trigger.skill || (player !== _status.roundStart && !_status.roundSkipped)) return
        _status.roundSkipped = false
        game.broadcastAll((round: number) => {
          game.roundNumber = round
          ui.updatePile()
        }, game.roundNumber + 1)
        for (const seat of game.players) {
          if (!seat.isOut() || seat.outCount <= 0) continue
          seat.outCount--
          if (!seat.outCount && !seat.outSkills) seat.in()
        }
        event.trigger('roundStart')
      },
    ],
  },
}
define(lib.skill, skills)
