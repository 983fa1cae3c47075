/** An adventure card shows a character in a gold frame, and ends the play phase. It takes no target unless it says whom. */
export const adventure = (portrait: string, kind: CardKind): CardKind => ({
  type: 'gwmaoxian',
  fullborder: 'gold',
  image: 'character:' + portrait,
  derivation: 'gw_diandian',
  vanish: true,
  enable: true,
  notarget: !kind.filterTarget,
  contentAfter: [() => game.endPlayPhase()],
  ...kind,
  ai: { value: 10, order: 1, result: { player: 1 }, ...kind.ai },
})
