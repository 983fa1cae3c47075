export const gw_kairuisi: Character = {
  entry: ['female', 'qun', 3, ['gwweitu']],
  skills: {
    gwweitu: {
      trigger: { player: 'discardAfter' },
      forced: true,
      group: 'gwweitu_gain',
      init: (player) => void (player.storage.gwweitu = 0),
      intro: { content: '护甲自上次计算起已抵挡#点伤害' },
      filter: ({ cards }, player) => cards.length > 0 && player.hujia < 3,
      content: [({ player, trigger }) => player.changeHujia(Math.min(3 - player.hujia, trigger.cards.length))],
      subSkill: {
        gain: {
          trigger: { player: 'damageZero' },
          forced: true,
          filter: ({ hujia }) => hujia,
          content: [
            ({ player }) => {
              player.storage.gwweitu = (player.storage.gwweitu + 1) % 3
              if (player.storage.gwweitu) return player.markSkill('gwweitu', true)
              player.unmarkSkill('gwweitu')
              player.gainNew(get.typeCard('spell_silver').randomGet(), 'draw')
            },
          ],
        },
      },
      ai: {
        threaten: 0.7,
        effect: {
          target: (card, _player, target, current) =>
            get.tag(card, 'discard') && target.hujia < 3 && target.countCards('he') && current < 0 ? 0 : undefined,
          player: (card, player) => {
            const { name, player: chooser } = _status.event
            if (player.hujia >= 3 || name !== 'chooseToUse' || chooser !== player || get.itemtype(card) !== 'card') return
            // The AI does not use cards of low value, because it can discard them for armour.
            if (get.type(card) !== 'basic' && !get.tag(card, 'gain') && player.needsToDiscard() <= 1 && get.value(card, player, 'raw') < 7)
              return 'zeroplayertarget'
          },
        },
      },
    },
  },
  texts: {
    gw_kairuisi: '凯瑞斯',
    gwweitu: '卫土',
    gwweitu_info: '锁定技，你每弃置一张牌，获得1点护甲（至多加到3点）；你的护甲每完全抵挡三次伤害，你获得一张随机银卡法术。',
  },
}
