/** The card stays with its target and is shown as the mark of the skill `<card>_skill`. */
export const charm: CardKind = {
  type: 'basic',
  fullskin: true,
  enable: true,
  filterTarget: (card, _player, target) => !target.hasSkill(card.name + '_skill'),
  content: [
    ({ target, card, cards }) => {
      if (cards[0]?.clone?.isConnected) target.$gain2(cards[0])
      target.storage[card.name + '_skill'] = game.createCard(card.name)
      target.addSkill(card.name + '_skill')
    },
  ],
  ai: { value: 8, useful: 4, order: 2, result: { target: (_player, target) => 1 / Math.sqrt(1 + Math.max(0, target.hp)) } },
}
