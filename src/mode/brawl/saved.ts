/** The scenes and stages that the player keeps, and their entries in the launcher. */
import { addEntry, isListed, removeEntry, select } from './launcher.ts'

declare global {
  interface Game {
    /** Lists a stored one. `clear` when its editor has just saved it: that is emptied, and the entry selected. */
    addScene(name: string, clear?: boolean): void
    addStage(name: string, clear?: boolean): void
    removeScene(name: string): void
    removeStage(name: string): void
    /** Goes to the scene editor, unless that is switched off. */
    switchScene?(): void
  }
  interface Status {
    /** The scenes and stages that extensions have brought, and whether one of them is new. */
    extensionmade?: string[]
    extensionscene?: boolean
    extensionstage?: boolean
    /** The stage editor offers other scenes than there are. */
    sceneChanged?: boolean
  }
}

export interface Saved {
  scene: Scene
  stage: Stage
}
export type Sort = keyof Saved

export const savedOf = <S extends Sort>(sort: S): Record<string, Saved[S]> => lib.storage[sort]

/** Also while the host is the running mode. */
export const changeSaved = <S extends Sort>(sort: S, change: (all: Record<string, Saved[S]>) => void): void =>
  void game.changeSaved<Record<string, Saved[S]>>(sort, {}, (all) => void change(all), 'brawl')

/** A scene as a brawl. Its hooks keep what they learn during the game, so each has its own. */
export const brawlOfScene = (scene: Scene): Brawl => {
  const { template } = lib.brawl.scene
  const { name, intro, gameDraw } = scene
  return { ...template!, name, intro, content: { ...template!.content, scene, noGameDraw: !gameDraw } }
}

const brawlOfStage = (stage: Stage): Brawl => ({ ...lib.brawl.stage.template!, name: stage.name, intro: stage.intro, content: { stage } })

const list = (sort: Sort, brawl: Brawl, opened?: boolean): void => {
  const id = `${sort}_${brawl.name}`
  lib.brawl[id] = brawl
  addEntry(id)
  if (opened) select(id)
}

const operations = {
  addScene(name, clear) {
    list('scene', brawlOfScene({ ...savedOf('scene')[name], name }), clear)
    if (!clear) return
    game.addSceneClear!()
    _status.sceneChanged = true
  },
  addStage(name, clear) {
    list('stage', brawlOfStage({ ...savedOf('stage')[name], name }), clear)
    if (clear) game.addStageClear!()
  },
  removeScene(name) {
    changeSaved('scene', (scenes) => delete scenes[name])
    _status.sceneChanged = true
    removeEntry('scene_' + name, 'scene')
  },
  removeStage(name) {
    changeSaved('stage', (stages) => delete stages[name])
    removeEntry('stage_' + name, Object.keys(savedOf('scene')).length ? 'stage' : 'scene')
  },
} satisfies Partial<Game>

/** Extensions put theirs into the page's copy only. */
const storeBrought = (sort: Sort): void => {
  const brought = Object.entries(savedOf(sort)).filter(([name]) => _status.extensionmade!.includes(name))
  changeSaved(sort, (all) => {
    for (const [name, record] of brought) all[name] ??= record
  })
}

export const readSaved = (): void => {
  _status.extensionmade ??= []
  for (const sort of ['scene', 'stage'] as const) {
    if (!get.is.object(savedOf(sort))) lib.storage[sort] = {}
    if (_status[`extension${sort}`]) storeBrought(sort)
  }
  Object.assign(game, operations)
}

export const listSaved = (): void => {
  if (isListed('scene')) game.switchScene = () => void select('scene')
  for (const name in savedOf('scene')) game.addScene(name)
  for (const name in savedOf('stage')) game.addStage(name)
}
