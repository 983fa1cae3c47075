/** The screen of the story. Each area has a row of scenes. Some scenes lead to another area. */
import { addScene, buildStrip, showSceneName, closeOpenCard } from '../tafang/strip.ts'

declare global {
  interface Progress {
    scene: {
      /** The first area to show. */
      area: string
      /** The scenes that can be opened. */
      enabled: string[]
      /** The scenes that were never opened. */
      new: string[]
      /** The key of the current conversation of each scene. */
      content: Record<string, string>
    }
  }
  interface ModeSettings {
    save?: string
  }
  interface Game extends Of<typeof screens> {
    data: Progress
  }
}

const getSaveSlot = (): string => get.config('save') ?? 'save1'

const strips: Record<string, HTMLDivElement> = {}
let visibleStrip: HTMLDivElement

/** Returns the card of a scene in the visible strip. */
export const findCard = (id: string): SceneCard => visibleStrip.querySelector(`[data-scene='${id}']`)!

/** Unlocks a scene of the visible area. */
export const unlockScene = (id: string, name: string): void => {
  game.data.scene.enabled.add(id)
  game.saveData()
  showSceneName(findCard(id), name, true)
}

const showArea = (area: string): void => {
  visibleStrip?.remove()
  visibleStrip = ui.window.appendChild(strips[area]).animate('start')
}

const addCard = (area: string, id: string, { name, content, to }: StoryScene): void => {
  const { scene: progress } = game.data
  const changeArea = (): void => {
    _status.clicked = true
    closeOpenCard(visibleStrip, true)
    showArea(to!.find((other) => other !== area)!)
  }
  const fillBack = (back: HTMLDivElement): void => {
    progress.new.remove(id)
    game.saveData()
    const conversation = content?.[progress.content[id] ?? 'default']
    if (to) ui.create.div('.menubutton.large', '进入', back, changeArea)
    else if (conversation) game.loadConversation(back, conversation)
  }
  const picture = `image/mode/story/scene/${id}.jpg`
  addScene(strips[area], {
    name,
    picture,
    fillBack,
    enabled: progress.enabled.includes(id),
    isNew: progress.new.includes(id),
  }).dataset.scene = id
}

const loadScene: Steps = [
  () => {
    ui.auto.hide()
    lib.init.onfree()
    game.data = lib.storage[getSaveSlot()]
    if (game.data) return game.delay(0.5)
    game.data = { scene: { area: 'middle', enabled: ['taoyuanxiang'], new: ['taoyuanxiang'], content: {} } }
    setTimeout(() => ui.create.div('.newcharacter', '创建角色', ui.window), 250)
    game.pause()
  },
  ({ event }) => {
    const { connect, ...areas } = lib.story.scene
    for (const [area, scenes] of Object.entries(areas)) {
      strips[area] = buildStrip()
      for (const [id, scene] of Object.entries(scenes)) addCard(area, id, scene)
    }
    for (const [id, pass] of Object.entries(connect)) for (const area of pass.to!) addCard(area, id, pass)
    showArea(game.data.scene.area)
    event.custom.add.window = (taken: boolean) => {
      if (taken) return
      if (typeof _status.lockScene === 'function') _status.lockScene()
      else closeOpenCard(visibleStrip)
    }
    game.pause()
  },
]

const screens = {
  saveData(): void {
    game.save(getSaveSlot(), game.data)
  },
  loadScene(): void {
    game.createEvent('loadScene', false).setContent(loadScene)
  },
}

export default { game: screens } satisfies Partial<ModeModule>
