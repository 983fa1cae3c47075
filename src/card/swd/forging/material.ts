/** The skill that a material adds to a forged card, and the rules text of the skill. */
export type MaterialEffect = [rules: string, skill: Skill]

/** The skills for weapon, armour, defensive horse, offensive horse and treasure, or one skill for all of them. */
export type MaterialEffects = [MaterialEffect, MaterialEffect, MaterialEffect, MaterialEffect, MaterialEffect] | [MaterialEffect]

export const createMaterial = (id: string, prefix: string, effects: MaterialEffects, file: CardFile): CardFile => {
  const skills = { ...file.skills }
  const texts = { ...file.texts, [id + '_duanzao']: prefix }
  for (const slot of [1, 2, 3, 4, 5]) {
    const [rules, skill] = effects[slot - 1] ?? [effects[0][0], { inherit: id + '_equip1' }]
    skills[`${id}_equip${slot}`] = skill
    texts[`${id}_equip${slot}`] = prefix
    texts[`${id}_equip${slot}_info`] = rules
  }
  return { kind: file.kind, skills, texts }
}

export const createPart = (kind: CardKind): CardKind => ({
  type: 'hslingjian',
  fullimage: true,
  vanish: true,
  enable: true,
  derivation: true,
  derivationpack: 'swd',
  ...kind,
  ai: { useful: [2, 0.5], value: [2, 0.5], ...kind.ai },
})

/** A relic is used from the hand, through a global skill. */
export const createRelic = (global: string): CardKind => ({ type: 'jiqi', fullskin: true, global, ai: { value: 8, useful: 6.5 } })

/** The first step of a relic's skill `g_<relic>`: shows the relic to all players. */
export const showRelic: Steps = [
  ({ event, player }) => {
    const name = event.name.slice('g_'.length)
    player.showCards(player.getCards('h', name), `${get.translation(player)}发动了【${get.translation(name)}】`)
  },
]

/** Triggers after an attack by the owner has dealt damage. */
export const attackHitTrigger: Skill = { trigger: { source: 'damageEnd' }, filter: ({ card }) => card?.name === 'sha' }

/** Triggers after an attack has damaged the owner. */
export const attackHurtTrigger: Skill = { ...attackHitTrigger, trigger: { player: 'damageEnd' } }

/** For skills of treasures: can be used once per play phase, by discarding a card. */
export const discardOncePerPhase: Skill = {
  enable: 'phaseUse',
  usable: 1,
  filterCard: true,
  position: 'he',
  check: (card) => 5 - get.value(card),
}
