export const hs_bchillmaw: Character = {
  entry: ['male', 'wei', 5, ['hanshuang', 'bingshi']],
  intro: '盘旋在比武场上空的冰霜骨龙。它活着时冻住对手，倒下时冻住所有人。',
  skills: {
    hanshuang: {
      alter: true,
      trigger: { source: 'damageEnd' },
      forced: true,
      logTarget: 'player',
      filter: (event) => event.card && get.color(event.card) === 'black' && event.victimRemains() && !event.player.isTurnedOver(),
      content: [
        ({ player, trigger }) => {
          trigger.player.turnOver()
          if (get.is.altered('hanshuang')) trigger.player.draw()
          player.loseHp()
        },
      ],
      ai: {
        threaten: 1.5,
        effect: {
          player: (card, player, target) => {
            if (!get.tag(card, 'damage') || get.color(card) !== 'black') return
            return player.hp <= 1 && target?.hp > 1 ? 'zeroplayertarget' : [1, 0, 1, -2]
          },
        },
      },
    },
    bingshi: { global: 'bingshi2', locked: true },
    bingshi2: {
      trigger: { global: 'dieAfter' },
      forced: true,
      popup: false,
      logv: false,
      filter: ({ player }) => player.hasSkill('bingshi'),
      content: [
        ({ player, trigger }) => {
          if (!trigger.$frozen) game.logv(trigger.player, 'bingshi', game.filterPlayer(), trigger)
          trigger.$frozen = true
          trigger.player.line(player, 'thunder')
          player.damage('thunder', 'nosource')
        },
      ],
    },
  },
  texts: {
    hs_bchillmaw: '冰喉',
    hanshuang: '寒霜',
    hanshuang_info: '锁定技，当你使用黑色牌对武将牌正面朝上的角色造成伤害后，其翻面，然后你失去1点体力。',
    hanshuang_info_alter: '锁定技，当你使用黑色牌对武将牌正面朝上的角色造成伤害后，其翻面并摸一张牌，然后你失去1点体力。',
    bingshi: '冰噬',
    bingshi_info: '锁定技，你死亡后，所有角色各受到1点无来源的雷电伤害。',
  },
}
