import { createTreasure } from './gear.ts'

export const yuruyi: CardFile = {
  kind: createTreasure(['yuruyi'], 6),
  skills: {
    yuruyi: {
      trigger: { player: 'drawBegin' },
      silent: true,
      filter: () => ui.cardPile.childElementCount > 1,
      content: [
        ({ player }) => {
          const [top, ...below] = [...ui.cardPile.children].slice(0, 20) as unknown as Card[]
          const getValue = (card: Card): number => get.value(card, player)
          const better = below.filter((card) => getValue(card) > getValue(top))
          const findFarBetter = (minValue: number): Card[] =>
            better.filter((card) => getValue(card) > getValue(top) + 1 && getValue(card) >= minValue)
          const pool = [findFarBetter(8), findFarBetter(7), better].find(({ length }) => length)
          if (pool) ui.cardPile.prepend(pool.randomGet())
        },
      ],
    },
  },
  texts: { yuruyi: '玉如意', yuruyi_ab: '如意', yuruyi_info: '你有更高的概率摸到好牌。' },
}
