/** Starts the selected brawl, and adds a button that shows its rules. */
import { closeLauncher, getSelectedEntry, getShowcase, createRulesText, createTextElement } from './launcher.ts'
import { getSelectedLevel } from './stage/levels.ts'
import { enterLevel } from './stage/progress.ts'

declare global {
  interface Ui {
    /** The system button that shows the rules during the game. */
    brawlinfo?: HTMLDivElement
  }
}

const addRulesButton = ({ name, intro }: Brawl): void => {
  const buildRulesDialog = (): Dialog => ui.create.dialog('hidden', createTextElement('.caption', name), createRulesText(intro))
  ui.brawlinfo = ui.create.system('乱斗', null, true)
  lib.setPopped(ui.brawlinfo, buildRulesDialog, 250)
}

/** Starts the selected brawl. For a stage, `level` defaults to the selected level. Returns false if nothing can be started. */
export const startSelectedBrawl = (level?: number): boolean => {
  const entry = getSelectedEntry()
  if (!entry) return false
  const listed = lib.brawl[entry.link]
  const stage = listed.content?.stage
  const brawl = stage ? enterLevel(stage, level ?? getSelectedLevel(getShowcase(entry))) : listed
  if (!brawl?.mode) return false
  closeLauncher()
  lib.translate.restart = '返回'
  addRulesButton(brawl)
  ui.auto.show()
  _status.brawl = brawl.content
  game.switchMode(brawl.mode)
  brawl.init?.()
  return true
}
