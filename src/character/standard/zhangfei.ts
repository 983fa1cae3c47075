export const zhangfei: Character = {
  entry: ['male', 'shu', 4, ['paoxiao']],
  intro:
    '字益德，涿郡人，与关羽同为“万人敌”。当阳长坂桥头据水断桥，横矛怒喝，曹军无人敢近。入川时义释严颜，又在巴西大破张郃。敬爱君子而不恤士卒，伐吴前夕被部下所害。',
  skills: {
    paoxiao: {
      mod: {
        cardUsable: (card) => {
          if (card.name === 'sha') return Infinity
        },
      },
      ai: { unequip: true, skillTagFilter: (player, _tag, use) => !!get.zhu(player, 'shouyue') && use?.name === 'sha' },
    },
  },
  texts: {
    zhangfei: '张飞',
    paoxiao: '咆哮',
    paoxiao_info: '锁定技，你使用【杀】无次数限制。',
  },
}
