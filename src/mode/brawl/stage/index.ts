/** A stage is a row of scenes, played as levels. */
import { buildStageEditor } from './editor.ts'
import { buildLevels } from './levels.ts'

declare global {
  interface Stage {
    name: string
    intro: string
    /** Copies: what becomes of the stored scenes does not reach them. */
    scenes: Scene[]
    /** Which levels are open: all up to the furthest, only the next of one run, or all. */
    mode: 'normal' | 'sequal' | 'free'
    /** The furthest that was reached, from 0 on. */
    level: number
  }
  interface BrawlHooks {
    stage?: Stage
  }
}

const stage: Brawl = {
  name: '创建关卡',
  nostart: true,
  fullshow: true,
  showcase(init) {
    if (init || _status.sceneChanged) buildStageEditor(this)
    delete _status.sceneChanged
  },
  template: {
    showcase(init) {
      if (init) buildLevels(this, lib.brawl[this.link].content!.stage!)
    },
  },
}

export default { brawl: { stage } }
