/** A stage is a series of scenes, played as levels. It is stored and exported in this format. */
import { isScene } from '../scene/record.ts'

declare global {
  interface Stage {
    name: string
    intro: string
    /** Copies of saved scenes, so that later changes to a scene do not affect the stage. */
    scenes: Scene[]
    /** With "normal", players can repeat earlier levels. With "sequal", they cannot. With "free", they can play any level. */
    mode: 'normal' | 'sequal' | 'free'
    /** The highest level reached, from 0. */
    level: number
    /** The original name, if the stage comes from an extension. */
    brought?: string
  }
}

export const isStage = (stage: any): stage is Stage =>
  get.is.object(stage) &&
  [stage.name, stage.intro].every((text) => typeof text === 'string') &&
  Array.isArray(stage.scenes) &&
  stage.scenes.length > 0 &&
  stage.scenes.every(isScene) &&
  ['normal', 'sequal', 'free'].includes(stage.mode) &&
  Number.isInteger(stage.level)
