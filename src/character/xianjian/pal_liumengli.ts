export const pal_liumengli: Character = {
  entry: ['female', 'wei', 3, ['tianxian', 'runxin', 'zhimeng']],
  intro: '寿阳县令的养女，娴静聪慧，善弹箜篌、调制香料。本是梦貘一族的少主，终须归去。',
  skills: {
    tianxian: {
      trigger: { player: 'useCardToBefore' },
      forced: true,
      priority: 5.5,
      filter: ({ card, finished }) => card.name === 'sha' && !finished,
      content: [
        ({ trigger }) => trigger.target.judge((card) => (get.color(card) === 'black' ? 1 : 0)),
        ({ trigger, result }) => {
          if (result.bool) trigger.cancel()
        },
      ],
      mod: {
        targetInRange: (card) => (card.name === 'sha' ? true : undefined),
        selectTarget: (card, _player, range) => {
          if (card.name === 'sha' && range[1] !== -1) range[1] = Infinity
        },
      },
    },
    runxin: {
      trigger: { player: ['useCard', 'respondEnd'] },
      direct: true,
      filter: ({ card }) => card && get.suit(card) === 'heart' && game.hasPlayer((seat) => seat.isDamaged()),
      content: [
        ({ player, trigger: { card, targets } }) =>
          player
            .askTarget({
              filter: (_card, _player, target) => target.isDamaged(),
              ai: (target, player) => {
                const wish = lib.skill.runxin.$getHelpValue(target, player)
                return wish > 0 && target === player && _status.event.$healsAnyway ? 0.5 : wish
              },
            })
            .set('$healsAnyway', card.name === 'tao' && targets?.[0] === player && player.hp === player.maxHp - 1)
            .set('autodelay', true),
        ({ target }) => target.recover(),
      ],
      $getHelpValue: (target: Player, player: Player) => {
        const attitude = get.attitude(player, target)
        return attitude > 0 && target.hp <= 2 ? attitude + (target.hp === 2 ? 1 : 3) : attitude
      },
      ai: { expose: 0.3, threaten: 1.5 },
    },
    zhimeng: {
      alter: true,
      locked: true,
      unique: true,
      gainable: true,
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) =>
          player.askTarget({ filter: lib.filter.notMe, ai: (target, player) => lib.skill.runxin.$getHelpValue(target, player) }),
        ({ player, target }) => {
          if (get.is.altered('zhimeng')) return target.draw()
          const dream = get.topCards(1)
          target.$draw(dream)
          target.stash('zhimeng2', dream)
          target.addSkill('zhimeng2')
          player.addSkill('zhimeng3')
        },
      ],
      ai: { expose: 0.2 },
    },
    zhimeng2: {
      trigger: { target: 'useCardToBegin' },
      frequent: true,
      filter: ({ card }, player) => lib.skill.zhimeng2.$hasStoredType(card, player),
      content: [({ player }) => player.draw()],
      $hasStoredType: (card: CardLike, player: Player) =>
        player.stashed('zhimeng2').some((dream) => get.type(dream, 'trick') === get.type(card, 'trick')),
      onremove: true,
      mark: 'card',
      intro: { content: 'cards' },
      ai: { effect: { target: (card, _player, target) => (lib.skill.zhimeng2.$hasStoredType(card, target) ? [1, 0.5] : undefined) } },
    },
    /** Ends the dream. A skill of its own, because the owner can lose 织梦 before. */
    zhimeng3: {
      temp: true,
      trigger: { player: ['phaseBegin', 'dieBegin'] },
      silent: true,
      content: [
        ({ player, trigger }) => {
          for (const seat of game.filterPlayer((each) => each.stashed('zhimeng2').length > 0)) {
            if (trigger.name !== 'die' || trigger.player !== seat) {
              const dream = seat.unstash('zhimeng2')
              game.log(seat, '发动织梦，获得了', dream)
              seat.gain(dream, 'gain2').log = false
              seat.popup('zhimeng')
            }
            seat.removeSkill('zhimeng2')
          }
          player.removeSkill('zhimeng3')
        },
      ],
    },
  },
  texts: {
    pal_liumengli: '柳梦璃',
    tianxian: '天弦',
    tianxian_info: '锁定技，你使用【杀】无距离限制且可指定任意名目标；每名目标角色须进行判定，若结果为黑色，此【杀】对其无效。',
    runxin: '润心',
    runxin_info: '当你使用或打出红桃牌时，你可以令一名角色回复1点体力。',
    zhimeng: '织梦',
    zhimeng_info:
      '结束阶段，你可以将牌堆顶的牌置于一名其他角色的武将牌上：其成为同类别的牌的目标时可以摸一张牌；你的下个回合开始或你死亡时，其获得此牌。',
    zhimeng_info_alter: '结束阶段，你可以令一名其他角色摸一张牌。',
    zhimeng2: '织梦',
    zhimeng3: '织梦',
  },
}
