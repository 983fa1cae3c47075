/**
 * Treasures: neutral pieces that appear between turns, affect the units around them, and disappear again. The base game has none.
 * Extensions can add characters named `treasure_<kind>` with the skill `<kind>`, and the option `chess_treasure`.
 */

declare global {
  interface Lib {
    treasurelist: string[]
  }
  interface Player extends Of<typeof playerMethods> {}
  interface Game extends Of<typeof gameMethods> {}
}

const findTreasure = (id: string): Player | undefined => game.treasures.find(({ name }) => name === id)

const scheduleEffect = (show: () => void, after: number): void => {
  if (lib.config.animation && !lib.config.low_performance) setTimeout(show, after)
}

/** Runs after each turn: a treasure may appear, and old ones disappear. */
export const updateTreasures = (): void => {
  const absent = lib.treasurelist.filter((id) => !findTreasure(id))
  if (absent.length && Math.random() < Number(get.config('chess_treasure'))) {
    const treasure = game.addChessPlayer(absent.randomGet(), 'treasure', 0).playerfocus(1500)
    scheduleEffect(() => treasure.$rare2(), 500)
    game.delay(3)
  }
  for (const treasure of game.treasures.slice()) if (--treasure.life! <= 0) game.removeTreasure(treasure)
}

const playerMethods = {
  /** Returns the distance to a treasure, or NaN if it is not on the board, so that every comparison is false. */
  treasureDistance(this: Player, kind: string): number {
    const treasure = findTreasure('treasure_' + kind)
    return treasure ? get.chessDistance(this, treasure) : NaN
  },
}

const gameMethods = {
  /** Highlights the treasure that affects a unit. Returns the treasure, or undefined if it is gone. */
  wakeTreasure(kind: string, unit: Player): Player | undefined {
    const treasure = findTreasure('treasure_' + kind)
    if (!treasure) return undefined
    treasure.chessFocus!()
    treasure.playerfocus(1000).line(unit, 'thunder')
    scheduleEffect(() => treasure.$epic2(), 300)
    game.delay(2)
    return treasure
  },
}

/** Creates the global skill of a treasure, named `<kind>2`. In its steps, `target` is the treasure. */
const createRule = (log: string, filter: Skill['filter'], content: Steps, when = 'phaseAfter'): Skill => ({
  trigger: { player: when },
  forced: true,
  popup: false,
  filter,
  $log: log,
  content: [...WAKE_STEPS, ...content],
})

const WAKE_STEPS: Skill['content'] & Steps = [
  ({ event }) => {
    if (event.triggername === 'damageAfter') game.delayx()
  },
  ({ event, player }) => {
    const treasure = game.wakeTreasure(event.name.slice(0, -1), player)
    if (treasure) event.target = treasure
    else event.finish()
  },
  ({ event }) => game.log(lib.skill[event.name].$log),
]

const RULES: Record<string, Skill> = {
  dubiaoxianjing2: createRule('毒镖陷阱发动', (_event, player) => player.hp > 1 && player.treasureDistance('dubiaoxianjing') <= 2, [
    ({ player }) => {
      player.damage('nosource')
      player.draw(2)
    },
  ]),
  jiqishi2: createRule('集气石发动', (_event, player) => player.isDamaged() && player.treasureDistance('jiqishi') <= 2, [
    ({ player }) => {
      player.recover('nosource')
      player.randomDiscard(2, 'he')
    },
  ]),
  wuyashenxiang2: createRule('乌鸦神像发动', (_event, player) => player.hp <= 1 && player.treasureDistance('wuyashenxiang') <= 3, [
    ({ player }) => player.recover('nosource'),
    ({ player }) => {
      const trick = get.cardPile((card) => get.type(card) === 'delay' && !player.hasJudge(card.name))
      if (trick) player.addJudge(trick)
    },
  ]),
  shenpanxianjing2: createRule(
    '审判之刃发动',
    (_event, player) => player.countCards('h') > 0 && player.isMaxHandcard() && player.treasureDistance('shenpanxianjing') >= 0,
    [({ player }) => player.randomDiscard(1, 'h')],
  ),
  shiyuansu2: createRule(
    '石元素像发动',
    ({ num }, player) => num >= 2 && player.treasureDistance('shiyuansu') >= 0,
    [({ player }) => player.changeHujia(1)],
    'damageAfter',
  ),
  shenmidiaoxiang2: createRule(
    '神秘雕像发动',
    (_event, player) =>
      player.treasureDistance('shenmidiaoxiang') > 3 &&
      player.canMoveTowards(game.treasures.find(({ name }) => name === 'treasure_shenmidiaoxiang')!),
    [({ player, target }) => player.moveTowards(target)],
  ),
}

const KINDS: Record<string, [treasure: string, skill: string, text: string]> = {
  dubiaoxianjing: ['毒镖陷阱', '飞刃', '距离两格以内且体力值大于1的角色在回合结束后受到1点伤害，然后摸两张牌。'],
  jiqishi: ['集气石', '集气', '距离两格以内的已受伤角色在回合结束后回复1点体力，然后随机弃置两张牌。'],
  wuyashenxiang: [
    '乌鸦神像',
    '厄音',
    '距离三格以内且体力值不大于1的角色在回合结束后回复1点体力，然后将牌堆中的一张延时锦囊牌置入其判定区。',
  ],
  shenpanxianjing: ['审判之刃', '审判', '一名角色的回合结束后，若其手牌数为全场最多或之一，其随机弃置一张手牌。'],
  shiyuansu: ['石元素', '护体', '一名角色一次受到至少2点伤害后，获得1点护甲。'],
  shenmidiaoxiang: ['神秘雕像', '秘咒', '距离三格以外的角色在回合结束后，向雕像移动一格。'],
}

export default {
  element: { player: playerMethods },
  game: gameMethods,
  skill: { ...RULES, ...Object.fromEntries(Object.keys(KINDS).map((kind) => [kind, { global: kind + '2' }])) },
  translate: Object.fromEntries(
    Object.entries(KINDS).flatMap(([kind, texts]) => ['treasure_' + kind, kind, kind + '_info'].map((key, i) => [key, texts[i]])),
  ),
} satisfies Partial<ModeModule>
