export const yxs_diaochan: Character = {
  entry: ['female', 'qun', 3, ['fengyi', 'wange']],
  intro:
    '传说中的四大美女之一，有“闭月”之誉。她本是司徒王允府中的歌伎，为报养育之恩，甘愿以身行连环之计，周旋于董卓与吕布之间，在凤仪亭挑起二人反目，终于借吕布之手除去了祸乱汉室的权臣。',
  skills: {
    fengyi: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player,
      check: (card) => 8 - get.value(card),
      content: [({ target }) => target.draw(2)],
      ai: { order: 1, threaten: 1.5, result: { target: 2 } },
    },
    wange: {
      trigger: { player: 'phaseDrawBegin' },
      filter: ({ finished }) => !finished,
      check: (_event, player) => game.hasPlayer((seat) => get.attitude(player, seat) < 0 && seat.countCards('h') > 0),
      content: [
        ({ player, trigger }) => {
          trigger.num--
          player.addSkill('wange2')
        },
      ],
      ai: { threaten: 1.8 },
    },
    wange2: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) => {
          const most = Math.max(1, player.maxHp - player.hp)
          player.removeSkill('wange2')
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== player && seat.countCards('h') > 0),
            count: [1, most],
            skill: 'wange',
            prompt: `婉歌：获得至多${get.cnNumber(most)}名角色的一张手牌`,
            ai: (target, player) => -get.attitude(player, target),
          })
        },
        ({ player, targets }) => player.gainMultiple(targets),
      ],
    },
  },
  texts: {
    yxs_diaochan: '貂蝉',
    fengyi: '凤仪',
    fengyi_info: '出牌阶段限一次，你可以弃置一张手牌，令一名其他角色摸两张牌。',
    wange: '婉歌',
    wange_info: '摸牌阶段，你可以少摸一张牌，若如此做，结束阶段你可以获得至多X名其他角色的各一张手牌（X为你已损失的体力值，至少为1）。',
  },
}
