export const yxs_caocao: Character = {
  entry: ['male', 'wei', 4, ['zhulu', 'xieling']],
  intro:
    '字孟德，小字阿瞒，沛国谯县人。起兵讨董卓，迎汉献帝于许都，挟天子以令诸侯；官渡一战击败袁绍，进而统一北方，受封魏王。他唯才是举，兴办屯田，诗文慷慨苍凉，开建安风骨，其子曹丕称帝后追尊为武皇帝。',
  skills: {
    zhulu: {
      trigger: { global: 'useCardAfter' },
      direct: true,
      filter: ({ player: user, card }, player) =>
        _status.currentPhase !== player &&
        user !== player &&
        !player.hasSkill('zhulu2') &&
        get.itemtype(card) === 'card' &&
        get.type(card) === 'trick' &&
        get.position(card as Card) === 'd' &&
        player.hasCard({ suit: get.suit(card) }, 'he'),
      content: [
        ({ player, trigger: { card } }) =>
          player.askDiscard({
            filterCard: { suit: get.suit(card) },
            position: 'he',
            worth: get.value(card),
            prompt: `逐鹿：是否弃置一张${get.translation(get.suit(card) + '2')}牌并获得${get.translation(card)}？`,
          }),
        ({ player, trigger }) => {
          if ((trigger.card as Card).isInPile()) player.gain(trigger.card, 'gain2')
          player.addTempSkill('zhulu2')
        },
      ],
      ai: { threaten: 1.2 },
    },
    zhulu2: {},
    xieling: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      selectCard: 2,
      selectTarget: 2,
      multitarget: true,
      complexTarget: true,
      targetprompt: ['被移走', '移动目标'],
      filter: (_event, player) => player.countCards('h') >= 2,
      filterTarget: (_card, _player, target) => {
        const [from] = ui.selected.targets
        if (!from) return target.countCards('ej') > 0
        return (
          from.hasCard((card) => !target.hasJudge(card.viewAs || card.name), 'j') ||
          (!target.isMin() && lib.skill.xieling.$canOutfit(from, target))
        )
      },
      check: (card) => 7 - get.value(card),
      content: [
        ({ player, targets: [from, to] }) =>
          player
            .choosePlayerCard(from, 'ej')
            .set('$relieves', get.attitude(player, from) > get.attitude(player, to))
            .set('ai', ({ link }) => {
              const isTrick = get.position(link) === 'j'
              if (_status.event.$relieves) return isTrick ? 10 : 0
              return isTrick ? -10 : get.equipValue(link)
            })
            .orEnd(),
        ({
          targets: [from, to],
          result: {
            links: [card],
          },
        }) => {
          if (get.position(card) === 'e') to.equip(card)
          else to.addJudge(card.viewAs || card, card)
          from.$give(card, to)
          game.delay()
        },
      ],
      $canOutfit: (from: Player, to: Player) => [1, 2, 3, 4, 5].some((slot) => from.getEquip(slot) && !to.getEquip(slot)),
      ai: {
        order: 10,
        expose: 0.2,
        threaten: 1.5,
        result: {
          target: (player, target) => {
            const [from] = ui.selected.targets
            if (from) return get.attitude(player, from) > 0 ? -1 : 1
            const attitude = get.attitude(player, target)
            if (attitude > 0 && target.countCards('j')) return 1
            return attitude < 0 && game.hasPlayer((seat) => get.attitude(player, seat) > 0 && lib.skill.xieling.$canOutfit(target, seat))
              ? -1
              : 0
          },
        },
      },
    },
  },
  texts: {
    yxs_caocao: '曹操',
    zhulu: '逐鹿',
    zhulu_info: '每回合限一次，当其他角色于你的回合外使用的普通锦囊牌进入弃牌堆后，你可以弃置一张同花色的牌并获得之。',
    xieling: '挟令',
    xieling_info: '出牌阶段限一次，你可以弃置两张手牌，将一名角色装备区或判定区里的一张牌移至另一名角色的相应区域。',
  },
}
