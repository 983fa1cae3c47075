export const chess_diaochan: Character = {
  entry: ['female', 'qun', 3, ['xingzhui', 'pianyi', 'biyue']],
  skills: {
    pianyi: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => !player.getStat('damage'),
      content: [
        ({ player }) => player.chooseToMove(2, get.prompt('pianyi')),
        ({ player, result }) => {
          if (result.bool) player.logSkill('pianyi')
        },
      ],
    },
  },
  texts: { chess_diaochan: '貂蝉', pianyi: '翩仪', pianyi_info: '结束阶段，若你本回合没有造成过伤害，你可以移动至多两格。' },
}
