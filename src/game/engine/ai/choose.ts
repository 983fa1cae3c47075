/** How the AI selects cards, targets and buttons: it takes the best item, updates the choice and repeats. */
import { define } from '../../base/define.ts'

/** Returns how good it is to select an item. Without an item, returns how good it is to confirm the choice. */
type ValueFunction = (item?: any, candidates?: any[]) => number
type SelectionKind = keyof Ui['selected']

const COUNT_FIELDS = { buttons: 'selectButton', cards: 'selectCard', targets: 'selectTarget' } as const
const MAX_SELECTION_PASSES = 100

const listCandidates: Record<SelectionKind, () => any[]> = {
  buttons: () => get.selectableButtons(),
  cards: () => [...get.selectableCards(), ...(_status.event.player._noSkill ? [] : get.skills())],
  targets: () => get.selectableTargets(),
}

const findBest = (items: any[], check: ValueFunction): [item: any, value: number] => {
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

/** Whether `check` ignores its second argument. If so, the value from `findBest()` can be used again. */
const ignoresCandidates = (check: ValueFunction): boolean => check === get.effect || check === get.order

/** Returns the value of selecting all these items together. Adds up square roots, so that several small gains outweigh one large loss. */
const getSelectionValue = (items: any[], check: ValueFunction): number => {
  let sum = 0
  for (const item of items) {
    const value = check(item)
    sum += value < 0 ? -Math.sqrt(-value) : Math.sqrt(value)
  }
  return sum
}

/** Lets the AI select a skill and the cards for it. */
const selectSkill = (skill: string): boolean | undefined => {
  ui.click.skill(skill)
  const { filterCard, check } = lib.skill[skill]
  return filterCard ? ai.basic.chooseCard((check as unknown as ValueFunction) ?? get.unuseful2) : true
}

/** Lets the AI select buttons, cards or targets. Returns true if the selection is good enough to be confirmed. */
const selectItems = (kind: SelectionKind, check: ValueFunction): boolean | undefined => {
  const { forced } = _status.event
  let ok = false
  for (let pass = 0; pass < MAX_SELECTION_PASSES; pass++) {
    const [min, max] = get.select(_status.event[COUNT_FIELDS[kind]])
    const selected = ui.selected[kind]
    if (kind === 'cards' && selected.length >= min) ok = true
    if (max === 0 && kind === 'targets') return check() > 0
    if (max === -1) {
      if (kind === 'buttons') return selected.reduce((sum, item) => sum + check(item), 0) > 0
      return (kind === 'cards' && !selected.length) || getSelectionValue(selected, check) > 0
    }
    const candidates = listCandidates[kind]()
    if (!candidates.length) return ok
    const [item, value] = findBest(candidates, check)
    if ((ignoresCandidates(check) ? value : check(item)) <= 0 && (!forced || ok)) return ok
    if (typeof item === 'string') return selectSkill(item)
    selected.push(item)
    // Targets are selected last, so `game.check()` would have nothing left to update.
    if (kind === 'targets' && selected.length === max) return true
    game.check()
    if (selected.length >= min) ok = true
    if (selected.length === max) return true
  }
  return undefined
}

const aiMethods = {
  chooseButton(check: ValueFunction): boolean | undefined {
    return selectItems('buttons', check)
  },
  chooseCard(check: ValueFunction): boolean | undefined {
    return _status.event.filterCard ? selectItems('cards', check) : check() > 0
  },
  chooseTarget(check: ValueFunction): boolean | undefined {
    return _status.event.filterTarget ? selectItems('targets', check) : check() > 0
  },
}
define(ai.basic, aiMethods)
define(ai, { get })

declare global {
  interface Basic extends Of<typeof aiMethods> {}
  interface Ai {
    get: Get
  }
}
