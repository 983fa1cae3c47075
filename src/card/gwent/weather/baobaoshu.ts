import { createWeather, stormCard } from './weather.ts'

export const gw_baobaoshu: CardFile = {
  kind: {
    ...stormCard,
    selectTarget: [1, 2],
    content: [({ target }) => target.addTempSkill('gw_baobaoshu', { player: 'phaseAfter' })],
    ai: { order: 1.2, value: [7.5, 1], useful: [5, 1], result: { target: (_player, target) => -Math.sqrt(target.countCards('h')) - 0.5 } },
  },
  skills: {
    gw_baobaoshu: createWeather('每使用一张基本牌或锦囊牌，需弃置一张牌', {
      trigger: { player: 'useCard' },
      forced: true,
      filter: ({ card }, player) => ['basic', 'trick'].includes(get.type2(card)!) && player.countCards('he') > 0,
      content: [
        ({ event, player }) => {
          if (!event.isMine()) game.delay(0.5)
          player.chooseToDiscard('he', true)
        },
      ],
      ai: { effect: { player: (_card, player) => (player.needsToDiscard() ? undefined : 'zeroplayertarget') } },
    }),
  },
  texts: {
    gw_baobaoshu: '雹暴术',
    gw_baobaoshu_info: '天气牌，出牌阶段对至多两名角色使用。目标每使用一张基本牌或锦囊牌，须弃置一张牌，直到其下一回合结束。',
  },
}
