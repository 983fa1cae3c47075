import { expect, test } from 'vitest'
import { SKILL_CARD } from '../../../../src/play/character/charactercard.ts'
import { play, sit, stack } from '../../../page.ts'

test('a skill card gives its user a skill until the next play phase', () => {
  const [me] = sit(['guanyu'], ['sunquan'])
  const useSkillCard = ($character: string): void => {
    lib.card.test_charactercard = { ...SKILL_CARD, $character }
    play(() => me.useCard(game.createCard('test_charactercard'), me))
  }
  const listLentSkills = (): string[] => ['paoxiao', 'longdan'].filter((id) => me.hasSkill(id))
  stack(['club', 2, 'shan'], ['club', 3, 'shan'])
  useSkillCard('guanyu')
  expect(me.countCards('h')).toBe(2)
  useSkillCard('zhangfei')
  useSkillCard('zhaoyun')
  expect(listLentSkills()).toEqual(['longdan'])
  play(() => me.phaseUse())
  expect([listLentSkills(), me.marks.charactercard]).toEqual([[], undefined])
})
