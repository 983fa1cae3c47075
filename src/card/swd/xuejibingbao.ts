export const xuejibingbao: CardFile = {
  kind: {
    type: 'basic',
    fullskin: true,
    enable: true,
    filterTarget: (_card, _player, target) => !target.hasSkill('xuejibingbao'),
    content: [
      ({ target }) => {
        target.storage.xuejibingbao = 2
        target.syncStorage('xuejibingbao')
        target.addSkill('xuejibingbao')
      },
    ],
    ai: {
      value: 6,
      order: 2,
      result: { target: (_player, target) => (target.hp < 2 ? 0.5 : 1) / Math.sqrt(Math.max(1, target.countCards('h'))) },
    },
  },
  skills: {
    xuejibingbao: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      temp: true,
      nopop: true,
      mark: true,
      intro: { content: '摸牌阶段摸牌数+1' },
      onremove: true,
      content: [
        ({ player, trigger }) => {
          trigger.num++
          player.countDown('xuejibingbao')
        },
      ],
    },
  },
  texts: { xuejibingbao: '雪肌冰鲍', xuejibingbao_info: '出牌阶段，对一名角色使用。其摸牌阶段摸牌数+1，持续两个摸牌阶段。' },
}
