import { createTreasure } from './gear.ts'

export const shentoumianju: CardFile = {
  kind: createTreasure(['shentou'], 7),
  skills: {
    shentou: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0 && !player.isMaxHandcard(),
      filterCard: true,
      prompt: '弃置一张手牌，指定一名手牌比你多的角色并进行判定，若结果不为梅花，你获得其一张随机手牌',
      filterTarget: (_card, player, target) => target.countCards('h') > player.countCards('h'),
      check: (card) => 8 - get.value(card),
      content: [
        ({ player }) => player.judge((card) => (get.suit(card) === 'club' ? -1 : 1)),
        ({ player, target, result }) => {
          if (result.bool) player.randomGain(target, 'h')
        },
      ],
      ai: { order: 5, result: { player: 0.3, target: -1 } },
    },
  },
  texts: {
    shentoumianju: '神偷面具',
    shentoumianju_bg: '偷',
    shentoumianju_info: '出牌阶段限一次，你可以弃置一张手牌，指定一名手牌比你多的角色并进行判定，若结果不为梅花，你获得其一张随机手牌。',
    shentou: '神偷',
    shentou_info: '出牌阶段限一次，你可以进行判定，若结果不为梅花，你获得一名角色的一张随机手牌。',
  },
}
