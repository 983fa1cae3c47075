export const gw_gaier: Character = {
  entry: ['male', 'shu', 3, ['hunmo']],
  intro: '艾恩·艾尔精灵的总督，爱画笔胜过爱刀剑，把忠诚与真相都看得很重。',
  skills: {
    hunmo: {
      enable: 'phaseUse',
      group: 'hunmo_draw',
      $hasSmallHand: (seat: Player): boolean => seat.countCards('h') < 2,
      $canTarget: (player: Player, seat: Player): boolean =>
        seat !== player && !seat.hasSkill('hunmo2') && lib.skill.hunmo.$hasSmallHand(seat) === lib.skill.hunmo.$hasSmallHand(player),
      filter: (_event, player) => game.hasPlayer((seat) => lib.skill.hunmo.$canTarget(player, seat)),
      filterTarget: (_card, player, target) => lib.skill.hunmo.$canTarget(player, target),
      content: [
        ({ player, target }) => {
          target.addTempSkill('hunmo2')
          if (lib.skill.hunmo.$hasSmallHand(player)) game.asyncDraw([target, player])
          else for (const seat of [player, target]) seat.chooseToDiscard(true).delay = false
          game.delay()
        },
      ],
      subSkill: {
        draw: {
          trigger: { player: 'phaseEnd' },
          direct: true,
          filter: (_event, player) => get.skillCount('hunmo', player) >= 3,
          content: [
            ({ player }) =>
              player.askTarget({
                prompt: get.prompt('魂墨：造成一点伤害'),
                prompt2: '',
                ai: (target, player) => get.damageEffect(target, player, player),
              }),
            ({ target }) => target.damage(),
          ],
        },
      },
      ai: {
        order: (_item, player) => (lib.skill.hunmo.$hasSmallHand(player ?? _status.event.player) ? 11 : 6),
        threaten: 1.2,
        result: {
          target: (player) => (lib.skill.hunmo.$hasSmallHand(player) ? 1 : player.hasCard((card) => get.value(card) <= 5, 'h') ? -1 : 0),
        },
      },
    },
    hunmo2: {},
  },
  texts: {
    gw_gaier: '盖尔',
    hunmo: '魂墨',
    hunmo_info:
      '出牌阶段对每名其他角色限一次，若你与其手牌数都小于2，你可以与其各摸一张牌；若都不小于2，你可以与其各弃置一张手牌。结束阶段，若你本回合发动过至少三次此技能，你可以对一名角色造成1点伤害。',
  },
}
