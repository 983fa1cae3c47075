import { atLeaderTurnEnd, onEntry } from './triggers.ts'

/** Older versions of skills that no minion uses any more. */
export default {
  skill: {
    shaman_fali_old: {
      ...atLeaderTurnEnd,
      direct: true,
      content: [
        ({ player }) => {
          const needy = player.getFellow().filter((seat) => seat.countCards('h') <= 1)
          if (!needy.length) return
          player.logSkill('shaman_fali', needy)
          game.asyncDraw(needy)
          game.delay()
        },
      ],
    },
    stone_yanjingshe_old: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getEnemy().countFellow() >= player.getLeader().countFellow(),
      content: [
        ({ player }) =>
          player.getEnemy().askTarget({
            among: player.getFellow(true),
            prompt: '毒噬：选择己方一名随从令其死亡',
            forced: true,
            skill: false,
            ai: ({ hp }) => -hp,
          }),
        ({ player, target }) => {
          player.getEnemy().line(target)
          game.delay()
          target.die()
        },
      ],
    },
  },
} satisfies Partial<ModeModule>
