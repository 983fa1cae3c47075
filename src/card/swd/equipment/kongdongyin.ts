import { createArtifact, createTreasure } from './gear.ts'

export const kongdongyin: CardFile = {
  kind: createArtifact(createTreasure(['kongdongyin'], (_card, { hp }) => (hp === 1 ? 10 : hp === 2 ? 7 : 5))),
  skills: {
    kongdongyin: {
      trigger: { player: 'dieBefore' },
      forced: true,
      filter: (_event, player) => player.maxHp > 0,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.hp = 1
          player.update()
          player.draw()
          player.discard(player.getCards('e', { subtype: 'equip5' }))
          game.delay()
        },
      ],
    },
  },
  texts: { kongdongyin: '崆峒印', kongdongyin_bg: '印', kongdongyin_info: '令你抵挡一次死亡：将体力值变为1并摸一张牌，然后弃置此牌。' },
}
