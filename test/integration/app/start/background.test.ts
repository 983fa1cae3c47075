import { expect, test } from 'vitest'
import '../../../page.ts'

test.each([
  ['the selected background is stored for the next start', { image_background: 'zhulin_bg' }, 'zhulin_bg'],
  ['the default background is not stored for the next start', { image_background: 'default' }, null],
  ['the background of the theme "simple" is stored for the next start', { image_background: 'default', theme: 'simple' }, 'ol_bg'],
  ['a custom background is not stored for the next start', { image_background: 'custom_sea' }, null],
  ['the next random background differs from the current one', { image_background: 'b', image_background_random: true }, '["a","c"]'],
])('%s', (_name, settings, stored) => {
  lib.configMenu.appearence.config.image_background.item = { a: '', b: '', c: '', default: '' }
  Object.assign(lib.config, { theme: 'woodden', image_background_random: false }, settings)
  lib.init.background()
  expect(localStorage.getItem(lib.configprefix + 'background')).toBe(stored)
})
