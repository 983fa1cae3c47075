/** Attitudes between seats. They depend on both roles, and on how far the other seat's actions have revealed its role. */

declare global {
  interface Get {
    /** The attitude that `from` has when it is sure of the role of `to`. */
    realAttitude?(from: Player, to: Player): number
    /** How far the lord's side is ahead. The result is relative to the total strength, unless `absolute` is set. */
    situation?(absolute?: boolean): number
  }
  interface SeatAi {
    /** The role that the seat's actions suggest: "zhong" or "fan". "finished" if it is no longer guessed. */
    identity_mark?: string
    /** Whether a renegade supports the revealed loyalist. */
    sizhong?: boolean
  }
}

interface AttitudeContext {
  from: Player
  to: Player
  lord: Player
  /** Whether the lord's role is still hidden. */
  hidden: boolean
}

const countLiving = (role: string): number => {
  const counts: Record<string, number> = (ai.choiceCache().alive ??= {})
  return (counts[role] ??= get.population(role))
}
const getBalance = (): number => (ai.choiceCache().balance ??= get.situation!())
const findByRole = (role: string): Player => game.players.find((seat) => seat.identity === role)!

const isStronger = (seat: Player, other: Player): boolean =>
  seat.hp > 1 && seat.hp > other.hp && seat.countCards('he') > other.countCards('he')

/** Returns whether only the lord, a rebel and a renegade are left. */
const isLastThree = (): boolean => game.players.length === 3 && countLiving('fan') === 1 && countLiving('nei') === 1

/** Returns the role that a hidden renegade seems to have, or undefined for other seats. */
const getApparentRole = ({ identity, ai: { shown = 0, identity_mark: guess } }: Player): string | undefined =>
  identity === 'nei' && shown < 1 && (guess === 'fan' || guess === 'zhong') ? guess : undefined

/** Values of the option `ai_strategy`, which sets how renegades play. */
const STRATEGY_FAVOUR_REBELS = 2
const STRATEGY_FAVOUR_LORD = 3
const STRATEGY_INDIFFERENT = 4
const STRATEGY_PROTECT_LORD = 5
const STRATEGY_HATE_LORD = 6

/** Changes the attitude of renegades who favour the rebels or the lord. */
const applyStrategy = (attitude: number, towardsLord: boolean): number => {
  const strategy = get.aiStrategy()
  if (strategy !== STRATEGY_FAVOUR_REBELS && strategy !== STRATEGY_FAVOUR_LORD) return attitude
  return attitude + ((strategy === STRATEGY_FAVOUR_LORD) === towardsLord ? 1 : -1)
}

const getRenegadeAttitude = (attitude: () => number): number => {
  const strategy = get.aiStrategy()
  if (strategy === STRATEGY_PROTECT_LORD) return Math.min(0, -getBalance())
  return strategy === STRATEGY_HATE_LORD ? Math.max(-1, -getBalance()) : applyStrategy(attitude(), true)
}

/** Whether a renegade supports the revealed loyalist. Decided randomly, once for each renegade. */
const standsByLoyalist = (renegade: Player): boolean => (renegade.ai.sizhong ??= Math.random() < 0.5)

const LOYALIST_ATTITUDES: Record<string, (view: AttitudeContext) => number> = {
  zhu: () => 10,
  zhong: () => 4,
  mingzhong: () => 4,
  fan: () => -8,
  nei: ({ to, hidden }) => {
    if (!countLiving('fan')) return -2
    return hidden && to.ai.sizhong && to.ai.shown! < 1 ? 6 : Math.min(3, -getBalance())
  },
}

/** Attitudes by the role of `from`, then by the assumed role of `to`. */
const ATTITUDES: Record<string, Record<string, (view: AttitudeContext) => number>> = {
  zhu: {
    zhu: () => 10,
    zhong: () => 6,
    mingzhong: () => 6,
    fan: ({ to }) => {
      if (!isLastThree()) return -4
      return isStronger(findByRole('nei'), to) ? 0 : -3
    },
    nei: ({ to, hidden }) => {
      if (game.players.length === 2) return -10
      if (to.identity === 'zhong') return 0
      if (!countLiving('fan')) return getApparentRole(to) === 'zhong' ? 0 : -0.5
      if (hidden && to.ai.sizhong && to.ai.shown! < 1) return 6
      if (isLastThree()) return isStronger(to, findByRole('fan')) ? -3 : 0
      return getBalance() > 1 ? 0 : Math.min(3, countLiving('fan'))
    },
  },
  zhong: LOYALIST_ATTITUDES,
  mingzhong: LOYALIST_ATTITUDES,
  nei: {
    zhu: ({ to, lord }) => {
      const strategy = get.aiStrategy()
      if (strategy === STRATEGY_HATE_LORD) return -1
      if (strategy === STRATEGY_PROTECT_LORD || to.hp <= 0) return 10
      const rebels = countLiving('fan')
      if (rebels === 1) return isStronger(lord, findByRole('fan')) ? -3 : 0
      return applyStrategy(!rebels || getBalance() > 1 ? 0 : rebels + Math.max(0, 3 - lord.hp), true)
    },
    zhong: ({ lord, hidden }) =>
      getRenegadeAttitude(() => {
        if (hidden && getBalance() < 2) return 4
        if (!countLiving('fan')) return -5
        if (getBalance() <= 0 || lord.hp < 2) return 0
        return lord.hp === 2 ? -1 : -2
      }),
    mingzhong: ({ from, hidden }) => {
      if (hidden && standsByLoyalist(from)) return 6
      return getRenegadeAttitude(() => {
        if (!countLiving('fan')) return -5
        return getBalance() <= 0 ? 0 : -3
      })
    },
    nei: ({ from, to }) => {
      if (from === to) return 10
      if (from.ai.friend.includes(to)) return 5
      return countLiving('fan') + countLiving('zhong') ? 0 : -5
    },
    fan: ({ lord }) => {
      const strategy = get.aiStrategy()
      const ahead = getBalance()
      if (strategy === STRATEGY_PROTECT_LORD) return Math.max(-1, ahead)
      if (strategy === STRATEGY_HATE_LORD) return Math.min(0, ahead)
      if ((lord.hp <= 2 && ahead < 0) || ahead < -1) return applyStrategy(-3, false)
      if (ahead < 0 || !(countLiving('zhong') + countLiving('mingzhong'))) return applyStrategy(-2, false)
      return applyStrategy((lord.hp >= 4 && ahead > 0) || ahead > 1 ? 1 : 0, false)
    },
  },
  fan: {
    zhu: () => {
      if (!countLiving('nei')) return -8
      const ahead = getBalance()
      return ahead === 1 ? -6 : ahead > 1 ? -5 : -8
    },
    zhong: ({ to, lord, hidden }) => (!hidden && lord.hp >= 3 && to.hp === 1 ? -10 : -7),
    mingzhong: () => -5,
    nei: ({ to, lord, hidden }) => {
      if (hidden && to.ai.sizhong) return -7
      if (countLiving('fan') === 1) return 0
      if (!(countLiving('zhong') + countLiving('mingzhong'))) return -7
      return lord.hp <= 2 ? -1 : Math.min(3, getBalance())
    },
    fan: () => 5,
  },
}

const getAssumedRole = ({ from, to, hidden }: AttitudeContext): string => {
  let role = to.identity
  if (role === 'zhu' && hidden) role = 'zhong'
  if (from !== to) role = getApparentRole(to) ?? role
  // With all rebels dead, one of the apparent loyalists may be a renegade.
  const doubtful = role === 'zhong' && from.identity !== 'nei' && from !== to && !countLiving('fan')
  return doubtful && game.players.some((seat) => getApparentRole(seat) === 'zhong') ? 'nei' : role
}

const MAX_COUNTED_HP = 6

/** Returns the hit points that count for a seat's strength. The owner of `benghuai` will lose all points above four. */
const countHp = (seat: Player): number => (seat.hp > 4 && seat.hasSkill('benghuai') ? 4 : Math.min(seat.hp, MAX_COUNTED_HP))

const getStrength = (seat: Player): number => seat.countCards('h') + 1.5 * seat.countCards('e') + 2 * countHp(seat)

/** How sure `from` can be of the role of `to`. */
const getConfidence = (from: Player, to: Player): number => {
  const { shown = 0 } = to.ai
  if (getApparentRole(to)) return 0.5
  const isHiddenRebel = (seat: Player): boolean => seat !== from && seat.identity === 'fan' && !seat.ai.shown
  if (!shown && to.identity !== 'fan' && to.identity !== 'zhu' && !game.players.some(isHiddenRebel)) return 0.3
  return shown
}

const estimateAttitude = (from: Player, to: Player): number => {
  if (from === to || to.identityShown || from.storage.dongcha === to) return get.realAttitude!(from, to)
  const { tempIgnore } = from.ai
  const wary = from.identity === 'zhong' && !to.ai.shown && tempIgnore && !tempIgnore.includes(to)
  if (wary && game.players.some((seat) => seat.identity === 'fan' && !seat.ai.shown)) return -0.1
  return get.realAttitude!(from, to) * getConfidence(from, to)
}

/** Returns the average attitude from the functions in `customAttitude`, or undefined if none of them returns one. */
const getCustomAttitude = (from: Player, to: Player): number | undefined => {
  const { customAttitude } = _status.ai
  if (!customAttitude?.length) return undefined
  const answers = customAttitude.map((judge) => judge(from, to)).filter((answer) => answer !== undefined)
  return answers.length ? answers.reduce((sum, answer) => sum + answer, 0) / answers.length : undefined
}

export default {
  get: {
    rawAttitude(from, to) {
      const custom = getCustomAttitude(from, to)
      if (custom !== undefined) return custom
      return estimateAttitude(from, to) + (to === game.me ? 1.5 * (2 - get.difficulty()) : 0)
    },
    realAttitude(from, to) {
      const { zhu: lord, players } = game
      if (!lord) {
        if (from.identity === 'nei' || to.identity === 'nei') return -1
        return from.identity === to.identity ? 6 : -6
      }
      const view: AttitudeContext = { from, to, lord, hidden: !lord.isZhu }
      if (from === to && to === lord) return 10
      const role = getAssumedRole(view)
      if (from.identity === 'nei') {
        if (role === 'zhu' && players.length === 2) return -10
        if (get.aiStrategy() === STRATEGY_INDIFFERENT) return from === to ? 10 : 0
      }
      return ATTITUDES[from.identity][role](view)
    },
    situation(absolute) {
      let sum = 0
      let total = 0
      let lords = 0
      let rebels = 0
      for (const seat of game.players) {
        const strength = getStrength(seat)
        switch (seat.identity) {
          case 'zhu':
            lords = strength
            sum += 1.2 * strength + 5
            total += 1.2 * strength + 5
            break
          case 'zhong':
          case 'mingzhong':
            sum += 0.8 * strength + 3
            total += 0.8 * strength + 3
            break
          case 'fan':
            sum -= strength + 4
            total += strength + 4
            rebels += strength + 4
        }
      }
      if (absolute) return sum
      const ahead = total ? Math.trunc(10 * (sum / total)) : 0
      if (game.zhong) return ahead
      return ahead - Number(lords < 12 && rebels > 30) - Number(lords < 6 && rebels > 15) - Number(lords < 4)
    },
  },
  translate: {
    ai_strategy_1: '均衡',
    ai_strategy_2: '偏反',
    ai_strategy_3: '偏主',
    ai_strategy_4: '酱油',
    ai_strategy_5: '天使',
    ai_strategy_6: '仇主',
  },
} satisfies Partial<ModeModule>
