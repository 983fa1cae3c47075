/** Brawls are variants of other modes. The launcher starts the other mode, with hooks that change its rules. */
import { startSelectedBrawl } from './begin.ts'
import { discardDrafts } from './drafts.ts'
import { hideStoredRecords, importFromExtensions } from './imported.ts'
import { addSavedEntries } from './entries.ts'
import { addEntry, buildLauncher, selectEntry, getSelectedEntry, selectFirstEntry } from './launcher.ts'

declare global {
  /** A variant of another mode, or an editor, as an entry of the launcher. */
  interface Brawl {
    name: string
    /** The id of the mode that the brawl changes, and the name of its sub-mode. */
    mode?: string
    submode?: string
    intro?: string | string[]
    /** Fills the part of the entry's page below the rules. `init` is true only for the first call. */
    showcase(this: Showcase, init: boolean): void
    /** Runs after the brawl was started, while the mode that it changes is still loading. */
    init?(): void
    content?: BrawlHooks
    /** For editors: no start button, and a showcase that fills the whole page. */
    nostart?: boolean
    fullshow?: boolean
    /** The properties shared by all entries that this editor creates. */
    template?: Omit<Brawl, 'name'>
  }
  interface Lib {
    brawl: Record<string, Brawl>
  }
}

export default {
  sheets: ['brawl'],
  game: { syncMenu: true },
  init: hideStoredRecords,
  startBefore: importFromExtensions,
  start: [
    () => {
      ui.auto.hide()
      const dialog = buildLauncher(() => discardDrafts('scene', 'stage') && startSelectedBrawl())
      for (const id in lib.brawl) if (get.config(id as ModeOption) !== false) addEntry(id)
      addSavedEntries()
      const { directStage } = lib.storage
      if (!getSelectedEntry()) selectFirstEntry()
      game.save('lastStage')
      game.save('directStage')
      const hasStartedLevel = Array.isArray(directStage) && selectEntry('stage_' + directStage[0]) && startSelectedBrawl(directStage[1])
      if (!hasStartedLevel) dialog.open()
      lib.init.onfree()
      // Nothing resumes this event: when a brawl starts, its mode replaces the event.
      game.pause()
    },
  ],
} satisfies Partial<ModeModule>
