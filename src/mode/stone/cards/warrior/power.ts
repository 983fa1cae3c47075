import { power } from '../../power.ts'

const skill: Record<string, Skill> = {
  _warrior_skill: {
    ...power,
    filter: (_event, player) => player.affordsPower('warrior') && player.hujia < 3,
    content: [({ player }) => player.changeHujia(1)],
    ai: { order: 2, result: { player: 1 } },
  },
}

export default {
  skill,
  translate: { _warrior_skill: '战甲', _warrior_skill_info: '获得一点护甲（不能超过三点）' },
} satisfies Partial<ModeModule>
