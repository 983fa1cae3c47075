import { expect, test } from 'vitest'
import '../../../page.ts'

const texts: [string, foreign: string, clean: string][] = [
  ['keeps formatting', '<span class="bluetext">甲</span>对乙', '<span class="bluetext">甲</span>对乙'],
  ['removes images', '<span class="bluetext">甲</span><img src=x onerror=alert()>', '<span class="bluetext">甲</span>'],
  ['removes event handlers', '<span class="bluetext" onclick="alert()">甲</span>', '<span class="bluetext">甲</span>'],
  ['removes scripts', '<span class="bluetext"><script>alert()</script>甲</span>', '<span class="bluetext">甲</span>'],
  ['repairs unbalanced tags', '甲</span></div><span class="bluetext">乙', '甲<span class="bluetext">乙</span>'],
]
test.each(texts)('get.sanitizeHtml %s', (_name, foreign, clean) => {
  expect(get.sanitizeHtml(foreign)).toBe(clean)
})
