export const beimihu: Character = {
  entry: ['female', 'qun', 3, ['zongkui', 'guju', 'baijia']],
  skills: {
    zongkui: {
      trigger: { player: 'phaseBegin', global: 'roundStart' },
      direct: true,
      $findUnmarked: (player: Player, name: string): Player[] =>
        game.filterPlayer((seat) => seat !== player && !seat.hasSkill('zongkui_mark') && (name !== 'roundStart' || seat.isMinHp())),
      filter: (_event, player, name) => lib.skill.zongkui.$findUnmarked(player, name).length > 0,
      content: [
        ({ event, player }) =>
          player.askTarget({
            among: lib.skill.zongkui.$findUnmarked(player, event.triggername),
            ai: (target, player) => (target.isMinHp() ? 0.5 : 1 + _status.event.getRand()) + (get.attitude(player, target) < 0 ? 0.5 : 0),
          }),
        ({ target }) => target.addSkill('zongkui_mark'),
      ],
      subSkill: { mark: { mark: true, intro: { content: '已获得“傀”标记' } } },
      ai: { combo: 'guju', threaten: 1.4 },
    },
    guju: {
      trigger: { global: 'damageAfter' },
      forced: true,
      init: (player) => void (player.storage.guju = 0),
      filter: (event, player) => event.player !== player && event.player.hasSkill('zongkui_mark'),
      content: [
        ({ player }) => {
          player.draw()
          player.changeMarks('guju')
        },
      ],
      intro: { content: '已因此技能获得#张牌' },
      ai: { combo: 'zongkui' },
    },
    baijia: {
      unique: true,
      skillAnimation: true,
      animationColor: 'epic',
      derivation: 'bmcanshi',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.hasSkill('guju') && player.storage.guju >= 7,
      content: [
        ({ player }) => {
          const unmarked = game.filterPlayer((seat) => seat !== player && !seat.hasSkill('zongkui_mark'))
          player.awakenSkill('baijia')
          player.gainMaxHp()
          player.recover()
          player.line(unmarked, 'green')
          for (const seat of unmarked) seat.addSkill('zongkui_mark')
          player.removeSkill('guju')
          player.addSkill('bmcanshi')
        },
      ],
      ai: { combo: 'guju' },
    },
    bmcanshi: {
      group: ['bmcanshi_add', 'bmcanshi_remove'],
      subSkill: {
        add: {
          trigger: { player: 'useCard' },
          direct: true,
          among: (event: GameEvent) => event.otherTargets('inRange').filter((seat) => seat.hasSkill('zongkui_mark')),
          filter: ({ card, targets, finished }) => {
            const { multitarget, allowMultiple, type } = lib.card[card.name]
            return !finished && targets.length === 1 && !multitarget && allowMultiple !== false && type !== 'equip' && type !== 'delay'
          },
          content: [
            ({ player, trigger }) =>
              player
                .askTarget({
                  count: [1, Infinity],
                  ai: (target, player) => get.effect(target, _status.event.$card, player, player),
                })
                .set('$card', trigger.card)
                .set('autodelay', true),
            ({ trigger, targets }) => {
              for (const seat of targets) seat.removeSkill('zongkui_mark')
              trigger.addTargets(targets)
            },
          ],
        },
        remove: {
          trigger: { target: 'useCardToBefore' },
          filter: ({ targets, player: user, finished }) => !finished && targets?.length === 1 && user.hasSkill('zongkui_mark'),
          check: ({ card, player: user }, player) => get.attitude(user, player) < 0 && get.effect(player, card, user, player) < 0,
          logTarget: 'player',
          content: [
            ({ trigger }) => {
              trigger.cancel()
              trigger.player.removeSkill('zongkui_mark')
              game.delay()
            },
          ],
        },
      },
    },
  },
  texts: {
    beimihu: '卑弥呼',
    zongkui: '纵傀',
    zongkui_info: '回合开始时，你可以令一名其他角色获得“傀”标记；每轮开始时，你可以令一名体力值最小的其他角色获得“傀”标记。',
    zongkui_mark: '纵傀',
    zongkui_mark_bg: '傀',
    guju: '骨疽',
    guju_info: '锁定技，有“傀”标记的其他角色受到伤害后，你摸一张牌。',
    baijia: '拜假',
    baijia_info:
      '觉醒技，准备阶段，若你因“骨疽”获得的牌不少于七张，你加1点体力上限，回复1点体力，令所有其他角色获得“傀”标记，然后失去技能【骨疽】，获得技能【蚕食】。',
    bmcanshi: '蚕食',
    bmcanshi_info:
      '当你使用基本牌或普通锦囊牌仅指定一个目标时，你可以移去任意名角色的“傀”标记，令其也成为目标；当你成为有“傀”标记的角色使用的牌的唯一目标时，你可以移去其标记，令此牌对你无效。',
  },
}
