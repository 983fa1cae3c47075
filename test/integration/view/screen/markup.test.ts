import { expect, test } from 'vitest'
import '../../../page.ts'

const texts: [foreign: string, clean: string][] = [
  ['<span class="bluetext">甲</span>对乙', '<span class="bluetext">甲</span>对乙'],
  ['<span class="bluetext">甲</span><img src=x onerror=alert()>', '<span class="bluetext">甲</span>'],
  ['<span class="bluetext" onclick="alert()">甲</span>', '<span class="bluetext">甲</span>'],
  ['<span class="bluetext"><script>alert()</script>甲</span>', '<span class="bluetext">甲</span>'],
  ['甲</span></div><span class="bluetext">乙', '甲<span class="bluetext">乙</span>'],
]
test.each(texts)('of foreign markup only what formats stays, and it is whole: %s', (foreign, clean) => {
  expect(get.sanitizeHtml(foreign)).toBe(clean)
})
