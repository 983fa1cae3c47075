export const caochuanjiejian: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
    content: [
      ({ event, player, target }) => {
        const attacks = target.countCards('h', 'sha')
        if (!attacks) {
          event._result = { index: 1 } as Result
          return
        }
        const name = get.translation(player)
        const texts = [`将手牌中的所有杀交给${name}，并视为对${name}使用一张杀`, `展示手牌并令${name}弃置任意一张`]
        const keeps = attacks >= 3 || get.effect(player, { name: 'sha' }, target, target) < 0
        target.chooseControl(Number(keeps)).set('choiceList', texts).set('prompt', '草船借箭')
      },
      ({ event, player, target, result }) => {
        if (result.index === 0) {
          player.gain(target.getCards('h', 'sha'), target, 'give')
          return
        }
        event.finish()
        const hand = target.getCards('h')
        if (!hand.length) return
        // The local player sees the hand in the next choice, so no dialog opens here.
        if (player.isUnderControl(true)) game.log(target, '展示了', hand)
        else target.showHandcards()
        player.discardPlayerCard(target, 'h', 'visible', true)
      },
      ({ player, target }) => target.useCard({ name: 'sha' }, player),
    ],
    ai: {
      basic: { order: 4, value: [5, 1] },
      result: { target: (player) => (player.hasShan() ? -1 : 0) },
    },
  },
  texts: {
    caochuanjiejian: '草船借箭',
    caochuanjiejian_info:
      '出牌阶段对一名有手牌的其他角色使用，目标选择一项：将手牌中的所有杀（至少1张）交给你，并视为对你使用一张杀；或展示手牌并令你弃置任意张',
  },
}
