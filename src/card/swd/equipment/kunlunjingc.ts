import { createArtifact, createTreasure } from './gear.ts'

export const kunlunjingc: CardFile = {
  kind: createArtifact(createTreasure(['kunlunjingc'], 6)),
  skills: {
    kunlunjingc: {
      enable: 'phaseUse',
      usable: 1,
      delay: false,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ event }) => event.takeTop(3),
        ({ player, cards }) => player.chooseCardButton(cards, true, '选择一张牌').set('ai', ({ link }) => get.value(link)),
        ({ event, player, result }) => {
          event.$picked = result.links[0]
          player.chooseCard(true, '用一张手牌替换' + get.translation(event.$picked))
        },
        ({ event, player, cards, result }) => {
          player.$throw(1, 1000)
          game.putOnPile(cards.flatMap((card) => (card === event.$picked ? result.cards : card)))
          player.gain(event.$picked, 'draw')
          game.delay()
        },
      ],
      ai: { order: 10, result: { player: 1 } },
    },
  },
  texts: {
    kunlunjingc: '昆仑镜',
    kunlunjingc_bg: '镜',
    kunlunjingc_info: '出牌阶段限一次，你可以观看牌堆顶的三张牌，然后用一张手牌替换其中的一张。',
  },
}
