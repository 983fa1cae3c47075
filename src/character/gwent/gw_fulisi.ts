export const gw_fulisi: Character = {
  entry: ['male', 'qun', 3, ['lanquan']],
  skills: {
    lanquan: {
      enable: 'phaseUse',
      usable: 1,
      onChooseToUse: (event) => {
        event.lanquancards = game.peekPile(6)
      },
      filter: ({ lanquancards }) => lanquancards?.length,
      chooseButton: {
        dialog: ({ lanquancards }) => ['选择一张牌使用', lanquancards],
        filter: ({ link }) => _status.event.getParent().accepts(link),
        check: ({ link }) => get.value(link),
        backup: ([card]) => ({ filterCard: () => false, selectCard: -1, viewAs: card }),
        prompt: ([card]) => `选择${get.translation(card)}的目标`,
      },
      ai: { order: 12, threaten: 1.5, result: { player: 1 } },
    },
  },
  texts: {
    gw_fulisi: '符里斯',
    lanquan: '远略',
    lanquan_backup: '远略',
    lanquan_info: '出牌阶段限一次，你可以观看牌堆顶的六张牌，并使用其中一张。',
  },
}

declare global {
  interface GameEvent {
    /** The cards that 远略 offers. */
    lanquancards?: Card[]
  }
}
