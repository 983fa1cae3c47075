export const swd_duguningke: Character = {
  entry: ['female', 'qun', 3, ['nlianji', 'touxi']],
  pairs: ['swd_yuwentuo', 'swd_shanxiaoxiao', 'swd_yuchiyanhong'],
  intro: '大隋的郡主，娇俏聪慧，深得宠爱。无人知道她是魔界安插在人间的棋子，步步设局，却对宇文拓动了真心。',
  skills: {
    nlianji: {
      audio: 'lianji',
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      check: (card) => 6 - get.value(card),
      discard: false,
      prepare: 'throw',
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      selectTarget: 2,
      multitarget: true,
      multiline: true,
      content: [
        ({ event, cards: [prize], targets: [first, second] }) => {
          event._oncancel = () => prize.discard()
          first.chooseToCompare(second)
        },
        ({ event, cards, targets, result }) => {
          if (!result.player) return event._oncancel!()
          const [winner, loser] = result.bool ? targets : targets.toReversed()
          event._oncancel = undefined
          winner.gain(cards, 'gain2')
          loser.damage(winner)
        },
      ],
      ai: { order: 9, expose: 0.3, threaten: 2, result: { target: -1 } },
    },
    touxi: {
      alter: true,
      trigger: { global: 'phaseEnd' },
      logTarget: 'player',
      filter: (event, player) => event.player !== player && event.player.isAlive() && !player.hasSkill('touxi2'),
      check: ({ player: target }, player) => {
        if (get.damageEffect(target, player, player, 'thunder') <= 0) return false
        const risksCard = get.is.altered('touxi') && get.attitude(player, target) < 0 && player.countCards('he') > 0
        return !risksCard || (target.hp === 1 && player.hp > 1)
      },
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'black' ? 1 : -1)),
        ({ player, trigger: { player: target }, result }) => {
          if (result.bool) {
            target.damage('thunder')
            player.addSkill('touxi2')
          } else if (player.countCards('he')) {
            const choice = get.is.altered('touxi') ? target.gainPlayerCard(player, 'he') : target.discardPlayerCard(player, 'he')
            choice
              .set('$spares', get.attitude(target, player) > 0)
              .set('ai', (button) => (_status.event.$spares ? 0 : get.buttonValue(button)))
          }
        },
      ],
      ai: { expose: 0.3, threaten: 1.2 },
    },
    touxi2: { trigger: { player: 'phaseBegin' }, forced: true, popup: false, content: [({ player }) => player.removeSkill('touxi2')] },
  },
  texts: {
    swd_duguningke: '独孤宁珂',
    nlianji: '连计',
    nlianji_info: '出牌阶段限一次，你可以亮出一张手牌并令两名其他角色拼点：若先选的角色赢，其获得此牌并对另一名角色造成1点伤害，否则反之。',
    touxi: '偷袭',
    touxi_info:
      '其他角色的结束阶段，你可以进行判定：若为黑色，你对其造成1点雷电伤害，且直到你的下回合开始不能再发动；若为红色，其可以弃置你的一张牌。',
    touxi_info_alter:
      '其他角色的结束阶段，你可以进行判定：若为黑色，你对其造成1点雷电伤害，且直到你的下回合开始不能再发动；若为红色，其可以获得你的一张牌。',
  },
}
