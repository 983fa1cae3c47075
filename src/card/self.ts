/** A card that its user uses on itself, without choosing a target. */
export const selfTargetCard: CardKind = {
  enable: true,
  selectTarget: -1,
  filterTarget: (_card, player, target) => target === player,
  modTarget: true,
}
