import { neverDraws } from '../../triggers.ts'
import { power } from '../../power.ts'

const skill: Record<string, Skill> = {
  _shaman_skill: {
    ...power,
    filter: (_event, player) => player.affordsPower('shaman') && player.canAddFellow(),
    content: [({ player }) => player.addFellowAuto('stone_tuteng' + get.rand(1, 4))],
    ai: { order: 2, result: { player: 1 } },
  },
  shaman_tuteng: neverDraws,
}

export default {
  skill,
  translate: { _shaman_skill: '图腾', _shaman_skill_info: '召唤一个随机图腾', shaman_tuteng: '图腾', shaman_tuteng_info: '你跳过摸牌阶段' },
} satisfies Partial<ModeModule>
