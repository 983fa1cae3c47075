export const zhangbao: Character = {
  entry: ['male', 'qun', 3, ['zhoufu', 'yingbin']],
  pairs: ['zhangliang', 'zhangjiao'],
  intro: '钜鹿人，张角之弟，黄巾起事时自称“地公将军”。演义中善使妖术，能呼风唤雨、驱遣纸人草马。后在下曲阳被皇甫嵩击破，兵败身死。',
  skills: {
    zhoufu: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('zhoufu2'),
      discard: false,
      prepare: 'throw',
      check: (card) => 6 - get.value(card),
      content: [
        ({ player, target, cards }) => {
          target.$gain2(cards)
          target.stash('zhoufu2', cards)
          target.storage.zhoufu3 = player
          target.addSkill('zhoufu2')
        },
      ],
      ai: { order: 1, expose: 0.1, result: { target: -1 } },
    },
    zhoufu2: {
      temp: true,
      mark: 'card',
      intro: { content: 'card' },
      onremove: ['zhoufu2', 'zhoufu2_markcount'],
      trigger: { player: 'judge' },
      forced: true,
      priority: 10,
      filter: (_event, player) => player.stashed('zhoufu2').length > 0,
      content: [
        ({ player, trigger }) => {
          const curser: Player = player.storage.zhoufu3
          trigger.replaceJudged(player.unstash('zhoufu2')[0], player)
          player.removeSkill('zhoufu2')
          if (curser.isIn()) curser.line(player, 'green')
          player.addTempSkill('zhoufu3')
        },
      ],
    },
    zhoufu3: {
      trigger: { player: 'phaseEnd' },
      silent: true,
      filter: (_event, player) => player.storage.zhoufu3?.isIn(),
      content: [
        ({ player }) => {
          player.storage.zhoufu3.logSkill('zhoufu', player)
          player.loseHp()
        },
      ],
      // Keeps `storage.zhoufu3` if the seat has been cursed again.
      onremove: (player) => {
        if (!player.hasSkill('zhoufu2')) delete player.storage.zhoufu3
      },
    },
    yingbin: {
      audio: 2,
      trigger: { global: 'useCard' },
      forced: true,
      autodelay: true,
      filter: ({ card, player: user }, player) =>
        user.storage.zhoufu3 === player && user.stashed('zhoufu2').some((curse) => get.suit(curse) === get.suit(card)),
      content: [
        ({ player, trigger: { player: user } }) => {
          player.draw()
          if (user.storage.zhoufu2_markcount) {
            user.removeSkill('zhoufu2')
            delete user.storage.zhoufu3
          } else {
            user.storage.zhoufu2_markcount = 1
            user.syncStorage('zhoufu2_markcount')
            user.updateMarks('zhoufu2_markcount')
          }
        },
      ],
    },
  },
  texts: {
    zhangbao: '张宝',
    zhoufu: '咒缚',
    zhoufu_info:
      '出牌阶段限一次，你可以将一张手牌置于一名没有“咒”的其他角色的武将牌旁，称为“咒”。其判定时，以“咒”代替判定牌；若此时是其回合，其于结束阶段失去1点体力。',
    zhoufu2: '咒缚',
    zhoufu3: '咒缚',
    yingbin: '影兵',
    yingbin_info: '锁定技，有你的“咒”的角色使用与“咒”花色相同的牌时，你摸一张牌；你因同一张“咒”摸第二张牌后，移去此“咒”。',
  },
}
