export const wenpin: Character = {
  entry: ['male', 'wei', 4, ['zhenwei']],
  intro: '字仲业，南阳宛人。本为刘表大将，荆州降曹时自愧不能保全州境，迟迟不肯往见，曹操叹为忠臣。此后镇守江夏数十年，屡退孙权，名震敌国。',
  skills: {
    zhenwei: {
      trigger: { global: 'useCardToBefore' },
      priority: 5,
      direct: true,
      filter: ({ card, player: user, target, targets, finished }, player) =>
        !finished &&
        user !== player &&
        targets.length === 1 &&
        target?.hp < player.hp &&
        player.countCards('he') > 0 &&
        (card.name === 'sha' || (get.type(card) === 'trick' && get.color(card) === 'black')),
      $wouldSave: ({ card, player: user, target }: GameEvent, player: Player): boolean => {
        if (get.attitude(player, target) <= 2) return false
        if (card.name === 'juedou') return target.hp === 1
        if (card.name === 'shunshou') return get.attitude(player, user) < 0 && get.attitude(user, target) < 0
        const isFitter = player.countCards('h', 'shan') > 0 || !!player.getEquip(2) || target.hp === 1 || player.hp > target.hp + 1
        return card.name === 'sha' && isFitter && (!target.countCards('h', 'shan') || target.countCards('h') < player.countCards('h'))
      },
      content: [
        ({ player, trigger }) =>
          player.askDiscard({ target: trigger.target, position: 'he', worth: lib.skill.zhenwei.$wouldSave(trigger, player) && 7 }),
        ({ player, trigger: { card } }) => {
          const answer = card.name === 'sha' ? 'shan' : card.name === 'juedou' && 'sha'
          player
            .chooseControl('转移', '失效')
            .set('prompt', `将${get.translation(card)}转移给你，或令其失效`)
            .set('choice', answer && player.countCards('h', answer) ? 0 : 1)
        },
        ({ event, player, trigger, result }) => {
          game.delay()
          if (result.control === '转移') return player.draw()
          const { card, player: user } = trigger
          trigger.cancel()
          event.finish()
          if (get.itemtype(card) !== 'card' || get.position(card as Card) !== 'd' || !user.isIn()) return
          user.$gain2(card as Card)
          user.addSkill('zhenwei2')
          user.stash('zhenwei2', card as Card)
        },
        ({ player, trigger }) => {
          trigger.target = trigger.targets[0] = player
          trigger.player.line(player)
          trigger.refire()
        },
      ],
      ai: { threaten: 1.1 },
    },
    zhenwei2: {
      trigger: { global: 'phaseAfter' },
      forced: true,
      intro: { content: 'cards' },
      content: [
        ({ player }) => {
          player.gain(player.unstash('zhenwei2'), 'gain2')
          player.removeSkill('zhenwei2')
        },
      ],
    },
  },
  texts: {
    wenpin: '文聘',
    zhenwei: '镇卫',
    zhenwei_info:
      '当体力值小于你的角色成为其他角色的【杀】或黑色普通锦囊牌的唯一目标时，你可以弃置一张牌并选择一项：1.摸一张牌，将此牌转移给你；2.令此牌失效并置于使用者的武将牌上，其于回合结束后收回。',
    zhenwei2: '镇卫',
  },
}
