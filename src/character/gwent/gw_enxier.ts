export const gw_enxier: Character = {
  entry: ['male', 'wei', 4, ['gwbaquan']],
  intro: '尼弗迦德的皇帝，人称“在敌人坟上起舞的白焰”，想要的东西从不开口问第二次。',
  skills: {
    gwbaquan: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ event, player, target }) => {
          event.cards = target.getCards('h')
          player.gain(event.cards.slice(), target, 'giveAuto')
        },
        ({ player, target, cards }) => {
          const hasPreciousCard = cards.some((card) => get.value(card, player, 'raw') >= 8)
          const wantsDamage = target.hp >= player.hp && get.damageEffect(target, player, player) > 0 && (target.hp <= 1 || !hasPreciousCard)
          if (player !== game.me) game.delay()
          player
            .chooseCard(Math.min(cards.length, player.countCards('h')), true, `选择还给${get.translation(target)}的牌`)
            .set('$taken', wantsDamage && cards)
            .set('ai', (card) => {
              const { $taken, player } = _status.event
              return $taken ? Number($taken.includes(card)) : -get.value(card, player, 'raw')
            })
            .orEnd()
        },
        ({ event, player, target, cards, result }) => {
          event.$unchanged = result.cards.every((card) => cards.includes(card))
          player.give(result.cards, target)
        },
        ({ event, player, target }) => {
          if (player.hp > target.hp || !event.$unchanged) return
          player.line(target)
          target.damage()
        },
      ],
      ai: { order: 11, result: { target: (_player, target) => -Math.sqrt(target.countCards('h')) } },
    },
  },
  texts: {
    gw_enxier: '恩希尔',
    gwbaquan: '霸权',
    gwbaquan_info:
      '出牌阶段限一次，你可以获得一名其他角色的所有手牌，然后还给其等量的手牌。若还回的都是其原来的牌，且你的体力值不大于其，你对其造成1点伤害。',
  },
}
