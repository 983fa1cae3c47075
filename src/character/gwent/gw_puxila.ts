export const gw_puxila: Character = {
  entry: ['female', 'qun', 3, ['gwqinwu']],
  skills: {
    gwqinwu: {
      trigger: { player: 'useCard' },
      direct: true,
      filter: ({ card }) => get.type(card) === 'basic',
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (attitude < 3) return attitude
              const idle = target.hasJudge('lebu') || target.skipList.includes('phaseUse')
              return (
                (10 - get.distance(player, target, 'absolute') / game.players.length) /
                (target.hasSkill('gwqinwu') ? 1.5 : 1) /
                (idle ? 2 : 1)
              )
            },
          }),
        ({ target }) => {
          target.draw()
          if (!target.hasSkill('gwqinwu')) for (const skill of ['gwqinwu', 'gwqinwu2']) target.addTempSkill(skill, { player: 'phaseAfter' })
        },
      ],
      ai: { threaten: 1.5 },
    },
    gwqinwu2: { mark: true, intro: { content: '获得【琴舞】直到下一回合结束' } },
  },
  texts: {
    gw_puxila: '普希拉',
    gwqinwu: '琴舞',
    gwqinwu2: '琴舞',
    gwqinwu_info: '当你使用基本牌时，你可以令一名角色摸一张牌，并获得【琴舞】直到其下个回合结束。',
  },
}
