export const sp_diaochan: Character = {
  entry: ['female', 'qun', 3, ['lihun', 'biyue']],
  skills: {
    lihun: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      position: 'he',
      filterTarget: (_card, player, target) => target !== player && target.sex === 'male',
      check: (card) => 8 - get.value(card),
      content: [
        ({ player, target }) => {
          target.give(target.getCards('h'), player)
          player.turnOver()
          player.storage.lihun = target
          player.addTempSkill('lihun2')
        },
      ],
      ai: {
        order: 10,
        threaten: 1.5,
        result: {
          player: (player) => (player.isTurnedOver() ? 10 : 0),
          target: (_player, target) => Math.min(0, target.hp - target.countCards('h')),
        },
        effect: { target: (card) => (card.name === 'guiyoujie' ? [0, 2] : undefined) },
      },
    },
    lihun2: {
      audio: false,
      trigger: { player: 'phaseUseEnd' },
      forced: true,
      popup: false,
      content: [
        ({ event, player }) => {
          const target: Player = (event.target = player.storage.lihun)
          const count = Math.min(target.hp, player.countCards('he'))
          player.removeSkill('lihun2')
          if (target.isDead() || count <= 0) return event.finish()
          player.chooseCard(count, 'he', true).set('prompt2', `离魂：将这些牌交给${get.translation(target)}`)
        },
        ({ player, target, result }) => player.give(result.cards, target),
      ],
    },
  },
  texts: {
    sp_diaochan: 'sp貂蝉',
    lihun: '离魂',
    lihun_info:
      '出牌阶段限一次，你可以弃置一张牌，获得一名其他男性角色的所有手牌，然后你翻面；出牌阶段结束时，你交给其X张牌（X为其体力值）。',
  },
}
