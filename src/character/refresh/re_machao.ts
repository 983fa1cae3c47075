export const re_machao: Character = {
  entry: ['male', 'shu', 4, ['mashu', 'retieji']],
  skills: {
    retieji: {
      audio: 2,
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      check: ({ target }, player) => get.attitude(player, target) < 0,
      content: [
        ({ player, trigger: { target } }) => {
          player.judge(() => 0)
          if (!target.hasSkill('fengyin')) target.addTempSkill('fengyin')
        },
        ({ trigger: { target }, result: { suit } }) => {
          const question = `请弃置一张${get.translation(suit)}牌，否则不能使用闪抵消此杀`
          target.chooseToDiscard(question, 'he', { suit }).set('ai', (card: Card) => {
            const dodges = _status.event.player.countCards('h', 'shan')
            if (!dodges) return 0
            if (card.name === 'shan') return dodges > 1 ? 2 : 0
            return 8 - get.value(card)
          })
        },
        ({ trigger, result }) => {
          if (!result.bool) trigger.directHit = true
        },
      ],
    },
  },
  texts: {
    re_machao: '界马超',
    retieji: '铁骑',
    retieji_info:
      '当你使用【杀】指定目标后，你可以令其非锁定技失效直到回合结束，并进行一次判定，除非其弃置一张与判定结果花色相同的牌，否则不能使用【闪】抵消此【杀】。',
  },
}
