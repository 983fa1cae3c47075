/** Options for the display of the coins and of the effects. */
import { define } from '../../game/base/define.ts'
import { createPlayPackOptions, type SettingsOfPack } from '../../game/app/settings/playpacks.ts'

const options = {
  display: {
    name: '金币显示',
    init: 'text',
    item: { symbol: '符号', text: '文字' },
    onclick(display: string): void {
      game.saveConfig('coin_display_playpackconfig', display)
      game.changeCoin?.(0)
    },
  },
  canvas: {
    name: '特效置顶',
    init: false,
    onclick(on: boolean): void {
      game.saveConfig('coin_canvas_playpackconfig', on)
      ui.window.classList.toggle('canvas_top', on)
    },
  },
} satisfies Options

define(lib.extensionMenu, {
  coin: createPlayPackOptions('coin', '每完成一次对局，可获得一定数量的金币；金币可用于购买游戏特效', options),
})
declare global {
  interface Config extends SettingsOfPack<'coin', typeof options> {}
}
