/** The info panel of a seat: character, skills, statistics and cards. */
import { addFavouriteLabel, addCharacterName, addSpace, canBeFavourite } from './lines.ts'
import { addSeatSkills } from './skills.ts'
import { addSkins } from './skins.ts'

const describeDistance = (seat: Player): string => {
  const { me } = game
  if (!me || me === seat || !me.isIn()) return '-'
  const [there, back] = [get.distance(me, seat), get.distance(seat, me)].map((distance) => get.numStr(Math.max(1, distance)))
  return there === back ? there : `${there}/${back}`
}

const addStatistics = (panel: Dialog, seat: Player): void => {
  const columns = {
    距离: describeDistance(seat),
    手牌: seat.countCards('h'),
    行动: seat.stat.length - 1,
    伤害: seat.stat.reduce((sum, { damage }) => sum + (damage ?? 0), 0),
  }
  const table = ui.create.table('.standing', 2, 4, panel.content)
  Object.entries(columns).forEach(([caption, value], column) => {
    table.get(0, column)!.textContent = caption
    table.get(1, column)!.textContent = String(value)
  })
}

/** Adds a card with its rules next to it. */
const addCardWithRules = (panel: Dialog, card: Card): void => {
  const line = ui.create.div('.cardline', panel.content)
  ui.create.button(card, 'card', line, true)
  const { viewAs } = card
  const playedAs = viewAs && viewAs !== card.name ? viewAs : undefined
  const rules = get.skillInfoTranslation(playedAs ?? card.name)
  ui.create.div('.rules', playedAs ? `${get.translation(playedAs)}：${rules}` : rules, line)
}

/** Adds the marks to the panel, because they are too small to press on a phone's table. */
const addMarks = (panel: Dialog, seat: Player): void => {
  const marks = (Array.from(seat.node.marks.children) as Mark[]).filter((mark) => mark !== seat.node.link || seat.isLinked())
  if (!marks.length) return
  panel.addText('标记')
  const row = ui.create.div('.mark-container.marks', panel.content)
  for (const mark of marks) {
    const copy = mark.cloneNode(true) as HTMLDivElement
    copy.style.transform = ''
    row.append(copy)
    copy.listen(() => {
      const { right, top, height } = get.area(mark)
      panel.noresume = true
      ui.click.intro.call(mark, { clientX: right, clientY: top + height / 2 })
      if (lib.config.touchscreen) panel._close()
    })
  }
}

/** Returns the revealed characters of a seat, with their portraits. */
const listRevealedPortraits = (seat: Player): [id: string, portrait: HTMLDivElement][] => {
  const { node, name, name1, name2 } = seat
  const portraits: [string, HTMLDivElement][] = []
  if (!seat.isUnseen(0)) portraits.push([name1 ?? name, node.avatar])
  if (name2 && !seat.classList.contains('unseen2')) portraits.push([name2, node.avatar2])
  return portraits
}

/** Fills the info panel of a seat. With `full`, also adds cards, marks, the favourite label and skins. */
export const fillSeatPanel = (panel: Dialog, seat: Player, full: boolean): void => {
  addCharacterName(panel, seat.name)
  const hand = seat.getCards('h')
  if (hand.length && seat.isUnderControl()) {
    panel.addText('手牌')
    panel.addSmall(hand)
  }
  addSeatSkills(panel, seat)
  if (lib.config.right_range && _status.gameStarted) addStatistics(panel, seat)
  if (full) {
    for (const card of seat.getCards('ej')) addCardWithRules(panel, card)
    if (get.is.phoneLayout()) addMarks(panel, seat)
    if (game.players.includes(seat) && canBeFavourite(seat.name)) addFavouriteLabel(panel, seat.name)
    if (lib.config.change_skin || lib.skin) void addSkins(panel, listRevealedPortraits(seat))
  }
  addSpace(panel)
}
