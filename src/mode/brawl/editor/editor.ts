/** The scene editor. It shows the list of seats, the panel for a new seat, or the panel for the rules. */
import { registerDraft } from '../drafts.ts'
import { addButton, addHeadingFields, addRow } from '../fields.ts'
import { storeRecord, readStored } from '../saved.ts'
import { MAX_SEATS } from '../scene/record.ts'
import { previewSeat } from './previews.ts'
import { buildRulesPanel, DEFAULT_RULES } from './rules.ts'
import { buildSeatPanel } from './seat.ts'

declare global {
  interface Game {
    /** Resets the editor. Undefined until the editor is first shown. */
    addSceneClear?(): void
    loadScene?(scene: Scene): void
  }
}

const findConflict = ({ identity, position }: SeatEntry, others: SeatEntry[]): string | void => {
  if (identity === 'zhu' && others.some((other) => other.identity === 'zhu')) return '不能有两个主公'
  if (position && others.some((other) => other.position === position)) return '座位与现在角色相同'
}

/** JSON of the scene in the editor, before any changes. */
let loadedScene: string

const saveScene = async (scene: Scene): Promise<void> => {
  const { name, players } = scene
  if (!name) return game.showAlert('请填写场景名称')
  if (players.length < 2) return game.showAlert('请添加至少两名角色')
  const stored = await readStored('scene', name)
  if (stored && JSON.stringify(stored) !== loadedScene && !confirm('场景名与现有场景重复，是否覆盖？')) return
  if (await storeRecord('scene', scene)) game.addScene(name, true)
}

export const buildSceneEditor = (area: Showcase): void => {
  area.classList.add('editor')
  const seats = new Map<Player, SeatEntry>()
  const { name, intro } = addHeadingFields(area, '场景')
  const buttons = addRow(area)
  const [list, seatPanel, rulesPanel] = ['.seatlist', '.panel', '.panel'].map((spec) => ui.create.div(spec, area))
  const seat = buildSeatPanel(seatPanel)
  const rules = buildRulesPanel(rulesPanel)

  const showPanel = (shown: HTMLElement): void => {
    for (const part of [list, seatPanel, rulesPanel]) part.hidden = part !== shown
    seatButton.disabled = shown === rulesPanel || seats.size >= MAX_SEATS
    rulesButton.disabled = shown === seatPanel
    saveButton.disabled = shown !== list
  }
  const closePanels = (): void => {
    seat.reset()
    rules.picker.reset()
    showPanel(list)
  }
  const addSeat = (entry: SeatEntry): void => {
    const preview = list.appendChild(previewSeat(entry))
    seats.set(preview, entry)
    preview.listen(() => {
      if (!confirm('是否删除此角色？')) return
      list.removeChild(preview)
      seats.delete(preview)
      showPanel(list)
    })
  }
  /** JSON of the scene in the editor, before the player changed it. */
  let unchangedScene: string
  const readScene = (): Scene => ({
    name: get.sanitizeName(name.value),
    intro: intro.value,
    players: [...seats.values()],
    ...rules.read(),
  })
  const loadScene = (scene: Scene): void => {
    loadedScene = JSON.stringify(scene)
    name.value = scene.name
    intro.value = scene.intro
    seats.clear()
    list.replaceChildren()
    scene.players.forEach(addSeat)
    rules.show(scene)
    closePanels()
    unchangedScene = JSON.stringify(readScene())
  }

  const seatButton = addButton(buttons, '添加角色', () => showPanel(seatPanel))
  const rulesButton = addButton(buttons, '场景选项', () => showPanel(rulesPanel))
  const saveButton = addButton(buttons, '保存场景', () => void saveScene(readScene()))
  const answers = addRow(seatPanel)
  addButton(answers, '确定', () => {
    const entry = seat.read()
    const conflict = findConflict(entry, [...seats.values()])
    if (conflict) return game.showAlert(conflict)
    addSeat(entry)
    closePanels()
  }).classList.add('highlight')
  addButton(answers, '取消', closePanels)
  addButton(addRow(rulesPanel), '确定', closePanels).classList.add('highlight')
  showPanel(list)

  game.loadScene = loadScene
  game.addSceneClear = () => loadScene({ name: '', intro: '', players: [], ...DEFAULT_RULES })
  unchangedScene = JSON.stringify(readScene())
  registerDraft('scene', {
    question: '编辑中的场景还没有保存，是否放弃？',
    isUnsaved: () => JSON.stringify(readScene()) !== unchangedScene,
    clear: game.addSceneClear,
  })
}
