import type { Plan } from '../../../plan.ts'
import { describeBoard } from '../chess/shown.ts'
import { callAfter } from '../../../invariants.ts'

const pressAny = (selector: string): boolean => {
  const node = [...ui.arena.querySelectorAll<HTMLElement>(selector)].randomGet()
  node?.click()
  return !!node
}

let wasAutoPlay = false

/** If the shop is open, buys random items and turns auto-play on again. */
const buyRandomItems = (): boolean => {
  if (!ui.dialog?.classList.contains('shop')) return false
  while (pressAny('.shop:not(.removing) .selectable:not(.selected)'));
  _status.auto = wasAutoPlay
  ui.controls[0].custom!('完成', ui.controls[0])
  return true
}

export default {
  characters: 80,
  table: describeBoard,
  // With lent skills, a player can take endless extra turns before the next enemies arrive.
  allows: { endless: (turns) => turns > 900 },
  answer: () => _status.event.name !== 'chooseToMove' && pressAny('#chess > :is(.obstacle.glow, .playergrid.pointerdiv):not(.removing)'),
  variants: {
    hosted: {},
    defended: {
      options: { tafang_difficulty: '1' },
      prepare() {
        wasAutoPlay = _status.auto
        if (!wasAutoPlay) return
        // The shop opens only if auto-play is off, so turn it off before each round.
        callAfter(game, 'delay', () => (_status.auto = _status.event.name !== 'phaseLoop' || _status.event.step < 9))
        _status.auto = false
      },
      answer: buyRandomItems,
    },
  },
} satisfies Plan
