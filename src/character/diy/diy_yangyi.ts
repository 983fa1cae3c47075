export const diy_yangyi: Character = {
  entry: ['male', 'shu', 3, ['choudu', 'liduan']],
  intro:
    '字威公，襄阳人。随诸葛亮北伐，规划分部、筹度粮谷，不假思索而立办。诸葛亮死后统军退回汉中，诛杀宿敌魏延；自恃功高而不得重用，口出怨言被废为民，下狱自尽。',
  skills: {
    choudu: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      filterTarget: (_card, _player, target) => lib.filter.cardEnabled({ name: 'diaobingqianjiang' }, target),
      check: (card) => 6 - get.value(card),
      content: [({ target }) => target.useCard({ name: 'diaobingqianjiang' }, game.filterPlayer().sortBySeat(target))],
      ai: {
        order: 1,
        result: {
          player: (player, target) =>
            get.attitude(player, target) > 1
              ? game.countPlayer((seat) => get.effect(seat, { name: 'diaobingqianjiang' }, target, player) !== 0)
              : 0,
        },
      },
    },
    liduan: {
      trigger: { global: 'gainAfter' },
      logTarget: 'player',
      filter: ({ player: gainer, cards }, player) =>
        gainer !== player &&
        gainer !== _status.currentPhase &&
        cards?.length === 1 &&
        get.type(cards[0]) === 'equip' &&
        gainer.getCards('h').includes(cards[0]),
      check: ({ player: gainer, cards }, player) => {
        const isSlotOccupied = gainer.countCards('e', (card: Card) => get.subtype(card) === get.subtype(cards[0])) > 0
        return get.attitude(player, gainer) > 0 ? !isSlotOccupied || gainer.countCards('h') >= player.countCards('h') + 2 : isSlotOccupied
      },
      content: [
        ({
          player,
          trigger: {
            player: gainer,
            cards: [gained],
          },
        }) => {
          const [worn] = gainer.getCards('e', (card: Card) => get.subtype(card) === get.subtype(gained))
          const isFriend = get.attitude(gainer, player) > 0
          const limit = !worn ? 0 : isFriend ? 8 : get.value(worn, gainer) > get.value(gained, gainer) ? 4 : 0
          gainer
            .chooseCard(`立断：将一张手牌交给${get.translation(player)}，或取消并使用${get.translation(gained)}`)
            .set('$limit', limit || (isFriend ? -Infinity : 0))
            .set('ai', (card) => _status.event.$limit - get.value(card))
        },
        ({
          player,
          result,
          trigger: {
            player: gainer,
            cards: [gained],
          },
        }) => {
          if (result.bool) player.gain(result.cards, gainer, 'giveAuto')
          else gainer.useCard(gained, gainer)
        },
      ],
    },
  },
  texts: {
    diy_yangyi: '杨仪',
    choudu: '筹度',
    choudu_info: '出牌阶段限一次，你可以弃置一张牌，令一名角色视为对所有角色使用一张【调兵遣将】。',
    liduan: '立断',
    liduan_info: '当其他角色于其回合外获得牌后，若仅获得一张且为装备牌，你可以令其选择一项：交给你一张手牌，或使用此牌。',
  },
}
