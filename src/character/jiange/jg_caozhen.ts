export const jg_caozhen: Character = {
  entry: ['male', 'wei', 4, ['chiying', 'jingfan']],
  skills: {
    chiying: {
      trigger: { global: 'damageBegin' },
      priority: -11,
      logTarget: 'player',
      filter: ({ num }) => num > 1,
      check: (event, player) => get.attitude(player, event.player) > 0,
      content: [
        ({ trigger }) => {
          trigger.num = 1
          trigger.source?.addTempSkill('chiying2', 'damageAfter')
        },
      ],
    },
    chiying2: { trigger: { source: 'damageEnd' }, forced: true, popup: false, content: [({ player }) => player.draw()] },
    jingfan: {
      unique: true,
      trigger: { player: 'phaseUseEnd' },
      direct: true,
      filter: (_event, player) => get.cardCount(true, player) > player.countCards('h'),
      content: [
        ({ event, player }) => {
          event.num = get.cardCount(true, player) - player.countCards('h')
          player.draw(event.num)
        },
        ({ player, num }) =>
          player.askTarget({ count: [1, num], filter: lib.filter.notMe, prompt: `选择至多${get.cnNumber(num)}名角色令其进攻距离+1` }),
        ({ targets }) => {
          for (const seat of targets) {
            seat.addSkill('jingfan2')
            seat.popup('jingfan')
          }
        },
      ],
      mod: { globalFrom: (from, _to, distance) => (_status.currentPhase === from ? distance - get.cardCount(true, from) : distance) },
      ai: { expose: 0.1 },
    },
    jingfan2: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      content: [({ player }) => player.removeSkill('jingfan2')],
      mod: { globalFrom: (_from, _to, distance) => distance - 1 },
    },
  },
  texts: {
    jg_caozhen: '佳人子丹',
    chiying: '持盈',
    chiying_info: '当一名角色受到多于1点的伤害时，你可以将伤害改为1点，若如此做，伤害来源摸一张牌。',
    jingfan: '惊帆',
    jingfan2: '惊帆',
    jingfan_info:
      '你的回合内，你每使用一张牌，你计算与其他角色的距离便-1。出牌阶段结束时，你摸X张牌（X为你本回合使用的牌数减去手牌数），然后可以令至多X名其他角色计算与其他角色的距离-1，直到其回合结束。',
  },
}
