export const zumao: Character = {
  entry: ['male', 'wu', 4, ['yinbing', 'juedi']],
  intro:
    '孙坚的亲信将领。讨董卓时孙坚兵败突围，他戴上孙坚的赤色头巾引开追兵，又将头巾挂在烧柱之上，伏于草中脱身。演义中使双刀，为华雄所斩。',
  skills: {
    yinbing: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      group: 'yinbing_discard',
      marktext: '兵',
      intro: { content: 'cards' },
      filter: (_event, player) => player.countCards('he', { type: 'basic' }) < player.countCards('he'),
      content: [
        ({ player }) =>
          player
            .chooseCard('he', [1, player.countCards('he')], get.prompt('yinbing'), (card) => get.type(card) !== 'basic')
            .set('ai', (card) => 6 - get.value(card))
            .orEnd(),
        ({ player, result }) => {
          player.$give(result.cards, player, false)
          player.logSkill('yinbing')
          game.log(player, '将', result.cards, '置于武将牌上')
          player.stash('yinbing', result.cards)
        },
      ],
      subSkill: {
        discard: {
          trigger: { player: 'damageEnd' },
          forced: true,
          filter: ({ card }, player) => ['sha', 'juedou'].includes(card?.name) && player.stashed('yinbing').length > 0,
          content: [
            ({ player }) => player.chooseCardButton('移去一张引兵牌', player.stashed('yinbing'), true),
            ({ player, result }) => player.discardStash('yinbing', result.links),
          ],
        },
      },
      ai: {
        threaten: (_player, target) => (target.stashed('yinbing').length ? 2 : 1),
        effect: { target: (card, _player, _target, current) => (current < 0 && ['sha', 'juedou'].includes(card.name) ? 1.2 : undefined) },
      },
    },
    juedi: {
      audio: 2,
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.stashed('yinbing').length > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            among: game.filterPlayer((seat) => seat.hp <= player.hp),
            forced: true,
            prompt: '绝地：选择你自己执行第一项，或选择一名其他角色执行第二项',
            prompt2: get.skillInfoTranslation('juedi'),
            skill: false,
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (attitude < 2) return attitude - 10
              const healing = !target.isDamaged() ? 0 : target.hp > 2 ? 0.5 : 4 - target.hp
              const gain = target === player ? player.maxHp - player.countCards('h') + 0.5 : 2 * player.stashed('yinbing').length + healing
              return (attitude / 10 + gain) / (target.hasJudge('lebu') ? 2 : 1)
            },
          }),
        ({ event, player, target }) => {
          player.line(target, 'green')
          if (target !== player) return target.recover()
          player.discardStash('yinbing')
          const missing = player.maxHp - player.countCards('h')
          if (missing > 0) player.draw(missing)
          event.finish()
        },
        ({ player, target }) => {
          const cards = player.unstash('yinbing')
          target.gain(cards, 'gain2')
          target.draw(cards.length)
        },
      ],
    },
  },
  texts: {
    zumao: '祖茂',
    yinbing: '引兵',
    yinbing_info: '结束阶段，你可以将任意张非基本牌置于武将牌上；当你受到【杀】或【决斗】的伤害后，你移去其中一张。',
    juedi: '绝地',
    juedi_info:
      '锁定技，准备阶段，若你有“引兵”牌，你选择一项：1.移去它们，将手牌摸至体力上限；2.令一名体力值不大于你的其他角色回复1点体力，获得它们并摸等量的牌。',
  },
}
