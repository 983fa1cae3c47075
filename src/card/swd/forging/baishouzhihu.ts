import { createMaterial, createRelic, showRelic, type MaterialEffect } from './material.ts'

const askTarget: Steps = [
  ({ event, player }) =>
    player.askTarget({
      prompt2: get.skillInfoTranslation(event.name),
      among: game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
      ai: (target, player) => -get.attitude(player, target),
    }),
]
const discardRandomCard: Steps = [({ target }) => target.randomDiscard()]

const effect: MaterialEffect = [
  '结束阶段，你可以随机弃置一名其他角色的一张牌。',
  { trigger: { player: 'phaseEnd' }, direct: true, content: [...askTarget, ...discardRandomCard] },
]

export const baishouzhihu = createMaterial('baishouzhihu', '风牙', [effect], {
  kind: createRelic('g_baishouzhihu'),
  skills: {
    g_baishouzhihu: {
      trigger: { player: 'discardEnd' },
      direct: true,
      filter: (event, player) => event.cards.length > 0 && player.countCards('h', 'baishouzhihu') > 0,
      content: [...askTarget, ...showRelic, ...discardRandomCard],
    },
  },
  texts: {
    baishouzhihu: '白兽之琥',
    baishouzhihu_info: '可用于煅造装备；此牌在你手牌中时，每当你弃置牌后，你可以随机弃置一名其他角色的一张牌。',
    g_baishouzhihu: '白兽之琥',
    g_baishouzhihu_info: '随机弃置一名其他角色的一张牌。',
  },
})
