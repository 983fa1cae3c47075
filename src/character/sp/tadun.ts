export const tadun: Character = {
  entry: ['male', 'qun', 4, ['luanzhan']],
  intro: '辽西乌桓首领，丘力居从子，骁武有谋，总摄三郡乌桓。曾助袁绍击破公孙瓒，受封单于；后收留袁尚兄弟，于白狼山为曹军所破，临阵被斩。',
  skills: {
    luanzhan: {
      trigger: { source: 'damageEnd' },
      silent: true,
      group: 'luanzhan_cancel',
      init: (player) => void (player.storage.luanzhan = 0),
      mark: true,
      intro: { content: '可以额外指定#个目标' },
      content: [
        ({ player, trigger }) => {
          player.storage.luanzhan += trigger.num
          if (player.hasSkill('luanzhan')) player.markSkill('luanzhan', true)
        },
      ],
      $canSpread: (card: CardLike): boolean =>
        card.name === 'sha' || (get.color(card) === 'black' && get.type(card) === 'trick' && !get.info(card).multitarget),
      mod: {
        selectTarget: (card, player, range) => {
          if (player.storage.luanzhan > 0 && range[1] !== -1 && lib.skill.luanzhan.$canSpread(card)) range[1] += player.storage.luanzhan
        },
      },
      subSkill: {
        cancel: {
          trigger: { player: 'useCard' },
          forced: true,
          filter: ({ card, targets }, player) =>
            targets.length < player.storage.luanzhan &&
            lib.skill.luanzhan.$canSpread(card) &&
            get.select(get.info(card).selectTarget)[1] !== -1,
          content: [
            ({ player }) => {
              player.storage.luanzhan = 0
              player.markSkill('luanzhan', true)
              player.updateMarks('luanzhan')
            },
          ],
        },
      },
    },
  },
  texts: {
    tadun: '蹋顿',
    luanzhan: '乱战',
    luanzhan_info: '你使用【杀】或黑色普通锦囊牌可以额外指定X个目标（X为你造成过的伤害值）；当你使用这些牌指定的目标少于X个时，X归零。',
  },
}
