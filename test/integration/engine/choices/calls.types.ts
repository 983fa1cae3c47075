/** Only the type check reads this function: correct calls must need no annotations, and incorrect calls must be type errors. */
export const checkCallTypes = (player: Player): void => {
  player.chooseTarget('', (_card, me, target) => target !== me).set('ai', (target) => target.hp)
  player.chooseTarget(
    [1, 2],
    true,
    (_card, me, target) => target !== me,
    (target) => target.hp,
  )
  player
    .chooseToDiscard('he', (card) => card.number > 3)
    .set('prompt', '')
    .set('ai', (card) => get.value(card))
  player.chooseControl(['a', 'b'], (event, me) => event.num + me.hp)
  player.gainPlayerCard(player, 'he', get.buttonValue).set('filterButton', (button) => button.link)
  player.chooseToUse({ name: 'sha' }, player, -1).set('filterTarget', (_card, me, target) => target !== me)
  player.chooseToUse({ filterCard: (card) => card.name === 'sha', ai2: (target) => target.hp })
  player.chooseCardTarget({ filterTarget: (_card, me, target) => target !== me, ai1: (card) => get.value(card), $own: 1 })

  lib.skill.probe = { mod: { maxHandcard: (me, limit) => limit + me.hp } }

  // @ts-expect-error a misspelt hook
  lib.skill.probe = { mod: { maxHandcards: () => 1 } }
  // @ts-expect-error a misspelt argument
  player.damage('nosorce')
  // @ts-expect-error an unknown animation
  player.gain(player.getCards(), 'gain3')
  // @ts-expect-error a misspelt field
  player.chooseBool().set('promt', '')
  // @ts-expect-error the function gets seats, not cards
  player.chooseTarget().set('ai', (card: Card) => get.value(card))
  // @ts-expect-error a misspelt field
  player.chooseCardTarget({ filterTraget: true })
}
