export const hs_alakir: Character = {
  entry: ['male', 'wei', 3, ['fengnu', 'shengdun']],
  intro: '风元素的领主，居于云端的神殿。他的攻势如同暴风，一阵未平，一阵又起。',
  skills: {
    fengnu: {
      alter: true,
      mod: {
        cardUsable: (card) => (lib.card[card.name].forceUsable ? undefined : Infinity),
        targetInRange: () => (get.is.altered('fengnu') ? undefined : true),
      },
      trigger: { player: 'useCard' },
      forced: true,
      usable: 3,
      filter: ({ card }, player) => _status.currentPhase === player && player.countUsed(card) > 1,
      content: [({ player }) => player.draw()],
    },
    shengdun: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.hujia,
      content: [({ player }) => player.changeHujia()],
    },
  },
  texts: {
    hs_alakir: '奥拉基尔',
    fengnu: '风怒',
    fengnu_info: '锁定技，你使用牌没有次数和距离限制；每回合限三次，当你于回合内重复使用同名牌时，你摸一张牌。',
    fengnu_info_alter: '锁定技，你使用牌没有次数限制；每回合限三次，当你于回合内重复使用同名牌时，你摸一张牌。',
    shengdun: '圣盾',
    shengdun_info: '锁定技，准备阶段，若你没有护甲，你获得1点护甲。',
  },
}
