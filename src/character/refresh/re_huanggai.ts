export const re_huanggai: Character = {
  entry: ['male', 'wu', 4, ['rekurou', 'zhaxiang']],
  skills: {
    rekurou: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      check: (card) => 8 - get.value(card),
      content: [({ player }) => player.loseHp()],
      ai: {
        order: 8,
        result: {
          player: (player) => {
            const hand = player.countCards('h')
            if (player.hp <= 2) return player.hp === 2 && !hand ? 1 : 0
            return hand <= player.hp || player.countCards('h', { name: 'sha', color: 'red' }) ? 1 : 0
          },
        },
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage')) return player.hasSkillTag('jueqing', false, target) ? [1, 1] : 1.2
            if (get.tag(card, 'loseHp') && target.hp > 1) return [0, 0]
          },
        },
      },
    },
    zhaxiang: {
      audio: 2,
      trigger: { player: 'loseHpEnd' },
      forced: true,
      content: [
        ({ player }) => {
          player.draw(3)
          if (_status.currentPhase === player) player.addTempSkill('zhaxiang2', { player: 'phaseAfter' })
          else game.trySkillAudio('zhaxiang', player)
        },
      ],
      ai: { maihp: true },
    },
    zhaxiang2: {
      trigger: { player: 'shaBegin' },
      forced: true,
      filter: ({ card }) => get.color(card) === 'red',
      content: [({ trigger }) => void (trigger.directHit = true)],
      mod: {
        targetInRange: (card) => {
          if (card.name === 'sha' && get.color(card) === 'red') return true
        },
        cardUsable: (card, _player, limit) => {
          if (card.name === 'sha') return limit + 1
        },
      },
    },
  },
  texts: {
    re_huanggai: '界黄盖',
    rekurou: '苦肉',
    rekurou_info: '出牌阶段限一次，你可以弃置一张牌，然后失去1点体力。',
    zhaxiang: '诈降',
    zhaxiang_info:
      '锁定技，当你失去体力后，你摸三张牌，若此时是你的回合，直到回合结束，你可以多使用一张【杀】，且你使用红色【杀】无距离限制，不能被【闪】抵消。',
    zhaxiang2: '诈降',
  },
}
