export const taishici: Character = {
  entry: ['male', 'wu', 4, ['tianyi']],
  intro:
    '字子义，东莱黄县人，猿臂善射，弦不虚发。曾单骑突围为北海孔融求援；神亭岭与孙策酣斗，不分胜负，后归其麾下。临终叹道：“大丈夫生世，当带三尺剑，立不世之功。”',
  skills: {
    tianyi: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) => player.chooseToCompare(target),
        ({ player, result }) => player.addTempSkill(result.bool ? 'tianyi2' : 'tianyi3'),
      ],
      ai: {
        order: (_skill, player) => {
          if (!player.countCards('h', 'sha')) return 1
          const isLikelyToWin = (card: Card): boolean => card.name !== 'sha' && get.number(card) > 11 && get.value(card) < 7
          return player.countCards('h', isLikelyToWin) ? 9 : get.order({ name: 'sha' }) - 1
        },
        result: {
          player: (player) => {
            if (player.countCards('h', 'sha')) return 0.6
            const hand = player.countCards('h')
            if (hand > player.hp) return 0
            return hand === 1 ? -2 : hand === 2 ? -1 : -0.7
          },
          target: (_player, target) => {
            const hand = target.countCards('h')
            return hand === 1 ? -1 : hand === 2 ? -0.7 : -0.5
          },
        },
        threaten: 1.3,
      },
    },
    tianyi2: {
      mod: {
        targetInRange: (card) => {
          if (card.name === 'sha') return true
        },
        selectTarget: (card, _player, range) => {
          if (card.name === 'sha' && range[1] !== -1) range[1]++
        },
        cardUsable: (card, _player, limit) => {
          if (card.name === 'sha' && typeof limit === 'number') return limit + 1
        },
      },
    },
    tianyi3: {
      mod: {
        cardEnabled: (card) => {
          if (card.name === 'sha') return false
        },
      },
    },
  },
  texts: {
    taishici: '太史慈',
    tianyi: '天义',
    tianyi_info:
      '出牌阶段限一次，你可以与一名其他角色拼点：若你赢，直到回合结束，你使用【杀】无距离限制，可以多指定一个目标，且可以多使用一张【杀】；若你没赢，直到回合结束，你不能使用【杀】。',
  },
}
