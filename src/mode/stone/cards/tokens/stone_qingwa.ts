import { neverDraws } from '../../triggers.ts'

export const stone_qingwa: Character = {
  entry: ['none', 'wu', 1, ['shaman_qingwa'], ['minskin', 'stone', 'stonehidden'], [1, 0]],
  skills: {
    shaman_qingwa: { ...neverDraws, unique: true, ai: { threaten: 0.1 } },
  },
  texts: { stone_qingwa: '青蛙', shaman_qingwa: '青蛙', shaman_qingwa_info: '你跳过摸牌阶段' },
}
