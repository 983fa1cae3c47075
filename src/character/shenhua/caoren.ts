export const caoren: Character = {
  entry: ['male', 'wei', 4, ['xinjushou', 'xinjiewei']],
  intro:
    '字子孝，沛国谯县人，曹操从弟。江陵之战率数十骑冲入吴军重围救出部将，时人惊为“天人”；镇守樊城，水淹数尺仍死守不降，终待援军到来。官至大司马。',
  skills: {
    xinjushou: {
      audio: 'jushou',
      trigger: { player: 'phaseEnd' },
      content: [
        ({ player }) => {
          player.draw(4)
          player.turnOver()
        },
        ({ player }) =>
          player
            .chooseCard(true, '弃置一张手牌，若以此法弃置的是装备牌，则你改为使用之', lib.filter.cardDiscardable)
            .set('$keepsCards', false)
            .set('ai', (card: Card) => (get.type(card) === 'equip' ? 5 : 0) - get.value(card)),
        ({ event, player, result }) => {
          const [card] = result.bool ? result.cards : []
          if (card && get.type(card) === 'equip') {
            event.card = card
            player.$give(card, player)
            player.lose(card, ui.special)
          } else {
            if (card) player.discard(card)
            event.finish()
          }
        },
        () => game.delay(),
        ({ player, card }) => player.equip(card as Card),
      ],
      ai: {
        effect: {
          target: (card) => {
            if (card.name === 'guiyoujie') return [0, 1]
          },
        },
      },
    },
    jushou: {
      inherit: 'xinjushou',
      audio: true,
      content: [
        ({ player }) => {
          player.draw(3)
          player.turnOver()
        },
      ],
    },
    xinjiewei: {
      audio: 'yanzheng',
      enable: 'chooseToUse',
      position: 'e',
      filterCard: true,
      viewAs: { name: 'wuxie' },
      viewAsFilter: (player) => player.countCards('e') > 0,
      prompt: '将一张装备区内的牌当无懈可击使用',
      check: (card) => 8 - get.equipValue(card),
      group: 'xinjiewei_move',
      subSkill: {
        move: {
          audio: 'yanzheng',
          trigger: { player: 'turnOverEnd' },
          direct: true,
          filter: (_event, player) => !player.isTurnedOver() && player.canMoveCard(),
          content: [
            ({ player }) =>
              player.askDiscard({
                skill: 'xinjiewei',
                position: 'he',
                worth: player.canMoveCard(true) && 7,
                prompt2: '弃置一张牌并移动场上的一张牌',
              }),
            ({ player }) => player.moveCard(true),
          ],
        },
      },
    },
  },
  texts: {
    caoren: '曹仁',
    xinjushou: '据守',
    xinjushou_info: '结束阶段，你可以摸四张牌并翻面，然后弃置一张手牌，若此牌为装备牌，则你改为使用之。',
    jushou: '据守',
    jushou_info: '结束阶段，你可以摸三张牌并翻面。',
    xinjiewei: '解围',
    xinjiewei_info: '你可以将装备区里的一张牌当【无懈可击】使用；当你从背面翻至正面后，你可以弃置一张牌，然后移动场上的一张牌。',
  },
}
