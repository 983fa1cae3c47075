import { createMaterial, createRelic, showRelic, type MaterialEffect } from './material.ts'

const askTarget: Steps = [
  ({ event, player }) =>
    player.askTarget({
      prompt2: get.skillInfoTranslation(event.name),
      among: game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
      ai: (target, player) => -get.attitude(player, target),
    }),
]
const discardOfTarget: Steps = [({ target }) => target.randomDiscard()]

const slot: MaterialEffect = [
  '结束阶段，你可以随机弃置一名其他角色的一张牌。',
  { trigger: { player: 'phaseEnd' }, direct: true, content: [...askTarget, ...discardOfTarget] },
]

export const baishouzhihu = createMaterial('baishouzhihu', '风牙', [slot], {
  kind: createRelic('g_baishouzhihu'),
  skills: {
    g_baishouzhihu: {
      trigger: { player: 'discardEnd' },
      direct: true,
      filter: (event, player) => event.cards.length > 0 && player.countCards('h', 'baishouzhihu') > 0,
      content: [...askTarget, ...showRelic, ...discardOfTarget],
    },
  },
  texts: {
    baishouzhihu: '白兽之琥',
    baishouzhihu_info: '可用于煅造装备；此牌在你手牌中时，每当你弃置牌后，你可以随机弃置一名其他角色的一张牌。',
    g_baishouzhihu: '白兽之琥',
    g_baishouzhihu_info: '随机弃置一名其他角色的一张牌。',
  },
})
