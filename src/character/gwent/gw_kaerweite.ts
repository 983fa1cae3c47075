export const gw_kaerweite: Character = {
  entry: ['male', 'shu', 4, ['gwjiquan']],
  skills: {
    gwjiquan: {
      enable: 'phaseUse',
      usable: 1,
      selectTarget: [1, Infinity],
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      content: [
        ({ player, target }) => player.gainPlayerCard(target, 'he', true),
        ({ player, target }) => target.useCard({ name: 'sha' }, player),
      ],
      ai: {
        threaten: 1.4,
        order: 7,
        result: {
          target: (player, target) => {
            if (player.getEquip('tengjia') || player.getEquip('bagua') || get.effect(player, { name: 'sha' }, target, player) >= 0)
              return -1
            const chosen = ui.selected.targets.length
            if (player.hasShan()) return chosen < Math.max(1, player.countCards('h', 'shan')) ? -1 : 0
            return !chosen && player.hp >= (target.hp === 1 ? 3 : 4) ? -1 : 0
          },
        },
      },
    },
  },
  texts: {
    gw_kaerweite: '卡尔维特',
    gwjiquan: '集权',
    gwjiquan_info: '出牌阶段限一次，你可以选择任意名有牌的其他角色，依次获得其一张牌，然后视为其对你使用一张【杀】。',
  },
}
