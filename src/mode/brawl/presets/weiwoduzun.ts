import { runAfterRecordingStarts, getPublicSeat } from '../identity.ts'
import { createRandomRows } from '../rows.ts'
import { createDisplayCard, flyCard, repeatStep, createTile } from '../showcase.ts'

const MARK = { id: 'weiwoduzun', name: '战神', glyph: '尊', content: '杀造成的伤害+1' }

const WAR_GOD_SKILL: Skill = {
  mark: true,
  // Seats that lose all their skills keep the mark.
  temp: true,
  intro: { content: MARK.content },
  group: ['weiwoduzun_damage', 'weiwoduzun_lose'],
  subSkill: {
    damage: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (damage) => damage.card?.name === 'sha' && damage.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
    lose: {
      // If damage kills the owner of the mark, `dieBegin` triggers instead of `damageEnd`.
      trigger: { player: ['damageEnd', 'dieBegin'] },
      forced: true,
      // If the owner dies without a killer, the lord gets the mark.
      filter: ({ name, source }, player) => (source !== player && source?.isAlive()) || (name === 'die' && player !== game.zhu),
      content: [
        ({ player, trigger: { source } }) => {
          player.removeSkill('weiwoduzun')
          ;(source !== player && source?.isAlive() ? source : game.zhu!).addSkill('weiwoduzun')
        },
      ],
    },
  },
}

/** The end points of the five attacks in the showcase. */
const ATTACK_TARGETS = [
  [-180, 0],
  [-140, 100],
  [0, 155],
  [140, 100],
  [180, 0],
]

const addRandomNature = ([suit, number, name]: PileRow): PileRow => {
  const chance = Math.random()
  return chance < 0.3 ? [suit, number, name, chance < 0.15 ? 'fire' : 'thunder'] : [suit, number, name]
}

const weiwoduzun: Brawl = {
  name: '唯我独尊',
  mode: 'identity',
  intro: [
    '牌堆中杀的数量增加30%',
    '游戏开始时，主公获得一枚战神标记',
    '拥有战神标记的角色杀造成的伤害+1',
    '受到伤害后战神标记将移到伤害来源的武将牌上',
  ],
  showcase(init) {
    if (init) this.appendChild(createTile('boss::boss_lvbu2')).classList.add('placed')
    const showAttacks = (): void => {
      ;(this.firstChild as HTMLDivElement).animate('striking', 1200)
      for (const [x, y] of ATTACK_TARGETS) flyCard(this, createDisplayCard('sha'), [0, 40], [x, 40 + y], 700)
    }
    repeatStep(this, 3500, showAttacks)
    showAttacks()
  },
  init() {
    lib.skill.weiwoduzun = WAR_GOD_SKILL
    Object.assign(lib.translate, { weiwoduzun: MARK.name, weiwoduzun_bg: MARK.glyph })
  },
  content: {
    cardPile(rows) {
      const addedCount = Math.round(0.3 * rows.filter(([, , name]) => name === 'sha').length)
      return [...rows, ...createRandomRows('sha', addedCount).map(addRandomNature)]
    },
    gameStart() {
      getPublicSeat().addSkill('weiwoduzun')
      // Replays run in the identity mode, which does not know this skill, so record its mark.
      runAfterRecordingStarts(() => {
        game.addVideo('newmark', null, MARK)
        for (const seat of game.players) if (seat.marks.weiwoduzun) seat.markSkill('weiwoduzun')
      })
    },
  },
}

export default { brawl: { weiwoduzun } }
