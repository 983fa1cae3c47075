export const gw_yenaifa: Character = {
  entry: ['female', 'qun', 3, ['xuezhou']],
  intro: '来自温格堡的女术士，只穿黑白两色，身上有丁香与醋栗的气息，为了所爱的人不惜触犯禁术。',
  skills: {
    xuezhou: {
      unique: true,
      forceunique: true,
      trigger: { player: 'phaseBegin' },
      direct: true,
      global: 'xuezhou_hp',
      intro: {
        nocount: true,
        content: (option: number, player: Player) => {
          const name = get.translation(player)
          if (option === 1) return `每当一名角色（${name}除外）受到一次伤害，该角色失去一点体力，${name}回复一点体力`
          return option === 2
            ? `每当一名角色（${name}除外）造成一次伤害，该角色失去一点体力，${name}（若不是受伤害角色）回复一点体力`
            : '未发动'
        },
      },
      content: [
        ({ player }) =>
          player
            .chooseControlList(get.prompt('xuezhou'), [
              '每当一名其他角色在一个回合中首次受到伤害，该角色失去一点体力，你回复一点体力',
              '每当一名其他角色在一个回合中首次造成伤害，该角色失去一点体力，你（若不是受伤害角色）回复一点体力',
            ])
            .set('choice', Math.random() < 0.65 ? 0 : 1),
        ({ player, result }) => {
          if (result.control === 'cancel2') {
            delete _status.xuezhou
            return player.unmarkSkill('xuezhou')
          }
          player.logSkill('xuezhou')
          player.storage.xuezhou = result.index + 1
          player.markSkill('xuezhou', true)
          _status.xuezhou = player
        },
      ],
      ai: { threaten: 2.5 },
    },
    xuezhou_hp: {
      trigger: { player: 'damageEnd', source: 'damageEnd' },
      silent: true,
      filter: (event, player) => {
        const { xuezhou: witch, currentPhase } = _status
        if (!witch?.isIn() || witch === player || !player.isIn() || currentPhase?.hasSkill('xuezhou_hp2')) return false
        return player === (witch.storage.xuezhou === 1 ? event.player : event.source)
      },
      content: [
        () => game.delayx(),
        ({ player, trigger }) => {
          const witch = _status.xuezhou!
          _status.currentPhase?.addTempSkill('xuezhou_hp2')
          witch.logSkill('xuezhou', player)
          player.loseHp()
          if (witch !== trigger.player) witch.recover()
        },
      ],
    },
    xuezhou_hp2: {},
  },
  texts: {
    gw_yenaifa: '叶奈法',
    xuezhou: '血咒',
    xuezhou_info:
      '准备阶段，你可以选择一项，持续到你的下个准备阶段：每回合首次有其他角色受到伤害后，其失去1点体力，你回复1点体力；或每回合首次有其他角色造成伤害后，其失去1点体力，若受伤的不是你，你回复1点体力。',
  },
}

declare global {
  interface Status {
    /** The owner of the active 血咒. */
    xuezhou?: Player
  }
}
