/** The stage editor's entry in the launcher, and the template for the entries of saved stages. */
import { buildStageEditor } from './editor.ts'
import { buildLevels } from './levels.ts'

declare global {
  interface BrawlHooks {
    stage?: Stage
  }
}

let updateScenes: () => void

const stage: Brawl = {
  name: '创建关卡',
  nostart: true,
  fullshow: true,
  showcase(init) {
    if (init) updateScenes = buildStageEditor(this)
    else if (_status.sceneChanged) updateScenes()
    delete _status.sceneChanged
  },
  template: {
    showcase(init) {
      if (init) buildLevels(this, lib.brawl[this.link].content!.stage!)
    },
  },
}

export default { brawl: { stage } }
