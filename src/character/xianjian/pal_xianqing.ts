export const pal_xianqing: Character = {
  entry: ['male', 'qun', 4, ['xtanxi', 'xiaoyue']],
  skills: {
    xtanxi: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      check: ({ name }) => {
        if (name !== 'sha' && name !== 'shan') return 0
        const enemies = _status.event.player.getEnemies()
        const [sha, shan] = ['sha', 'shan'].map(
          (kind) => enemies.reduce((sum, seat) => sum + Number(seat.hasCard(kind)) + (seat.countCards('h') >= 3 ? 0.5 : 0), 0) >= 1,
        )
        if (!(name === 'sha' ? sha : shan)) return 0
        return _status.event.getRand() + (name === 'shan' && sha ? 0.4 : 0)
      },
      content: [
        ({ player, cards }) => {
          player.addExpose(0.1)
          const [enemy] = player.pickEnemies(1, { filter: (seat) => seat.countCards('h', cards[0].name) > 0, expose: 0.1 })
          if (enemy) player.gainPlayerCard(enemy, 'h', 'visible', true)
        },
      ],
      ai: { order: 4, result: { player: 1 } },
    },
    xiaoyue: {
      trigger: { global: 'roundStart' },
      forced: true,
      filter: (_event, player) => player.countCards('h', 'sha') > 0,
      content: [
        ({ player }) => {
          const [enemy] = player.pickEnemies(1, { line: false, expose: 0.1 })
          if (!enemy) return
          player.useCard(player.getCards('h', 'sha').randomGet(), enemy, false)
          player.changeHujia()
        },
      ],
      ai: {
        effect: {
          player: (card, player, target) => {
            if (_status.currentPhase !== player || card.name !== 'sha' || get.itemtype(card) !== 'card') return
            if (!player.needsToDiscard() && target?.hp > 1 && player.countCards('h', 'sha') === 1) return 'zeroplayertarget'
          },
        },
      },
    },
  },
  texts: {
    pal_xianqing: '闲卿',
    xtanxi: '探息',
    xtanxi_info: '出牌阶段限一次，你可以弃置一张手牌，然后随机观看一名有同名手牌的敌方角色的手牌，并获得其中一张。',
    xiaoyue: '啸月',
    xiaoyue_info: '锁定技，每轮开始时，若你的手牌中有【杀】，你随机对一名敌方角色使用其中一张，然后获得1点护甲。',
  },
}
