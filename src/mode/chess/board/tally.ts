/** Two system buttons that count the dead of each side. */

declare global {
  interface Status {
    friendDied: number
    enemyDied: number
  }
  interface Ui {
    friendDied?: HTMLDivElement
    enemyDied?: HTMLDivElement
  }
}

const LABELS = { enemyDied: '杀敌: ', friendDied: '阵亡: ' }

const updateCounter = (counter: keyof typeof LABELS, count: number): void => {
  _status[counter] = count
  ui[counter] ??= ui.create.system('', null, true)
  ui[counter].textContent = LABELS[counter] + get.cnNumber(count, true)
}

export const showTally = (): void => {
  updateCounter('enemyDied', 0)
  updateCounter('friendDied', 0)
}

export const countDeath = (unit: Player): void => {
  const counter = unit.side === game.me.side ? 'friendDied' : 'enemyDied'
  if (ui[counter]) updateCounter(counter, _status[counter] + 1)
}
