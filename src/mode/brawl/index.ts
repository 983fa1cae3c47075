/** Brawls play no game of their own: the launcher hands over to another mode, and leaves it the hooks that bend it. */
import { begin } from './begin.ts'
import { makeRoom, importFromExtensions } from './imported.ts'
import { listSaved } from './entries.ts'
import { addEntry, buildLauncher, select, selected, selectFirst } from './launcher.ts'

declare global {
  /** An entry of the launcher. */
  interface Brawl {
    name: string
    /** The mode that hosts it, and the name of its sub-mode. */
    mode?: string
    submode?: string
    intro?: string | string[]
    /** Fills the lower part of its page; `init` the first time. */
    showcase(this: Showcase, init: boolean): void
    /** Runs while the host is still being loaded. */
    init?(): void
    content?: BrawlHooks
    /** An editor: nothing begins from it, and the whole page is its showcase. */
    nostart?: boolean
    fullshow?: boolean
    /** What the entries of the things that it makes have in common. */
    template?: Omit<Brawl, 'name'>
  }
  interface Lib {
    brawl: Record<string, Brawl>
  }
}

export default {
  sheets: ['brawl'],
  game: { syncMenu: true },
  init: makeRoom,
  startBefore: importFromExtensions,
  start: [
    () => {
      ui.auto.hide()
      const dialog = buildLauncher(() => begin())
      for (const id in lib.brawl) if (get.config(id as ModeOption) !== false) addEntry(id)
      listSaved()
      const { directStage } = lib.storage
      if (!selected()) selectFirst()
      game.save('lastStage')
      game.save('directStage')
      const goesOn = Array.isArray(directStage) && select('stage_' + directStage[0]) && begin(directStage[1])
      if (!goesOn) dialog.open()
      lib.init.onfree()
      // The start runs for as long as the launcher shows: the switch to the host replaces it.
      game.pause()
    },
  ],
} satisfies Partial<ModeModule>
