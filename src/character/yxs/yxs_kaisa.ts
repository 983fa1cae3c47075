export const yxs_kaisa: Character = {
  entry: ['male', 'shu', 4, ['ducai']],
  intro:
    '盖乌斯·尤利乌斯·凯撒，罗马共和国末期的统帅与政治家。他用八年时间征服高卢，随后渡过卢比孔河，击败庞培，出任终身独裁官，并改订历法。公元前44年在元老院遇刺身亡，他的名字后来成了皇帝的称号。',
  skills: {
    ducai: {
      unique: true,
      forceunique: true,
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      position: 'he',
      check: (card) => (_status.event.player.countCards('h') >= 3 ? 5 - get.value(card) : 0),
      content: [
        ({ player, cards }) => {
          player.storage.ducai2 = cards[0]
          player.syncStorage('ducai2')
          player.addTempSkill('ducai2', { player: 'phaseBegin' })
        },
      ],
      global: 'ducai3',
      ai: { order: 8, result: { player: 1 } },
    },
    ducai2: { onremove: true, mark: 'card', intro: { content: 'card' } },
    ducai3: {
      mod: {
        cardEnabled: (card, player) => lib.skill.ducai3.$forbidsSuit(card, player),
        cardUsable: (card, player) => lib.skill.ducai3.$forbidsSuit(card, player),
        cardRespondable: (card, player) => lib.skill.ducai3.$forbidsSuit(card, player),
        cardSavable: (card, player) => lib.skill.ducai3.$forbidsSuit(card, player),
      },
      $forbidsSuit: (card: CardLike, player: Player) => {
        const dictator = game.players.findLast((seat) => seat.storage.ducai2)
        if (dictator && !player.storage.ducai2 && get.suit(card) === dictator.storage.ducai2.suit) return false
      },
    },
  },
  texts: {
    yxs_kaisa: '凯撒',
    ducai: '独裁',
    ducai_info: '出牌阶段限一次，你可以弃置一张牌，令其他角色不能使用或打出与之花色相同的牌，直到你的下个回合开始。',
    ducai2: '独裁',
    ducai3: '独裁',
  },
}
