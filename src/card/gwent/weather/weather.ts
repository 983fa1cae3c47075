/** Weather cards give their targets a harmful, temporary skill. */
import { bronzeSpell, silverSpell } from '../tiers.ts'

const weatherCard: CardKind = {
  filterTarget: ({ name }, _player, target) => !target.hasSkill(lib.card[name].$weather ?? name),
  content: [({ target, card: { name } }) => target.addSkill(lib.card[name].$weather ?? name)],
}

export const stormCard: CardKind = { ...silverSpell, ...weatherCard }

/** Affects a seat and its neighbours. `$weight` tells the AI how much the card harms a seat. */
export const weatherFrontCard: CardKind = {
  ...bronzeSpell,
  ...weatherCard,
  changeTarget: (_player, targets) => targets.addArray(targets[0]?.getNeighbours() ?? []),
  ai: {
    order: 1.2,
    value: [5, 1],
    useful: [3, 1],
    result: {
      player: (player, target, { name }) => {
        const hit = target ? [target, ...target.getNeighbours()].filter((seat) => !seat.hasSkill(name)) : []
        return hit.reduce((sum, seat) => sum - Math.sign(get.attitude(player, seat)) * (lib.card[name].$weight?.(seat) ?? 1), 0)
      },
    },
  },
}

export const createWeather = (text: string, skill: Skill): Skill => ({
  mark: true,
  nopop: true,
  intro: { content: text },
  ...skill,
  ai: { weather: true, ...skill.ai },
})

/** Returns the helper skill `<weather>_clear`, which removes the weather at this trigger. */
export const createClearSkill = (trigger: string): Skill['subSkill'] => ({
  clear: {
    trigger: { player: trigger },
    silent: true,
    content: [({ event, player }) => player.removeSkill(event.name.replace(/_clear$/, ''))],
  },
})
