export const hs_waleera: Character = {
  entry: ['female', 'shu', 3, ['jianren', 'mengun', 'wlianji']],
  intro: '自幼流落街头的血精灵刺客，在角斗场里练成了一对快刀。等你看见她时，通常已经晚了。',
  skills: {
    jianren: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => !!player.getEquip(1),
      position: 'e',
      filterCard: { subtype: 'equip1' },
      selectCard: -1,
      selectTarget: -1,
      filterTarget: (_card, player, target) => target !== player,
      content: [({ target }) => target.damage()],
      ai: { order: 9, result: { target: (player, target) => get.damageEffect(target, player, target) } },
    },
    mengun: {
      trigger: { global: 'useCardToBefore' },
      direct: true,
      priority: 12,
      filter: ({ player: user, card, finished }, player) =>
        user !== player &&
        user === _status.currentPhase &&
        !finished &&
        !user.hasSkill('mengun2') &&
        get.itemtype(card) === 'card' &&
        get.type(card) === 'basic' &&
        player.countCards('h', { suit: get.suit(card) }) > 0,
      content: [
        ({ player, trigger: { player: user, target, card } }) => {
          const harms = target && get.effect(target, card, user, player) < 0
          player.askDiscard({
            target: user,
            filterCard: { suit: get.suit(card) },
            worth: harms ? Math.min(8, 1 + get.value(card)) : 0,
            prompt: `是否对${get.translation(user)}使用的${get.translation(card)}发动【闷棍】？`,
          })
        },
        ({ trigger }) => {
          game.log(trigger.player, '收回了', trigger.cards)
          trigger.cancel()
          game.delay()
        },
        ({ trigger: { player: user, cards } }) => {
          user.gain(cards, 'gain2')
          user.storage.mengun2 = cards[0]
          user.syncStorage('mengun2')
          user.addTempSkill('mengun2', 'phaseEnd')
        },
      ],
      ai: { expose: 0.2 },
    },
    mengun2: {
      mark: 'card',
      intro: { content: 'card' },
      onremove: true,
      mod: { cardEnabled: (card, player) => (card === player.storage.mengun2 ? false : undefined) },
    },
    wlianji: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      filter: (_event, player) => player.countUsed() > player.hp,
      content: [({ player }) => player.draw(2)],
    },
  },
  texts: {
    hs_waleera: '瓦莉拉',
    jianren: '刃舞',
    jianren_info: '出牌阶段限一次，你可以弃置装备区里的武器牌，对所有其他角色各造成1点伤害。',
    mengun: '闷棍',
    mengun_info:
      '每回合限一次，当其他角色于其回合内使用的非转化基本牌生效前，你可以弃置一张同花色的手牌，取消之并令其收回此牌，其本回合不能再使用此牌。',
    mengun2: '闷棍',
    wlianji: '连击',
    wlianji_info: '结束阶段，若你本回合使用的牌数大于你的体力值，你可以摸两张牌。',
  },
}
