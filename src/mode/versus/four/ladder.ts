/** The ladder: a score with titles. A stake is deducted when a game begins, so leaving the game costs points. */

const START_SCORE = 900
const STAKE_POINTS = 40

/** One title for each hundred points above `START_SCORE`. */
const TITLES =
  '卫士五 卫士四 卫士三 卫士二 卫士一 校尉三 校尉二 校尉一 中郎将三 中郎将二 中郎将一 大将五 大将四 大将三 大将二 大将一'.split(' ')

const getTitle = (score: number): string => (score < START_SCORE ? '平民' : (TITLES[Math.floor((score - START_SCORE) / 100)] ?? '枭雄'))

const changeLadder = (change: (ladder: { current: number; top: number; month: number }) => void): void =>
  void game.changeSaved('ladder', { current: START_SCORE, top: START_SCORE, month: new Date().getMonth() }, change)

const showScore = (): Dialog => {
  const { current, top } = lib.storage.ladder
  return ui.create
    .dialog('hidden')
    .addText('当前分数：' + (current + (_status.ladder_tmp ? STAKE_POINTS : 0)))
    .addText('历史最高：' + top)
}

export const showLadderButton = (): void => {
  const [month, monthly] = [new Date().getMonth(), get.config('ladder_monthly')]
  changeLadder((ladder) => {
    if (monthly && ladder.month !== month) Object.assign(ladder, { month, current: START_SCORE })
  })
  const button = ui.create.system(getTitle(lib.storage.ladder.current), null, true)
  lib.setPopped(button, showScore, 180)
  ui.ladder = button
  Object.assign(_status, { ladder: true, ladder_mmr: 0 })
}

export const deductStake = (): void => {
  changeLadder((ladder) => void (ladder.current -= STAKE_POINTS))
  _status.ladder_tmp = true
  game.addGlobalSkill('versus_ladder')
}

export default {
  game: { getLadderName: getTitle },
  skill: {
    /** Rates the local player's actions. All seats have this skill, but `$scored` makes each event count only once. */
    versus_ladder: {
      trigger: { global: ['damageEnd', 'recoverEnd', 'dieEnd', 'gainEnd'] },
      silent: true,
      filter: ({ source, player, $scored }) => !!_status.ladder && !$scored && !!source && [source, player].includes(game.me),
      content: [
        ({ trigger }) => {
          const { name, source, player, num, cards } = trigger
          const [byMe, foes] = [source === game.me, source.side !== player.side]
          const rateAction = (): number => {
            if (name === 'damage') return foes ? (byMe ? 0.5 : 0.2) * Math.max(1, num) : 0
            if (name === 'recover') return byMe ? (foes ? -0.3 : player === source ? 0.3 : 0.5) * num : 0
            if (name === 'die') return byMe && foes ? 2 : 0
            if (foes) return (byMe ? -0.1 : 0.3) * cards.length
            return byMe && player !== source ? 0.3 * cards.length : 0
          }
          if (!trigger.$scored) _status.ladder_mmr! += rateAction()
          trigger.$scored = true
        },
      ],
    },
  },
} satisfies Partial<ModeModule>
