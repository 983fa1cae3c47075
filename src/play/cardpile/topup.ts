/** Adds common cards such as 杀 and 闪 to the pile, so that they do not become rare when many packs are enabled. */
import { NATURES } from '../../game/engine/cards/natures.ts'

/** The size of the 军争 pile. Larger piles get the same proportion of common cards. */
const REFERENCE_PILE_SIZE = 160
const REFERENCE_CARD_COUNTS = {
  sha: { diamond: 6, club: 14, heart: 3, spade: 7 },
  huosha: { diamond: 2, heart: 3 },
  leisha: { spade: 5, club: 4 },
  shan: { heart: 6, diamond: 18 },
  jiu: { diamond: 1, spade: 2, club: 2 },
  tao: { heart: 9, diamond: 3 },
  wanjian: { heart: 1 },
  nanman: { spade: 2, club: 1 },
  guohe: { spade: 3, club: 2, heart: 1 },
  shunshou: { spade: 3, diamond: 2 },
  wuxie: { heart: 2, diamond: 1, spade: 2, club: 2 },
  tiesuo: { spade: 2, club: 4 },
}
const MAX_ADDED_CARDS = 1000

export const HELP_TEXT = '将杀闪等牌在牌堆中的比例维持在与军争牌堆相同，防止开启扩展包后被过多地稀释'

const createRow = (name: string, suit: string): PileRow =>
  name in NATURES ? [suit, get.rand(1, 13), 'sha', NATURES[name]] : [suit, get.rand(1, 13), name]

export const addCommonCards = (): void => {
  const { list } = lib.card
  const names = Object.keys(REFERENCE_CARD_COUNTS) as (keyof typeof REFERENCE_CARD_COUNTS)[]
  const wanted = names.flatMap((name) => {
    const share = Number.parseFloat(lib.config[`cardpile_${name}_playpackconfig`])
    return Object.entries(REFERENCE_CARD_COUNTS[name]).map(([suit, count]) => ({ name, suit, count: Math.round(count * share) }))
  })
  const wantedCount = wanted.reduce((sum, { count }) => sum + count, 0)
  const addedCount = Math.min(MAX_ADDED_CARDS, (wantedCount * (list.length - REFERENCE_PILE_SIZE)) / (REFERENCE_PILE_SIZE - wantedCount))
  if (!(addedCount > 0)) return
  for (const { name, suit, count } of wanted)
    for (let left = Math.round((addedCount * count) / wantedCount); left; left--) list.push(createRow(name, suit))
}
