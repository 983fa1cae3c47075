/** Asks all seats in turn to rescue a dying seat. Begins with the source of the damage or, if there is none, with the dying seat. */
import { define } from '../../base/define.ts'

const skills: Record<string, Skill> = {
  _save: {
    trigger: { source: 'dying', player: 'dying' },
    priority: 5,
    forced: true,
    popup: false,
    filter: ({ player: dying, source }, player) => dying.isDying() && player === (source?.isIn() ? source : dying),
    content: [
      ({ event, trigger }) => {
        event.dying = trigger.player
        event.helpers ??= []
        // Continue even if `player` dies, so that the other seats are still asked.
        event.forceDie = true
      },
      ({ event, player }) => {
        const dying: Player = event.dying
        if (dying.isDead()) return event.finish()
        event.helpers!.add(player)
        const canRescueWith = (card: Card): unknown => {
          const { savable } = lib.card[card.name]
          return typeof savable === 'function' ? savable(card, player, dying) : savable
        }
        const asksEnemies = ['identity', 'guozhan'].includes(get.mode()) || dying.hasSkillTag('revertsave')
        const wouldHelp = !lib.config.tao_enemy || asksEnemies || player.side === dying.side
        const mayHelp =
          player.isOnline() ||
          (_status.connectMode && player === game.me) ||
          player.hasSkillTag('save', true, undefined, true) ||
          player.hasCard(canRescueWith)
        if (!wouldHelp || !mayHelp || player.isDead()) {
          event._result = { bool: false } as Result
          return
        }
        player.chooseToUse({
          filterCard: (card: CardLike, player: Player) => {
            const answer = game.checkMod<unknown>(card, player, 'unchanged', 'cardSavable', player)
            if (answer !== 'unchanged') return answer
            const { savable } = lib.card[card.name]
            // Some skills first let the player select buttons. That event has no `dying`, but its parent has.
            const dying = _status.event.dying ?? _status.event.getParent().dying
            return typeof savable === 'function' ? savable(card, player, dying) : savable
          },
          filterTarget: (_card: CardLike, _player: Player, target: Player) => target === _status.event.dying,
          prompt: get.translation(dying.name) + '濒死，是否帮助？',
          prompt2: '当前体力：' + dying.hp,
          ai1: (item: unknown) => {
            if (_status.event.dying.hasSkillTag('nosave')) return 0
            if (typeof item !== 'string') return 1
            const { order } = lib.skill[item].ai ?? {}
            return typeof order === 'function' ? order(item, _status.event.player) : (order ?? 1)
          },
          type: 'dying',
          targetRequired: true,
          dying,
        })
      },
      ({ event, player, trigger, result }) => {
        const dying: Player = event.dying
        if (result.bool) {
          if (dying.hp <= 0 && !dying.nodying && dying.isIn()) event.goto(0)
          else trigger.untrigger()
          return
        }
        // Continue with the next seat that is in the game. `left` prevents an endless loop.
        for (let left = 20, next = player.next; left && !event.helpers!.includes(next); left--, next = next.next)
          if (!next.isOut()) {
            event.player = next
            return event.goto(1)
          }
      },
    ],
  },
}
define(lib.skill, skills)

declare global {
  interface GameEvent {
    /** The dying seat that the others can rescue. */
    dying?: any
    /** The seats that were already asked to rescue the dying seat. */
    helpers?: Player[]
  }
}
