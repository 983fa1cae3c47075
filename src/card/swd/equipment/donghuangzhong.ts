import { createArtifact, createTreasure } from './gear.ts'

export const donghuangzhong: CardFile = {
  kind: createArtifact(createTreasure(['donghuangzhong'], 7)),
  skills: {
    donghuangzhong: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({ check: (card) => 8 - get.useful(card), ai: (target, player) => -get.attitude(player, target) }),
        ({ target }) => {
          const tricks = get.inpile('delay', (name) => !lib.card[name].cancel && !target.hasJudge(name))
          if (!tricks.length || !target.isIn()) return
          const card = game.createCard(tricks.randomGet())
          target.addJudge(card)
          target.$draw(card)
          game.delay()
        },
      ],
    },
  },
  texts: {
    donghuangzhong: '东皇钟',
    donghuangzhong_bg: '钟',
    donghuangzhong_info: '结束阶段，你可以弃置一张手牌，将一张随机的延时锦囊牌置入一名角色的判定区。',
  },
}
