export const hs_ruanniguai: Character = {
  entry: ['male', 'wu', 3, ['nianfu', 'xiaorong']],
  skills: {
    nianfu: {
      trigger: { source: 'damageEnd', player: 'damageEnd' },
      forced: true,
      logTarget: (event, player) => (event.player === player ? event.source : event.player),
      filter: (event, player) =>
        !event._notrigger.includes(event.player) &&
        event.source !== event.player &&
        (event.player === player ? event.source : event.player)?.countCards('e') > 0,
      content: [
        ({ player, trigger }) => {
          const other = trigger.player === player ? trigger.source : trigger.player
          other.give(other.getCards('e').randomGets(1), player)
        },
      ],
    },
    xiaorong: {
      mod: { ignoredHandcard: (card) => (get.type(card) === 'equip' ? true : undefined) },
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.countCards('h', { type: 'equip' }) > 0,
      content: [
        ({ event, player }) => {
          event.cards = player.getCards('h', { type: 'equip' })
          player.lose(event.cards).quiet()
        },
        ({ player, cards }) => {
          const basics = get.inpile('basic', (name) => name !== 'du')
          player.directgain(Array.from({ length: 2 * cards.length }, () => game.createCard(basics.randomGet())))
          player.recover(cards.length)
        },
      ],
      ai: {
        effect: {
          player: (card, player) => {
            if (_status.currentPhase === player && get.type(card) === 'equip' && get.equipValue(card) < 7 && !player.needsToDiscard(2))
              return [0, 0, 0, 0]
          },
        },
      },
    },
  },
  texts: {
    hs_ruanniguai: '软泥怪',
    nianfu: '粘附',
    nianfu_info: '锁定技，当你对其他角色造成伤害或受到其他角色造成的伤害后，你随机获得对方装备区里的一张牌。',
    xiaorong: '消融',
    xiaorong_info: '锁定技，你手牌中的装备牌不计入手牌上限；结束阶段，你手牌中的每张装备牌转化为两张随机基本牌，并令你回复1点体力。',
  },
}
