export const gjqt_yinqianshang: Character = {
  entry: ['male', 'qun', 4, ['zuiji', 'zuizhan']],
  intro: '背着重剑浪迹江湖的落拓汉子，好酒好赌，欠下的账比走过的路还长。他自称忘尽了前尘，醉眼之后却藏着另一个名字，和一份难以两全的恩义。',
  skills: {
    zuiji: {
      enable: 'phaseUse',
      filterCard: true,
      position: 'he',
      viewAs: { name: 'jiu' },
      viewAsFilter: (player) => player.countCards('he') > 0,
      prompt: '将一张手牌或装备牌当酒使用',
      check: (card) => 5 - get.value(card),
      ai: { threaten: 1.2 },
    },
    zuizhan: {
      trigger: { player: 'useCard' },
      popup: false,
      $findBystanders: ({ card, player, targets }: GameEvent): Player[] =>
        game.filterPlayer((seat) => seat !== player && !targets.includes(seat) && lib.filter.targetEnabled(card, player, seat)),
      filter: (event) => event.card.name === 'sha' && !event.finished && lib.skill.zuizhan.$findBystanders(event).length > 0,
      content: [
        ({ player, trigger }) => {
          const hit: Player = lib.skill.zuizhan.$findBystanders(trigger).randomGet()
          player.line(hit, 'green')
          game.log(hit, '被追加为额外目标')
          trigger.addTargets([hit])
          player.draw()
        },
      ],
    },
  },
  texts: {
    gjqt_yinqianshang: '尹千觞',
    zuiji: '醉饮',
    zuiji_info: '出牌阶段，你可以将一张手牌或装备牌当【酒】使用。',
    zuizhan: '乱斩',
    zuizhan_info: '当你使用【杀】时，你可以随机追加一名其他角色为目标，然后摸一张牌。',
  },
}
