import { expect, test } from 'vitest'
import '../../../page.ts'

test.each([
  ['the selected background', { image_background: 'zhulin_bg' }, 'zhulin_bg'],
  ['nothing for the default background', { image_background: 'default' }, null],
  ['the background of the theme "simple"', { image_background: 'default', theme: 'simple' }, 'ol_bg'],
  ['nothing for a custom background', { image_background: 'custom_sea' }, null],
  ['all other backgrounds if the background is random', { image_background: 'b', image_background_random: true }, '["a","c"]'],
])('for the next start, the game stores %s', (_name, settings, stored) => {
  lib.configMenu.appearence.config.image_background.item = { a: '', b: '', c: '', default: '' }
  Object.assign(lib.config, { theme: 'woodden', image_background_random: false }, settings)
  lib.init.background()
  expect(localStorage.getItem(lib.configprefix + 'background')).toBe(stored)
})
