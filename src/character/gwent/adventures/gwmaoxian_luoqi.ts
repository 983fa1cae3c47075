import { createAdventure } from './adventure.ts'

export const gwmaoxian_luoqi: CardFile = {
  kind: createAdventure('gw_luoqi', {
    filterTarget: (_card, player, target) => player.canUse('sha', target, false),
    content: [
      ({ player, target }) => void (player.useCard({ name: 'sha' }, target, false).animate = false),
      ({ player, target: prey }) =>
        player.oneByOne(
          game.filterPlayer((seat) => seat !== player && seat.canUse('sha', prey, false)),
          [
            ({ target }) => {
              if (prey.isIn() && target.hasSha())
                target.chooseToUse(`是否对${get.translation(prey)}使用一张杀？`, { name: 'sha' }, prey, -1)
            },
          ],
        ),
    ],
    ai: { result: { target: (player, target) => get.effect(target, { name: 'sha' }, player, target) } },
  }),
  texts: {
    gwmaoxian_luoqi: '罗契',
    gwmaoxian_luoqi_info: '视为对一名角色使用一张不计入次数的【杀】，然后其余角色依次可以对其使用一张【杀】，然后结束出牌阶段',
  },
}
