export const hs_zhouzhuo: Character = {
  entry: ['male', 'qun', 4, ['yiwen']],
  intro: '云游四方的熊猫人学者。别人对他做过的事，都会被他写进故事，再原样讲给别人听。',
  skills: {
    yiwen: {
      trigger: { target: 'useCardToBegin' },
      forced: true,
      filter: ({ player: user, targets, card }, player) =>
        targets.length === 1 && user !== player && user === _status.currentPhase && !user.hasSkill('yiwen2') && !lib.card[card.name].unique,
      content: [
        ({ player, trigger }) => {
          player.gainNew(trigger.card)
          trigger.player.addTempSkill('yiwen2')
        },
      ],
      ai: { threaten: 0.7 },
    },
    yiwen2: {},
  },
  texts: {
    hs_zhouzhuo: '周卓',
    yiwen: '轶闻',
    yiwen_info: '锁定技，当其他角色于其回合内首次使用以你为唯一目标的牌时，你获得此牌的一张复制。',
  },
}
