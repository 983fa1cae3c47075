export const caozhang: Character = {
  entry: ['male', 'wei', 4, ['jiangchi']],
  intro:
    '字子文，曹操与卞夫人之子，胡须色黄，曹操唤作“黄须儿”。膂力过人，能徒手与猛兽格斗，不好读书而立志为将。曾北征乌桓，大获全胜，后封任城王。',
  skills: {
    jiangchi: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      direct: true,
      filter: ({ finished }) => !finished,
      content: [
        ({ player }) =>
          player
            .chooseControl('jiangchi_less', 'jiangchi_more', 'cancel2')
            .set('ai', (_event, player) => {
              const [hand, attacks] = [player.countCards('h'), player.countCards('h', 'sha')]
              if (attacks > (hand > 3 ? 1 : 2)) return 'jiangchi_less'
              return player.hp - hand > 1 ? 'jiangchi_more' : 'cancel2'
            })
            .orEnd(),
        ({ player, trigger, result }) => {
          const less = result.control === 'jiangchi_less'
          trigger.num += less ? -1 : 1
          player.addTempSkill(less ? 'jiangchi2' : 'jiangchi3', 'phaseUseEnd')
          player.logSkill('jiangchi')
        },
      ],
    },
    jiangchi2: {
      mod: {
        targetInRange: (card) => card.name === 'sha' || undefined,
        cardUsable: (card, _player, uses) => (card.name === 'sha' ? uses + 1 : undefined),
      },
    },
    jiangchi3: { mod: { cardEnabled: (card) => (card.name === 'sha' ? false : undefined) } },
  },
  texts: {
    caozhang: '曹彰',
    jiangchi: '将弛',
    jiangchi_info:
      '摸牌阶段，你可以选择一项：1.少摸一张牌，出牌阶段你使用【杀】无距离限制且可以多使用一张；2.多摸一张牌，直到出牌阶段结束你不能使用【杀】。',
    jiangchi_less: '少摸一张',
    jiangchi_more: '多摸一张',
  },
}
