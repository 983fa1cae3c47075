/** Switches the local player between seats, and adds the system buttons of a fight. */

/** Table positions by the number of seats, as the boss and the challengers see them. Each array starts with the boss. */
const POSITIONS: Record<number, [forBoss: number[], forChallengers: number[]]> = {
  4: [
    [0, 2, 4, 6],
    [7, 1, 2, 3],
  ],
  5: [
    [0, 1, 3, 4, 5],
    [6, 7, 1, 2, 3],
  ],
  6: [
    [0, 1, 3, 4, 5, 7],
    [6, 7, 1, 2, 3, 5],
  ],
  7: [
    [0, 1, 3, 4, 5, 6, 7],
    [6, 7, 1, 2, 3, 4, 5],
  ],
}
const OFF_TABLE_POSITION = 8

/** Returns all seats in the order of play, starting with `first`. Includes the dead. */
const listSeatsFrom = (first: Player): Player[] => {
  const ring = [first]
  for (let seat = first.nextSeat; seat !== first; seat = seat.nextSeat) ring.push(seat)
  return ring
}

const moveSeat = (seat: Player, position: number): void => {
  game.addVideo('changeSeat', seat, position)
  seat.sitAt(position)
}

/** Rearranges all seats, after a skill has given the local player a seat of the other side. */
const rearrangeSeats = (asBoss: boolean): void => {
  const ring = listSeatsFrom(game.boss)
  const places = POSITIONS[ring.length]?.[asBoss ? 0 : 1]
  game.showSingleHand(!asBoss)
  if (!places) return
  // Replays identify seats by position, so two seats must never share a position.
  ring.forEach((seat, i) => moveSeat(seat, OFF_TABLE_POSITION + i))
  ring.forEach((seat, i) => moveSeat(seat, places[i]))
}

const buildRevivalPanel = (): Dialog => {
  const panel = ui.create.dialog('hidden', '重整')
  const waiting = game.dead.filter(({ storage }) => typeof storage.boss_chongzheng === 'number')
  if (!waiting.length) return panel.addText('（无重整角色）')
  const table = ui.create.div('.regrouping', panel.content)
  for (const { name, maxHp, storage } of waiting) {
    ui.create.div('', get.translation(name), table)
    ui.create.div('', maxHp > 0 ? `剩余${game.bossinfo.chongzheng - storage.boss_chongzheng}回合` : '无法重整', table)
  }
  return panel
}

const switchSeat = (): void => {
  const { me } = game
  const next = listSeatsFrom(me).find((seat) => seat !== me && seat.side === me.side && seat.isIn())
  if (!next || _status.over) return
  if (ui.auto.classList.contains('hidden')) return me.popup('请稍后换人')
  // Let the AI answer the question that the current seat is being asked.
  if (_status.event.isMine()) {
    ui.click.auto()
    setTimeout(() => _status.auto && ui.click.auto(), 500)
  }
  game.modeSwapPlayer!(next)
}

export const addSystemButtons = (): void => {
  const asBoss = game.me === game.boss
  if (!asBoss && lib.config.show_handcardbutton) ui.create.teamHands(() => ui.create.handsPanel([...game.players, ...game.dead]))
  if (game.bossinfo.chongzheng) lib.setPopped(ui.create.system('重整', null, true), buildRevivalPanel, 180)
  ui.single_swap = ui.create.system('换人', switchSeat, true)
  if (asBoss || get.config('single_control')) ui.single_swap.style.display = 'none'
}

export default {
  game: {
    modeSwapPlayer(seat) {
      const changesSide = (seat === game.boss) !== (game.me === game.boss)
      game.swapControl(seat)
      if (changesSide) rearrangeSeats(seat === game.boss)
      game.onSwapControl()
    },
  },
} satisfies Partial<ModeModule>
