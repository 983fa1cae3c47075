/** Starts the game of the selected entry. */
import { closeLauncher, selected, showcaseOf, showRules, textNode } from './launcher.ts'
import { chosenLevel } from './stage/levels.ts'
import { enterLevel } from './stage/progress.ts'

declare global {
  interface Ui {
    /** The system button that shows the rules during the game. */
    brawlinfo?: HTMLDivElement
  }
}

const offerRules = ({ name, intro }: Brawl): void => {
  const build = (): Dialog => ui.create.dialog('hidden', textNode('.caption', name), showRules(intro))
  ui.brawlinfo = ui.create.system('乱斗', null, true)
  lib.setPopped(ui.brawlinfo, build, 250)
}

/** The level of a stage defaults to the one that is selected on its page. Returns false if there is nothing to start. */
export const begin = (level?: number): boolean => {
  const entry = selected()
  if (!entry) return false
  const listed = lib.brawl[entry.link]
  const stage = listed.content?.stage
  const brawl = stage ? enterLevel(stage, level ?? chosenLevel(showcaseOf(entry))) : listed
  if (!brawl?.mode) return false
  closeLauncher()
  lib.translate.restart = '返回'
  offerRules(brawl)
  ui.auto.show()
  _status.brawl = brawl.content
  game.switchMode(brawl.mode)
  brawl.init?.()
  return true
}
