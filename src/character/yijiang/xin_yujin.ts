export const xin_yujin: Character = {
  entry: ['male', 'wei', 4, ['jieyue']],
  skills: {
    jieyue: { group: 'jieyue1' },
    jieyue1: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            among: game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
            prompt: get.prompt('jieyue'),
            check: (card) => 7 - get.useful(card),
            ai: (target, player) => 1 - get.attitude(player, target),
          }),
        ({ player, target }) =>
          target
            .chooseCard('he', `将一张牌置于${get.translation(player)}的武将牌上，或令其弃置你的一张牌`)
            .set('source', player)
            .set('ai', (card) => {
              const { player, source } = _status.event
              const hand = player.countCards('h')
              if (card.name === 'du') return 20
              if (get.attitude(player, source) > 0) return 8 - get.value(card)
              return hand > 3 ? 0 : (hand === 3 ? 2 : 6) - get.value(card)
            }),
        ({ player, target, result }) => {
          if (!result.bool) return player.discardPlayerCard(target, 'he', true)
          target.$give(result.cards, player)
          player.stash('jieyue2', result.cards)
          player.addSkill('jieyue2')
        },
      ],
      ai: { expose: 0.1 },
    },
    jieyue2: {
      audio: true,
      mark: 'card',
      intro: { content: 'cards' },
      enable: 'chooseToUse',
      filterCard: { color: 'black' },
      viewAs: { name: 'wuxie' },
      viewAsFilter: (player) => player.countCards('h', { color: 'black' }) > 0,
      prompt: '将一张黑色手牌当无懈可击使用',
      check: (card) => 8 - get.value(card),
      group: ['jieyue3', 'jieyue4'],
    },
    jieyue3: {
      audio: true,
      enable: ['chooseToRespond'],
      filterCard: { color: 'red' },
      viewAs: { name: 'shan' },
      viewAsFilter: (player) => player.countCards('h', { color: 'red' }) > 0,
      prompt: '将一张红色手牌当闪打出',
      check: () => 1,
      ai: {
        respondShan: true,
        skillTagFilter: (player) => player.countCards('h', { color: 'red' }) > 0,
        effect: { target: (card, _player, _target, current) => (current < 0 && get.tag(card, 'respondShan') ? 0.8 : undefined) },
      },
    },
    jieyue4: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      content: [
        ({ player }) => {
          player.gain(player.unstash('jieyue2'), 'gain2')
          player.removeSkill('jieyue2')
        },
      ],
    },
    yizhong: {
      audio: 2,
      trigger: { target: 'shaBefore' },
      forced: true,
      filter: ({ card, finished }, player) => !finished && !player.getEquip(2) && get.color(card) === 'black',
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (player === target && get.subtype(card) === 'equip2' && get.equipValue(card) <= 8) return 0
            if (!target.getEquip(2) && card.name === 'sha' && get.color(card) === 'black') return 'zerotarget'
          },
        },
      },
    },
  },
  texts: {
    xin_yujin: '于禁',
    jieyue: '节钺',
    jieyue_info:
      '结束阶段，你可以弃置一张手牌，令一名其他角色选择一项：将一张牌置于你的武将牌上，或令你弃置其一张牌。你的武将牌上有牌时，你可以将红色手牌当【闪】打出，将黑色手牌当【无懈可击】使用；准备阶段，你获得武将牌上的牌。',
    jieyue1: '节钺',
    jieyue2: '节钺',
    jieyue3: '节钺',
    jieyue4: '节钺',
    yizhong: '毅重',
    yizhong_info: '锁定技，若你没有装备防具，黑色【杀】对你无效。',
  },
}
