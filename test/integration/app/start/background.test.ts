import { expect, test } from 'vitest'
import '../../../page.ts'

test.each([
  [{ image_background: 'zhulin_bg' }, 'zhulin_bg'],
  [{ image_background: 'default' }, null],
  [{ image_background: 'default', theme: 'simple' }, 'ol_bg'],
  [{ image_background: 'custom_sea' }, null],
  [{ image_background: 'b', image_background_random: true }, '["a","c"]'],
])('with the settings %o, the next start first shows the background %s', (settings, stored) => {
  lib.configMenu.appearence.config.image_background.item = { a: '', b: '', c: '', default: '' }
  Object.assign(lib.config, { theme: 'woodden', image_background_random: false }, settings)
  lib.init.background()
  expect(localStorage.getItem(lib.configprefix + 'background')).toBe(stored)
})
