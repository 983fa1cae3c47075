/** Three buttons that show the remaining deck of the local player, and the remaining leaders of both sides. */

declare global {
  interface Status {
    deadfriend: Player[]
    deadenemy: Player[]
    deckButton: HTMLDivElement
    friendCount: HTMLDivElement
    enemyCount: HTMLDivElement
  }
  interface Game {
    updateStatusCount(): void
  }
}

const buildDeckPanel = (): Dialog => {
  const cards = game.me.deckCards!
  const panel = ui.create.dialog('hidden', `剩余 ${cards.length}`)
  if (cards.length) panel.addSmall(cards)
  return panel
}

const buildFallenPanel = (fallen: Player[]): Dialog => {
  const panel = ui.create.dialog('hidden')
  if (!fallen.length) return panel
  panel.add('已阵亡')
  panel.addSmall([fallen.flatMap(({ name, name2 }) => (name2 ? [name, name2] : name)), 'character'])
  return panel
}

const buildFriendsPanel = (): Dialog => {
  const panel = buildFallenPanel(_status.deadfriend)
  panel.add('未上场')
  if (_status.mylist.length) panel.addSmall([_status.mylist, 'character'])
  else panel.add('（无）')
  return panel
}

const addButton = (label: string, buildPanel: () => Dialog | undefined, width?: number): HTMLDivElement => {
  const button = ui.create.system(label, null, true)
  lib.setPopped(button, buildPanel, width)
  return button
}

export const showCounters = (): void => {
  Object.assign(_status, { deadfriend: [], deadenemy: [] })
  _status.deckButton = addButton('卡组', buildDeckPanel, 220)
  _status.friendCount = addButton('', buildFriendsPanel)
  _status.enemyCount = addButton('', () => (_status.deadenemy.length ? buildFallenPanel(_status.deadenemy) : undefined))
  game.updateStatusCount()
}

const formatLeaderCount = (leader: Player, reserves: string[]): string =>
  get.cnNumber(Number(leader.isAlive()) + reserves.length / (_status.double_character ? 2 : 1), true)

export default {
  game: {
    updateStatusCount(): void {
      _status.friendCount.textContent = '友军: ' + formatLeaderCount(game.me, _status.mylist)
      _status.enemyCount.textContent = '敌军: ' + formatLeaderCount(game.enemy, _status.enemylist)
    },
  },
} satisfies Partial<ModeModule>
