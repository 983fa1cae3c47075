export const re_zhangfei: Character = {
  entry: ['male', 'shu', 4, ['paoxiao', 'retishen']],
  skills: {
    retishen: {
      audio: 2,
      unique: true,
      limited: true,
      intro: {
        mark: (_dialog, used, player) => {
          if (!used) return `上回合体力：${player.storage.retishen2 ?? '无'}`
        },
      },
      trigger: { player: 'phaseBegin' },
      filter: (_event, { hp, storage }) => !storage.retishen && hp < storage.retishen2,
      check: (_event, { hp, storage }) => hp <= 1 || hp < storage.retishen2 - 1,
      content: [
        ({ player }) => {
          const lost = player.storage.retishen2 - player.hp
          player.awakenSkill('retishen')
          player.recover(lost)
          player.draw(lost)
        },
      ],
      group: 'retishen2',
    },
    retishen2: {
      trigger: { player: 'phaseEnd' },
      priority: -10,
      silent: true,
      content: [
        ({ player }) => {
          game.broadcastAll((player: Player) => void (player.storage.retishen2 = player.hp), player)
          player.syncStorage('retishen2')
        },
      ],
    },
  },
  texts: {
    re_zhangfei: '界张飞',
    retishen: '替身',
    retishen_info: '限定技，准备阶段，若你的体力值小于你上回合结束时的体力值，你可以回复体力至该值，每以此法回复1点体力便摸一张牌。',
    retishen2: '替身',
  },
}
