/** Returns an adventure card. These cards show a character in a gold frame, and end the play phase. */
export const createAdventure = (portrait: string, kind: CardKind): CardKind => ({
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
