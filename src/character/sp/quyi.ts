export const quyi: Character = {
  entry: ['male', 'qun', 4, ['fuqi', 'jiaozi']],
  skills: {
    fuqi: {
      mod: {
        wuxieRespondable: (_card, player, _target, asked) => (asked !== player && get.distance(player, asked) <= 1 ? false : undefined),
      },
      ai: { norespond: true, skillTagFilter: (player, _tag, [, asked]: [Card, Player]) => get.distance(asked, player) <= 1 },
    },
    jiaozi: {
      trigger: { player: 'damageBegin', source: 'damageBegin' },
      forced: true,
      filter: (_event, player) => player.isMaxHandcard(true),
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    quyi: '麹义',
    fuqi: '伏骑',
    fuqi_info: '锁定技，与你距离为1的其他角色不能响应你使用的牌。',
    jiaozi: '骄恣',
    jiaozi_info: '锁定技，若你的手牌数为全场唯一最多，你造成或受到的伤害+1。',
  },
}
