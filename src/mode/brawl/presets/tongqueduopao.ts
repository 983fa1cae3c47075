import { overrideOptions, recordSeats } from '../identity.ts'
import { createRandomRows } from '../rows.ts'
import { createDisplayCard, filterEnabled, scatterNode, createTile } from '../showcase.ts'

declare global {
  interface BrawlHooks {
    /** The archers that can still be chosen. */
    list?: string[]
  }
}

const LORD = 're_caocao'
const ARCHERS = ['caoxiu', 'wenpin', 'caohong', 'zhanghe', 'xiahouyuan', 'xuhuang', 're_xuzhu']
const WEAPONS_AND_HORSES = ['equip1', 'equip3', 'equip4']

const tongqueduopao: Brawl = {
  name: '铜雀夺袍',
  mode: 'identity',
  intro: [
    '主公必选曹操',
    '其余玩家从曹休、文聘、曹洪、张郃、夏侯渊、徐晃、许褚中各选择一名',
    '游戏开始时将麒麟弓和爪黄飞电各置于每名角色的装备区内，大宛马洗入牌堆，移除其他的武器牌和坐骑牌',
  ],
  showcase() {
    this.replaceChildren()
    const tiles: Div[] = filterEnabled([...ARCHERS.slice().randomSort(), LORD]).map(createTile)
    const cardsAndTiles = ['qilin', 'dawan', 'zhuahuang'].flatMap((name, i) => [createDisplayCard(name), ...tiles.slice(5 + i, 6 + i)])
    for (const node of [...tiles.slice(0, 5), ...cardsAndTiles]) scatterNode(this, node)
  },
  init() {
    overrideOptions({ player_number: '8', double_character: false })
    // These characters are used even if their packs are disabled.
    for (const id of [LORD, ...ARCHERS]) lib.character[id] ??= get.character(id)
    _status.brawl!.list = ARCHERS.slice()
  },
  content: {
    submode: 'normal',
    chooseCharacterFixed: true,
    cardPile: (rows) => [
      ...rows.filter(([, , name]) => !WEAPONS_AND_HORSES.includes(lib.card[name]?.subtype ?? '')),
      ...createRandomRows('dawan', 8),
    ],
    chooseCharacter() {
      return game.me === game.zhu ? [LORD] : this.list!.randomSort()
    },
    chooseCharacterAi(seat) {
      this.list!.remove(game.me.name)
      seat.init(seat === game.zhu ? LORD : this.list!.randomRemove())
    },
    gameStart() {
      for (const seat of game.players) seat.directequip([game.createCard('qilin'), game.createCard('zhuahuang')])
      recordSeats()
    },
  },
}

export default { brawl: { tongqueduopao } }
