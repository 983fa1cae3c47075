import { createArtifact, createTreasure } from './gear.ts'

export const shennongding: CardFile = {
  kind: createArtifact(createTreasure(['shennongding'], 6)),
  skills: {
    shennongding: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.isDamaged() && player.countCards('h') > 1,
      filterCard: true,
      selectCard: 2,
      check: (card) => (get.tag(card, 'recover') ? 0 : 7 - get.value(card)),
      content: [({ player }) => player.recover()],
      ai: { order: 2.5, result: { player: (player) => get.recoverEffect(player, player, player) } },
    },
  },
  texts: { shennongding: '神农鼎', shennongding_bg: '鼎', shennongding_info: '出牌阶段限一次，你可以弃置两张手牌，然后回复1点体力。' },
}
