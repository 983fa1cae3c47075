/** Developer commands for the page and its settings. */
import { define } from '../../base/define.ts'
import { changeStyle } from '../settings/styles.ts'

declare global {
  interface Window {
    cheat?: Cheat
  }
}

/** The globals for the browser's console in developer mode. */
const listDeveloperGlobals = (): Record<string, object> => ({ cheat: lib.cheat, game, ui, get, ai, lib, _status })

export const removeGlobals = (): void => {
  for (const name of Object.keys(listDeveloperGlobals())) delete (window as unknown as Record<string, unknown>)[name]
}

/** Characters that the developer command `cfg` bans. */
const BANNED_CHARACTERS = [
  ...['yxs_luzhishen', 'shen_guanyu', 'shen_caocao', 'caopi', 're_daqiao', 'daqiao', 'lingcao', 'liuzan', 'lusu', 'luxun', 'yanwen'],
  ...['zhouyu', 'ns_wangyue', 'gw_yenaifa', 'old_caozhen', 'guojia', 'simayi', 'swd_kangnalishi', 'hs_siwangzhiyi', 'hs_nozdormu'],
  'old_zhuzhi',
]
const BANNED_CARDS = ['zengbin', 'huoshan', 'hongshui', 'guiyoujie', 'fengyinzhidan', 'sifeizhenmian', 'lebu']

const createDeveloperSettings = (): Record<string, unknown> => ({
  theme: 'simple',
  cards: lib.config.all.cards,
  characters: lib.config.all.characters,
  change_skin: false,
  show_splash: 'off',
  show_favourite: false,
  animation: false,
  plays: ['cardpile'],
  tao_enemy: true,
  layout: 'long2',
  hp_style: 'ol',
  background_music: 'music_off',
  background_audio: false,
  background_speak: false,
  show_volumn: false,
  autostyle: true,
  debug: true,
  dev: true,
  ...(!lib.device && { sync_speed: false }),
})

const pageCommands = {
  /** Makes the shared objects and these commands global, for the browser's console. */
  i(): void {
    Object.assign(window, listDeveloperGlobals())
  },
  /** Applies settings that are convenient for developers, such as banned characters. */
  cfg(): void {
    for (const mode of lib.config.all.mode) {
      if (mode === 'connect' || mode === 'brawl') continue
      game.saveConfig(`${mode}_banned`, BANNED_CHARACTERS)
      game.saveConfig(`${mode}_bannedcards`, BANNED_CARDS)
    }
    for (const [key, value] of Object.entries(createDeveloperSettings())) game.saveConfig(key, value)
    game.reload()
  },
  o(): void {
    ui.arena.classList.remove('observe')
  },
  /** Gives the local player cards. Without arguments, switches the style of all cards instead. */
  q(...orders: (string | number)[]): void {
    if (orders.length) lib.cheat.g(...orders)
    else {
      lib.config.card_style = lib.config.card_style === 'simple' ? 'default' : 'simple'
      changeStyle('card_style')
    }
    for (const name of ['selecting', 'tempnoe']) ui.arena.classList.remove(name)
  },
  /** Starts or stops a test run, in which the AI plays one game after another. With `true`, the mode stays the same. */
  a(single?: boolean): void {
    game.saveConfig('test_game', lib.config.test_game ? undefined : single === true ? 'single' : true)
    game.reload()
  },
  as(): void {
    ui.window.classList.remove('testing')
    document.querySelector('.pausedbg')?.remove()
  },
}
define(lib.cheat, pageCommands)

declare global {
  interface Cheat extends Of<typeof pageCommands> {}
}
