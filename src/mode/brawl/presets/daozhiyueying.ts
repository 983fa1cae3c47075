import { createDisplayCard, flyCard, filterEnabled, repeatStep, setCssVariables, createTile } from '../showcase.ts'

/** Skills that draw cards for tricks. This brawl doubles the number of tricks, so it removes characters with these skills. */
const TRICK_DRAWERS = ['jizhi', 'xinjizhi', 'rejizhi', 'lingzhou']

/** The distance of each seat from the middle. */
const SEAT_OFFSET_PX = 220

const showRivals = (area: Showcase): void => {
  const [rival = 'huangyueying'] = filterEnabled(['jsp_huangyueying', 're_huangyueying'])
  for (const [place, id] of ['huangyueying', rival].entries()) {
    const seat = area.appendChild(createTile(id))
    seat.classList.add('placed')
    setCssVariables(seat, { x: `${place ? SEAT_OFFSET_PX : -SEAT_OFFSET_PX}px` })
    seat.node.count.show().textContent = '2'
  }
}

/** Shows how one of the two seats plays 无懈可击 and draws a card. */
const showNullification = (area: Showcase, place: number, time: number): void => {
  const { count } = (area.children[place] as unknown as Player).node
  const side = place ? 1 : -1
  const beam = ui.create.div('.beam', area)
  setCssVariables(beam, { side: place ? 'right' : 'left', length: `${2 * SEAT_OFFSET_PX}px` })
  beam.delete(time)
  count.textContent = '1'
  flyCard(area, createDisplayCard('wuxie'), [side * SEAT_OFFSET_PX, 40], [side * 55, 40], time)
  setTimeout(() => {
    count.textContent = '2'
    if (area.showcaseinterval) flyCard(area, createDisplayCard(), [0, 170], [side * SEAT_OFFSET_PX, 40], time)
  }, 300)
}

const daozhiyueying: Brawl = {
  name: '导师月英',
  mode: 'identity',
  intro: '牌堆中所有非延时锦囊牌数量翻倍；移除拥有集智技能的角色',
  showcase(init) {
    if (init) showRivals(this)
    const showNextNullification = (): void => {
      showNullification(this, 0, 1000)
      setTimeout(() => this.showcaseinterval && showNullification(this, 1, 700), 1000)
    }
    repeatStep(this, 2200, showNextNullification)
    showNextNullification()
  },
  init() {
    for (const [id, [, , , skills]] of Object.entries(lib.character))
      if (skills.some((skill) => TRICK_DRAWERS.includes(skill))) delete lib.character[id]
  },
  content: { cardPile: (rows) => rows.flatMap((row) => (lib.card[row[2]]?.type === 'trick' ? [row, [...row]] : [row])) },
}

export default { brawl: { daozhiyueying } }
