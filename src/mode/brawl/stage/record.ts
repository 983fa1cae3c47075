/** A stage is a row of scenes, played as levels. This is how it is stored, and travels in extensions. */
import { isScene } from '../scene/record.ts'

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
    /** The name under which an extension has brought it. */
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
