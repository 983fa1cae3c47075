export const gw_yioufeisi: Character = {
  entry: ['male', 'wu', 4, ['gwchuanxin']],
  intro: '松鼠党的独眼精灵首领，箭无虚发，在林中与人类周旋了上百年。',
  skills: {
    gwchuanxin: {
      trigger: { player: 'shaAfter' },
      logTarget: 'target',
      filter: ({ target }) => target.isAlive(),
      check: ({ target }, player) => get.effect(target, { name: 'sha' }, player, player) > 0,
      content: [
        ({ event, player }) => {
          event.cards = get.cards()
          for (const card of event.cards) card.discard()
          player.showCards(event.cards, `${get.translation(player)}发动了【穿心】`)
        },
        ({ player, trigger, cards }) => {
          if (get.color(cards[0]) === 'black') player.useCard({ name: 'sha' }, trigger.target, false).animate = false
        },
      ],
      mod: { attackFrom: (from, _to, distance) => distance - from.hp + 1 },
    },
  },
  texts: {
    gw_yioufeisi: '伊欧菲斯',
    gwchuanxin: '穿心',
    gwchuanxin_info:
      '你的攻击范围基数为你的体力值。当你的【杀】对目标结算后，你可以亮出并弃置牌堆顶的一张牌：若为黑色，视为你对其再使用一张不计入次数的【杀】。',
  },
}
