export const xuhuang: Character = {
  entry: ['male', 'wei', 4, ['duanliang', 'jiezi']],
  intro:
    '字公明，河东杨县人，原随杨奉，后归曹操，“五子良将”之一。治军严整，樊城之战长驱直入，击破关羽十重围堑，曹操出迎七里，赞道：“徐将军可谓有周亚夫之风矣。”',
  skills: {
    duanliang: { group: ['duanliang1', 'duanliang3'], ai: { threaten: 1.2 } },
    gzduanliang: { group: ['duanliang1', 'duanliang2'], ai: { threaten: 1.2 } },
    duanliang1: {
      audio: 2,
      enable: 'chooseToUse',
      position: 'he',
      filterCard: { color: 'black', type: ['basic', 'equip'] },
      viewAs: { name: 'bingliang' },
      viewAsFilter: (player) => player.countCards('he', { color: 'black', type: ['basic', 'equip'] }) > 0,
      prompt: '将一黑色的基本牌或装备牌当兵粮寸断使用',
      check: (card) => 6 - get.value(card),
      ai: { order: 9 },
    },
    duanliang2: {
      mod: {
        targetInRange: (card, player, target) => {
          if (card.name === 'bingliang' && get.distance(player, target) <= 2) return true
        },
      },
    },
    duanliang3: {
      mod: {
        targetInRange: (card, player, target) => {
          if (card.name === 'bingliang' && target.countCards('h') >= player.countCards('h')) return true
        },
      },
    },
    jiezi: {
      trigger: { global: ['phaseDrawSkipped', 'phaseDrawCancelled'] },
      forced: true,
      filter: ({ player: drawing }, player) => drawing !== player,
      content: [({ player }) => player.draw()],
    },
  },
  texts: {
    xuhuang: '徐晃',
    duanliang: '断粮',
    duanliang_info: '你可以将一张黑色基本牌或黑色装备牌当【兵粮寸断】使用；你对手牌数不小于你的角色使用【兵粮寸断】无距离限制。',
    duanliang1: '断粮',
    jiezi: '截辎',
    jiezi_info: '锁定技，当其他角色的摸牌阶段被跳过或取消后，你摸一张牌。',
  },
}
