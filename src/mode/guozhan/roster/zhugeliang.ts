import { immunity } from '../immunity.ts'

export const gz_zhugeliang: Character = {
  entry: ['male', 'shu', 3, ['guanxing', 'gzkongcheng']],
  skills: {
    gzkongcheng: {
      ...immunity,
      audio: 'kongcheng',
      filter: ({ card }, player) => ['sha', 'juedou'].includes(card.name) && !player.countCards('h'),
      ai: {
        effect: {
          target: (card, _player, target) => (['sha', 'juedou'].includes(card.name) && !target.countCards('h') ? [0, 0, 0, 0] : undefined),
        },
      },
    },
  },
  texts: {
    gz_zhugeliang: '诸葛亮',
    gzkongcheng: '空城',
    gzkongcheng_info: '锁定技，当你成为【杀】或【决斗】的目标时，若你没有手牌，此牌对你无效。',
  },
}
