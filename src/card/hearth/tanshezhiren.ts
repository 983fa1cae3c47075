import { selfTargetCard } from '../self.ts'

export const tanshezhiren: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'trick',
    fullskin: true,
    content: [
      ({ event, player }) => {
        const seats = game.countPlayer()
        event.$left = seats % 2 ? seats : seats - 1
        event.$last = player
      },
      ({ event, player }) => {
        const last: Player = event.$last
        const [hit] = last.pickEnemies(1, { filter: (seat) => seat !== player && seat.countCards('h') })
        if (!hit) return
        hit.randomDiscard('h')
        event.$last = hit
        if (--event.$left) event.redo()
      },
    ],
    ai: { order: 8.5, wuxie: () => 0, result: { player: 1 }, tag: { multineg: 1, multitarget: 1 } },
  },
  texts: {
    tanshezhiren: '弹射之刃',
    tanshezhiren_info:
      '出牌阶段，对自己使用。按敌方、友方、敌方……的顺序，依次随机弃置一名随机角色（你除外）的一张手牌，共X次（X为存活角色数，若为偶数则减1）。',
  },
}
