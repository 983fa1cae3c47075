export const zhouyu: Character = {
  entry: ['male', 'wu', 3, ['yingzi', 'fanjian']],
  pairs: ['huanggai', 'xiaoqiao'],
  intro:
    '字公瑾，庐江舒县人，孙策总角之交。姿貌俊美，精于音律，时称“曲有误，周郎顾”。公元208年力主抗曹，以火攻大破曹军于赤壁，两年后病逝，年仅三十六岁。',
  skills: {
    yingzi: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      frequent: true,
      content: [({ trigger }) => void trigger.num++],
      ai: { threaten: 1.3 },
    },
    fanjian: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ target }) =>
          target
            .chooseControl('heart2', 'diamond2', 'club2', 'spade2')
            .set('prompt', '反间：选择一种花色')
            .set('ai', () => ['heart2', 'diamond2', 'diamond2', 'diamond2', 'club2', 'spade2'].randomGet()),
        ({ event, player, target, result: { control } }) => {
          game.log(target, '选择了' + get.translation(control))
          target.popup(control)
          const card = player.getCards('h').randomGet()
          event.$missed = control !== get.suit(card) + '2'
          target.gain(card, player, 'give')
          game.delay()
        },
        ({ event, target }) => {
          if (event.$missed) target.damage('nocard')
        },
      ],
      ai: {
        order: 1,
        result: {
          target: (player, target) => {
            const effect = get.damageEffect(target, player)
            if (effect >= 0) return 1 + effect
            const hand = player.getCards('h')
            const average = hand.reduce((sum, card) => sum + get.value(card), 0) / hand.length
            return Math.min(0, average - (target.hp === 1 ? 7 : 5))
          },
        },
      },
    },
  },
  texts: {
    zhouyu: '周瑜',
    yingzi: '英姿',
    yingzi_info: '摸牌阶段，你可以多摸一张牌。',
    fanjian: '反间',
    fanjian_info:
      '出牌阶段限一次，你可以令一名其他角色选择一种花色，然后其随机获得你的一张手牌，若此牌的花色与其所选的不同，你对其造成1点伤害。',
  },
}
