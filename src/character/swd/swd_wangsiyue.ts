export const swd_wangsiyue: Character = {
  entry: ['female', 'wei', 3, ['duishi', 'biyue']],
  intro: '大唐的名门闺秀，才思敏捷，最爱与人联句对诗。她在长安结识了远道而来的赛特，为这位异乡人排解了不少疑难。',
  skills: {
    duishi: {
      enable: 'phaseUse',
      filterCard: true,
      check: (card) => 8 - get.value(card),
      filter: (_event, player) => player.countCards('h') > 0 && !player.hasSkill('duishi2'),
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0 && !target.hasSkill('duishi3'),
      content: [
        ({ player, target, cards }) => {
          const suit = get.suit(cards[0])
          target
            .chooseToDiscard({ suit }, `对诗：弃置一张${get.translation(suit)}牌，或令${get.translation(player)}获得你一张牌`)
            .set('$yields', get.attitude(target, player) > 0)
            .set('ai', (card) => (_status.event.$yields ? 0 : 9 - get.value(card)))
        },
        ({ player, target, result }) => {
          if (result.bool) return target.addTempSkill('duishi3')
          player.gainPlayerCard(target, 'he', true)
          player.addTempSkill('duishi2')
        },
      ],
      ai: { order: 9, threaten: 1.5, expose: 0.2, result: { target: -2, player: 0.5 } },
    },
    duishi2: {},
    duishi3: {},
  },
  texts: {
    swd_wangsiyue: '王思月',
    duishi: '对诗',
    duishi_info:
      '出牌阶段，你可以弃置一张手牌，令一名有手牌的其他角色选择一项：弃置一张同花色的手牌，本回合不能再成为此技能的目标；或令你获得其一张牌，你本回合不能再发动此技能。',
  },
}
