export const hs_wuther: Character = {
  entry: ['male', 'qun', 4, ['fengxian', 'jieming']],
  intro: '第一位圣骑士，人称光明使者。他一生教人奉献与克制，最后倒在自己最得意的学生剑下。',
  skills: {
    fengxian: {
      enable: 'phaseUse',
      usable: 1,
      filter: () => game.hasPlayer((seat) => seat.countCards('h') > 0),
      selectTarget: -1,
      filterTarget: (_card, _player, target) => target.countCards('h') > 0,
      content: [({ target }) => target.chooseToDiscard(true)],
      ai: { order: 8, result: { target: (_player, target) => [0, -1.5, -1.3, -1][target.countCards('h')] ?? -0.8 } },
    },
  },
  texts: {
    hs_wuther: '乌瑟尔',
    fengxian: '奉献',
    fengxian_info: '出牌阶段限一次，你可以令所有有手牌的角色各弃置一张手牌。',
  },
}
