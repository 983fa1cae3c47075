import { power } from '../../power.ts'

const skill: Record<string, Skill> = {
  _druid_skill: {
    ...power,
    direct: true,
    filter: (_event, player) => player.affordsPower('druid') && lib.filter.cardEnabled({ name: 'sha' }, player),
    filterTarget: (_card, player, target) => player.canUse('sha', target, true, false),
    content: [
      ({ event, player, target }) => {
        player.useCard({ name: 'sha' }, target, event.name, false).animate = false
      },
    ],
    ai: {
      order: () => get.order({ name: 'sha' }) - 0.1,
      result: { target: (player, target) => get.effect(target, { name: 'sha' }, player, target) },
    },
  },
}

export default { skill, translate: { _druid_skill: '猛击', _druid_skill_info: '视为使用一张不计入次数的杀' } } satisfies Partial<ModeModule>
