export const re_daqiao: Character = {
  entry: ['female', 'wu', 3, ['reguose', 'liuli']],
  skills: {
    reguose: {
      audio: 1,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he', { suit: 'diamond' }) > 0,
      position: 'he',
      filterCard: { suit: 'diamond' },
      filterTarget: (_card, player, target) =>
        target !== player && (target.hasJudge('lebu') || lib.filter.targetEnabled({ name: 'lebu' }, player, target)),
      discard: false,
      prepare: 'throw',
      // 毒 would cost the last hit point.
      check: (card) => (card.name === 'du' && _status.event.player.hp <= 1 ? 0 : 7 - get.value(card)),
      content: [
        ({ player, target, cards }) => {
          const trick = target.getJudge('lebu')
          if (trick) {
            target.discard(trick)
            for (const card of cards) card.discard()
          } else Object.assign(player.useCard({ name: 'lebu' }, cards, target), { animate: false, audio: false })
          player.draw()
        },
      ],
      ai: {
        order: 9,
        result: {
          target: (player, target) => {
            const effect = get.effect(target, { name: 'lebu' }, player, target)
            return target.hasJudge('lebu') ? -effect : effect
          },
        },
      },
    },
  },
  texts: {
    re_daqiao: '界大乔',
    reguose: '国色',
    reguose_info:
      '出牌阶段限一次，你可以选择一项：将一张方片牌当【乐不思蜀】对一名其他角色使用；或弃置一张方片牌，然后弃置一名其他角色判定区里的【乐不思蜀】。然后你摸一张牌。',
  },
}
