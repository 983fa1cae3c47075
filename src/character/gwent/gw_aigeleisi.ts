export const gw_aigeleisi: Character = {
  entry: ['female', 'wu', 3, ['gwshenyu']],
  skills: {
    gwshenyu: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      $listDiscardedSpells: (): Card[] =>
        (Array.from(ui.discardPile.children) as unknown as Card[]).filter(
          (card) => get.type(card) === 'spell' && get.subtype(card) !== 'spell_gold' && !card.vanishtag.includes('_gwshenyu'),
        ),
      content: [
        ({ event, player }) => {
          event.cards = lib.skill.gwshenyu.$listDiscardedSpells()
          player.askTarget({
            among: game.filterPlayer((seat) => event.cards.length > 0 || seat.isDamaged()),
            ai: (target, player) => get.attitude(player, target) * (1 + (target === player ? 1 : 0) + (target.hp === 1 ? 2 : 0)),
          })
        },
        ({ event, target, cards }) => {
          if (!cards.length) return
          if (target.isHealthy()) return event.goto(3)
          const safe = target.hp >= 3 ? !target.needsToDiscard() : target.hp === 2 && target.hasShan() && target.countCards('h') <= 1
          target
            .chooseControl()
            .set('prompt', '神愈：选择一项')
            .set('choiceList', ['回复一点体力', '从弃牌堆中获得一张非金法术'])
            .set('choice', safe ? 1 : 0)
        },
        ({ event, target, cards, result }) => {
          if (cards.length && result.index === 1) return
          target.recover()
          event.finish()
        },
        ({ target, cards }) =>
          target
            .chooseCardButton(cards, '选择一张法术牌', true)
            .set('ai', ({ link }) => get.value(link))
            .orEnd(),
        ({ target, result }) => {
          result.links[0].vanishtag.add('_gwshenyu')
          target.gain(result.links, 'gain2')
        },
      ],
      ai: { threaten: 2, expose: 0.2 },
    },
  },
  texts: {
    gw_aigeleisi: '艾格蕾斯',
    gwshenyu: '神愈',
    gwshenyu_info: '准备阶段，你可以令一名角色选择一项：回复1点体力；或从弃牌堆中获得一张非金法术（洗牌前每张牌限一次）。',
  },
}
