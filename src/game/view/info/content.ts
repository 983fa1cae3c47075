/** Builds the info panel of a node, depending on its type. */
import { define } from '../../base/define.ts'
import { fillCard } from './card.ts'
import { fillCharacter } from './character.ts'
import { fillEntry } from './entry.ts'
import { fillEquipment } from './equipment.ts'
import { fillMark } from './mark.ts'
import { fillSeat } from './seat.ts'

declare global {
  interface Moves {
    /** The node has no info panel. */
    _nointro?: boolean
    /** The node represents the seat in its `link`. */
    linkplayer?: boolean
  }
  interface Status {
    /** The rage of both sides in a duel, from 0 to 100. */
    friendRage?: number
    enemyRage?: number
  }
  interface Ui {
    friendBar?: HTMLElement
  }
}

/** Fills the panel of a node. Returns false if the node has no panel. */
type Fill = (panel: Dialog, node: any, full: boolean) => unknown

const has =
  (...classes: string[]) =>
  ({ classList }: Element): boolean =>
    classes.every((name) => classList.contains(name))

const fillCustom: Fill = (panel, node) => {
  const { _customintro: custom } = node
  if (typeof custom === 'function') return custom.call(node, panel)
  const [caption, text] = custom.map((part: unknown) => (typeof part === 'function' ? part(node) : part))
  panel.add(caption)
  panel.addText(text)
}

const isSeat = (node: any): boolean =>
  has('player')(node) || node.linkplayer || (has('button')(node) && get.itemtype(node.link) === 'player')

const fillCareer: Fill = (panel, { dataset: { career } }) => {
  panel.add(get.translation(career))
  panel.addText(lib.translate[`_${career}_skill_info`])
}

const fillAnger: Fill = (panel, node) => {
  const ours = node === ui.friendBar
  panel.add(ours ? '友方怒气值' : '敌方怒气值')
  panel.addText(`${(ours ? _status.friendRage : _status.enemyRage) ?? 0}/100`)
}

/** The functions that fill the panel, by type of node. The first match is used. */
const KINDS: [is: (node: any) => unknown, fill: Fill][] = [
  [(node) => node._customintro, fillCustom],
  [isSeat, (panel, node, full) => fillSeat(panel, has('player')(node) ? node : node.link, full)],
  [
    (node) => has('mark')(node) && node.info && has('marks')(node.parentNode),
    (panel, node) => fillMark(panel, node, node.parentNode.parentNode),
  ],
  [has('card'), fillCard],
  [has('character'), fillCharacter],
  [(node) => has('equips')(node) && has('selecting')(ui.arena), fillEquipment],
  [(node) => has('identity')(node) && node.dataset.career, fillCareer],
  [has('skillbar'), fillAnger],
  [(node) => node.parentNode === ui.historybar, fillEntry],
]

const queries = {
  /** Creates a closed panel about a node. `short` leaves out everything that can be pressed. */
  nodeintro(node: any, short?: boolean, _event?: unknown): Dialog | undefined {
    const panel = ui.create.dialog('hidden', 'notouchscroll')
    if (has('player')(node) && !node.name) return panel
    if (node._nointro) return undefined
    const kind = KINDS.find(([is]) => is(node))
    if (kind?.[1](panel, node, !short || get.is.phoneLayout()) === false) return undefined
    if (lib.config.touchscreen) lib.setScroll(panel.contentContainer)
    return panel
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
