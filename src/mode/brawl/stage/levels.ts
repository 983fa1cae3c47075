/** The page of a stage, where the player selects a level. */
import { addManageButtons } from '../export.ts'
import { addRow } from '../fields.ts'
import { createTextElement } from '../launcher.ts'

const isPlayable = ({ mode, level }: Stage, index: number): boolean =>
  mode === 'free' || (mode === 'sequal' ? index === level : index <= level)

/** Returns the index of the selected level, or -1. */
export const getSelectedLevel = (area: Showcase): number =>
  [...area.querySelectorAll('.level')].findIndex((level) => level.classList.contains('active'))

export const addLevelButton = (list: Element, name: string): HTMLDivElement => createTextElement('.menubutton.large.level', name, list)

export const buildLevels = (area: Showcase, stage: Stage): void => {
  addManageButtons(addRow(area), 'stage', stage.name)
  const list = ui.create.div('.levels', area)
  const levels = stage.scenes.map(({ name }) => addLevelButton(list, name))
  const selectLevel = (chosen?: HTMLDivElement): void => {
    for (const level of levels) level.classList.toggle('active', level === chosen)
  }
  const playable = levels.filter((_, index) => isPlayable(stage, index))
  for (const level of levels) {
    if (playable.includes(level)) level.listen(() => selectLevel(level))
    else level.classList.add('unselectable')
  }
  selectLevel(playable.find((level) => level === levels[lib.storage.lastStage]) ?? playable[0])
}
