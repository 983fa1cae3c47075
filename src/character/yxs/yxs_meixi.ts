export const yxs_meixi: Character = {
  entry: ['female', 'shu', 3, ['liebo', 'yaoji']],
  intro:
    '又作妺喜，有施氏之女，夏桀征伐有施时被献入宫中，极受宠爱。传说她爱听撕裂绢帛的声音，桀便命人日日裂帛，又为她筑瑶台、造酒池，不理朝政。商汤灭夏后，她与桀一同被放逐到南巢，后世常把亡国归咎于她。',
  skills: {
    liebo: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => Math.abs(target.countCards('h') - player.countCards('h')) <= 1,
      content: [
        ({ player, target }) => {
          if (target !== player) player.swapHandcards(target)
        },
      ],
      ai: {
        order: () => {
          const { player } = _status.event
          if (player.hasCard((card) => get.value(card) >= 8)) return 0
          return game.hasPlayer((seat) => get.attitude(player, seat) <= 0 && seat.countCards('h') === player.countCards('h') + 1) ? 9 : 1
        },
        result: {
          player: (player, target) => {
            const attitude = get.attitude(player, target)
            if (attitude > 0 || player.hasCard((card) => get.value(card) >= 8)) return 0
            const gain = target.countCards('h') - player.countCards('h')
            const worth = gain === 1 ? 1 : !player.hasCard('du') ? 0 : gain === 0 ? 0.5 : 0.1
            return attitude ? worth : worth / 2
          },
        },
      },
    },
    yaoji: {
      trigger: { player: 'damageEnd' },
      logTarget: 'source',
      filter: ({ source }, player) => source?.isIn() && source !== player && !source.hasJudge('lebu'),
      check: ({ source }, player) => get.attitude(player, source) <= 0,
      content: [
        ({ trigger: { source } }) => {
          const card = game.createCard('lebu')
          source.addJudge(card)
          source.$draw(card)
          game.delay()
        },
      ],
      ai: { maixie_defend: true },
    },
  },
  texts: {
    yxs_meixi: '妹喜',
    liebo: '裂帛',
    liebo_info: '出牌阶段限一次，你可以与一名手牌数和你相差不超过1的角色交换手牌。',
    yaoji: '妖姬',
    yaoji_info: '当你受到其他角色造成的伤害后，你可以将一张【乐不思蜀】置入其判定区。',
  },
}
