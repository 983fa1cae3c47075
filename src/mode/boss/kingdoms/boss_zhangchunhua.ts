export const boss_zhangchunhua: Character = {
  entry: ['female', 'shen', 4, ['jueqing', 'boss_wuxin', 'shangshix'], ['wei', 'boss', 'bossallowed'], 'wei'],
  skills: {
    boss_wuxin: {
      trigger: { player: 'damageBefore' },
      forced: true,
      priority: 10,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.loseHp()
        },
      ],
    },
    shangshix: {
      unique: true,
      group: 'shangshix2',
      trigger: { player: ['loseEnd', 'changeHp'] },
      forced: true,
      filter: (_event, player) => player.countCards('h') < 4,
      content: [({ player }) => player.draw(4 - player.countCards('h'))],
      ai: {
        noh: true,
        effect: {
          target: (card, player, target) => {
            if (player === target || card.name === 'shunshou' || (card.name === 'guohe' && target.countCards('e'))) return
            if (get.tag(card, 'loseCard')) return [0, 1]
          },
        },
      },
    },
    shangshix2: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.hp > 1,
      content: [
        ({ player }) => {
          for (const seat of get.players(player)) seat.loseHp()
        },
      ],
    },
  },
  texts: {
    boss_zhangchunhua: '冷血皇后',
    boss_wuxin: '无心',
    boss_wuxin_info: '锁定技，你即将受到伤害时，改为失去1点体力。',
    shangshix: '伤逝',
    shangshix_info: '锁定技，你的手牌少于四张时，将手牌补至四张；结束阶段，若你的体力值大于1，所有角色各失去1点体力。',
    shangshix2: '伤逝',
  },
}
