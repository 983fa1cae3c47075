export const jiaxu: Character = {
  entry: ['male', 'qun', 3, ['luanwu', 'wansha', 'weimu']],
  pairs: ['liqueguosi'],
  intro:
    '字文和，武威姑臧人，算无遗策。董卓死后劝李傕、郭汜反攻长安，天下复乱；佐张绣两败曹操，又劝其归降。官渡定计，离间马超、韩遂，晚年闭门自守，官至太尉，得以善终。',
  skills: {
    luanwu: {
      audio: 2,
      unique: true,
      limited: true,
      skillAnimation: 'epic',
      animationColor: 'thunder',
      enable: 'phaseUse',
      filterTarget: (_card, player, target) => target !== player,
      selectTarget: -1,
      multitarget: true,
      multiline: true,
      content: [
        ({ player, targets }) => {
          player.awakenSkill('luanwu')
          player.oneByOne(targets, [
            ({ target }) => {
              target.animate('target')
              target.chooseToUse(
                '乱武：使用一张杀或流失一点体力',
                { name: 'sha' },
                (card: CardLike, player: Player, target: Player) =>
                  target !== player && player.canUse(card, target) && lib.skill.luanwu.$isNearest(player, target),
              )
            },
            ({ target, result }) => {
              if (!result.bool) target.loseHp()
              game.delay(0.5)
            },
          ])
        },
      ],
      $isNearest: (player: Player, target: Player): boolean => {
        const distance = get.distance(player, target)
        return distance <= 1 || !game.hasPlayer((seat) => seat !== player && get.distance(player, seat) < distance)
      },
      ai: {
        order: 1,
        result: {
          player: (player) => {
            const { zhu: lord } = game
            if (get.mode() === 'identity' && player.identity === 'fan' && lord?.isZhu && lord.hp === 1 && lord.countCards('h') <= 2)
              return 1
            let favour = 0
            for (const seat of game.players) {
              const side = get.sgnAttitude(player, seat)
              const hand = seat.countCards('h')
              if (seat !== player && seat.hp <= 3 && hand <= 2) favour += side / (seat.hp * 2 ** hand)
              if (seat.hp === 1) favour += 1.5 * side
            }
            const risk = player.hp === 1 ? 0 : game.players.length / (player.hp === 2 ? 4 : 3)
            return -favour - risk
          },
        },
      },
    },
    wansha: {
      audio: 2,
      locked: true,
      trigger: { global: 'dying' },
      forced: true,
      priority: 15,
      filter: ({ player: dying }, player) => _status.currentPhase === player && dying !== player,
      content: [],
      global: 'wansha2',
    },
    /** Every seat has `wansha2`: during the turn of a seat with 完杀, the others can use a peach only to save themselves. */
    wansha2: {
      mod: {
        cardSavable: (card, player) => {
          const { currentPhase, dying } = _status
          if (card.name === 'tao' && currentPhase !== player && dying[0] !== player && currentPhase?.hasSkill('wansha')) return false
        },
      },
    },
    weimu: {
      mod: {
        targetEnabled: (card) => {
          if (get.type2(card) === 'trick' && get.color(card) === 'black') return false
        },
      },
    },
  },
  texts: {
    jiaxu: '贾诩',
    luanwu: '乱武',
    luanwu_info: '限定技，出牌阶段，你可以令所有其他角色依次选择一项：1.对距离最近的一名其他角色使用一张【杀】；2.失去1点体力。',
    wansha: '完杀',
    wansha_info: '锁定技，你的回合内，其他角色不能对除自己以外的濒死角色使用【桃】。',
    weimu: '帷幕',
    weimu_info: '锁定技，你不能成为黑色锦囊牌的目标。',
  },
}
