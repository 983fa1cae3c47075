export const swd_kama: Character = {
  entry: ['female', 'qun', 3, ['yueren', 'shangshi']],
  intro: '来自异域的精灵少女，生着一对翅膀，惯用月牙形的飞刃。她对赛特一往情深，甘愿为他远离故土，出生入死。',
  skills: {
    yueren: {
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      filter: (_event, player) => !player.hasSkill('yueren2'),
      check: ({ target }, player) => get.attitude(player, target) <= 0,
      content: [
        ({ player }) => {
          player.judge()
          player.addTempSkill('yueren2')
        },
        ({ player, trigger: { target, cards }, result }) => {
          if (result.color === 'black') {
            if (target.countCards('he')) player.discardPlayerCard(target, 'he', true)
          } else if (cards?.length) {
            player.gain(cards.slice())
            player.$gain2(cards)
            game.log(player, '收回了', cards)
          }
        },
      ],
    },
    yueren2: {},
  },
  texts: {
    swd_kama: '卡玛',
    yueren: '月刃',
    yueren_info: '每回合限一次，当你使用【杀】指定目标后，你可以进行判定：若为黑色，你弃置目标的一张牌；若为红色，你收回此【杀】。',
  },
}
