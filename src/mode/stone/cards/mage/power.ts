import { power } from '../../power.ts'

const skill: Record<string, Skill> = {
  _mage_skill: {
    ...power,
    line: 'fire',
    filter: (_event, player) => player.affordsPower('mage'),
    filterTarget: (_card, _player, target) => target.isMin(),
    content: [({ target }) => target.damage('fire')],
    ai: { order: 2, result: { target: (player, target) => get.damageEffect(target, player, target, 'fire') } },
  },
}

export default { skill, translate: { _mage_skill: '火冲', _mage_skill_info: '对一名随从造成一点火焰伤害' } } satisfies Partial<ModeModule>
