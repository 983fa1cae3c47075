export const xietianzi: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    selectTarget: -1,
    filterTarget: (_card, player, target) => target === player,
    enable: (_card, player) => {
      if (get.mode() === 'guozhan' && !player.isMajor!()) return false
      return _status.currentPhase === player && _status.event.getParent().name === 'phaseUse'
    },
    content: [
      ({ target }) => {
        game.endPlayPhase()
        target.insertEvent('xietianzi', lib.card.xietianzi.content_phase!)
      },
    ],
    content_phase: [
      ({ event, player }) => {
        if (player.countCards('he'))
          player.chooseToDiscard('是否弃置一张牌并获得一个额外回合？', 'he').set('ai', (card: Card) => 10 - get.value(card))
        else event.finish()
      },
      ({ player, result }) => {
        if (result.bool) player.insertPhase()
      },
    ],
    ai: {
      basic: { order: 0.5, useful: 2, value: 4 },
      result: { target: (_player, target) => (target.countCards('he') >= 2 ? 1 : 0) },
    },
  },
  texts: {
    xietianzi: '挟令',
    xietianzi_info: '出牌阶段，对自己使用。你结束出牌阶段，若如此做，此回合结束时，你可以弃置一张牌，获得一个额外的回合',
    xietianzi_info_guozhan:
      '出牌阶段，对为大势力角色的你使用。你结束出牌阶段，若如此做，此回合结束时，你可以弃置一张牌，获得一个额外的回合',
  },
}

declare global {
  interface CardKind {
    /** The steps of 挟令 at the end of the turn: the user can discard a card to get an extra turn. */
    content_phase?: Content
  }
}
