/** The scene editor's entry in the launcher, and the template for the entries of saved scenes. */
import { discardDrafts } from '../drafts.ts'
import { buildSceneEditor } from '../editor/editor.ts'
import { previewSeat } from '../editor/previews.ts'
import { addManageButtons } from '../export.ts'
import { addButton, addRow } from '../fields.ts'
import { overrideOptions } from '../identity.ts'
import { sceneHooks } from './play.ts'

declare global {
  interface Status {
    /** The scene to load when the editor is opened. */
    sceneToLoad?: Scene
  }
}

const buildPage = (area: Showcase, scene: Scene): void => {
  const buttons = addRow(area)
  const editScene = (): void => {
    _status.sceneToLoad = scene
    game.switchScene!()
  }
  if (game.switchScene) addButton(buttons, '编辑场景', editScene)
  addManageButtons(buttons, 'scene', scene.name)
  ui.create.div('.seatlist', area).append(...scene.players.map(previewSeat))
}

const scene: Brawl = {
  name: '创建场景',
  nostart: true,
  fullshow: true,
  showcase(init) {
    if (init) buildSceneEditor(this)
    if (_status.sceneToLoad && discardDrafts('scene')) game.loadScene!(_status.sceneToLoad)
    delete _status.sceneToLoad
  },
  template: {
    mode: 'identity',
    init() {
      overrideOptions({ double_character: false })
      _status.brawl!.playerNumber = _status.brawl!.scene!.players.length
    },
    showcase(init) {
      if (init) buildPage(this, lib.brawl[this.link].content!.scene!)
    },
    content: sceneHooks,
  },
}

export default { brawl: { scene }, translate: { zhu: '主', zhong: '忠', nei: '内', fan: '反' } }
