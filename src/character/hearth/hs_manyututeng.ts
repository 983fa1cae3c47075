export const hs_manyututeng: Character = {
  entry: ['male', 'wu', 3, ['zhaochao']],
  skills: {
    zhaochao: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.getEnemies().length > 0,
      content: [
        ({ event, player }) => {
          event.targets = player.getEnemies()
          player.addTempSkill('zhaochao2')
          player.useCard({ name: 'sha' }, event.targets.randomRemove())
        },
        ({ player, targets }) => {
          const wasDodged = player.storage.zhaochao2
          const others = targets.filter((seat) => seat.isIn())
          player.removeSkill('zhaochao2')
          if (wasDodged && others.length) player.useCard({ name: 'sha' }, others.randomGet())
        },
      ],
      ai: { threaten: 1.7 },
    },
    zhaochao2: {
      trigger: { player: 'shaMiss' },
      silent: true,
      onremove: true,
      filter: (event) => event.getParent(2).name === 'zhaochao',
      content: [({ player }) => void (player.storage.zhaochao2 = true)],
    },
  },
  texts: {
    hs_manyututeng: '蛮鱼图腾',
    zhaochao: '招潮',
    zhaochao_info: '锁定技，结束阶段，你视为对一名随机敌人使用一张【杀】；若此【杀】被闪避，你视为对另一名随机敌人使用一张【杀】。',
  },
}
