export const ns_shenpei: Character = {
  entry: ['male', 'qun', 3, ['nshunji', 'shibei']],
  title: '#p玩家设计·正南义北',
  skills: {
    nshunji: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: () => false,
      selectCard: -1,
      viewAs: { name: 'wanjian' },
      delay: 0,
      group: ['nshunji_damage', 'nshunji_draw'],
      subSkill: {
        draw: {
          trigger: { player: 'useCard' },
          silent: true,
          filter: ({ skill }) => skill === 'nshunji',
          content: [({ player }) => player.draw()],
        },
        damage: {
          trigger: { global: 'damageAfter' },
          silent: true,
          filter: (event, player) => {
            const use = event.getParent(2)
            return use.name === 'useCard' && use.skill === 'nshunji' && use.player === player && event.player.isIn()
          },
          content: [
            ({ event, player, trigger: { player: victim } }) => {
              event.$asked = player.countCards('he') > 0
              if (event.$asked) victim.discardPlayerCard(player, 'he', `弃置${get.translation(player)}的一张牌，或取消并摸一张牌`)
            },
            ({ event, player, result, trigger: { player: victim } }) => {
              if (event.$asked && result.bool) victim.line(player, 'green')
              else victim.draw()
            },
          ],
        },
      },
    },
  },
  texts: {
    ns_shenpei: '审配',
    nshunji: '混击',
    nshunji_info: '出牌阶段限一次，你可以视为使用一张【万箭齐发】并摸一张牌；每名因此受到伤害的角色选择一项：弃置你一张牌，或摸一张牌。',
  },
}
