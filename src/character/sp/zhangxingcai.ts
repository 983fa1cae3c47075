export const zhangxingcai: Character = {
  entry: ['female', 'shu', 3, ['shenxian', 'qiangwu']],
  pairs: ['liushan'],
  intro: '蜀汉名将张飞与夏侯氏之女，后主刘禅的皇后。史书未载其名；后世故事里她承袭父亲的武艺，执枪持盾，始终守护在刘禅身边。',
  skills: {
    shenxian: {
      audio: 2,
      trigger: { global: 'discardAfter' },
      frequent: true,
      filter: ({ player: seat, cards }, player) =>
        seat !== player &&
        _status.currentPhase !== player &&
        !player.hasSkill('shenxian2') &&
        cards.some((card) => get.type(card) === 'basic'),
      content: [
        ({ player, trigger }) => {
          if (trigger.delay === false) game.delay()
          player.draw()
          player.addTempSkill('shenxian2')
        },
      ],
      ai: { threaten: 1.5 },
    },
    shenxian2: {},
    qiangwu: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      /** Returns the attack's card number minus the judged number, or 0 if the skill does not apply. */
      $getNumberLead: (card: CardLike, player: Player): number =>
        (card.name === 'sha' && _status.currentPhase === player && get.number(card) && get.number(card) - player.storage.qiangwu) || 0,
      content: [({ player }) => player.judge(), ({ player, result }) => void (player.storage.qiangwu = result.number)],
      mod: {
        targetInRange: (card, player) => lib.skill.qiangwu.$getNumberLead(card, player) < 0 || undefined,
        cardUsable: (card, player) => (lib.skill.qiangwu.$getNumberLead(card, player) > 0 ? Infinity : undefined),
      },
      group: ['qiangwu2', 'qiangwu3'],
      ai: { order: 11, result: { player: 1 } },
    },
    qiangwu2: { trigger: { player: 'phaseUseBegin' }, silent: true, content: [({ player }) => void delete player.storage.qiangwu] },
    qiangwu3: {
      trigger: { player: 'useCard' },
      forced: true,
      popup: false,
      filter: ({ card, addCount }, player) => addCount !== false && lib.skill.qiangwu.$getNumberLead(card, player) > 0,
      content: [({ player }) => player.refundCard('sha')],
    },
  },
  texts: {
    zhangxingcai: '张星彩',
    shenxian: '甚贤',
    shenxian_info: '每回合限一次，当其他角色于你的回合外弃置基本牌后，你可以摸一张牌。',
    qiangwu: '枪舞',
    qiangwu_info:
      '出牌阶段限一次，你可以进行判定：本回合你使用点数小于结果的【杀】无距离限制，使用点数大于结果的【杀】无次数限制且不计入次数。',
  },
}
