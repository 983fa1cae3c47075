export const sunce: Character = {
  entry: ['male', 'wu', 4, ['jiang', 'hunzi', 'zhiba'], ['zhu']],
  pairs: ['zhouyu', 'taishici', 'daqiao'],
  intro:
    '字伯符，孙坚长子，人称“小霸王”。以传国玉玺向袁术借兵，渡江转战，数年间平定江东。性阔达，善用人，士民见者莫不乐为致死。公元200年遇刺重伤，临终托基业于弟孙权，年仅二十六。',
  skills: {
    jiang: {
      audio: 2,
      trigger: { player: ['shaBefore', 'juedouBefore'], target: ['shaBefore', 'juedouBefore'] },
      frequent: true,
      filter: ({ card }) => card.name === 'juedou' || get.color(card) === 'red',
      content: [({ player }) => player.draw()],
      ai: {
        effect: {
          target: (card) => {
            if (card.name === 'sha' && get.color(card) === 'red') return [1, 0.6]
          },
          player: (card) => {
            if (card.name === 'sha' && get.color(card) === 'red') return [1, 1]
          },
        },
      },
    },
    hunzi: {
      audio: 2,
      unique: true,
      skillAnimation: true,
      derivation: ['reyingzi', 'yinghun'],
      trigger: { player: 'phaseBeginStart' },
      forced: true,
      priority: 3,
      filter: (_event, player) => player.hp === 1 && !player.storage.hunzi,
      content: [
        ({ player }) => {
          player.loseMaxHp()
          player.addSkill('reyingzi')
          player.addSkill('yinghun')
          player.awakenSkill('hunzi')
          player.storage.hunzi = true
        },
      ],
      ai: {
        maixie: true,
        threaten: (_player, target) => (target.hp === 1 ? 2 : 0.5),
        effect: {
          target: (card, _player, target) => {
            const { currentPhase } = _status
            if (get.tag(card, 'damage') !== 1 || target.hp !== 2 || target.isTurnedOver() || !target.hasFriend()) return
            if (currentPhase && currentPhase !== target && get.distance(currentPhase, target, 'absolute') <= 3) return [0.5, 1]
          },
        },
      },
    },
    zhiba: { zhuSkill: true, unique: true, global: 'zhiba2' },
    /** Every seat has `zhiba2`, which lets it help a lord who has 制霸. */
    zhiba2: {
      audio: 2,
      forceaudio: true,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) =>
        player.group === 'wu' && player.countCards('h') > 0 && game.hasPlayer((lord) => lib.skill.zhiba2.$accepts(lord, player)),
      prompt: '与主公拼点，若你没赢，其获得两张拼点牌',
      filterTarget: (_card, player, target) => lib.skill.zhiba2.$accepts(target, player),
      $accepts: (lord: Player, player: Player): boolean => lord !== player && lord.countCards('h') > 0 && lord.hasZhuSkill('zhiba', player),
      content: [
        ({ event, player, target }) => {
          event._result = {} as Result
          if (!target.storage.hunzi) return
          target
            .chooseControl('拒绝', '不拒绝', get.attitude(target, player) > 0 ? 1 : 0)
            .set('prompt', '是否拒绝制霸拼点？')
            .set('prompt2', `若${get.translation(player)}没赢，你获得两张拼点牌`)
        },
        ({ event, player, target, result }) => {
          if (result.control === '拒绝') {
            game.log(target, '拒绝了拼点')
            target.chat('拒绝')
            return event.finish()
          }
          const comparison = player.chooseToCompare(target, (card: Card) => {
            const { event } = _status
            const { target: lord } = event.getParent()
            if (card.name === 'du') return 20
            const wantsToLose = event.player !== lord && get.attitude(event.player, lord) > 0
            return wantsToLose ? -get.number(card) : get.number(card)
          })
          comparison.preserve = 'lose'
        },
        ({ target, result }) => {
          if (!result.bool && !result.cancelled) target.gain([result.player, result.target], 'gain2')
        },
      ],
      ai: {
        order: 1,
        expose: 0.2,
        result: {
          target: (player, target) => {
            if (player.countCards('h', 'du') && get.attitude(player, target) < 0) return -1
            if (player.countCards('h') <= player.hp) return 0
            const numbers = target.getCards('h').map(get.number)
            const highest = Math.min(10, Math.max(...numbers, numbers.length > 1 ? 5 : 0))
            return player.countCards('h', (card) => get.number(card) < highest) ? 1 : 0
          },
        },
      },
    },
  },
  texts: {
    sunce: '孙策',
    jiang: '激昂',
    jiang_info: '当你使用【决斗】或红色【杀】指定目标后，或成为【决斗】或红色【杀】的目标后，你可以摸一张牌。',
    hunzi: '魂姿',
    hunzi_info: '觉醒技，准备阶段，若你的体力值为1，你减1点体力上限，然后获得技能【英姿】和【英魂】。',
    zhiba: '制霸',
    zhiba_info: '主公技，其他吴势力角色的出牌阶段限一次，其可以与你拼点：若其没赢，你获得两张拼点牌。你发动【魂姿】后，可以拒绝此拼点。',
    zhiba2: '制霸',
  },
}
