/** The action points of a leader's turn. Each card costs one point; `actused` holds any additional costs. */

declare global {
  interface Player extends Of<typeof methods> {
    actcount: number
  }
  interface Status {
    /** Whether the second side has received the extra point of its first turn. */
    actcoin?: boolean
  }
}

const MAX_POINTS = 6
/** With the option 涨落, a leader who would exceed the maximum loses this many points instead. */
const POINTS_DROP = 4
const MAX_PIPS = 12

/** Shows each action point as a pip. */
const showPips = (leader: Player, spent: number, used?: false | 'outphase' | null): void => {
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
  /** Returns the remaining points. Summoning a legend can make them negative. */
  getAct(this: Player): number {
    return this.actcount - this.getActCount()
  },
  /** Adds points for this turn. A negative number spends them. */
  gainAct(this: Player, points: number): void {
    this.actused! -= points
    this.updateActCount()
  },
  /**
   * Updates the points on the screen. If `used` is false, updates only their number. With "outphase", shows all as available. Only replays
   * use `count` and `spent`.
   */
  updateActCount(this: Player, used?: false | 'outphase' | null, count?: number, spent = 0): void {
    if (!this.node.actcount) return
    if (_status.video) this.actcount = count || 2
    else {
      spent = this.getActCount()
      if (used === undefined && _status.currentPhase !== this) used = 'outphase'
      game.addVideo('updateActCount', this, [used ?? null, this.actcount, spent])
    }
    showPips(this, spent, used)
  },
  /** Sets the points for a new turn. The first side gets one more than the enemy, the second side as many as the enemy. */
  renewAct(this: Player): void {
    const enemy = this.getEnemy()
    const count = enemy.actcount + Number(this.side)
    this.actcount = count <= MAX_POINTS ? count : get.config('mana_mode') === 'inf' ? count - POINTS_DROP : MAX_POINTS
    this.actused = this.side || _status.actcoin ? 0 : -1
    _status.actcoin ||= !this.side
    this.updateActCount()
    enemy.updateActCount('outphase')
  },
}

/** Prepares the action points and minion slots of a leader. A leader that turns into another character keeps them. */
const prepareLeader = (seat: Player): void => {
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
    // Each card use already costs one point, so spend only the rest.
    content: [({ player, trigger }) => player.gainAct(1 - (lib.card[trigger.card.name].stoneact ?? 1))],
  },
}

export default { element: { player: { ...methods, init: prepareLeader as never } }, skill } satisfies Partial<ModeModule>
