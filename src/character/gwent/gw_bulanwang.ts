export const gw_bulanwang: Character = {
  entry: ['male', 'qun', 4, ['bolang']],
  skills: {
    bolang: {
      trigger: { player: 'phaseBegin' },
      frequent: true,
      group: 'bolang_gain',
      $listSunkCards: (player: Player): Card[] => get.spent(player.storage.bolang).filter((card) => card.vanishtag.includes('bolang')),
      content: [
        ({ event, player }) => {
          const top = Array.from(ui.cardPile.children).slice(0, 6) as unknown as Card[]
          if (!top.length) return event.finish()
          player
            .chooseCardButton(top, '搏浪：将至多3张牌移至弃牌堆', [1, 3])
            .set('$top', top)
            .set('ai', ({ link }) => {
              const place = _status.event.$top.indexOf(link)
              return place < 2 ? get.value(link) - 5 : place < 4 ? 0 : get.value(link) / 5
            })
            .orEnd()
        },
        ({ player, result }) => {
          player.storage.bolang = [...lib.skill.bolang.$listSunkCards(player), ...result.links]
          for (const card of result.links as Card[]) {
            card.discard()
            card.vanishtag.add('bolang')
          }
          ui.updatePile()
        },
      ],
      subSkill: {
        gain: {
          trigger: { source: 'damageEnd' },
          direct: true,
          usable: 1,
          filter: (_event, player) => lib.skill.bolang.$listSunkCards(player).length > 0,
          content: [
            ({ player }) =>
              player
                .chooseCardButton(lib.skill.bolang.$listSunkCards(player), get.prompt('bolang'), true)
                .set('ai', ({ link }) => get.value(link))
                .orEnd(),
            ({ player, result }) => {
              player.logSkill('bolang')
              player.gain(result.links, 'gain2')
            },
          ],
        },
      },
    },
  },
  texts: {
    gw_bulanwang: '布兰王',
    bolang: '搏浪',
    bolang_info:
      '准备阶段，你可以观看牌堆顶的六张牌，将其中至多三张移至弃牌堆；每回合限一次，当你造成伤害后，你从弃牌堆中获得一张以此法移去的牌。',
  },
}
