/** Functions that switch to another mode or end the current game early. */
import { queueModeStart } from '../content/begin.ts'
import { mergeMode, normalisePile } from '../content/merge.ts'
import { define } from '../../base/define.ts'
import { createRoot } from '../events/loop.ts'
import { loadModule, takeImportedMode } from './load.ts'
import { getCurrentLayout } from '../queries/layouts.ts'

const applyModeLayout = (mode: string): void => {
  const { layoutfixed, config } = lib
  if (layoutfixed.includes(mode)) return
  if (game.layout !== config.layout) lib.init.layout(config.layout)
  else if (config.mode === 'brawl' && config.player_border === 'normal' && getCurrentLayout().tall) ui.arena.classList.add('lslim_player')
}

/** Returns the packs and bans that the player has set for rooms. If all packs are off, returns the standard pack. */
export const getRoomPacks = (mode: string): Record<'characterPack' | 'cardPack' | 'banned' | 'bannedcards', string[]> => {
  const { config, connectCharacterPack, connectCardPack } = lib
  const excludePacks = (packs: string[], off: string[]): string[] => {
    const remainingPacks = packs.filter((pack) => !off.includes(pack))
    return remainingPacks.length ? remainingPacks : ['standard']
  }
  return {
    characterPack: excludePacks(connectCharacterPack, config.connect_characters),
    cardPack: excludePacks(connectCardPack, config.connect_cards),
    banned: config[`connect_${mode}_banned`] ?? [],
    bannedcards: config[`connect_${mode}_bannedcards`] ?? [],
  }
}

/** Applies the settings of an online room: those that the lobby sent, or else the player's own. */
const applyRoomSettings = (mode: string, sent?: Record<string, any>): void => {
  const { configOL } = lib
  game.saveConfig('connect_mode', mode)
  game.clearConnect()
  configOL.mode = mode
  if (sent) Object.assign(configOL, sent)
  else {
    for (const option of Object.keys(lib.mode[mode].connect!))
      if (option !== 'update') configOL[option.slice('connect_'.length)] = get.config(option as ModeOption, mode)
    Object.assign(configOL, getRoomPacks(mode))
  }
  configOL.version = lib.versionOL
  for (const [pack, rows] of Object.entries(lib.cardPackList ?? {}))
    if (configOL.cardPack.includes(pack)) lib.card.list.push(...(typeof rows === 'function' ? rows() : rows))
  normalisePile()
}

const gameMethods = {
  /** Loads another mode and starts it. In an online room, `configx` replaces the player's own settings. */
  switchMode(name: string, configx?: Record<string, any>): void {
    applyModeLayout(name)
    loadModule('mode', name, (loaded) => {
      if (!loaded) return
      const module = takeImportedMode(name)
      _status.sourcemode = lib.config.mode
      lib.config.mode = name
      mergeMode(name, module)
      _status.event = createRoot()
      _status.paused = false
      if (_status.connectMode && lib.mode[name]?.connect) applyRoomSettings(name, configx)
      ui.showSystemButtons()
      queueModeStart(name, module.start)
      lib.init.readSavedData(game.loop)
    })
  },
  /** Closes all controls and dialogs. Then ends the game with the result `bool`, unless it is "noover". */
  forceOver(bool?: boolean | string, callback?: () => void): void {
    _status.event.next.length = 0
    const event = game.createEvent('finish_game').setContent('forceOver')
    Object.assign(event, { bool, callback })
    if (!_status.paused) return
    game.uncheck()
    game.resume()
  },
}

const steps: Record<string, Steps> = {
  forceOver: [
    () => {
      while (ui.controls.length) ui.controls[0].close()
      while (ui.dialogs.length) ui.dialogs[0].close()
    },
    ({ event }) => {
      if (event.bool !== 'noover') game.over(event.bool)
      event.callback?.()
    },
  ],
}
define(game, gameMethods)
define(lib.element.content, steps)

declare global {
  interface Game extends Of<typeof gameMethods> {}
  interface Init {
    layout(layout: string, nosave?: boolean): void
    onfree(): void
  }
  interface Status {
    /** The mode that ran before the last switch. */
    sourcemode?: string
  }
}
