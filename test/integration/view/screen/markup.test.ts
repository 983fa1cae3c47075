import { expect, test } from 'vitest'
import '../../../page.ts'

const texts: [foreign: string, clean: string][] = [
  ['<span class="bluetext">甲</span>对乙', '<span class="bluetext">甲</span>对乙'],
  ['<span class="bluetext">甲</span><img src=x onerror=alert()>', '<span class="bluetext">甲</span>'],
  ['<span class="bluetext" onclick="alert()">甲</span>', '<span class="bluetext">甲</span>'],
  ['<span class="bluetext"><script>alert()</script>甲</span>', '<span class="bluetext">甲</span>'],
  ['甲</span></div><span class="bluetext">乙', '甲<span class="bluetext">乙</span>'],
]
test.each(texts)('sanitized markup is well-formed and only contains formatting: %s', (foreign, clean) => {
  expect(get.sanitizeHtml(foreign)).toBe(clean)
})
