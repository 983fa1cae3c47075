/** The stage editor, which arranges saved scenes as levels. */
import { registerDraft } from '../drafts.ts'
import { addButton, addSelect, addHeadingFields, addRow } from '../fields.ts'
import { storeRecord, getSaved, readStored } from '../saved.ts'
import { addLevelButton } from './levels.ts'

declare global {
  interface Game {
    /** Resets the editor. Undefined until the editor is first shown. */
    addStageClear?(): void
  }
}

const MODES: Record<Stage['mode'], string> = { normal: '默认模式', sequal: '连续闯关', free: '自由选关' }
const LONG_PRESS_MS = 500

/** Adds a level to the list. A press removes the level. A long press or a right click moves it one place down. */
const addLevel = (list: Element, name: string): void => {
  const level = addLevelButton(list, name)
  let timer: ReturnType<typeof setTimeout> | undefined
  let moved = false
  const moveDown = (): void => {
    moved = true
    level.nextElementSibling?.after(level)
  }
  level.addEventListener('pointerdown', ({ button: pressed }) => {
    moved = false
    if (!pressed) timer = setTimeout(moveDown, LONG_PRESS_MS)
  })
  for (const end of ['pointerup', 'pointerleave', 'pointercancel', 'touchmove']) level.addEventListener(end, () => clearTimeout(timer))
  level.addEventListener('contextmenu', (press) => {
    press.preventDefault()
    press.stopPropagation()
    // On touch screens, a long press fires this event too, but there the timer above already moves the level.
    if (!lib.config.touchscreen) moveDown()
  })
  level.listen(() => {
    if (!moved && confirm(`是否移除${name}？`)) level.remove()
  })
}

const saveStage = async (stage: Stage): Promise<void> => {
  const { name, scenes } = stage
  if (!name) return game.showAlert('请填写关卡名称')
  if (scenes.length < 2) return game.showAlert('请添加至少2个场景')
  if ((await readStored('stage', name)) && !confirm('关卡名与现有关卡重复，是否覆盖？')) return
  if (await storeRecord('stage', structuredClone(stage))) game.addStage(name, true)
}

/** Builds the editor. Returns a function that updates its scenes, after the player has saved or deleted one. */
export const buildStageEditor = (area: Showcase): (() => void) => {
  area.classList.add('editor')
  let scenes = getSaved('scene')
  const { name, intro } = addHeadingFields(area, '关卡')
  const buttons = addRow(area)
  const list = ui.create.div('.levels', area)
  const scene = ui.create.selectlist(Object.keys(scenes), undefined, buttons)
  addButton(buttons, '添加场景', () => addLevel(list, scene.value))
  const mode = addSelect(buttons, MODES)
  addButton(
    buttons,
    '保存关卡',
    () =>
      void saveStage({
        name: get.sanitizeName(name.value),
        intro: intro.value,
        scenes: [...list.children].map(({ textContent }) => scenes[textContent]),
        mode: mode.value as Stage['mode'],
        level: 0,
      }),
  )
  game.addStageClear = () => {
    scene.selectedIndex = mode.selectedIndex = 0
    name.value = intro.value = ''
    list.replaceChildren()
  }
  registerDraft('stage', {
    question: '编辑中的关卡还没有保存，是否放弃？',
    isUnsaved: () => !!(name.value || intro.value || list.childElementCount),
    clear: game.addStageClear,
  })
  return () => {
    scenes = getSaved('scene')
    const { value } = scene
    scene.replaceChildren(...Object.keys(scenes).map((each) => new Option(each, each, false, each === value)))
    for (const level of [...list.children]) if (!Object.hasOwn(scenes, level.textContent)) level.remove()
  }
}
