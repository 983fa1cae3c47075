export const gjqt_hongyu: Character = {
  entry: ['female', 'shu', 4, ['jianwu', 'meiying']],
  intro:
    '一袭红衣的千年剑灵，寄身于一对古剑之中，奉主人之命暗中照看下山的少年。她看惯了世事变迁，谈笑间总带三分戏谑，是同伴们最可依靠的长姐。',
  skills: {
    jianwu: {
      trigger: { player: 'shaBegin' },
      forced: true,
      filter: ({ target }, player) => get.distance(target, player, 'attack') > 1,
      content: [({ trigger }) => void (trigger.directHit = true)],
    },
    meiying: {
      trigger: { global: 'phaseEnd' },
      direct: true,
      global: 'meiying2',
      globalSilent: true,
      filter: ({ player: seat }, player) =>
        seat !== player && seat.isAlive() && !seat.hasSkill('meiying3') && player.countCards('he', { color: 'red' }) > 0,
      content: [
        ({ player, trigger: { player: seat } }) =>
          player.askDiscard({
            target: seat,
            filterCard: { color: 'red' },
            position: 'he',
            worth: get.effect(seat, { name: 'sha' }, player, player) > 0 && 7,
            prompt: `魅影：是否弃置一张红色牌视为对${get.translation(seat)}使用一张杀？`,
          }),
        ({ player, trigger }) => void (player.useCard({ name: 'sha' }, trigger.player).animate = false),
      ],
      ai: { expose: 0.1 },
    },
    meiying2: {
      trigger: { player: 'useCard' },
      forced: true,
      popup: false,
      filter: ({ targets }, player) => _status.currentPhase === player && !(targets.length === 1 && targets[0] === player),
      content: [({ player }) => player.addTempSkill('meiying3')],
    },
    meiying3: {},
  },
  texts: {
    gjqt_hongyu: '红玉',
    jianwu: '剑舞',
    jianwu_info: '锁定技，若你不在目标角色的攻击范围内，你对其使用的【杀】不可被闪避。',
    meiying: '魅影',
    meiying_info: '其他角色的结束阶段，若其本回合没有使用过牌，或只对自己使用过牌，你可以弃置一张红色牌，视为对其使用一张【杀】。',
  },
}
