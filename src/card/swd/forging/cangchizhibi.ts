import { createMaterial, createRelic, showRelic, type MaterialEffect } from './material.ts'

const askTargets: Steps = [
  ({ event, player }) =>
    player.askTarget({
      prompt2: get.skillInfoTranslation(event.name),
      count: [1, lib.skill[event.name].$maxTargets],
      ai: (target, player) => get.attitude(player, target) * (target.isLinked() ? 1 : -1),
    }),
]
const chainTargets: Steps = [({ targets }) => targets.forEach((target) => target.link())]

const effect: MaterialEffect = [
  '结束阶段，你可以横置或重置一名角色。',
  { trigger: { player: 'phaseEnd' }, direct: true, $maxTargets: 1, content: [...askTargets, ...chainTargets] },
]

export const cangchizhibi = createMaterial('cangchizhibi', '灵枢', [effect], {
  kind: createRelic('g_cangchizhibi'),
  skills: {
    g_cangchizhibi: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      $maxTargets: 3,
      filter: (_event, player) => player.countCards('h', 'cangchizhibi') > 0,
      content: [...askTargets, ...showRelic, ...chainTargets],
    },
  },
  texts: {
    cangchizhibi: '苍螭之璧',
    cangchizhibi_info: '可用于煅造装备；此牌在你手牌中时，准备阶段，你可以横置或重置至多三名角色。',
    g_cangchizhibi: '苍螭之璧',
    g_cangchizhibi_info: '横置或重置至多三名角色。',
  },
})
