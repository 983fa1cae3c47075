/**
 * There are two formations: neighbours of one kingdom form a line, and two seats of one kingdom besiege the enemy between them. A seat
 * can summon hidden seats, which may reveal themselves to complete a formation.
 */

declare global {
  interface Skill {
    /** The formation in which the skill works. The skill's owner can summon hidden seats to complete it. */
    zhenfa?: 'inline' | 'siege'
  }
  interface Player {
    /** Whether this seat besieges `target` and one of the besiegers has the skill. Needs at least four living seats. */
    besiegesWith(skill: string, target: Player): boolean
  }
}

type Direction = 'getNext' | 'getPrevious'
const DIRECTIONS: Direction[] = ['getNext', 'getPrevious']

const listFormation = (seat: Player): Player[] => {
  const others: Player[] = []
  for (const direction of DIRECTIONS)
    for (let other = seat[direction](); other && other !== seat && other.identity === seat.identity; other = other[direction]())
      others.push(other)
  return others
}

const _zhenfazhaohuan: Skill = {
  enable: 'phaseUse',
  usable: 1,
  filter: (_event, player) =>
    game.countPlayer() >= 4 && !player.hasSkill('undist') && Object.keys(lib.skill._zhenfazhaohuan.$getConfig(player)).length > 0,
  /** Returns the seat on the other side of an enemy neighbour, which could besiege this neighbour together with `player`. */
  $getOtherBesieger: (player: Player, direction: Direction): Player | undefined => {
    const neighbour = player[direction]()
    return neighbour && !neighbour.isUnseen() && neighbour.identity !== player.identity ? neighbour[direction]() : undefined
  },
  /** The kinds of formations for which the seat can summon others now. */
  $getConfig: (player: Player) => {
    const { $getOtherBesieger } = lib.skill._zhenfazhaohuan
    const called = {
      inline: [player.getNext(), player.getPrevious()],
      siege: [$getOtherBesieger(player, 'getNext'), $getOtherBesieger(player, 'getPrevious')],
    }
    const knownKinds: unknown[] = player.getSkills().map((skill) => lib.skill[skill]?.zhenfa)
    const possible = Object.entries(called).filter(([kind, seats]) => knownKinds.includes(kind) && seats.some((seat) => seat?.isUnseen()))
    return Object.fromEntries(possible.map(([kind]) => [kind, true]))
  },
  content: [
    ({ event, player }) => {
      const kinds = Object.keys(lib.skill._zhenfazhaohuan.$getConfig(player))
      event.$calls = kinds.flatMap((kind) => ['getNext', 'getPrevious'].map((direction) => ({ kind, direction, from: player })))
      event.$asked = []
    },
    ({ event, player }) => {
      if (!event.$calls.length) return event.finish()
      const { kind, direction, from } = event.$calls[0]
      const seat: Player | undefined =
        (kind === 'siege' && lib.skill._zhenfazhaohuan.$getOtherBesieger(player, direction)) || from[direction]()
      event.$summoned = undefined
      if (!seat?.isUnseen() || !event.$asked.add(seat)) return
      player.line(seat, 'green')
      const call = get.translation(player) + '发了阵法召唤'
      if (lib.character[seat.name1!][1] === player.identity) {
        event.$summoned = seat
        seat
          .chooseControl([`明置${get.translation(seat.name1)}`, `明置${get.translation(seat.name2)}`, 'bumingzhi'])
          .set('prompt', call + '，你可以明置一个武将')
          .set('ai', () => Math.floor(Math.random() * 3))
      }
      // This seat can only refuse. Online, ask it anyway, because an instant answer would give away its kingdom.
      else if (_status.connectMode) seat.chooseControl('bumingzhi').set('prompt', call + '（你与其势力不同，无法明置武将）')
    },
    ({ event, result }) => {
      const { $summoned: seat, $calls: calls } = event
      const answers = seat && result.index < 2
      if (answers) seat.showCharacter(result.index)
      if (answers && calls[0].kind === 'inline' && seat.identity !== 'ye') calls[0].from = seat
      else calls.shift()
      event.goto(1)
    },
  ],
  ai: { order: 5, result: { player: 1 } },
}

export default {
  element: {
    player: {
      inline(...seats) {
        const others = this.hasKingdom() ? listFormation(this) : []
        return others.length > 0 && seats.every((seat) => seat === this || others.includes(seat))
      },
      sieged(seat) {
        if (this.identity === 'unknown') return false
        if (seat) return seat.siege!(this)
        const [next, previous] = [this.getNext(), this.getPrevious()]
        if (!next || !previous || next === previous) return false
        return next.hasKingdom() && next.identity !== this.identity && next.identity === previous.identity
      },
      siege(seat) {
        const neighbours = this.hasKingdom() ? [this.getNext(), this.getPrevious()] : []
        return neighbours.some((neighbour) => neighbour && (!seat || neighbour === seat) && neighbour.sieged!())
      },
      besiegesWith(skill, target) {
        return game.countPlayer() >= 4 && this.siege!(target) && game.hasPlayer((seat) => seat.hasSkill(skill) && seat.siege!(target))
      },
    },
  },
  skill: { _zhenfazhaohuan },
  translate: {
    _zhenfazhaohuan: '阵法召唤',
    _zhenfazhaohuan_info:
      '由拥有阵法技的角色发起：能与其组成队列或围攻关系的未确定势力的角色，可以依次明置一张武将牌（至少四名角色存活）。',
  },
} satisfies Partial<ModeModule>
