/** Builds the info panel of a node, depending on its type. */
import { define } from '../../base/define.ts'
import { fillCardPanel } from './card.ts'
import { fillCharacterPanel } from './character.ts'
import { fillEntryPanel } from './entry.ts'
import { fillEquipmentPanel } from './equipment.ts'
import { fillMarkPanel } from './mark.ts'
import { fillSeatPanel } from './seat.ts'

declare global {
  interface Moves {
    /** The node has no info panel. */
    _nointro?: boolean
    /** The info panel of this node shows the seat in the node's `link`. */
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

/** Fills the info panel of a node. Returns false if the node has no panel. */
type FillPanel = (panel: Dialog, node: any, full: boolean) => unknown

const hasClasses =
  (...classes: string[]) =>
  ({ classList }: Element): boolean =>
    classes.every((name) => classList.contains(name))

const fillCustom: FillPanel = (panel, node) => {
  const { _customintro: custom } = node
  if (typeof custom === 'function') return custom.call(node, panel)
  const [caption, text] = custom.map((part: unknown) => (typeof part === 'function' ? part(node) : part))
  panel.add(caption)
  panel.addText(text)
}

const isSeat = (node: any): boolean =>
  hasClasses('player')(node) || node.linkplayer || (hasClasses('button')(node) && get.itemtype(node.link) === 'player')

const fillCareer: FillPanel = (panel, { dataset: { career } }) => {
  panel.add(get.translation(career))
  panel.addText(lib.translate[`_${career}_skill_info`])
}

const fillRage: FillPanel = (panel, node) => {
  const ours = node === ui.friendBar
  panel.add(ours ? '友方怒气值' : '敌方怒气值')
  panel.addText(`${(ours ? _status.friendRage : _status.enemyRage) ?? 0}/100`)
}

/** The functions that fill an info panel, by type of node. The first matching type is used. */
const PANEL_TYPES: [is: (node: any) => unknown, fill: FillPanel][] = [
  [(node) => node._customintro, fillCustom],
  [isSeat, (panel, node, full) => fillSeatPanel(panel, hasClasses('player')(node) ? node : node.link, full)],
  [
    (node) => hasClasses('mark')(node) && node.info && hasClasses('marks')(node.parentNode),
    (panel, node) => fillMarkPanel(panel, node, node.parentNode.parentNode),
  ],
  [hasClasses('card'), fillCardPanel],
  [hasClasses('character'), fillCharacterPanel],
  [(node) => hasClasses('equips')(node) && hasClasses('selecting')(ui.arena), fillEquipmentPanel],
  [(node) => hasClasses('identity')(node) && node.dataset.career, fillCareer],
  [hasClasses('skillbar'), fillRage],
  [(node) => node.parentNode === ui.historybar, fillEntryPanel],
]

const queries = {
  /** Creates the info panel of a node, without opening it. `short` leaves out everything that can be pressed. */
  nodeintro(node: any, short?: boolean, _event?: unknown): Dialog | undefined {
    const panel = ui.create.dialog('hidden', 'notouchscroll')
    if (hasClasses('player')(node) && !node.name) return panel
    if (node._nointro) return undefined
    const [, fillPanel] = PANEL_TYPES.find(([is]) => is(node)) ?? []
    if (fillPanel?.(panel, node, !short || get.is.phoneLayout()) === false) return undefined
    if (lib.config.touchscreen) lib.setScroll(panel.contentContainer)
    return panel
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
