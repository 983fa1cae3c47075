export const hs_brann: Character = {
  entry: ['male', 'shu', 3, ['qianghua']],
  intro: '探险者协会的创始人，王族里最坐不住的一位。凡是值得做一次的事，他都要再做一遍。',
  skills: {
    qianghua: {
      trigger: { player: 'useCardAfter' },
      group: 'qianghua_clear',
      onremove: true,
      filter: (event, player) =>
        !player.storage.qianghua &&
        _status.currentPhase === player &&
        event.getParent(2).name === 'phaseUse' &&
        lib.filter.cardEnabled(event.card, player, event.getParent()) &&
        event.isRepeatable(),
      check: ({ card }) => !get.tag(card, 'norepeat'),
      content: [
        ({ player, trigger }) => {
          player.storage.qianghua = 1
          player.useCard(game.createCard(trigger.card), (trigger._targets ?? trigger.targets).slice())
        },
      ],
      subSkill: {
        clear: { trigger: { player: 'phaseBefore' }, silent: true, content: [({ player }) => void (player.storage.qianghua = 0)] },
      },
      ai: { threaten: 1.3 },
    },
  },
  texts: {
    hs_brann: '布莱恩',
    qianghua: '绝手',
    qianghua_info: '每回合限一次，当你于出牌阶段使用基本牌或普通锦囊牌后，你可以对相同的目标再使用一张此牌的复制。',
  },
}
