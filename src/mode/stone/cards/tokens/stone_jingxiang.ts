import { neverDraws } from '../../triggers.ts'

export const stone_jingxiang: Character = {
  entry: ['none', 'qun', 2, ['stone_jingxiang', 'chaofeng'], ['minskin', 'stone', 'stonehidden'], [2, 0]],
  skills: {
    stone_jingxiang: { ...neverDraws, unique: true },
  },
  texts: { stone_jingxiang: '镜像', stone_jingxiang_info: '你跳过摸牌阶段' },
}
