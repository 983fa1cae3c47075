export const lanyinjia: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip2',
    fullskin: true,
    skills: ['lanyinjia', 'lanyinjia2'],
    ai: { equipValue: 6 },
  },
  skills: {
    lanyinjia: {
      enable: 'chooseToRespond',
      filterCard: true,
      viewAs: { name: 'shan' },
      viewAsFilter: (player) => player.countCards('h') > 0,
      prompt: '将一张手牌当闪打出',
      check: (card) => 6 - get.value(card),
      ai: {
        order: 4,
        useful: -0.5,
        value: -0.5,
        respondShan: true,
        skillTagFilter: (player) => player.countCards('h') > 0,
        effect: {
          target: (card, _player, target, current) => {
            if (get.tag(card, 'respondShan') && current < 0 && target.countCards('h')) return 0.59
          },
        },
      },
    },
    lanyinjia2: {
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: (event, player) => event.card?.name === 'sha' && !!player.getEquip('lanyinjia'),
      content: [({ player }) => player.discard(player.getEquip('lanyinjia'))],
    },
  },
  texts: {
    lanyinjia: '烂银甲',
    lanyinjia_info: '你可以将一张手牌当做【闪】使用或打出。锁定技，【烂银甲】不会无效化；当你受到【杀】造成的伤害时，弃置【烂银甲】。',
  },
}
