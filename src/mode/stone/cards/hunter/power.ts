import { power } from '../../power.ts'

const skill: Record<string, Skill> = {
  _hunter_skill: {
    ...power,
    filter: (_event, player) => player.affordsPower('hunter'),
    prompt: ({ player }) => (player.hasFellowSkill('hunter_juji') ? '造成一点伤害' : '对敌方主将造成一点伤害'),
    selectTarget: () => (_status.event.player.hasFellowSkill('hunter_juji') ? 1 : -1),
    filterTarget: (_card, player, target) => (player.hasFellowSkill('hunter_juji') ? target !== player : target === player.getEnemy()),
    content: [({ target }) => target.damage()],
    ai: { order: 2, result: { target: (player, target) => get.damageEffect(target, player, target) } },
  },
}

export default { skill, translate: { _hunter_skill: '射击', _hunter_skill_info: '对敌方主将造成一点伤害' } } satisfies Partial<ModeModule>
