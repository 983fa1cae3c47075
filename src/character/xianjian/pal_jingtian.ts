export const pal_jingtian: Character = {
  entry: ['male', 'wu', 3, ['sajin', 'jtjubao']],
  intro: '渝州永安当的小伙计，精于鉴赏古董，爱财而不失侠义。本是天界神将飞蓬转世，因一柄魔剑卷入六界纷争，与雪见结下不解之缘。',
  skills: {
    sajin: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      filterTarget: (_card, _player, target) => target.isDamaged(),
      selectTarget: [1, Infinity],
      check: (card) => {
        const { player } = _status.event
        return (player.countCards('h') > player.hp ? 7 : 4) - get.value(card)
      },
      content: [
        ({ target, cards }) =>
          get.color(cards[0]) === 'red'
            ? target.judge((card) => Number(get.color(card) === 'red'))
            : target.judge((card) => Number(get.color(card) === 'black')),
        ({ target, result }) => {
          if (result.bool) target.recover()
        },
      ],
      ai: { order: 3, threaten: 1.5, result: { target: (player, target) => get.recoverEffect(target, player, target) } },
    },
    jtjubao: {
      trigger: { global: 'discardAfter' },
      frequent: true,
      filter: (event, player) =>
        event.player !== player &&
        _status.currentPhase !== player &&
        !player.hasSkill('jtjubao2') &&
        lib.skill.jtjubao.$listTreasures(event).length > 0,
      content: [
        ({ trigger }) => {
          if (trigger.delay === false) game.delay()
        },
        ({ player, trigger }) => {
          player.gain(lib.skill.jtjubao.$listTreasures(trigger).randomGets(1), 'gain2')
          player.addTempSkill('jtjubao2')
        },
      ],
      $listTreasures: ({ cards }: GameEvent) => get.spent(cards).filter((card) => get.type(card) !== 'basic'),
      ai: { threaten: 1.5 },
    },
    jtjubao2: {},
  },
  texts: {
    pal_jingtian: '景天',
    sajin: '洒金',
    sajin_info: '出牌阶段限一次，你可以弃置一张手牌，令任意名已受伤的角色依次判定，结果与此牌颜色相同的角色回复1点体力。',
    jtjubao: '聚宝',
    jtjubao_info: '每回合限一次，当其他角色于你的回合外弃置非基本牌后，你可以随机获得其中一张。',
  },
}
