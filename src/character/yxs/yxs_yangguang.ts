export const yxs_yangguang: Character = {
  entry: ['male', 'qun', 3, ['shiqin', 'yaoyi']],
  intro:
    '隋文帝的次子，曾统兵灭陈，用计夺得太子之位，即位后史称隋炀帝，世人多疑他弑父杀兄。他营建东都，开凿大运河，又三征高句丽，屡次巡游，徭役繁重，致使天下大乱，最后在江都被叛变的禁军缢杀。',
  skills: {
    shiqin: {
      trigger: { global: 'dying' },
      forced: true,
      priority: 9,
      logTarget: 'player',
      filter: ({ player: dying }, player) => dying !== player && dying.isAlive() && dying.hp <= 0 && dying.group === 'qun',
      content: [
        ({ trigger }) => {
          game.delayx()
          trigger.player.die()
        },
        ({ trigger }) => {
          if (trigger.player.isAlive()) return
          trigger.dropReactions()
          trigger.cancel()
        },
      ],
    },
    yaoyi: {
      trigger: { player: 'damageEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.group !== 'qun' && seat.countCards('h') > 0),
      filter: ({ num }) => num > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            count: [1, 2],
            ai: (target, player) => 0.5 - get.attitude(player, target),
          }),
        ({ event, player, targets }) => {
          const payer = (event.target = targets.shift()!)
          if (payer) payer.chooseCard(true, `交给${get.translation(player)}一张手牌`).set('ai', (card) => -get.value(card))
          else event.finish()
        },
        ({ event, player, target, result }) => {
          if (target.isIn() && result.cards?.length) target.give(result.cards, player)
          event.goto(1)
        },
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        expose: 0.2,
        effect: {
          target: (card, player, target) => {
            const damage = get.tag(card, 'damage')
            if (!damage) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (
              !target.hasFriend() ||
              target.hp < 2 ||
              !game.hasPlayer((seat) => seat !== player && seat.group !== 'qun' && get.attitude(player, seat) <= 0)
            )
              return
            return [1, damage * (target.hp >= 4 ? 2 : target.hp === 3 ? 1.5 : 0.5)]
          },
        },
      },
    },
  },
  texts: {
    yxs_yangguang: '杨广',
    shiqin: '弑亲',
    shiqin_info: '锁定技，当其他群势力角色进入濒死状态时，其立即死亡。',
    yaoyi: '徭役',
    yaoyi_info: '当你受到伤害后，你可以令至多两名非群势力的其他角色各交给你一张手牌。',
  },
}
