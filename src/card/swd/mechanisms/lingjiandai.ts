import { selfTargetCard } from '../../self.ts'
import { mechanismCard } from '../../mechanism.ts'

export const lingjiandai: CardFile = {
  kind: {
    ...mechanismCard,
    ...selfTargetCard,
    content: [({ target }) => target.gainNew(get.typeCard('hslingjian').randomGets(3))],
    ai: {
      value: 7,
      useful: 1,
      order: 10,
      result: { target: (player) => (player.countCards('h', { type: 'equip' }) ? 2.5 : 1) },
      tag: { draw: 2 },
    },
  },
  texts: { lingjiandai: '零件袋', lingjiandai_info: '出牌阶段，对自己使用。获得三张随机的零件牌。' },
}
