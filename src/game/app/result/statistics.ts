/** The tables with the statistics of all players, shown at the end of a game. */

declare global {
  interface Game {
    /** Characters that were replaced by reserves. Defined by modes with reserves. */
    additionaldead?: { name: string; stat: Statistics[] }[]
  }
}

type StatisticsRow = Pick<Player, 'stat'> & { name: string }

const sumField =
  (field: string) =>
  ({ stat }: StatisticsRow): number =>
    stat.reduce((sum, turn) => sum + (turn[field] ?? 0), 0)

const countUsedCards = ({ stat }: StatisticsRow): number =>
  stat.flatMap(({ card }) => Object.values(card)).reduce((sum, count) => sum + count, 0)

const STATISTICS_COLUMNS: Record<string, (row: StatisticsRow) => number> = {
  伤害: sumField('damage'),
  受伤: sumField('damaged'),
  摸牌: sumField('gain'),
  出牌: countUsedCards,
  杀敌: sumField('kill'),
}

const addStatisticsTable = (dialog: Dialog, rows: StatisticsRow[], headed: boolean, dimmed: boolean): void => {
  if (!rows.length) return
  const lines = rows.map((row) => [get.translation(row), ...Object.values(STATISTICS_COLUMNS).map((read) => read(row))])
  if (headed) lines.unshift(['', ...Object.keys(STATISTICS_COLUMNS)])
  const table = ui.create.table('.statistics')
  if (dimmed) table.style.opacity = '0.5'
  for (const line of lines) {
    const row = table.insertRow()
    for (const cell of line) row.insertCell().textContent = String(cell)
  }
  dialog.add(ui.create.div('.placeholder'))
  dialog.add(table)
}

export const addStatistics = (dialog: Dialog): void => {
  const { players, dead, additionaldead = [] } = game
  addStatisticsTable(dialog, players, true, false)
  addStatisticsTable(dialog, dead, !players.length, true)
  addStatisticsTable(dialog, additionaldead, false, true)
}

export const addPlayerHands = (dialog: Dialog, seats: Player[]): void => {
  for (const seat of seats) {
    const cards = seat.getCards('h')
    if (!cards.length) continue
    dialog.addText(get.translation(seat))
    dialog.addSmall(cards)
  }
  dialog.add(ui.create.div('.placeholder.slim'))
}
