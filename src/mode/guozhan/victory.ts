/** Rewards kills, ends the game and counts wins. */
import { changeSides, KINGDOMS } from './kingdoms.ts'

declare global {
  interface Game {
    /** Ends the game if a side has won. Otherwise, the last seat of a side may surrender. */
    tryResult(): void
    /** Reveals all characters and ends the game. */
    checkResult?(): void
  }
  interface Status {
    /** Set while the characters are revealed at the end of the game. */
    overing?: boolean
  }
}

const isHidden = ({ identity }: Player): boolean => identity === 'unknown'

/** Whether all living seats are of one kingdom, and none of them is a careerist or could become one. */
export const isGameDecided = (): boolean => {
  const { players, dead } = game
  if (players.length < 2) return true
  const [{ _group: kingdom }] = players
  if (players.some(({ _group, identity }) => _group !== kingdom || identity === 'ye')) return false
  if (!players.some(isHidden)) return true
  if (_status.yeidentity!.includes(kingdom!)) return false
  return (
    players.some((seat) => get.is.jun(seat)) ||
    [...players, ...dead].filter(({ _group }) => _group === kingdom).length <= get.population() / 2
  )
}

/** If only two sides are left, a side with a single seat may surrender. Each careerist counts as a side. */
const offerSurrender = (): void => {
  const { players } = game
  const otherKingdomIndex = players.findIndex(({ _group }) => _group !== players[0]._group)
  if (players.slice(0, otherKingdomIndex < 0 ? undefined : otherKingdomIndex + 1).some(isHidden)) return
  if (new Set(players.map(({ identity }) => identity)).size !== 2 || get.population('ye') > 1) return
  for (const seat of players) if (get.population(seat.identity) === 1) seat.showGiveup()
}

const hasWon = (seat: Player): boolean => (seat.identity === 'ye' ? seat.isAlive() : get.population(seat.identity) > 0)

const rewardKill = ({ identity }: Player, killer: Player): void => {
  if (identity === 'ye') killer.draw()
  else if (identity !== killer.identity) killer.draw(get.population(identity) + 1)
  else killer.discard(killer.getCards('he'))
}

export default {
  element: {
    player: {
      dieAfter(source) {
        this.showCharacter!(2)
        // `showCharacter` may have added marks of skills. Remove them, because the seat is dead.
        if (!game.reserveDead) for (const mark in this.marks) this.unmarkSkill(mark)
        if (get.is.jun(this.name1)) {
          changeSides(({ identity }) => identity === this.identity, 'ye')
          _status.yeidentity!.add(this.identity)
        }
        if (source && !isHidden(source)) rewardKill(this, source)
        game.tryResult()
      },
    },
  },
  game: {
    tryResult() {
      if (isGameDecided()) game.checkResult!()
      else offerSurrender()
    },
    checkResult() {
      _status.overing = true
      for (const seat of game.players) seat.showCharacter!(2)
      game.over(hasWon(game.me))
    },
    checkOnlineResult: hasWon,
    addRecord(result) {
      if (typeof result !== 'boolean') return
      const { identity } = game.me
      void game.changeRecord((record) => {
        ;(record.data[identity] ??= [0, 0])[result ? 0 : 1]++
        record.str = [...KINGDOMS, 'ye']
          .filter((side) => record.data[side])
          .map((side) => `${lib.translate[side + '2']}：${record.data[side][0]}胜 ${record.data[side][1]}负<br>`)
          .join('')
      }, 'guozhan')
    },
    getVideoName() {
      const { name1, name2, identity } = game.me
      const table = `${get.cnNumber(get.population())}人${get.translation('guozhan')}`
      return [`${get.translation(name1)}/${get.translation(name2)}`, identity === 'ye' ? table + ' - 野心家' : table]
    },
  },
} satisfies Partial<ModeModule>
