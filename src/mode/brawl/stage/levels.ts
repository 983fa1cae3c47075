/** The page of a stage, on which a level is selected. */
import { addKeeperButtons } from '../export.ts'
import { row } from '../fields.ts'
import { textNode } from '../launcher.ts'

const isOpen = ({ mode, level }: Stage, index: number): boolean => mode === 'free' || (mode === 'sequal' ? index === level : index <= level)

/** Returns -1 if no level is selected. */
export const chosenLevel = (area: Showcase): number =>
  [...area.querySelectorAll('.level')].findIndex((level) => level.classList.contains('active'))

export const levelButton = (list: Element, name: string): HTMLDivElement => textNode('.menubutton.large.level', name, list)

export const buildLevels = (area: Showcase, stage: Stage): void => {
  addKeeperButtons(row(area), 'stage', stage.name)
  const list = ui.create.div('.levels', area)
  const levels = stage.scenes.map(({ name }) => levelButton(list, name))
  const choose = (chosen?: HTMLDivElement): void => {
    for (const level of levels) level.classList.toggle('active', level === chosen)
  }
  const open = levels.filter((_, index) => isOpen(stage, index))
  for (const level of levels) {
    if (open.includes(level)) level.listen(() => choose(level))
    else level.classList.add('unselectable')
  }
  choose(open.find((level) => level === levels[lib.storage.lastStage]) ?? open[0])
}
