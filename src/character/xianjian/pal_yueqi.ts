export const pal_yueqi: Character = {
  entry: ['female', 'wei', 3, ['tianwu', 'liguang', 'shiying']],
  skills: {
    tianwu: {
      alter: true,
      trigger: { player: 'useCardToBegin' },
      frequent: true,
      logTarget: 'target',
      filter: ({ target, targets }, player) =>
        targets?.length === 1 && !(get.is.altered('tianwu') && player.hasSkill('tianwu2')) && player.getEnemies().includes(target),
      content: [
        ({ player, trigger }) => {
          trigger.target.getDebuff()
          player.addTempSkill('tianwu2')
        },
      ],
    },
    tianwu2: {},
    liguang: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0 && player.canMoveCard(),
      content: [
        ({ player }) =>
          player
            .askDiscard({ check: (card) => _status.event.$willing && 7 - get.useful(card), prompt2: '弃置一张手牌并移动场上的一张牌' })
            .set('$willing', player.canMoveCard(true)),
        ({ player }) => player.moveCard(true),
      ],
      ai: { expose: 0.2, threaten: 1.3 },
    },
    shiying: {
      unique: true,
      limited: true,
      skillAnimation: 'epic',
      animationColor: 'water',
      trigger: { global: 'dieBefore' },
      logTarget: 'player',
      filter: (event, player) => event.player !== player && !player.storage.shiying,
      check: (event, player) => get.attitude(player, event.player) >= 3,
      content: [
        ({ event, player, trigger }) => {
          trigger.cancel()
          player.awakenSkill('shiying')
          event.targets = [player, trigger.player]
          for (const seat of event.targets) {
            seat.hp = seat.maxHp = 3
            seat.update()
            seat.clearSkills()
          }
        },
        ({ targets }) => {
          for (const seat of targets.filter((each) => each.countCards('hej'))) {
            seat.$throw(seat.getCards('hej'))
            seat.lose(seat.getCards('hej')).quiet()
          }
        },
        ({ targets }) => game.asyncDraw(targets, 3),
      ],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    pal_yueqi: '越祈',
    tianwu: '天舞',
    tianwu_info: '当你使用牌仅指定一名敌方角色为目标后，你可以令其受到一个随机的负面效果。',
    tianwu_info_alter: '每回合限一次，当你使用牌仅指定一名敌方角色为目标后，你可以令其受到一个随机的负面效果。',
    liguang: '离光',
    liguang_info: '结束阶段，你可以弃置一张手牌，移动场上的一张牌。',
    shiying: '逝影',
    shiying_info:
      '限定技，当其他角色即将死亡时，你可以防止之：你与其的体力上限和体力值均变为3，失去所有技能和区域里的所有牌，然后各摸三张牌。',
  },
}
