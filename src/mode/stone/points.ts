/** Action points: what a leader may spend in its turn. Every counted card use is one; `actused` holds what comes on top. */
declare global {
  interface Player extends Of<typeof methods> {
    actcount: number
  }
  interface Status {
    /** The side that moves second has had its extra point. */
    actcoin?: boolean
  }
}

const MAX_POINTS = 6
const EBB = 4
const MAX_PIPS = 12

const drawPips = (leader: Player, spent: number, used?: false | 'outphase' | null): void => {
  const { actcount, node } = leader
  const row = node.actcount
  const left = used === 'outphase' ? actcount : actcount - spent
  const showsBonus = lib.duelVariant.layout() !== 'default' && (_status.video || _status.currentPhase === leader)
  const wanted = showsBonus ? Math.max(actcount, left) : actcount
  const pips = wanted > MAX_PIPS ? actcount + 1 : wanted
  row.classList.toggle('overflow2', wanted > MAX_PIPS)
  while (row.childElementCount < pips) ui.create.div(row)
  while (row.childElementCount > pips) row.lastElementChild!.remove()
  if (used === false) return
  for (const [i, { classList }] of [...row.children].entries()) {
    classList.toggle('lost', i >= left)
    classList.toggle('overflow', i < left && i >= actcount)
  }
}

const methods = {
  getActCount(this: Player): number {
    return this.countUsed() + (this.actused ?? 0)
  },
  /** The points that are left: below 0 after a legend that was not afforded. */
  getAct(this: Player): number {
    return this.actcount - this.getActCount()
  },
  /** More points for this turn; a negative number pays. */
  gainAct(this: Player, points: number): void {
    this.actused! -= points
    this.updateActCount()
  },
  /** Draws the pips: `false` only their number, "outphase" all of them full. A replay says `count` and what is `spent`. */
  updateActCount(this: Player, used?: false | 'outphase' | null, count?: number, spent = 0): void {
    if (!this.node.actcount) return
    if (_status.video) this.actcount = count || 2
    else {
      spent = this.getActCount()
      if (used === undefined && _status.currentPhase !== this) used = 'outphase'
      game.addVideo('updateActCount', this, [used ?? null, this.actcount, spent])
    }
    drawPips(this, spent, used)
  },
  /** What a leader's turn begins with: the side that moves first raises the count, the other follows. */
  renewAct(this: Player): void {
    const enemy = this.getEnemy()
    const count = enemy.actcount + Number(this.side)
    this.actcount = count <= MAX_POINTS ? count : get.config('mana_mode') === 'inf' ? count - EBB : MAX_POINTS
    this.actused = this.side || _status.actcoin ? 0 : -1
    _status.actcoin ||= !this.side
    this.updateActCount()
    enemy.updateActCount('outphase')
  },
}

/** A leader that becomes another character keeps its count and its slots. */
const init = (seat: Player): void => {
  if (seat.isMin()) return
  seat.node.actcount ??= ui.create.div('.actcount.hp', seat)
  seat.actcount ??= 0
  seat.actused = 0
  seat.actcharacterlist ??= []
  seat.updateActCount(undefined, seat.actcount)
  if (seat.name === 'stone_jialakesix') seat.dropSecond()
}

const skill: Record<string, Skill> = {
  _actcount: {
    trigger: { player: 'phaseBegin' },
    silent: true,
    priority: 15,
    filter: (_event, player) => !player.isMin(),
    content: [({ player }) => player.renewAct()],
    mod: {
      cardEnabled: (card, player) => {
        if (!player.isMin() && _status.currentPhase === player && (lib.card[card.name].stoneact ?? 1) > player.getAct()) return false
      },
    },
    video: (player, career) => player.showCareer(career),
  },
  _actcount2: {
    trigger: { player: 'useCard' },
    silent: true,
    filter: ({ noActCount, addCount }, player) => !noActCount && addCount !== false && !player.isMin() && _status.currentPhase === player,
    // The use itself has counted as one point.
    content: [({ player, trigger }) => player.gainAct(1 - (lib.card[trigger.card.name].stoneact ?? 1))],
  },
}

export default { element: { player: { ...methods, init: init as never } }, skill } satisfies Partial<ModeModule>
