import { createGoldSpell } from '../tiers.ts'

export const gw_leizhoushu: CardFile = {
  kind: createGoldSpell({
    content: [
      ({ player }) => {
        if (!player.hasSkill('gw_leizhoushu')) return player.addSkill('gw_leizhoushu')
        player.storage.gw_leizhoushu = (player.storage.gw_leizhoushu ?? 1) + 1
        player.markSkill('gw_leizhoushu', true)
      },
    ],
    ai: {
      order: 0.5,
      result: {
        player: (player) =>
          1 - game.countPlayer((seat) => seat !== player && seat.isMaxHandcard() && Math.sign(get.attitude(player, seat))),
      },
    },
  }),
  skills: {
    gw_leizhoushu: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      nopop: true,
      mark: true,
      intro: {
        content: (times?: number) =>
          '锁定技，准备阶段，你令手牌数为全场最多的所有其他角色各随机弃置一张手牌，若目标不包含敌方角色，将一名随机敌方角色追加为额外目标' +
          (times ? `（重复${times}次）` : ''),
      },
      filter: (_event, player) => !player.isMaxHandcard(true),
      content: [
        ({ event, player }) => {
          const struck = game.filterPlayer((seat) => seat !== player && seat.isMaxHandcard()).sortBySeat(player)
          if (!struck.some((seat) => seat.isEnemiesOf(player))) struck.push(...player.getEnemies().randomGets(1))
          if (!struck.length) return
          player.line(struck, 'green')
          for (const seat of struck) seat.randomDiscard('h', false)
          game.delay()
          event.$done = (event.$done ?? 0) + 1
          if (event.$done < player.storage.gw_leizhoushu) event.redo()
        },
      ],
    },
  },
  texts: {
    gw_leizhoushu: '雷咒术',
    gw_leizhoushu_info:
      '获得技能〖雷咒术〗（准备阶段，手牌最多的其他角色各随机弃置一张手牌，若其中没有敌方角色，则追加一名随机敌方角色；结算X次，X为本局获得此技能的次数），然后结束出牌阶段。',
  },
}
