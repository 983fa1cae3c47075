export const sp_jiangwei: Character = {
  entry: ['male', 'wei', 4, ['kunfen', 'fengliang']],
  skills: {
    kunfen: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ event, player }) => {
          const { hp } = player
          const hand = player.countCards('h')
          if (player.storage.kunfen || event.skillHidden)
            player.chooseBool(get.prompt('kunfen'), hp > 3 || (hp === 3 && hand < 3) || (hp === 2 && !hand)).orEnd()
        },
        ({ player }) => {
          player.logSkill('kunfen')
          player.loseHp()
        },
        ({ player }) => player.draw(2),
      ],
      changedInfo: ({ storage }) => (storage.kunfen ? '结束阶段，你可以失去1点体力，然后摸两张牌。' : undefined),
      ai: { threaten: 1.5 },
    },
    fengliang: {
      audio: 2,
      unique: true,
      skillAnimation: true,
      derivation: 'tiaoxin',
      trigger: { player: 'dying' },
      forced: true,
      priority: 10,
      filter: (_event, player) => !player.storage.kunfen,
      content: [
        ({ player }) => player.loseMaxHp(),
        ({ player }) => {
          if (player.hp < 2) player.recover(2 - player.hp)
          player.addSkill('tiaoxin')
          game.broadcastAll((seat: Player) => void (seat.storage.kunfen = true), player)
          player.syncStorage('kunfen')
          player.awakenSkill('fengliang')
        },
      ],
    },
  },
  texts: {
    sp_jiangwei: 'sp姜维',
    kunfen: '困奋',
    kunfen_info: '锁定技，结束阶段，你失去1点体力，然后摸两张牌。',
    fengliang: '逢亮',
    fengliang_info: '觉醒技，当你进入濒死状态时，你减1点体力上限，将体力回复至2点，获得技能【挑衅】，并将“困奋”改为非锁定技。',
  },
}
