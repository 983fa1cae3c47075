/** The revealed loyalist has one of these two skills, depending on the character. */
export default {
  skill: {
    dongcha: {
      unique: true,
      forceunique: true,
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat.countDiscardableCards(player, 'ej')),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) => target.countDiscardableCards(player, 'ej') > 0,
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              const [trick, second] = target.getCards('j')
              if (attitude > 0 && trick) {
                const name = trick.viewAs || trick.name
                if (second || name === 'guohe' || get.effect(target, { name }, player, player) < 0) return 2 * attitude
              }
              const heals = !!target.getEquip('baiyin') && target.isDamaged()
              if (attitude > 0 && heals && get.recoverEffect(target, player, player) > 0) {
                if (target.hp === 1 && !target.hujia) return 1.6 * attitude
                return target.hp === 2 ? 0.01 * attitude : 0
              }
              const equipped = target.countCards('e')
              if (target.hasSkillTag('noe') || (heals && equipped === 1)) return 0
              return (attitude <= 0 && !equipped ? 1.5 : -1.5) * attitude
            },
          }),
        ({ target }) => {
          target.addExpose(0.1)
          game.delayx()
        },
        ({ player, target }) => player.discardPlayerCard(target, 'ej', true),
      ],
      group: ['dongcha_begin', 'dongcha_log'],
      subSkill: {
        begin: {
          trigger: { global: 'gameStart' },
          forced: true,
          popup: false,
          content: [
            ({ player }) => {
              const rebel = game.players.filter((seat) => seat.identity === 'fan').randomGet()
              player.storage.dongcha = rebel
              if (_status.connectMode)
                player.chooseControl('ok').set('dialog', [`${get.translation(rebel)}是反贼`, [[rebel.name], 'character']])
              else if (player === game.me) {
                rebel.setIdentity('fan')
                rebel.node.identity.classList.remove('guessing')
                rebel.fanfixed = true
                player.line(rebel, 'green')
                player.popup('dongcha')
              }
            },
          ],
        },
        log: {
          trigger: { player: 'useCard' },
          forced: true,
          popup: false,
          filter: ({ targets }, player) => targets.length === 1 && targets[0] === player.storage.dongcha && targets[0].ai.shown! < 0.95,
          content: [({ trigger }) => trigger.targets[0].addExpose(0.2)],
        },
      },
    },
    sheshen: {
      unique: true,
      forceunique: true,
      trigger: { global: 'dieBefore' },
      forced: true,
      filter: (event, player) => event.player === game.zhu && player.hp > 0,
      logTarget: 'player',
      content: [
        ({ player, trigger }) => {
          const { player: lord } = trigger
          const cards = player.getCards('he')
          lord.gainMaxHp()
          if (player.hp > lord.hp) lord.recover(player.hp - lord.hp)
          if (cards.length) {
            lord.gain(cards, player)
            player.$giveAuto(cards, lord)
          }
          trigger.cancel()
          player.die()
        },
      ],
    },
  },
  translate: {
    dongcha: '洞察',
    dongcha_info: '游戏开始时，随机一名反贼的身份对你可见；准备阶段，你可以弃置场上的一张牌',
    sheshen: '舍身',
    sheshen_info: '锁定技，主公处于濒死状态即将死亡时，令主公+1体力上限，回复体力至X点（X为你的体力值数），获得你的所有牌，然后你死亡',
  },
} satisfies Partial<ModeModule>
