import { expect, test, vi } from 'vitest'

vi.hoisted(() => {
  const characterPacks = ['sp', 'yijiang', 'refresh', 'diy', 'hearth'].map((id) => 'character/' + id)
  window.setup = { packs: [...characterPacks, 'card/extra', 'card/yunchou', 'card/gujian'] }
})
import { deal, equip, fillPile, play, press, runUntilAsked, sit } from '../../../page.ts'

/** The local player's seat, a friend and an enemy. */
type Seats = [me: Player, friend: Player, foe: Player]
interface ReactionCase {
  /** The two characters of the local player. */
  pair: [string, string]
  act: (...seats: Seats) => unknown
  /** The buttons, cards and seats that the local player presses to use the skill that cancels the event. */
  presses?: (string | ((...seats: Seats) => Card | Player))[]
}

const attackPlayer =
  (armour: string): ReactionCase['act'] =>
  (me, _friend, foe) => {
    equip(me, armour)
    foe.useCard(game.createCard('sha', 'spade'), me)
  }
/** Returns an action in which an enemy uses a card that 设伏 cancels. */
const playAmbushedCard =
  (name: string, aim: (...seats: Seats) => Player[]): ReactionCase['act'] =>
  (...seats) => {
    const [me, friend, foe] = seats
    me.storage.shefu2 = [name]
    friend.hp = 1
    foe.useCard(game.createCard(name), aim(...seats))
  }
const createAmbush = (id: string, name: string, aim: (...seats: Seats) => Player[]): ReactionCase => ({
  pair: ['chengyu', id],
  act: playAmbushedCard(name, aim),
  presses: ['设伏', '确定'],
})

const reactionCases: Record<string, ReactionCase> = {
  'yawang tuxi': { pair: ['cuiyan', 'zhangliao'], act: (me) => me.phaseDraw() },
  'fangquan shensu2': { pair: ['liushan', 'xiahouyuan'], act: (me) => me.phaseUse(), presses: ['放权', (_me, friend) => friend] },
  'keji qiaobian4': { pair: ['lvmeng', 'zhanghe'], act: (me) => me.phaseDiscard(), presses: ['克己'] },
  'reluoyi hongyuan': { pair: ['re_xuzhu', 'zhugejin'], act: (me) => me.phaseDraw(), presses: ['裸衣', '确定'] },
  'shuangren g_shihuifen': {
    pair: ['jiling', 'caocao'],
    act: (me, _friend, foe) => {
      deal(me, ['spade', 9, 'du'])
      deal(foe, ['spade', 13, 'shihuifen'], ['spade', 13, 'shihuifen'])
      me.phaseUse()
    },
    presses: [(_me, _friend, foe) => foe, (me) => me.getCards('h')[0]],
  },
  'xinwuyan retianxiang': { pair: ['xin_xushu', 'xiaoqiao'], act: (me, _friend, foe) => me.damage(foe, game.createCard('juedou')) },
  'buqu sheshen': {
    pair: ['zhoutai', 'caocao'],
    act: (me, friend) => {
      friend.addSkill('sheshen')
      me.hp = 0
      me.die()
    },
  },
  'ciqiu2 chenqing': {
    pair: ['sp_caiwenji', 'caocao'],
    act: (me, _friend, foe) => {
      me.addSkill('ciqiu')
      foe.hp = foe.maxHp = 1
      foe.damage(me, game.createCard('sha'))
    },
  },
  'renwang_skill liuli': { pair: ['daqiao', 'caocao'], act: attackPlayer('renwang') },
  'renwang_skill g_youdishenru': { pair: ['zhangliao', 'caocao'], act: attackPlayer('renwang') },
  'tengjia1 xiangle': { pair: ['liushan', 'caocao'], act: attackPlayer('tengjia') },
  'shefu2 fenwei': createAmbush('re_ganning', 'nanman', (me, friend) => [me, friend]),
  'shefu2 sheyan': createAmbush('dongyun', 'nanman', (me, friend) => [me, friend]),
  'shefu2 jianzheng': createAmbush('qinmi', 'sha', (_me, friend) => [friend]),
}

/** Returns which of these skills react. */
const findReactingSkills = (skills: string[], isHuman: boolean, { pair, act, presses = [] }: ReactionCase): string[] => {
  const [me, friend, foe] = sit([pair[0], 'youdishenru', 'sha'], ['guanyu', 'shan', 'shan'], ['zhangfei', 'shan', 'shan'])
  me.init(...pair)
  equip(me, 'zhangba')
  deal(me, ['heart', 7, 'tao'])
  friend.identity = 'zhong'
  fillPile(30)
  const create = vi.spyOn(game, 'createTrigger').mockClear()
  const startCase = (): void => void act(me, friend, foe)
  if (isHuman) runUntilAsked(startCase)
  else play(startCase)
  if (isHuman) for (const item of presses) press(typeof item === 'string' ? item : item(me, friend, foe))
  const fired = create.mock.calls.map(([, skill], i) => create.mock.results[i].value && skill)
  return skills.filter((skill) => fired.includes(skill))
}

test.each(Object.keys(reactionCases).flatMap((names) => ['human', 'AI'].map((who) => [...names.split(' '), who])))(
  'if skill %s cancels an event, skill %s does not react to it (%s player)',
  (first, second, who) => {
    const skills = [first, second]
    const reactionCase = reactionCases[skills.join(' ')]
    expect(findReactingSkills(skills, who === 'human', reactionCase)).toEqual([first])
    lib.skill[first].filter = () => false
    expect(findReactingSkills(skills, who === 'human', { ...reactionCase, presses: [] })).toEqual([second])
  },
)

test('集智 draws a card even if the trick was cancelled', () => {
  const [me, foe] = sit(['chengyu', 'sha'], ['huangyueying'], ['zhangfei'])
  fillPile(9)
  me.storage.shefu2 = ['nanman']
  play(() => foe.useCard(game.createCard('nanman'), me))
  expect([me.storage.shefu2, me.hp, foe.countCards('h')]).toEqual([[], me.maxHp, 1])
})

test('腐化 fails if the target wins the duel, even without damage', () => {
  const [foe, owner] = sit(['xuzhu', 'sha'], ['hs_guldan'])
  owner.addSkill('mianyi')
  const startDuel = (): void => void owner.useCard({ name: 'juedou' }, foe)
  play(() => void Object.assign(game.createEvent('fuhua').setContent([startDuel]), { player: owner, target: foe }))
  expect([owner.hp, foe.storage.fuhua_failed]).toEqual([3, true])
})
