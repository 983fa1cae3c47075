import { selfTargetCard } from '../self.ts'

export const fengyinzhidan: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'basic',
    fullskin: true,
    usable: 1,
    content: [
      ({ event }) => {
        event.$tricks = get.inpile('trick').randomSort()
        event.$left = 3
      },
      ({ event, player }) => {
        if (!event.$tricks.length || !event.$left) return
        if (player.useAtRandom(event.$tricks.pop())) event.$left--
        event.redo()
      },
    ],
    ai: { value: 8, useful: 3, order: 9, result: { target: 1 } },
  },
  texts: { fengyinzhidan: '封印之蛋', fengyinzhidan_info: '出牌阶段限一次，随机使用三张普通锦囊牌（随机指定目标）。' },
}
