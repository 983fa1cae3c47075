export const zhanghe: Character = {
  entry: ['male', 'wei', 4, ['qiaobian']],
  intro:
    '字儁乂，河间鄚县人。官渡之战时弃袁绍归曹操，曹操喜比“韩信归汉”。以巧变著称，善列营阵，料战势地形无不如计，诸葛亮亦惮之。街亭大破马谡，公元231年追击蜀军，于木门道中箭身亡。',
  skills: {
    qiaobian: { audio: 2, group: ['qiaobian1', 'qiaobian2', 'qiaobian3', 'qiaobian4'], ai: { threaten: 3 } },
    qiaobian1: {
      audio: 2,
      trigger: { player: 'phaseJudgeBefore' },
      direct: true,
      frequent: true,
      // Players without delayed tricks are asked only if they turned off the automatic use of this skill.
      filter: (event, player) =>
        player.countCards('h') > 0 && (player.countCards('j') > 0 || (event.isMine() && lib.config.autoskilllist.includes('qiaobian1'))),
      content: [
        ({ player }) => player.askDiscard({ check: get.unuseful2, prompt: get.prompt('qiaobian'), prompt2: '弃置一张手牌并跳过判定阶段' }),
        ({ trigger }) => trigger.cancel(),
      ],
    },
    qiaobian2: {
      audio: 2,
      trigger: { player: 'phaseDrawBefore' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) =>
          player.askDiscard({
            prompt: get.prompt('qiaobian'),
            prompt2: '弃置一张手牌并跳过摸牌阶段，然后可以获得至多两名角色各一张手牌',
            check: (card) => {
              const { player } = _status.event
              const sides = game
                .filterPlayer((seat) => seat !== player && seat.countCards('h') > 0)
                .map((seat) => get.attitude(player, seat))
                .filter((attitude) => attitude <= 0)
              return sides.length >= 2 && Math.min(...sides) < 0 ? 7 - get.value(card) : 0
            },
          }),
        ({ player, trigger }) => {
          trigger.cancel()
          player.askTarget({
            count: [1, 2],
            prompt: '获得至多两名角色各一张手牌',
            skill: false,
            filter: (_card, player, target) => target !== player && target.countCards('h') > 0,
            ai: (target, player) => 1 - get.attitude(player, target),
          })
        },
        ({ player, targets }) => {
          player.line(targets, 'green')
          player.gainMultiple(targets)
        },
        () => game.delay(),
      ],
      ai: { expose: 0.2 },
    },
    qiaobian3: {
      audio: 2,
      trigger: { player: 'phaseUseBefore' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) =>
          player.askDiscard({
            prompt: get.prompt('qiaobian'),
            prompt2: '弃置一张手牌并跳过出牌阶段，然后可以移动场上的一张牌',
            check: (card) => {
              const { player } = _status.event
              const canHelp = game.hasPlayer((seat) => get.attitude(player, seat) > 0 && seat.countCards('j') > 0)
              const hasLittleToPlay = player.countCards('h') <= player.hp + 1 && !player.countCards('h', 'wuzhong')
              return (canHelp || hasLittleToPlay) && player.canMoveCard(true) ? 7 - get.value(card) : 0
            },
          }),
        ({ player, trigger }) => {
          trigger.cancel()
          player.moveCard()
        },
      ],
      ai: { expose: 0.2 },
    },
    qiaobian4: {
      audio: 2,
      trigger: { player: 'phaseDiscardBefore' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) =>
          player.askDiscard({
            skill: 'qiaobian',
            prompt: get.prompt('qiaobian4'),
            prompt2: '弃置一张手牌并跳过弃牌阶段',
            check: (card) => {
              const { player } = _status.event
              return player.countCards('h') > player.hp ? 100 - get.useful(card) : 0
            },
          }),
        ({ trigger }) => trigger.cancel(),
      ],
    },
  },
  texts: {
    zhanghe: '张郃',
    qiaobian: '巧变',
    qiaobian_info:
      '你可以弃置一张手牌并跳过判定、摸牌、出牌或弃牌阶段之一；若跳过摸牌阶段，你可以获得至多两名其他角色的各一张手牌；若跳过出牌阶段，你可以移动场上的一张牌。',
    qiaobian1: '巧变·判定',
    qiaobian2: '巧变·摸牌',
    qiaobian3: '巧变·出牌',
    qiaobian4: '巧变·弃牌',
  },
}
