export const hs_wvelen: Character = {
  entry: ['male', 'qun', 3, ['shengyan', 'xianzhi']],
  intro: '带领族人在群星间流亡了两万多年的先知。他看得见未来，也从未因此放弃希望。',
  skills: {
    shengyan: {
      trigger: { global: 'recoverEnd' },
      logTarget: 'player',
      filter: (event, player) => !player.hasSkill('shengyan2') && event.player.isDamaged(),
      check: (event, player) => get.attitude(player, event.player) > 0,
      content: [
        ({ player, trigger }) => {
          player.addTempSkill('shengyan2')
          trigger.player.recover()
        },
      ],
      ai: { expose: 0.2 },
    },
    shengyan2: {},
    xianzhi: {
      trigger: { global: 'judgeBegin' },
      frequent: true,
      filter: () => ui.cardPile.childElementCount >= 2,
      content: [
        ({ event, player, trigger }) => {
          const [first, second] = (event.cards = Array.from(ui.cardPile.children).slice(0, 2) as unknown as Card[])
          const swaps = get.attitude(player, trigger.player) * (trigger.judge(second) - trigger.judge(first)) > 0
          player
            .chooseControl('调换顺序', 'cancel2')
            .set('dialog', [`先知：${get.translation(trigger.player)}的${trigger.judgestr}判定`, event.cards])
            .set('choice', swaps ? 0 : 1)
            .orEnd()
        },
        ({ player, cards }) => {
          ui.cardPile.prepend(cards[1])
          game.log(player, '调换了牌堆顶两张牌的顺序')
        },
      ],
      ai: { expose: 0.1, tag: { rejudge: 0.5 } },
    },
  },
  texts: {
    hs_wvelen: '维纶',
    shengyan: '圣言',
    shengyan_info: '每回合限一次，当一名角色回复体力后，若其仍受伤，你可以令其再回复1点体力。',
    xianzhi: '先知',
    xianzhi_info: '当一名角色判定前，你可以观看牌堆顶的两张牌，并可以调换它们的顺序。',
  },
}
