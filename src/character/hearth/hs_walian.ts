export const hs_walian: Character = {
  entry: ['male', 'shu', 4, ['wzhanyi']],
  intro: '做过角斗士的国王。他从不在王座上等候战报，号角一响，总是第一个拔剑。',
  skills: {
    wzhanyi: {
      trigger: { player: 'phaseUseBefore' },
      check: (_event, player) => player.countCards('h') + 2 <= player.hp,
      content: [
        ({ event, player, trigger }) => {
          trigger.cancel()
          event.takeTop(3)
          player.$draw(event.cards)
          game.delay()
        },
        ({ player, cards }) => {
          for (const card of cards) if (get.type(card) === 'equip') player.equip(card)
        },
        ({ player, cards }) => player.gain(cards.filter((card) => get.type(card) !== 'equip')),
        ({ event, player }) => {
          if (!player.hasCard('sha')) return event.finish()
          player
            .chooseToUse('战意：使用一张杀')
            .set(
              'filterCard',
              (card, player) => get.itemtype(card) === 'card' && card.name === 'sha' && lib.filter.cardEnabled(card, player),
            )
        },
        ({ event, result }) => {
          if (result.bool) event.goto(3)
        },
      ],
    },
  },
  texts: {
    hs_walian: '瓦里安',
    wzhanyi: '战意',
    wzhanyi_info: '你可以跳过出牌阶段，改为亮出牌堆顶的三张牌，装备其中的装备牌并获得其余的牌，然后你可以使用手牌中任意张【杀】。',
  },
}
