import { adventure } from './adventure.ts'

export const gwmaoxian_luoqi: CardFile = {
  kind: adventure('gw_luoqi', {
    filterTarget: (_card, player, target) => player.canUse('sha', target, false),
    content: [
      ({ player, target }) => void (player.useCard({ name: 'sha' }, target, false).animate = false),
      ({ event, player, target }) =>
        void (event.$waiting = game.filterPlayer((seat) => seat !== player && seat.canUse('sha', target, false)).sortBySeat(player)),
      ({ event, target }) => {
        const seat: Player | undefined = event.$waiting.shift()
        if (!seat || !target.isIn()) return
        if (seat.hasSha()) seat.chooseToUse(`是否对${get.translation(target)}使用一张杀？`, { name: 'sha' }, target, -1)
        event.redo()
      },
    ],
    ai: { result: { target: (player, target) => get.effect(target, { name: 'sha' }, player, target) } },
  }),
  texts: {
    gwmaoxian_luoqi: '罗契',
    gwmaoxian_luoqi_info: '视为对一名角色使用一张不计入次数的【杀】，然后其余角色依次可以对其使用一张【杀】，然后结束出牌阶段',
  },
}
