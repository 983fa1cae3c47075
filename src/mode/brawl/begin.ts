/** From the launcher into the game of the selected entry. */
import { closeLauncher, selected, showcaseOf, showRules, textNode } from './launcher.ts'
import { chosenLevel } from './stage/levels.ts'
import { enterLevel } from './stage/progress.ts'

declare global {
  interface Ui {
    /** Recalls the rules during the game. */
    brawlinfo?: HTMLDivElement
  }
}

const offerRules = ({ name, intro }: Brawl): void => {
  const build = (): Dialog => ui.create.dialog('hidden', textNode('.caption', name), showRules(intro))
  ui.brawlinfo = ui.create.system('乱斗', null, true)
  lib.setPopped(ui.brawlinfo, build, 250)
}

/** Of a stage this level, or else the one that is chosen on its page. False when there is nothing to begin. */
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
