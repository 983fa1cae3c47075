export const yxs_lvzhi: Character = {
  entry: ['female', 'shu', 4, ['zhensha', 'xumou']],
  intro:
    '字娥姁，汉高祖刘邦的皇后。楚汉相争时曾被项羽扣为人质，汉朝建立后设计除掉韩信、彭越。高祖死后她掌权十五年，开太后临朝称制的先例，对政敌手段狠辣，施政却主张与民休息，为文景之治打下了根基。',
  skills: {
    zhensha: {
      trigger: { global: 'dying' },
      direct: true,
      priority: 9,
      filter: ({ player: dying }, player) =>
        dying !== player &&
        dying.isAlive() &&
        dying.hp <= 0 &&
        (player.countCards('h', 'jiu') > 0 || player.countCards('h', { color: 'black' }) >= 2),
      content: [
        ({ player, trigger: { player: dying } }) =>
          player
            .askDiscard({
              target: dying,
              filterCard: (card) => {
                const [first] = ui.selected.cards
                return first ? get.color([first, card]) === 'black' : card.name === 'jiu' || get.color(card) === 'black'
              },
              check: (card) => (!_status.event.$willing || ui.selected.cards[0]?.name === 'jiu' ? 0 : card.name === 'jiu' ? 2 : 1),
              prompt: `鸩杀：是否弃置一张酒或两张黑色手牌令${get.translation(dying)}立即死亡？`,
            })
            .set('selectCard', () => (ui.selected.cards[0]?.name === 'jiu' ? [1, 2] : [2, 2]))
            .set('complexCard', true)
            .set('$willing', get.attitude(player, dying) < 0),
        ({ trigger }) => trigger.player.die(),
        ({ trigger }) => {
          if (trigger.player.isAlive()) return
          trigger.dropReactions()
          trigger.cancel()
        },
      ],
      ai: { threaten: 1.5 },
    },
    xumou: { inherit: 'jushou' },
  },
  texts: {
    yxs_lvzhi: '吕雉',
    zhensha: '鸩杀',
    zhensha_info: '当其他角色进入濒死状态时，你可以弃置一张【酒】或两张黑色手牌，令其立即死亡。',
    xumou: '蓄谋',
    xumou_info: '结束阶段，你可以摸三张牌，然后翻面。',
  },
}
