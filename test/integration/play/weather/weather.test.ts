import { expect, test } from 'vitest'
import { play, sit } from '../../../page.ts'

test('by default, clear and bad weather alternate', () => {
  const weathers = Array.from({ length: 60 }, () => {
    game.changeWeather()
    return _status.weather
  })
  expect(weathers.filter((_, i) => i % 2)).toEqual(Array(30).fill('qing'))
  expect(new Set(weathers.filter((_, i) => !(i % 2)))).toEqual(new Set(['yu', 'shuang', 'wu', 'bao', 'feng', 'lei']))
})

test.each([
  ['clear weather does not affect a fire attack', 'qing', 3],
  ['fog makes an attack miss', 'wu', 4],
  ['frost reduces fire damage', 'shuang', 4],
])('%s', (_name, weather, hp) => {
  const [me, foe] = sit(['sunquan'], ['zhangfei'])
  Object.assign(_status, { weather, weatherchance: 1 })
  play(() => me.useCard({ name: 'sha', nature: 'fire' }, foe))
  expect(foe.hp).toBe(hp)
})
