/** Plays a level and saves the progress. The level runs in another mode, so the data is saved explicitly for `brawl`. */
import { createSceneBrawl } from '../entries.ts'
import { changeSaved } from '../saved.ts'

const rememberLevel = (index: number): void => game.save('lastStage', index, 'brawl')

/** Adds a control that reloads the page and starts this level at once. */
const addLevelControl = (label: string, { name }: Stage, index: number): void => {
  const startLevel = (): void => {
    game.save('directStage', [name, index], 'brawl')
    game.startMode('brawl')
  }
  _status.createControl = ui.controls[0]
  ui.create.control(label, startLevel).disableBriefly()
  delete _status.createControl
}

const changeReachedLevel = ({ name }: Stage, change: (level: number) => number): void =>
  void changeSaved('stage', (stages) => {
    const stored = get.own(stages, name)
    if (stored) stored.level = change(stored.level)
  })

const endLevel = (stage: Stage, index: number, won: boolean): void => {
  const isLast = index === stage.scenes.length - 1
  const isRun = stage.mode === 'sequal'
  const advances = won && !isLast
  if (advances) {
    addLevelControl('下一关', stage, index + 1)
    changeReachedLevel(stage, (level) => Math.max(level, index + 1))
  } else {
    addLevelControl('重新开始', stage, isRun && won ? 0 : index)
    if (isRun && isLast) changeReachedLevel(stage, () => 0)
  }
  if (!isRun) rememberLevel(advances ? index + 1 : index)
}

/** Prepares a level and returns it as a brawl, or returns undefined if the level does not exist. */
export const enterLevel = (stage: Stage, index: number): Brawl | undefined => {
  const scene = stage.scenes[index]
  if (!scene) return undefined
  rememberLevel(index)
  lib.onover.push((result) => endLevel(stage, index, result === true))
  return createSceneBrawl(scene)
}
