import { revealAndMatchColours } from '../matching.ts'
import { mechanismCard } from '../mechanism.ts'

export const bingpotong: CardFile = {
  kind: {
    ...mechanismCard,
    selectTarget: [1, 3],
    filterTarget: (_card, _player, target) => target.countCards('h') > 0,
    content: [
      ...revealAndMatchColours,
      ({ event }) => {
        if (event.$matched) event.getParent().cancelled = true
      },
    ],
    ai: {
      order: 2,
      value: [5, 1],
      useful: 1,
      result: {
        player: (player) => (player.countCards('h') <= Math.min(5, Math.max(2, player.hp)) && _status.event.mayUse('bingpotong') ? -10 : 0),
        target: (player) => (player.countCards('h') <= 1 ? 0 : -1.5),
      },
      tag: { loseHp: 1 },
    },
  },
  texts: {
    bingpotong: '天女散花',
    bingpotong_ab: '散花',
    bingpotong_info:
      '出牌阶段，对至多三名角色使用。你依次与每名目标角色同时展示一张手牌，若颜色相同，你弃置展示的牌，其失去1点体力，并终止结算。',
  },
}
