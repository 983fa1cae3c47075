export const hs_ashamoer: Character = {
  entry: ['female', 'wei', 3, ['asyouzhang']],
  skills: {
    asyouzhang: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      $lacksType: (player: Player, type: string) => !player.hasCard((card) => get.type(card, 'trick') === type),
      filter: (_event, player) => ['basic', 'trick', 'equip'].some((type) => lib.skill.asyouzhang.$lacksType(player, type)),
      content: [
        ({ event }) => void (event.$types = ['basic', 'trick', 'equip']),
        ({ event, player }) => {
          const type = event.$types.shift()
          if (!type) return event.finish()
          event.$card = lib.skill.asyouzhang.$lacksType(player, type) && get.cardPile((card) => get.type(card, 'trick') === type)
          if (event.$card) player.gain(event.$card, 'draw')
        },
        ({ event, player }) => {
          if (player.getCards('h').includes(event.$card) && player.hasUseTarget(event.$card)) player.offerUse(event.$card)
          event.goto(1)
        },
      ],
    },
  },
  texts: {
    hs_ashamoer: '阿莎摩尔',
    asyouzhang: '幽瘴',
    asyouzhang_info:
      '结束阶段，若你的手牌中没有基本牌，你可以从牌堆或弃牌堆获得一张基本牌并可以立即使用之；然后对锦囊牌和装备牌依次执行同样的效果。',
  },
}
