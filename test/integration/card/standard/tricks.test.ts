import { expect, test } from 'vitest'
import { countMissingHp, equip, listCards, play, sit, stack, useCard } from '../../../page.ts'

test.each([
  ['both seats play attacks in turn until one has none left', 2, 2, [0, 1]],
  ['a user without 杀 takes damage', 0, 1, [1, 0]],
])('决斗: %s', (_name, own, theirs, hurt) => {
  const repeatSha = (count: number): string[] => Array.from({ length: count }, () => 'sha')
  const [user, target] = sit(['guanyu', ...repeatSha(own)], ['guanyu', ...repeatSha(theirs)])
  useCard(user, 'juedou', target)
  expect(countMissingHp(user, target)).toEqual(hurt)
})

test.each([
  ['南蛮入侵', 'nanman', [0, 0, 1, 1]],
  ['万箭齐发', 'wanjian', [0, 1, 0, 1]],
])('%s damages every seat that cannot respond', (_name, card, hurt) => {
  const seats = sit(['guanyu'], ['guanyu', 'sha'], ['guanyu', 'shan'], ['guanyu', 'tao'])
  useCard(seats[0], card, ...seats.slice(1))
  expect(countMissingHp(...seats)).toEqual(hurt)
})

test.each([
  ['a seat without 杀 loses its weapon', ['shan'], [0, 0, 0], 'qinglong', ''],
  ['a seat with 杀 attacks the victim', ['sha'], [0, 0, 1], '', 'qinglong'],
])('借刀杀人: %s', (_name, hand, hurt, taken, kept) => {
  const [user, armed, victim] = sit(['guanyu'], ['guanyu', ...hand], ['caocao'])
  equip(armed, 'qinglong')
  equip(victim, 'jueying')
  // Make the victim an enemy, because the AI does not attack friends.
  victim.identity = 'zhu'
  useCard(user, 'jiedao', armed, victim)
  expect([countMissingHp(user, armed, victim), listCards(user), listCards(armed, 'e')]).toEqual([hurt, taken, kept])
})

test('借刀杀人: a seat that must not use 杀 loses its weapon', () => {
  const [user, armed, victim] = sit(['guanyu'], ['guanyu', 'sha'], ['caocao'])
  equip(armed, 'qinglong', 'muniu')
  armed.getEquip('muniu')!.cards = [ui.create.card(ui.special).init(['heart', 3, 'sha'])]
  victim.identity = 'zhu'
  armed.addSkill('jiangchi3')
  useCard(user, 'jiedao', armed, victim)
  expect([...countMissingHp(victim), listCards(user), listCards(armed)]).toEqual([0, 'qinglong', 'sha'])
})

test('五谷丰登: each seat takes the best remaining card, and the rest is discarded', () => {
  const seats = sit(['guanyu'], ['guanyu'], ['guanyu'])
  stack(['heart', 2, 'shan'], ['heart', 3, 'tao'], ['spade', 4, 'shandian'])
  play(() => {
    const use = seats[0].useCard({ name: 'wugu' }, seats)
    use.oncard = () => void use.excluded!.push(seats[2])
  })
  expect(seats.map((seat) => listCards(seat))).toEqual(['tao', 'shan', ''])
  expect([...(ui.discardPile.children as unknown as Card[])].map(({ name }) => name)).toContain('shandian')
  expect(ui.dialogs).toEqual([])
})

test('五谷丰登 turns up no cards if nobody can be a target', () => {
  const [user] = sit(['guanyu'], ['guanyu'])
  stack(['heart', 2, 'shan'])
  play(() => user.useCard({ name: 'wugu' }, []))
  expect([ui.cardPile.childElementCount, ui.dialogs]).toEqual([1, []])
})

test('五谷丰登: the dialog closes when the user dies, even in the replay', () => {
  const seats = sit(['guanyu'], ['guanyu'], ['guanyu'])
  stack(['heart', 2, 'shan'], ['heart', 3, 'shan'], ['heart', 4, 'shan'])
  lib.skill.probe_choke = { trigger: { player: 'gainAfter' }, forced: true, content: [({ player }) => player.die()] }
  seats[0].addSkill('probe_choke')
  Object.assign(game, { checkResult() {} })
  _status.videoInited = true
  play(() => seats[0].useCard({ name: 'wugu' }, seats))
  const [opened, closed] = (lib.video as ReplayRecord[]).filter(({ type }) => type === 'cardDialog')
  expect([ui.dialogs, closed?.content]).toEqual([[], opened.content[2]])
})

test.each([
  ['乐不思蜀 has no effect if a heart is judged', 'lebu', ['heart', 5, 'tao'], [], 0, ['', '']],
  ['乐不思蜀 skips the play phase if a spade is judged', 'lebu', ['spade', 5, 'tao'], ['phaseUse'], 0, ['', '']],
  ['闪电 deals three points of damage if the 9 of spades is judged', 'shandian', ['spade', 9, 'tao'], [], 3, ['', '']],
  ['闪电 moves to the next seat if the 10 of spades is judged', 'shandian', ['spade', 10, 'tao'], [], 0, ['', 'shandian']],
] as const)('%s', (_name, trick, judged, skipped, hurt, before) => {
  const [seat, next] = sit(['guanyu'], ['guanyu'])
  equip(seat, trick)
  stack([...judged])
  play(() => seat.phaseJudge())
  expect([seat.skipList, countMissingHp(seat), [listCards(seat, 'j'), listCards(next, 'j')]]).toEqual([skipped, [hurt], before])
})
