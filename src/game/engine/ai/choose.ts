/** How a computer seat fills a choice: the best item first, one a pass, marked as a click would mark it. */
import { define } from '../../base/define.ts'

/** Values an item among the candidates, an item alone, or the choice as a whole. Above 0 it is worth taking. */
type Check = (item?: any, candidates?: any[]) => number
type Kind = keyof Ui['selected']

const SETTINGS = { buttons: 'selectButton', cards: 'selectCard', targets: 'selectTarget' } as const
const MAX_PASSES = 100

const candidatesOf: Record<Kind, () => any[]> = {
  buttons: () => get.selectableButtons(),
  cards: () => [...get.selectableCards(), ...(_status.event.player._noSkill ? [] : get.skills())],
  targets: () => get.selectableTargets(),
}

/** The first item with the highest value, and that value. */
const best = (items: any[], check: Check): [item: any, value: number] => {
  const candidates = items.slice()
  let found = items[0]
  let highest = check(found, candidates)
  for (let i = 1; i < items.length; i++) {
    const value = check(items[i], candidates)
    if (value > highest) {
      found = items[i]
      highest = value
    }
  }
  return [found, highest]
}

/** These never look at the other candidates: what they say about an item holds for the item alone, too. */
const looksAtItem = (check: Check): boolean => check === get.effect || check === get.order

/** The worth of a selection that nobody chose: several small gains count for more than a great loss. */
const worth = (items: any[], check: Check): number => {
  let sum = 0
  for (const item of items) {
    const value = check(item)
    sum += value < 0 ? -Math.sqrt(-value) : Math.sqrt(value)
  }
  return sum
}

/** Takes up a skill as a click would, and chooses its cards. */
const useSkill = (skill: string): boolean | undefined => {
  ui.click.skill(skill)
  const { filterCard, check } = lib.skill[skill]
  return filterCard ? ai.basic.chooseCard((check as unknown as Check) ?? get.unuseful2) : true
}

/** True to confirm what is selected then. */
const choose = (kind: Kind, check: Check): boolean | undefined => {
  const { forced } = _status.event
  let ok = false
  for (let pass = 0; pass < MAX_PASSES; pass++) {
    const [fewest, most] = get.select(_status.event[SETTINGS[kind]])
    const selected = ui.selected[kind]
    if (kind === 'cards' && selected.length >= fewest) ok = true
    if (most === 0 && kind === 'targets') return check() > 0
    if (most === -1) {
      if (kind === 'buttons') return selected.reduce((sum, item) => sum + check(item), 0) > 0
      return (kind === 'cards' && !selected.length) || worth(selected, check) > 0
    }
    const candidates = candidatesOf[kind]()
    if (!candidates.length) return ok
    const [item, value] = best(candidates, check)
    if ((looksAtItem(check) ? value : check(item)) <= 0 && (!forced || ok)) return ok
    if (typeof item === 'string') return useSkill(item)
    selected.push(item)
    // Targets come last: when they are complete, there is nothing left to mark.
    if (kind === 'targets' && selected.length === most) return true
    game.check()
    if (selected.length >= fewest) ok = true
    if (selected.length === most) return true
  }
  return undefined
}

const basic = {
  chooseButton(check: Check): boolean | undefined {
    return choose('buttons', check)
  },
  chooseCard(check: Check): boolean | undefined {
    return _status.event.filterCard ? choose('cards', check) : check() > 0
  },
  chooseTarget(check: Check): boolean | undefined {
    return _status.event.filterTarget ? choose('targets', check) : check() > 0
  },
}
define(ai.basic, basic)
/** Every query can also be reached through `ai`. */
define(ai, { get })

declare global {
  interface Basic extends Of<typeof basic> {}
  interface Ai {
    get: Get
  }
}
