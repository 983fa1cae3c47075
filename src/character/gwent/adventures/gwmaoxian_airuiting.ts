import { createAdventure } from './adventure.ts'

export const gwmaoxian_airuiting: CardFile = {
  kind: createAdventure('gw_airuiting', {
    filterTarget: (_card, player, target) => target !== player,
    selectTarget: -1,
    content: [
      ({ target }) => target.chooseToUse('使用一张杀，或失去一点体力', { name: 'sha' }),
      ({ target, result }) => {
        if (!result.bool) target.loseHp()
      },
    ],
    ai: {
      result: {
        target: (_player, target) => (target.hasSha() ? Math.round(_status.event.getRand()) : target.countCards('h') >= 2 ? 0 : -1),
      },
    },
  }),
  texts: { gwmaoxian_airuiting: '艾瑞汀', gwmaoxian_airuiting_info: '令所有其他角色依次选择使用一张【杀】或失去1点体力，然后结束出牌阶段' },
}
