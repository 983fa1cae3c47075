export const pal_yuejinzhao: Character = {
  entry: ['male', 'wei', 4, ['ywuhun', 'yingfeng']],
  skills: {
    ywuhun: {
      alter: true,
      trigger: { player: 'phaseBefore' },
      forced: true,
      filter: ({ skill }) => skill !== 'ywuhun',
      content: [
        ({ event, player }) => {
          event.$holdings = game.snapshotCards()
          event.$pile = Array.from(ui.cardPile.children)
          player.markSkill('ywuhun')
          if (get.is.altered('ywuhun')) player.addTempSkill('ywuhun_end')
          player.phase('ywuhun')
        },
        ({ player }) => {
          player.removeSkill('ywuhun_end')
          game.delay(0.5)
        },
        () => game.animate.window(1),
        ({ event, player }) => {
          player.unmarkSkill('ywuhun')
          game.restoreCards(event.$holdings)
          ui.discardPile.append(...ui.cardPile.children)
          game.putOnPile(event.$pile.map((card: Card) => (card.isInPile() ? card : game.createCard(card))))
          game.animate.window(2)
        },
      ],
      subSkill: {
        end: {
          trigger: { source: 'damageEnd' },
          silent: true,
          priority: 9,
          content: [
            () => {
              if (!game.unwindTo('ywuhun')) return
              game.resetSkills()
              game.restartRescues()
            },
          ],
          ai: { jueqing: true },
        },
      },
      intro: { content: '回合结束后，场上及牌堆中的牌将恢复到回合前的状态' },
    },
    yingfeng: {
      trigger: { player: 'useCardAfter' },
      forced: true,
      filter: (event, player) =>
        event.card.name === 'sha' &&
        event.getParent().name !== 'yingfeng' &&
        player.getEnemies((seat) => lib.skill.yingfeng.$isSpared(seat, event)).length > 0,
      content: [
        ({ player, trigger }) => {
          const enemies = player.pickEnemies(1, { filter: (seat) => lib.skill.yingfeng.$isSpared(seat, trigger), line: false, expose: 0.2 })
          player.useCard({ name: 'sha' }, enemies)
        },
      ],
      $isSpared: (seat: Player, { player, targets }: GameEvent) => !targets.includes(seat) && player.canUse('sha', seat, false),
    },
  },
  texts: {
    pal_yuejinzhao: '越今朝',
    ywuhun: '雾魂',
    ywuhun_info: '锁定技，你的回合开始前，你先进行一个额外的回合；该回合结束后，场上及牌堆中的牌恢复到该回合前的状态。',
    ywuhun_info_alter:
      '锁定技，你的回合开始前，你先进行一个额外的回合，你造成伤害后该回合立即结束；该回合结束后，场上及牌堆中的牌恢复到该回合前的状态。',
    ywuhun_bg: '魂',
    yingfeng: '影锋',
    yingfeng_info: '锁定技，当你不因此技能使用的【杀】结算后，你视为对不是其目标的一名随机敌方角色使用一张【杀】。',
  },
}
