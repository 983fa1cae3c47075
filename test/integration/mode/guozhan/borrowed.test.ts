/** Skills of the pack `sp` whose rules differ in this mode. */
import { expect, test } from 'vitest'
import { useSkill, choose, deal, findSelectable, takeTurn } from '../../../page.ts'
import { agreeToAll, seatPlayers } from './table.ts'

const WEI_PAIR = '!caocao !xuzhu'
const SHU_PAIR = '!guanyu !zhangfei'
const WU_PAIR = '!ganning !lvmeng'
const QUN_PAIR = '!lvbu !huatuo'

test.each([
  ['revealed', '!ganfuren'],
  ['hidden', 'ganfuren'],
])('淑慎 of a %s owner offers only revealed allies', (_state, gan) => {
  const [owner, ally] = seatPlayers(`${gan} zhaoyun`, SHU_PAIR, 'liubei machao', WEI_PAIR, WU_PAIR, QUN_PAIR)
  owner.hp = 1
  choose(() => owner.recover())
  expect(findSelectable(game.players)).toEqual([ally])
})

test.each([
  ['can target the whole kingdom of a revealed owner', ['!mateng jiling', QUN_PAIR, WEI_PAIR, WU_PAIR], [0, 1]],
  ['can target the whole kingdom of a hidden owner', ['mateng jiling', QUN_PAIR, WEI_PAIR, WU_PAIR], [0, 1]],
  ['cannot target other seats if the owner is a hidden careerist', ['mateng jiling', QUN_PAIR, '!yanwen !diaochan', WU_PAIR], [0]],
])('雄异, 调度, 凶算 and 度势 %s', (_case, seats, places) => {
  const [owner] = seatPlayers(...seats)
  const possibleTargets = ['xiongyi', 'diaodu', 'xiongsuan', 'duoshi'].map((skill) =>
    [...game.players.keys()].filter((place) => get.filter(lib.skill[skill].filterTarget)({ name: 'yiyi' }, owner, game.players[place])),
  )
  expect(possibleTargets).toEqual(Array(4).fill(places))
})

test('雄异 heals its owner if his kingdom is the smallest', () => {
  const [owner] = seatPlayers('!mateng !jiling', WEI_PAIR, '!guojia !zhenji', WU_PAIR)
  owner.hp = 1
  useSkill('xiongyi', owner, [], owner)
  expect([owner.hp, owner.countCards('h')]).toEqual([2, 3])
})

test('双刃 can attack any seat in the kingdom of the seat that lost the comparison', () => {
  const [owner, loser, ally] = seatPlayers('!jiling !mateng', WEI_PAIR + ' sha', '!guojia !zhenji', WU_PAIR)
  deal(owner, ['spade', 13, 'sha'])
  choose(() => owner.phaseUse(), loser, owner.getCards('h')[0])
  expect(findSelectable(game.players)).toEqual([loser, ally])
})

test('穿心 removes the vice character of an enemy, but not of an ally', () => {
  agreeToAll()
  const [owner, foe, ally] = seatPlayers('!zhangren !mateng', WEI_PAIR, QUN_PAIR, WU_PAIR)
  const [foeHp, allyHp] = [foe.hp, ally.hp]
  const attack = (target: Player) => () => void owner.useCard({ name: 'sha' }, target)
  takeTurn(owner, () => Object.assign(game.createEvent('phaseUse'), { player: owner }).setContent([attack(foe), attack(ally)]))
  expect([foe.hp, foe.hasViceCharacter!(), ally.hp, ally.hasViceCharacter!()]).toEqual([foeHp, false, allyHp - 1, true])
})

test('戚乱 draws three cards at the end of the turn, even if its owner has killed two seats', () => {
  agreeToAll()
  const [owner, first, second, other] = seatPlayers('hetaihou mateng', 'caocao xuzhu', 'ganning lvmeng', SHU_PAIR, QUN_PAIR)
  first.dieAfter = second.dieAfter = () => {}
  takeTurn(other, ...[first, second].map((victim) => () => victim.die({ source: owner })))
  expect([owner.name, owner.countCards('h')]).toEqual(['gz_hetaihou', 3])
})
