import { expect, test } from 'vitest'
import { play, sit } from '../../../page.ts'

test('by default, clear and rough weather alternate, and it only snows on the board', () => {
  const seen = Array.from({ length: 60 }, () => {
    game.changeWeather()
    return _status.weather
  })
  expect(seen.filter((_, i) => i % 2)).toEqual(Array(30).fill('qing'))
  expect(new Set(seen.filter((_, i) => !(i % 2)))).toEqual(new Set(['yu', 'shuang', 'wu', 'bao', 'feng', 'lei']))
})

test.each([
  ['qing', 3],
  ['wu', 4],
  ['shuang', 4],
])('in the weather %s, a fire attack leaves %i hit points', (weather, hp) => {
  const [me, foe] = sit(['sunquan'], ['zhangfei'])
  Object.assign(_status, { weather, weatherchance: 1 })
  play(() => me.useCard({ name: 'sha', nature: 'fire' }, foe))
  expect(foe.hp).toBe(hp)
})
