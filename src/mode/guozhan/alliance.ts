/** Cards marked 连 can be given to players of other kingdoms. */
export default {
  skill: {
    _lianheng: {
      mode: ['guozhan'],
      enable: 'phaseUse',
      prompt: '将可连横的牌交给一名与你势力不同的角色，或未确定势力的角色，若你交给与你势力不同的角色，则你摸一张牌',
      filter: (_event, player) => player.hasCard((card) => card.hasTag('lianheng'), 'h'),
      filterCard: (card) => (card as Card).hasTag('lianheng'),
      filterTarget: (_card, player, target) => {
        if (target === player) return false
        return player.isUnseen() ? target.isUnseen() : player.identity === 'ye' || target.identity !== player.identity
      },
      discard: false,
      prepare: 'give',
      content: [
        ({ player, target, cards }) => target.gain(cards, player),
        ({ player, target }) => {
          if (!target.isUnseen()) player.draw()
        },
      ],
      ai: {
        order: 2,
        result: {
          player: (player, target) => (target?.isUnseen() || player.isMajor!() ? 0 : 0.5),
          target: (_player, target) => (target.isUnseen() ? 0 : 1),
        },
      },
    },
  },
  translate: { _lianheng: '连横' },
} satisfies Partial<ModeModule>
