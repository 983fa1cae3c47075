import { expect, test } from 'vitest'
import { befriend, deal, listCards, play, sit, useCard } from '../../../page.ts'

test('护驾: the first friend who has a dodge plays it for the lord', () => {
  const [cao, rebel, enemy, empty, first, second] = sit(
    ['caocao'],
    ['sunquan'],
    ['xuzhu', 'shan'],
    ['xuzhu'],
    ['xuzhu', 'shan'],
    ['xuzhu', 'shan'],
  )
  befriend(empty, first, second)
  useCard(rebel, 'sha', cao)
  expect([cao.hp, listCards(enemy), listCards(first), listCards(second)]).toEqual([4, 'shan', '', 'shan'])
})

test('护驾: the log does not say that the lord uses the skill of a friend', () => {
  const [cao, rebel, zhen] = sit(['caocao'], ['sunquan'], ['zhenji', 'guohe'])
  befriend(zhen)
  useCard(rebel, 'sha', cao)
  const lines = [...ui.sidebar.children].map(({ textContent }) => textContent)
  expect(lines.filter((line) => line!.includes('倾国'))).toEqual(['甄姬发动了【倾国】'])
})

test('护驾: only the friend who plays 毒 loses a hit point', () => {
  const [cao, rebel, zhen] = sit(['caocao'], ['sunquan'], ['zhenji', 'du'])
  befriend(zhen)
  useCard(rebel, 'sha', cao)
  expect([cao.hp, zhen.hp]).toEqual([4, 2])
})

test('激将: in a duel, two friends play 杀 for the lord', () => {
  const [liu, rebel, first, second] = sit(['liubei'], ['sunquan', 'sha'], ['zhangfei', 'sha'], ['zhangfei', 'sha'])
  befriend(first, second)
  useCard(rebel, 'juedou', liu)
  expect([liu.hp, rebel.hp, listCards(first), listCards(second)]).toEqual([4, 3, '', ''])
})

test.each([
  ['a 杀 card keeps its suit', ['diamond', 5, 'sha'], 'diamond'],
  ['a card used as 杀 with 武圣 has no suit', ['heart', 12, 'shandian'], undefined],
  ['the lord asks only once if nobody has an attack', ['spade', 5, 'shan'], null],
] as [string, PileRow, string | undefined | null][])('激将 in the play phase: %s', (_name, row, suit) => {
  const [liu, rebel, guan] = sit(['liubei'], ['sunquan'], ['guanyu'])
  befriend(guan)
  deal(guan, row)
  const used: (string | undefined)[] = []
  const asked: string[] = []
  lib.skill.watch = {
    trigger: { player: ['useCard', 'useSkillBegin'] },
    silent: true,
    content: [({ trigger }) => void (trigger.name === 'useCard' ? used.push(trigger.card.suit) : asked.push(trigger.skill!))],
  }
  game.finishSkill('watch')
  liu.addSkill('watch')
  play(() => liu.phaseUse())
  expect([used, asked]).toEqual([suit === null ? [] : [suit], ['jijiang2']])
  expect([rebel.hp, listCards(guan)]).toEqual(suit === null ? [4, 'shan'] : [3, ''])
})
