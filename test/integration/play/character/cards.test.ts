import { expect, test } from 'vitest'
import { SKILL_CARD } from '../../../../src/play/character/charactercard.ts'
import { play, sit, stack } from '../../../page.ts'

test('a skill card grants one skill until the next play phase, or two cards', () => {
  const [me] = sit(['guanyu'], ['sunquan'])
  const use = ($character: string): void => {
    lib.card.test_charactercard = { ...SKILL_CARD, $character }
    play(() => me.useCard(game.createCard('test_charactercard'), me))
  }
  const lent = (): string[] => ['paoxiao', 'longdan'].filter((id) => me.hasSkill(id))
  stack(['club', 2, 'shan'], ['club', 3, 'shan'])
  use('guanyu')
  expect(me.countCards('h')).toBe(2)
  use('zhangfei')
  use('zhaoyun')
  expect(lent()).toEqual(['longdan'])
  play(() => me.phaseUse())
  expect([lent(), me.marks.charactercard]).toEqual([[], undefined])
})
