import { power } from '../../power.ts'

const skill: Record<string, Skill> = {
  _paladin_skill: {
    ...power,
    filter: (_event, player) => player.affordsPower('paladin') && player.canAddFellow(),
    content: [({ player }) => player.addFellowAuto('stone_xinbing')],
    ai: { order: 2, result: { player: 1 } },
  },
}

export default { skill, translate: { _paladin_skill: '动员', _paladin_skill_info: '召唤一名新兵' } } satisfies Partial<ModeModule>
