/** The player's scenes and stages in the launcher. */
import { addEntry, isInLauncher, removeEntry, selectEntry } from './launcher.ts'
import { changeSaved, getSaved, type RecordKind } from './saved.ts'

declare global {
  interface Game {
    /** Adds a saved scene to the launcher. With `clear`, resets the editor and selects the new entry. */
    addScene(name: string, clear?: boolean): void
    addStage(name: string, clear?: boolean): void
    removeScene(name: string): void
    removeStage(name: string): void
    /** Opens the scene editor. Undefined if the editor is disabled. */
    switchScene?(): void
  }
  interface Status {
    /** Whether the stage editor must update its list of scenes. */
    sceneChanged?: boolean
  }
}

/** Turns a scene into a brawl. Each brawl gets its own copy of the hooks, because they store data during the game. */
export const createSceneBrawl = (scene: Scene): Brawl => {
  const { template } = lib.brawl.scene
  const { name, intro, gameDraw } = scene
  return { ...template!, name, intro, content: { ...template!.content, scene, noGameDraw: !gameDraw } }
}

const createStageBrawl = (stage: Stage): Brawl => ({
  ...lib.brawl.stage.template!,
  name: stage.name,
  intro: stage.intro,
  content: { stage },
})

const addBrawl = (kind: RecordKind, brawl: Brawl, selected?: boolean): void => {
  const id = `${kind}_${brawl.name}`
  if (isInLauncher(id)) removeEntry(id)
  lib.brawl[id] = brawl
  addEntry(id)
  if (selected) selectEntry(id)
}

const savedEntryMethods = {
  addScene(name, clear) {
    addBrawl('scene', createSceneBrawl({ ...getSaved('scene')[name], name }), clear)
    if (!clear) return
    game.addSceneClear!()
    _status.sceneChanged = true
  },
  addStage(name, clear) {
    addBrawl('stage', createStageBrawl({ ...getSaved('stage')[name], name }), clear)
    if (clear) game.addStageClear!()
  },
  removeScene(name) {
    void changeSaved('scene', (scenes) => delete scenes[name])
    _status.sceneChanged = true
    removeEntry('scene_' + name, 'scene')
  },
  removeStage(name) {
    void changeSaved('stage', (stages) => delete stages[name])
    removeEntry('stage_' + name, Object.keys(getSaved('scene')).length ? 'stage' : 'scene')
  },
} satisfies Partial<Game>

export const addSavedEntries = (): void => {
  Object.assign(game, savedEntryMethods)
  if (isInLauncher('scene')) game.switchScene = () => void selectEntry('scene')
  for (const name in getSaved('scene')) game.addScene(name)
  for (const name in getSaved('stage')) game.addStage(name)
}
