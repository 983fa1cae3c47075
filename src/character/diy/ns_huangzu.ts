export const ns_huangzu: Character = {
  entry: ['male', 'qun', 4, ['nsjihui', 'nsmouyun']],
  title: '#r玩家设计·江夏太守',
  skills: {
    nsjihui: {
      trigger: { global: 'discardAfter' },
      filter: ({ cards }) => cards.length >= 3 && _status.currentPhase,
      content: [
        ({ player }) => {
          player.insertPhase()
          player.removeSkill('nsjihui_use')
          player.storage.nsjihui_use = _status.currentPhase
          player.addSkill('nsjihui_use')
        },
      ],
      subSkill: {
        use: {
          trigger: { player: ['phaseAfter', 'phaseCancelled'] },
          forced: true,
          popup: false,
          mark: 'character',
          intro: { content: '使用牌只能指定自己与$为目标' },
          onremove: true,
          // If the player has gained another extra turn since then, the restriction lasts until the end of that turn.
          filter: (event, player) => {
            const isExtraTurn = ({ skill, player: seat }: GameEvent): boolean => skill === 'nsjihui' && seat === player
            return isExtraTurn(event) && !event.parent!.next.some((turn) => turn !== event && isExtraTurn(turn))
          },
          content: [({ player }) => player.removeSkill('nsjihui_use')],
          mod: {
            playerEnabled: (_card, player, target) => (target === player || target === player.storage.nsjihui_use ? undefined : false),
          },
        },
      },
    },
    nsmouyun: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.hp % 2 === 1 || game.roundNumber % 2 === 1,
      filterTarget: (_card, player, target) => target !== player && target.isDamaged() && target.isMinHp(),
      content: [
        ({ player, target }) => {
          const count = Math.min(target.maxHp - target.hp, target.countCards('hej'))
          if (count > 0) player.discardPlayerCard(target, 'hej', count, true)
        },
      ],
      ai: { order: 10, result: { target: (_player, target) => target.hp - target.maxHp } },
    },
  },
  texts: {
    ns_huangzu: '黄祖',
    nsjihui: '急恚',
    nsjihui_info: '当一名角色一次弃置至少三张牌后，你可以获得一个额外的回合；直到该回合结束，你使用牌只能指定自己与当前回合角色为目标。',
    nsmouyun: '谋运',
    nsmouyun_info:
      '出牌阶段限一次，若你的体力值或当前轮数为奇数，你可以弃置一名体力值最小且已受伤的其他角色区域里的X张牌（X为其已损失的体力值）。',
  },
}
