/** The properties of adventure cards. They show a character in a gold frame, end the play phase, and have no target by default. */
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
