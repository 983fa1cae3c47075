import { expect, test } from 'vitest'
import '../../../page.ts'

test('online, characters can gain skills from packs without online support', async () => {
  const { mergeCharacterPacks } = await import('../../../../src/game/engine/content/merge.ts')
  lib.config.mode = 'connect'
  mergeCharacterPacks({
    open: { connect: true, character: { pupil: ['male', 'wu', 4, ['learns']] }, skill: { learns: { derivation: 'taught' } } },
    other: { skill: { taught: { usable: 1, group: 'taught2' }, taught2: { usable: 2 }, unknown: { usable: 3, derivation: 'taught' } } },
  })
  const { taught, taught2, unknown } = lib.skill as unknown as Record<string, Skill>
  expect([taught.usable, taught2.usable, unknown]).toEqual([1, 2, { nopop: undefined, derivation: 'taught' }])
})
