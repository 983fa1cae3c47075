export const chess_sunshangxiang: Character = {
  entry: ['female', 'wu', 3, ['lingdong', 'lianshe', 'gongji']],
  skills: {
    lingdong: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countUsed('sha') > 0,
      content: [
        ({ player }) => player.chooseToMove(player.countUsed('sha'), get.prompt('lingdong')),
        ({ player, result }) => {
          if (result.bool) player.logSkill('lingdong')
        },
      ],
    },
    lianshe: {
      mod: { cardUsable: (card, player, uses) => (card.name === 'sha' ? uses + player.countUsed() - player.countUsed('sha') : undefined) },
      trigger: { player: 'useCard' },
      frequent: true,
      usable: 1,
      filter: ({ card }) => card.name === 'sha',
      content: [({ player }) => player.draw()],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    chess_sunshangxiang: '孙尚香',
    lingdong: '灵动',
    lingdong_info: '结束阶段，你可以移动至多X格，X为你本回合使用【杀】的次数。',
    lianshe: '箭舞',
    lianshe_info: '每回合限一次，当你使用【杀】时，你可以摸一张牌；你在回合内每使用一张不为【杀】的牌，本回合便可以多使用一张【杀】。',
  },
}
