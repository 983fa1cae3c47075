/** A card that its user uses on itself, without a choice. */
export const onSelf: CardKind = {
  enable: true,
  selectTarget: -1,
  filterTarget: (_card, player, target) => target === player,
  modTarget: true,
}
