import { createTreasure } from './gear.ts'

const info = '出牌阶段限一次，你可以进行判定。红桃：回复1点体力；方片：摸一张牌；梅花：弃置一名其他角色的一张牌；黑桃：无事发生。'

export const langeguaiyi: CardFile = {
  kind: createTreasure(['longfan'], 7),
  skills: {
    longfan: {
      enable: 'phaseUse',
      usable: 1,
      content: [
        ({ player }) => player.judge((card) => ({ heart: player.isDamaged() ? 2 : 0, diamond: 1, club: 1 })[get.suit(card)] ?? 0),
        ({ event, player, result: { suit } }) => {
          if (suit === 'heart') player.recover()
          if (suit === 'diamond') player.draw()
          if (suit !== 'club') return event.finish()
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
            prompt: '弃置一名角色的一张牌',
            skill: false,
            ai: (target, player) => -get.attitude(player, target),
          })
        },
        ({ player, target }) => {
          player.line(target, 'green')
          player.discardPlayerCard(target, 'he', true)
        },
      ],
      ai: { order: 10, result: { player: 1 } },
    },
  },
  texts: { langeguaiyi: '蓝格怪衣', langeguaiyi_bg: '格', langeguaiyi_info: info, longfan: '龙帆', longfan_info: info },
}
