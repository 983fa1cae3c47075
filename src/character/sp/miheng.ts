export const miheng: Character = {
  entry: ['male', 'qun', 3, ['kuangcai', 'shejian']],
  skills: {
    kuangcai: {
      trigger: { player: 'phaseUseBegin' },
      // The time limit only works for the local player, and not online.
      filter: (event) => !_status.connectMode && event.isMine(),
      content: [
        ({ player }) => {
          player.forceCountChoose = { chooseToUse: 5, default: 5 }
          player.addTempSkill('kuangcai_use', ['phaseUseEnd', 'phaseUseCancelled', 'phaseAfter'])
          ui.auto.hide()
        },
      ],
      subSkill: {
        use: {
          trigger: { player: 'useCard' },
          forced: true,
          usable: 5,
          content: [
            ({ player }) => {
              player.draw()
              player.forceCountChoose!.chooseToUse--
            },
          ],
          mod: { cardUsable: (card) => (lib.card[card.name].forceUsable ? undefined : Infinity), targetInRange: () => true },
          onremove: (player) => {
            player.forceCountChoose = undefined
            ui.auto.show()
          },
        },
      },
    },
    shejian: {
      trigger: { player: 'phaseDiscardEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
      filter: ({ cards }) => cards?.length > 0 && new Set(cards.map((card) => get.suit(card))).size === cards.length,
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, target }) => player.discardPlayerCard(target, 'he', true),
      ],
    },
  },
  texts: {
    miheng: '祢衡',
    kuangcai: '狂才',
    kuangcai_info:
      '出牌阶段开始时，你可以令此阶段的出牌时间变为5秒。若如此做，你使用牌没有距离和次数限制，且每使用一张牌，你摸一张牌，出牌时间减少1秒。',
    shejian: '舌剑',
    shejian_info: '弃牌阶段结束时，若你于此阶段弃置的牌花色各不相同，你可以弃置一名其他角色的一张牌。',
  },
}
