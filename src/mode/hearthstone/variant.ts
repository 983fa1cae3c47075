/** How the older version differs from the stone duel. */
import type { DuelVariant } from '../stone/variant.ts'

const duelVariant: DuelVariant = {
  fitsDeck: (name) => Object.hasOwn(lib.card, name),
  explain: (node) => {
    const { touchscreen, hover_all, right_info } = lib.config
    if (touchscreen) return void lib.setLongPress(node, ui.click.intro)
    if (hover_all) lib.setHover(node, ui.click.hoverplayer)
    if (right_info) node.addEventListener('contextmenu', ui.click.rightplayer)
  },
  layout: () => lib.config.layout,
  dropHand: (leader) => ui.discardPile.append(...leader.getCards('h')),
  usesLargeDialog: false,
}

export default { duelVariant } satisfies Partial<ModeModule>
