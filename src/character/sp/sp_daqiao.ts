export const sp_daqiao: Character = {
  entry: ['female', 'wu', 3, ['yanxiao', 'anxian']],
  skills: {
    yanxiao: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('he', { suit: 'diamond' }) > 0,
      position: 'he',
      filterCard: { suit: 'diamond' },
      discard: false,
      lose: false,
      prepare: 'give',
      filterTarget: true,
      check: (card) => 7 - get.value(card),
      content: [
        ({ target, cards }) => {
          target.addSkill('yanxiao2')
          target.stash('yanxiao2', cards)
        },
      ],
      ai: { order: 8, result: { target: (_player, target) => Number(!target.hasSkill('yanxiao2') && target.countCards('j') > 0) } },
    },
    yanxiao2: {
      trigger: { player: 'phaseJudgeBegin' },
      forced: true,
      intro: { content: 'cards' },
      content: [
        ({ player }) => {
          player.gain([...player.unstash('yanxiao2'), ...player.getCards('j')], 'gain2')
          player.removeSkill('yanxiao2')
        },
      ],
      ai: { effect: { target: (card) => (get.type(card) === 'delay' ? [0, 0.1] : undefined) } },
    },
    anxian: {
      group: ['anxian_source', 'anxian_target'],
      subSkill: {
        source: {
          trigger: { source: 'damageBefore' },
          filter: ({ card }) => card?.name === 'sha',
          check: (event, player) => get.damageEffect(event.player, player, player) <= 0,
          content: [
            ({ player, trigger }) => {
              if (trigger.player.countCards('h')) trigger.player.chooseToDiscard(true)
              player.draw()
              trigger.cancel()
            },
          ],
        },
        target: {
          trigger: { target: 'shaBefore' },
          direct: true,
          filter: ({ finished }, player) => !finished && player.countCards('h') > 0,
          content: [
            ({ player, trigger }) =>
              player.askDiscard({
                worth: get.attitude(player, trigger.player) > 0 ? 9 : player.countCards('h', 'shan') ? -Infinity : 7,
                skill: 'anxian',
              }),
            ({ trigger }) => {
              trigger.player.draw()
              trigger.cancel()
            },
          ],
        },
      },
    },
  },
  texts: {
    sp_daqiao: 'sp大乔',
    yanxiao: '言笑',
    yanxiao_info: '出牌阶段，你可以将一张方片牌置于一名角色的武将牌上。该角色的判定阶段开始时，其获得这些牌及其判定区里的所有牌。',
    yanxiao2: '言笑',
    anxian: '安娴',
    anxian_info:
      '当你使用【杀】造成伤害时，你可以防止此伤害，令对方弃置一张手牌，然后你摸一张牌；当你成为【杀】的目标时，你可以弃置一张手牌令其对你无效，然后使用者摸一张牌。',
  },
}
