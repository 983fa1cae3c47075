export const hs_neptulon: Character = {
  entry: ['male', 'wu', 4, ['liechao', 'qingliu']],
  intro: '水元素的领主，人称猎潮者。潮水退得越远，卷回来的东西就越多。',
  skills: {
    liechao: {
      alter: true,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => !player.isTurnedOver() && player.countCards('h') <= player.hp,
      content: [
        ({ player }) => {
          player.draw(get.is.altered('liechao') ? 3 : 4)
          player.turnOver()
          player.skip('phaseDiscard')
        },
      ],
      ai: { order: 10, result: { player: 1 } },
    },
    qingliu: {
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: ({ nature }) => nature === 'fire',
      content: [({ trigger }) => trigger.cancel()],
      ai: { nofire: true, effect: { target: (card) => (get.tag(card, 'fireDamage') ? 0 : undefined) } },
    },
  },
  texts: {
    hs_neptulon: '耐普图隆',
    liechao: '猎潮',
    liechao_info: '出牌阶段限一次，若你的武将牌正面朝上且手牌数不大于体力值，你可以摸四张牌并翻面，跳过本回合的弃牌阶段。',
    liechao_info_alter: '出牌阶段限一次，若你的武将牌正面朝上且手牌数不大于体力值，你可以摸三张牌并翻面，跳过本回合的弃牌阶段。',
    qingliu: '清流',
    qingliu_info: '锁定技，防止你受到的火焰伤害。',
  },
}
