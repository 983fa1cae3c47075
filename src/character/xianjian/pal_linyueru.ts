export const pal_linyueru: Character = {
  entry: ['female', 'wei', 3, ['guiyuan', 'qijian']],
  intro: '苏州林家堡的大小姐，家传剑法与指力俱佳。看似刁蛮任性，实则重情重义，比武招亲后与李逍遥结伴同行，在锁妖塔中为他舍命。',
  skills: {
    guiyuan: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: { name: 'sha' },
      filter: (_event, player) => player.isDamaged() && player.countCards('h', 'sha') > 0,
      content: [
        ({ player }) => {
          player.recover()
          player.draw()
        },
      ],
      ai: { order: 5, result: { player: 1 } },
    },
    qijian: {
      trigger: { player: 'phaseDiscardEnd' },
      direct: true,
      filter: ({ cards }) => cards?.length > 0,
      content: [({ player, trigger }) => player.askUse({ name: 'sha' }, { count: [1, trigger.cards.length] })],
    },
  },
  texts: {
    pal_linyueru: '林月如',
    guiyuan: '归元',
    guiyuan_info: '出牌阶段限一次，若你已受伤，你可以弃置一张【杀】，回复1点体力并摸一张牌。',
    qijian: '气剑',
    qijian_info: '弃牌阶段结束时，你可以视为对至多X名角色使用一张无距离限制的【杀】（X为你此阶段弃置的牌数）。',
  },
}
