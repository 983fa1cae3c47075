/** 统率: each side drafts a leader and two vanguards. The local player controls all seats of their side. */
import { askWhoActs, commandSide, endRound, formSides, setUpTable, leaveDeadSeat, listReady, takeLastLineUp, takeTurn } from './command.ts'
import { fillUpCandidates, listCharacters } from './offer.ts'
import { cardsThree, fixPile } from './piles.ts'
import { loseGame, isOnOurSide, strengthenLeader } from './sides.ts'

declare global {
  interface Lib {
    choiceThree: string[]
  }
}

const choiceThree = `sunquan re_ganning re_huanggai re_zhouyu re_daqiao re_luxun sunshangxiang re_liubei re_zhangfei zhugeliang re_zhaoyun
  re_machao huangyueying re_caocao re_simayi re_zhangliao re_xuzhu re_guojia zhenji re_lidian re_gongsunzan diaochan re_huatuo xiaoqiao
  dianwei xuhuang sunjian dengai jiangwei sunce xin_masu lingtong xusheng chengong xunyou wangyi guyong caifuren zhugejin dingfeng`.split(
  /\s+/,
)

const SIDE_SIZE = 3
const LEADER_PLACE = 1
/** The number of characters that each side drafts. */
const DRAFT_SIZE = 8

/** Whether a character of `choiceThree` can be drafted. Options such as 屏蔽弱将 do not apply to this list. */
const isListed = (id: string): boolean => id in lib.character && !lib.config.banned.includes(id)
const listCandidates = (): string[] =>
  get.config('enable_all_three') ? listCharacters() : fillUpCandidates(lib.choiceThree.filter(isListed), 2 * DRAFT_SIZE)

const getTitle = (place: number): string => ['前锋', '主帅', '前锋'][place]

const choice: Steps = [
  ({ event }) => {
    event.$last = takeLastLineUp('continue_name_versus_three', SIDE_SIZE)
    if (!event.$last) game.chooseCharacterDouble(listCandidates(), { width: DRAFT_SIZE, update: getTitle })
  },
  ({ event, result }) => {
    const lineUp = event.$last ?? { friend: result.friend, enemy: result.enemy, color: _status.color }
    if (!event.$last) game.addRecentCharacter(...lineUp.friend)
    setUpTable(lineUp, SIDE_SIZE, true)
    game.fixSeats('固定位置时不可用')
    const [friend, enemy] = [game.players.slice(0, SIDE_SIZE), game.players.slice(SIDE_SIZE)]
    const leaders = [friend[LEADER_PLACE], enemy[LEADER_PLACE]]
    formSides(friend, enemy, leaders)
    friend.forEach((seat, i) => seat.init(lineUp.friend[i]))
    enemy.forEach((seat, i) => seat.init(lineUp.enemy[i]))
    leaders.forEach(strengthenLeader)
    game.onSwapControl()
  },
]

/** Returns the seat's own side and the other side. */
const getBothSides = (seat: Player): Player[][] => (isOnOurSide(seat) ? [game.friend!, game.enemy!] : [game.enemy!, game.friend!])

const beginTurn = (seat: Player): void => {
  seat.classList.add('acted')
  takeTurn(seat)
}

const turns: Steps = [
  ({ player }) => beginTurn(player),
  ({ player }) => {
    const partner = player.identity !== 'zhu' && listReady(getBothSides(player)[0]).find(({ identity }) => identity !== 'zhu')
    if (partner) beginTurn(partner)
  },
  ({ event, player }) => {
    const [own, facing] = getBothSides(player).map(listReady)
    const ready = facing.length ? facing : own
    if (!ready.length) {
      endRound()
      game.delay()
      return event.redo()
    }
    if (ready.length === 1) {
      event.player = ready[0]
      return event.goto(0)
    }
    leaveDeadSeat()
    askWhoActs(isOnOurSide(ready[0]) ? game.me : game.enemyZhu!, '选择行动的角色', ready)
      .set('$random', Math.random())
      .set('ai', (seat) => {
        const { $random: random } = _status.event
        const hasJudgeCards = (other: Player): boolean => other.countCards('j') > 0
        const partners = seat.identity === 'zhu' ? [] : seat.getFriends((other) => other.identity !== 'zhu' && hasJudgeCards(other))
        const preference = random < 1 / 3 ? 1 / (seat.hp + 1) : random < 2 / 3 ? seat.countCards('h') / 5 : 0
        return preference - (hasJudgeCards(seat) ? 5 : 0) - 2 * partners.length
      })
      .quiet()
  },
  ({ event, result }) => {
    event.player = result.targets[0]
    event.goto(0)
  },
]

export const three: SubMode = {
  title: '统率三军',
  prepare() {
    if (!get.config('enable_all_cards')) {
      lib.translate.wuzhong_info += '若对方存活角色多于己方，则额外摸一张牌'
      lib.translate.zhuge_info = '锁定技，出牌阶段，你使用杀的次数上限+3'
      fixPile(cardsThree)
    }
    ui.create.cardsAsync()
    game.finishCards()
  },
  choose: () => game.chooseCharacterThree(),
  begin() {
    // The side that drafted first acts second.
    const first = _status.color ? game.enemyZhu! : game.friendZhu!
    game.gameDraw(first)
    commandSide()
    game.phaseLoopThree(first)
  },
  afterDeath(dead, source) {
    if (dead.identity === 'zhu') return loseGame(dead)
    leaveDeadSeat()
    getBothSides(dead)[0].remove(dead)
    source?.draw(2)
  },
}

export default {
  choiceThree,
  game: {
    chooseCharacterThree() {
      game.createEvent('chooseCharacter', false).setContent(choice)
    },
    phaseLoopThree(first) {
      game.createEvent('phaseLoop').setContent(turns).player = first
    },
  },
} satisfies Partial<ModeModule>
