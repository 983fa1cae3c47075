import { selfTargetCard } from '../../self.ts'
import { mechanismCard } from '../../mechanism.ts'

export const mujiaren: CardFile = {
  kind: {
    ...mechanismCard,
    ...selfTargetCard,
    usable: 1,
    forceUsable: true,
    content: [
      ({ event, target }) => {
        event.$replaced = target.getCards('h', (card) => get.type(card) !== 'basic')
        target.lose(event.$replaced).quiet()
      },
      ({ event, target }) => {
        const names = get.typeCard('jiguan')
        if (names.length) target.directgain(Array.from({ length: event.$replaced.length + 1 }, () => game.createCard(names.randomGet())))
      },
    ],
    ai: { order: 1, result: { target: 1 } },
  },
  texts: { mujiaren: '木甲人', mujiaren_info: '出牌阶段限一次，将你手牌中的非基本牌（含此牌）替换为随机的机关牌。' },
}
