import { createRandomRows } from '../rows.ts'
import { createDisplayCard, scatterRepeatedly } from '../showcase.ts'

const duzhansanguo: Brawl = {
  name: '毒战三国',
  mode: 'identity',
  intro: '牌堆中额外添加10%的毒',
  showcase() {
    scatterRepeatedly(this, () => createDisplayCard('du'), 7, 5)
  },
  content: { cardPile: (rows) => [...rows, ...createRandomRows('du', Math.ceil(rows.length / 10))] },
}

export default { brawl: { duzhansanguo } }
