export const gz_sunce: Character = {
  entry: ['male', 'wu', 4, ['jiang', 'yingyang', 'hunshang']],
  skills: {
    yingyang: {
      trigger: { player: 'compare', target: 'compare' },
      direct: true,
      filter: ({ iwhile }) => iwhile === undefined,
      content: [
        ({ player, trigger }) =>
          player
            .chooseControl('点数+3', '点数-3', 'cancel2', trigger.small ? 1 : 0)
            .set('prompt', get.prompt('yingyang'))
            .orEnd(),
        ({ player, trigger, result }) => {
          player.logSkill('yingyang')
          game.log(player, '拼点牌' + result.control)
          trigger[trigger.player === player ? 'num1' : 'num2'] += result.index ? -3 : 3
        },
      ],
    },
    hunshang: { viceSkill: true, init: (player, skill) => player.bindSkill(skill, 'half'), group: ['hunshang_yingzi', 'hunshang_yinghun'] },
    hunshang_yingzi: { inherit: 'yingzi', filter: (_event, player) => player.hp <= 1 && !player.hasSkill('yingzi') },
    hunshang_yinghun: {
      inherit: 'gzyinghun',
      filter: (_event, player) => player.hp <= 1 && player.isDamaged() && !player.hasSkill('gzyinghun'),
    },
  },
  texts: {
    gz_sunce: '孙策',
    yingyang: '鹰扬',
    yingyang_info: '当你拼点的牌亮出后，你可以令此牌的点数+3或-3。',
    hunshang: '魂殇',
    hunshang_info: '副将技，此武将牌上的体力上限减少半点；若你的体力值不大于1，你视为拥有技能【英姿】和【英魂】。',
  },
}
