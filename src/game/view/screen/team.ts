/** The local player's team: the portrait of the current seat, and the hands of the teammates. */
import { define } from '../../base/define.ts'

const createMethods = {
  /** Shows the local seat's portrait in the corner of the hand area. */
  fakeme(): void {
    if (ui.fakeme?.parentNode !== ui.me) ui.fakeme = ui.create.div('.fakeme.avatar', ui.me)
    ui.fakeme!.show().copyBackground(game.me.node.avatar)
  },
  /** Creates a panel with the hands of the local player's teammates. */
  handsPanel(seats = game.players): Dialog | undefined {
    const mates = seats.filter((seat) => seat !== game.me && seat.side === game.me.side && seat.name)
    if (!mates.length && !game.chess) return undefined
    const panel = ui.create.dialog('hidden')
    if (!mates.length) panel.add('无队友')
    for (const mate of mates) {
      const cards = mate.getCards('h')
      panel.add(get.translation(mate))
      if (cards.length) panel.addSmall(cards, true)
      else panel.add('（无）')
    }
    return panel
  },
  /** Creates the system button "手牌", which shows the hands of the team. */
  teamHands(build = (): Dialog | undefined => ui.create.handsPanel()): HTMLDivElement {
    const button = ui.create.system('手牌', null, true)
    lib.setPopped(button, build, 220)
    return button
  },
}
define(ui.create, createMethods)

declare global {
  interface Create extends Of<typeof createMethods> {}
}
