/** A side gains rage from damage and deaths. With a full rage bar, its leader can summon a legend. */

declare global {
  interface Player extends Of<typeof methods> {}
  interface Status {
    rageEnabled?: boolean
  }
  interface Ui {
    enemyBar?: HTMLElement
  }
}

const MAX_RAGE = 100
const GAIN_DURATION_MS = 700

export const showRageBars = (): void => {
  Object.assign(_status, { rageEnabled: true, friendRage: 0, enemyRage: 0 })
  for (const [name, edge] of [
    ['friendBar', 'right'],
    ['enemyBar', 'left'],
  ] as const) {
    const bar = (ui[name] = ui.create.div('.skillbar.' + edge, ui.arena))
    ui.create.div('.skillbarfill', ui.create.div('.skillbarshadow', bar))
    lib.duelVariant.explain(bar, true)
  }
}

const sumOverSeats = (seats: Player[], measure: (seat: Player) => number): number => seats.reduce((all, seat) => all + measure(seat), 0)

const wantsToDestroyMinions = (leader: Player): boolean => {
  // 死亡之翼 can kill its own leader: its fire spreads to chained seats, and 毒 hurts when it is discarded.
  if ((leader.isLinked() ? 2 : 0) + leader.countCards('h', 'du') >= leader.hp) return false
  const enemies = leader.getFellow(true)
  const behind = enemies.length - leader.countFellow()
  if (behind !== 2) return behind > 2
  return (
    (enemies.length >= 3 && Math.random() < 0.5) || leader.getAct() <= 0 || sumOverSeats(enemies, ({ hp }) => hp) > 5 || Math.random() < 0.3
  )
}

const wantsHealing = (leader: Player): boolean => {
  const countWounds = ({ hp, maxHp }: Player): number => maxHp - hp
  return 1.5 * countWounds(leader) + sumOverSeats(leader.getFellow(), countWounds) > 6 || (countWounds(leader) >= 3 && leader.hp <= 2)
}

const methods = {
  getRage(this: Player): number {
    return (this.side === game.me.side ? _status.friendRage : _status.enemyRage) ?? 0
  },
  changeRage(this: Player, change: number): void {
    if (!_status.rageEnabled) return
    const owner = this.side === game.me.side ? 'friend' : 'enemy'
    const before = this.getRage()
    const rage = (_status[`${owner}Rage`] = Math.min(MAX_RAGE, Math.max(0, before + change)))
    const bar = ui[`${owner}Bar`]!
    bar.style.setProperty('--rage', `${rage}%`)
    bar.classList.toggle('full', rage === MAX_RAGE)
    if (change <= 0 || before === MAX_RAGE) return
    const text = ui.create.div('.gain', bar)
    text.textContent = String(change)
    setTimeout(() => text.remove(), GAIN_DURATION_MS)
  },
  /** Asks the leader for a legend to summon. The legends of the leader's career are listed first. */
  chooseLegend(this: Player): GameEvent {
    const listTagged = (tag: CharacterTag): string[] => Object.keys(lib.character).filter((id) => lib.character[id][4]?.includes(tag))
    const legends = [...listTagged(`stonelegend_${this.career}`), ...listTagged('stonelegend')]
    const weights = {
      ...Object.fromEntries(legends.map((id) => [id, Math.random()])),
      stone_siwangzhiyi: wantsToDestroyMinions(this) ? 3 : 0,
      stone_alaikesita: wantsHealing(this) ? 2 : 0,
    }
    return this.chooseButton(['召唤一名传说随从', '<div class="text center">消耗100怒气值和4点行动值</div>', [legends, 'character']])
      .set('$weights', weights)
      .set('ai', ({ link }) => _status.event.$weights[link])
  },
}

const skill: Record<string, Skill> = {
  _stonerage1: {
    trigger: { player: 'damageEnd' },
    silent: true,
    content: [({ player, trigger }) => player.changeRage(trigger.num * (player.isMin() ? 3 : 6))],
  },
  _stonerage2: {
    trigger: { player: 'dieBegin' },
    silent: true,
    content: [({ player }) => player.changeRage(player.isMin() ? 10 : 20)],
  },
  _stonerage3: {
    trigger: { player: 'phaseAfter' },
    silent: true,
    filter: (_event, player) => !player.isMin() && player.getEnemy().countFellow() > player.countFellow(),
    content: [({ player }) => player.changeRage(10 * (player.getEnemy().countFellow() - player.countFellow()))],
  },
  _stonerage_add: {
    trigger: { player: 'phaseBegin' },
    direct: true,
    popup: false,
    priority: 10,
    filter: (_event, player) => player.canAddFellow() && player.getRage() >= 100,
    content: [
      ({ player }) => player.chooseLegend(),
      ({ event, player, result }) => {
        if (!result.bool) return event.finish()
        event.$legend = result.links[0]
        player.$skill(get.translation(event.$legend), 'legend', 'metal')
        game.delay(2)
      },
      ({ event, player }) => {
        player.changeRage(-100)
        player.gainAct(-4)
        if (event.$legend !== 'stone_jialakesi') return player.addFellowAuto(event.$legend)
        player.becomeDemon(4)
        const card = game.createCard(get.minionCard(event.$legend))
        for (const label of ['info', 'addinfo']) card.node[label]?.remove()
        player.$give(card, player)
      },
    ],
  },
}

export default { element: { player: methods }, skill } satisfies Partial<ModeModule>
