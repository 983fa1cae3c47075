/** Loads packs and modes during a game. */
import { mergeLoadedPacks } from '../content/merge.ts'
import { define } from '../../base/define.ts'

/** The number of scripts that are loading. */
let loadingScripts = 0

/** Loads the script of a pack or mode, and tells the player if this fails. `window.game` exists only while scripts are loading. */
export const loadModule = (folder: string, file: string, then: (loaded: boolean) => void): void => {
  const finishLoading = (loaded: boolean): void => {
    if (!--loadingScripts && !lib.config.dev) delete window.game
    if (!loaded) game.print(`${folder}/${file} 加载失败`)
    then(loaded)
  }
  loadingScripts++
  window.game = game
  const script = lib.init.js(
    lib.assetURL + folder,
    file,
    () => finishLoading(true),
    () => finishLoading(false),
  )
  for (const end of ['load', 'error']) script?.addEventListener(end, () => script.remove())
}

/** Returns the object of a loaded mode, and removes it from `lib.imported`. */
export const takeImportedMode = (mode: string): Omit<ModeModule, 'name'> => {
  const modes = lib.imported.mode!
  const module = modes[mode]
  delete modes[mode]
  if (!Object.keys(modes).length) delete lib.imported.mode
  return module
}

const gameMethods = {
  /** Loads packs one after another. Their paths look like "character/sp". */
  loadPackage(...paths: unknown[]): void {
    const event = game.createEvent('loadPackage').setContent('loadPackage')
    event.packages = paths.filter((path) => typeof path === 'string')
  },
  /** Loads a mode without starting it. The next step gets the mode's object as its `result`. */
  loadMode(mode: string): void {
    game.createEvent('loadMode', false).setContent('loadMode').mode = mode
  },
  /** Like `loadMode()`, but calls a function instead of creating an event. */
  loadModeAsync(name: string, callback: (module: Omit<ModeModule, 'name'>) => void): void {
    loadModule('mode', name, (loaded) => {
      if (loaded) callback(takeImportedMode(name))
    })
  },
}

const steps: Record<string, Steps> = {
  loadPackage: [
    ({ event }) => {
      const path = event.packages!.shift()
      if (path === undefined) return event.finish()
      const [folder, file] = path.split('/')
      // Pauses first, because the callback may run immediately.
      game.pause()
      loadModule(folder, file, () => game.resume())
    },
    ({ event }) => {
      const { character, card } = lib.imported
      mergeLoadedPacks({ character, card })
      delete lib.imported.character
      delete lib.imported.card
      event.goto(0)
    },
  ],
  loadMode: [
    ({ event }) => {
      game.pause()
      loadModule('mode', event.mode!, (loaded) => {
        if (loaded) event.result = takeImportedMode(event.mode!) as unknown as Result
        game.resume()
      })
    },
  ],
}
define(game, gameMethods)
define(lib.element.content, steps)

declare global {
  interface Game extends Of<typeof gameMethods> {}
  interface GameEvent {
    /** The paths that are not loaded yet. */
    packages?: string[]
    mode?: string
  }
}
