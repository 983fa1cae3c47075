import { createArtifact, createTreasure } from './gear.ts'

const info =
  '出牌阶段限一次，你可以与一名其他角色拼点。若你赢，你可以指定另一名角色，视为对方对其使用一张【杀】；若你没赢，对方可以弃置你的一张牌。'

export const fuxiqin: CardFile = {
  kind: createArtifact(createTreasure(['kongxin'], 6)),
  skills: {
    kongxin: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) => player.chooseToCompare(target),
        ({ event, player, target, result }) => {
          if (!result.bool) {
            target.discardPlayerCard(player, 'he')
            return event.finish()
          }
          event.$puppet = target
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== player && target.canUse('sha', seat)),
            prompt: `选择一个目标视为${get.translation(target)}对其使用一张杀`,
            skill: false,
            ai: (seat, player) => get.effect(seat, { name: 'sha' }, _status.event.getParent().$puppet, player),
          })
        },
        ({ event, target }) => event.$puppet.useCard({ name: 'sha' }, target, 'noai'),
      ],
      ai: {
        order: 7,
        result: {
          target: (player, target) => {
            if (player.countCards('h') <= 1 || get.attitude(player, target) >= 0) return 0
            const isGoodVictim = (seat: Player): boolean =>
              seat !== player && target.canUse('sha', seat) && get.effect(seat, { name: 'sha' }, target, player) > 0
            return game.hasPlayer(isGoodVictim) ? -1 : 0
          },
        },
      },
    },
  },
  texts: { fuxiqin: '伏羲琴', fuxiqin_bg: '琴', fuxiqin_info: info, kongxin: '控心', kongxin_info: info },
}
