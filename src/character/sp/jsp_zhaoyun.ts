export const jsp_zhaoyun: Character = {
  entry: ['male', 'qun', 3, ['chixin', 'yicong', 'suiren']],
  skills: {
    chixin: {
      group: ['chixin1', 'chixin2'],
      // Raises the owner's attack limit; `chixin3` then limits the attacks on each target.
      mod: { cardUsable: (card, _player, uses) => (card.name === 'sha' ? uses + 20 : undefined) },
      trigger: { player: 'shaBefore' },
      forced: true,
      popup: false,
      filter: (_event, player) => _status.currentPhase === player,
      content: [
        ({ trigger: { target } }) => {
          target.storage.chixin = target.hasSkill('chixin3') ? target.storage.chixin + 1 : 1
          target.addTempSkill('chixin3', ['phaseUseEnd', 'phaseAfter'])
        },
      ],
    },
    chixin1: {
      enable: ['chooseToUse', 'chooseToRespond'],
      filterCard: { suit: 'diamond' },
      position: 'he',
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.countCards('he', { suit: 'diamond' }) > 0,
      prompt: '将一张♦牌当杀使用或打出',
      check: (card) => 5 - get.value(card),
      ai: { respondSha: true },
    },
    chixin2: {
      enable: 'chooseToRespond',
      filterCard: { suit: 'diamond' },
      position: 'he',
      viewAs: { name: 'shan' },
      viewAsFilter: (player) => player.countCards('he', { suit: 'diamond' }) > 0,
      prompt: '将一张♦牌当闪打出',
      check: (card) => 5 - get.value(card),
      ai: {
        respondShan: true,
        effect: { target: (card, _player, _target, current) => (current < 0 && get.tag(card, 'respondShan') ? 0.8 : undefined) },
      },
    },
    chixin3: {
      mod: {
        targetEnabled: (card, player) => {
          if (card.name !== 'sha' || _status.currentPhase !== player || !player.hasSkill('chixin')) return
          const repeatCount = game.filterPlayer((seat) => seat.hasSkill('chixin3')).reduce((sum, seat) => sum + seat.storage.chixin - 1, 0)
          if (player.getCardUsable(card, true) - 20 - repeatCount <= 1) return false
        },
      },
    },
    yicong: { inherit: 'reyicong' },
    suiren: {
      unique: true,
      limited: true,
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => !player.storage.suiren,
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) =>
              player.hp === 1 || (player.hp === 2 && player.countCards('h') <= 1) ? get.attitude(player, target) : 0,
          }),
        ({ player, target }) => {
          player.awakenSkill('suiren')
          player.removeSkill('yicong')
          player.gainMaxHp()
          player.recover()
          target.draw(3)
        },
      ],
    },
  },
  texts: {
    jsp_zhaoyun: '界sp赵云',
    chixin: '赤心',
    chixin_info: '你可以将一张♦牌当【杀】使用或打出，或当【闪】打出；出牌阶段，你对每名角色均可以使用一张【杀】。',
    chixin1: '赤心',
    chixin2: '赤心',
    yicong: '义从',
    yicong_info: '锁定技，若你的体力值大于2，你计算与其他角色的距离-1；若你的体力值不大于2，其他角色计算与你的距离+1。',
    suiren: '随仁',
    suiren_info: '限定技，准备阶段，你可以失去技能【义从】，加1点体力上限并回复1点体力，然后令一名角色摸三张牌。',
  },
}
