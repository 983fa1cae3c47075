export const machao: Character = {
  entry: ['male', 'shu', 4, ['mashu', 'tieji']],
  pairs: ['madai', 'mayunlu'],
  intro:
    '字孟起，扶风茂陵人，马腾之子，羌人敬畏的西凉骁将，人称“锦马超”。潼关一战几乎擒住曹操，兵败后辗转投奔刘备，成都守军闻其名而降。官至骠骑将军，四十七岁病逝。',
  skills: {
    mashu: { mod: { globalFrom: (_from, _to, distance) => distance - 1 } },
    tieji: {
      audio: 2,
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      check: ({ target }, player) => get.attitude(player, target) <= 0,
      content: [
        ({ player }) => {
          const hits = get.zhu(player, 'shouyue') ? ['heart', 'diamond', 'club'] : ['heart', 'diamond']
          player.judge((card) => (hits.includes(get.suit(card)) ? 2 : -0.5))
        },
        ({ trigger, result }) => {
          if (result.bool) trigger.directHit = true
        },
      ],
    },
  },
  texts: {
    machao: '马超',
    mashu: '马术',
    mashu_info: '锁定技，你计算与其他角色的距离-1。',
    tieji: '铁骑',
    tieji_info: '当你使用【杀】指定目标后，你可以进行判定，若结果为红色，其不能使用【闪】抵消此【杀】。',
  },
}
