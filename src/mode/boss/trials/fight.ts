/** A trial has three stages. Each one replaces the boss's side and resets the challengers. */
import { replaceInPile } from '../beasts/fight.ts'
import { hideSeat, createStagedRules, createStageSkills } from '../stages.ts'

/** Table positions of the boss's companions, as seen by a challenger and as seen by the boss. */
const POSITIONS = { before: [5, 7], after: [7, 1], far: [4, 6] }
type Place = keyof typeof POSITIONS

interface Stage {
  boss: string
  fellows: Partial<Record<Place, string>>
  /** The places of companions that start with one hit point less. */
  weakened?: Place[]
}

/** The second and third stages of the trials, by the skill that starts the stage. */
const STAGES: Record<string, Stage> = {
  boss_qingmu2: { boss: 'boss_mushengoumang', fellows: { before: 'boss_shujing', after: 'boss_shujing' } },
  boss_qingmu3: { boss: 'boss_taihao', fellows: { before: 'boss_mushengoumang', after: 'boss_shujing' } },
  boss_chiyan2: { boss: 'boss_huoshenzhurong', fellows: { before: 'boss_yanling', after: 'boss_yanling' } },
  boss_chiyan3: { boss: 'boss_yandi', fellows: { before: 'boss_huoshenzhurong', after: 'boss_yanling' } },
  boss_baimang2: { boss: 'boss_jinshenrushou', fellows: { before: 'boss_mingxingzhu', after: 'boss_mingxingzhu' } },
  boss_baimang3: {
    boss: 'boss_shaohao',
    fellows: { before: 'boss_jinshenrushou', after: 'boss_mingxingzhu', far: 'boss_mingxingzhu' },
    weakened: ['before'],
  },
  boss_xuanlin2: { boss: 'boss_shuishengonggong', fellows: { after: 'boss_shuishenxuanming' } },
  boss_xuanlin3: {
    boss: 'boss_zhuanxu',
    fellows: { before: 'boss_shuishengonggong', after: 'boss_shuishenxuanming' },
    weakened: ['before', 'after'],
  },
}
const DISASTERS = ['huoshan', 'hongshui', 'fulei']

/** Returns the stage that a death starts, if any. The death of a companion counts only if it has the same stage skill as the boss. */
const findStageAfter = (dead: Player): Stage | undefined => STAGES[dead.skills.find((id) => id in STAGES && game.boss.skills.includes(id))!]

const listSeatsOfSide = (side: boolean): Player[] => [...game.players, ...game.dead].filter((seat) => seat.side === side)

const makeRoomForFellows = (): void => {
  const { boss } = game
  if (game.me !== boss) return boss.changeSeat(6)
  boss.nextSeat.changeSeat(3)
  boss.previousSeat.changeSeat(5)
}

const addFellows = ({ fellows, weakened }: Stage): void => {
  for (const [place, name] of Object.entries(fellows) as [Place, string][]) {
    const position = POSITIONS[place][game.me === game.boss ? 1 : 0]
    const old = listSeatsOfSide(true).find(({ dataset }) => Number(dataset.position) === position)
    const seat = old ? game.changeBoss(name, old) : game.addBossFellow(position, name)
    if (!weakened?.includes(place)) continue
    seat.hp = --seat.maxHp
    seat.update()
  }
}

const resetChallenger = (seat: Player, hand: number): void => {
  const zones = (['h', 'e', 'j'] as const).map((zone) => seat.getCards(zone))
  seat.removeEquipTrigger()
  game.addVideo(
    'lose',
    seat,
    zones.map((cards) => get.cardsInfo(cards)),
  )
  for (const card of zones.flat()) {
    card.beItself()
    card.discard(false)
  }
  Object.assign(seat, { hp: seat.maxHp, hujia: 0 })
  seat.classList.remove('turnedover')
  seat.removeLink()
  for (const state of ['turnOver', 'link']) game.addVideo(state, seat, false)
  seat.directgain(get.topCards(hand))
}

const createStageSteps = (stage: Stage): Steps => [
  () => game.delay(),
  () => {
    if (listSeatsOfSide(true).length === 1) makeRoomForFellows()
    game.changeBoss(stage.boss)
    game.delay(0.5)
  },
  () => {
    addFellows(stage)
    const fallen = game.dead.filter((seat) => !seat.side && seat.maxHp > 0)
    for (const seat of fallen) seat.revive(seat.maxHp)
    for (const seat of game.players) if (!seat.side) resetChallenger(seat, 4 - fallen.length)
  },
  () => {
    game.restartTurns(game.boss)
    game.resetSkills()
    game.endAlternation!(game.boss)
    game.phaseNumber = game.roundNumber = 0
  },
]

const rules = createStagedRules({
  loopType: 2,
  init() {
    _status.noswap = true
    lib.inpile.removeArray(['shandian', ...DISASTERS])
    lib.inpile.add('honghuangzhili')
    for (const name of DISASTERS) game.removeCard(name)
    replaceInPile({ shandian: 'honghuangzhili' })
  },
  endsStage: (dead) => !!findStageAfter(dead),
  hideStage(dying) {
    if (findStageAfter(dying)) listSeatsOfSide(true).forEach(hideSeat)
  },
  nextStage: (dead) => void game.createEvent('changeStage', false).setContent(createStageSteps(findStageAfter(dead)!)),
})

export default {
  boss: { boss_qingmushilian: rules, boss_chiyanshilian: rules, boss_baimangshilian: rules, boss_xuanlinshilian: rules },
  skill: Object.assign({}, ...Object.keys(STAGES).map(createStageSkills)),
} satisfies Partial<ModeModule>
