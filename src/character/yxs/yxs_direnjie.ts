export const yxs_direnjie: Character = {
  entry: ['male', 'wei', 3, ['shentan', 'kanpo']],
  intro:
    '字怀英，并州太原人，唐代名臣。任大理丞时一年审结大量积案，涉及一万七千人而无人喊冤。武则天当政时两度拜相，敢于犯颜直谏，举荐张柬之等贤才，并劝女皇还政于李氏，后世小说把他写成断案如神的名探。',
  skills: {
    shentan: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      position: 'he',
      filterTarget: (_card, player, target) => target.countCards('h') > 0 && get.distance(player, target) <= 2,
      check: (card) => 7 - get.value(card),
      content: [
        ({ event, player, target }) => {
          event.cards = target.getCards('h').randomGets(1)
          if (target !== player) target.give(event.cards, player)
        },
        ({ event, player, cards: [card] }) => {
          if (!player.getCards('h').includes(card)) return event.finish()
          player.askTarget({
            prompt: `选择一个目标送出${get.translation(card)}`,
            skill: false,
            filter: lib.filter.notMe,
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return attitude > 3 && target.countCards('h') < player.countCards('h') ? attitude : 0
            },
          })
        },
        ({ player, target, cards }) => {
          player.line(target, 'green')
          player.give(cards, target)
        },
      ],
      ai: { order: 9, result: { target: -1, player: (player, target) => (get.attitude(player, target) > 0 ? 0 : 1) } },
    },
  },
  texts: {
    yxs_direnjie: '狄仁杰',
    shentan: '神探',
    shentan_info: '出牌阶段限一次，你可以弃置一张牌，随机获得距离2以内的一名角色的一张手牌，然后可以将其交给一名其他角色。',
  },
}
