import type { Plan } from '../../../plan.ts'
import { boardNow } from '../chess/shown.ts'
import { after } from '../../../referee.ts'

const pressAny = (selector: string): boolean => {
  const node = [...ui.arena.querySelectorAll<HTMLElement>(selector)].randomGet()
  node?.click()
  return !!node
}

/** Hosted play buys nothing: somebody else shops and places at random, and leaves the turns to the computer. */
const defend = (): boolean => {
  if (ui.dialog?.classList.contains('shop')) {
    while (pressAny('.shop:not(.removing) .selectable:not(.selected)'));
    ui.control.show()
    ui.controls[0].custom!('完成', ui.controls[0])
    return true
  }
  return _status.event.name !== 'chooseToMove' && pressAny('#chess > :is(.obstacle.glow, .playergrid):not(.removing)')
}

export default {
  characters: 80,
  table: boardNow,
  variants: {
    hosted: {},
    defended: {
      options: { tafang_difficulty: '1' },
      prepare() {
        if (!_status.auto) return
        // The shop opens for a person only.
        after(game, 'delay', () => (_status.auto = _status.event.name !== 'phaseLoop' || _status.event.step < 9))
        _status.auto = false
      },
      answer: defend,
    },
  },
} satisfies Plan
