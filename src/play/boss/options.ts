/** The options of 诸神降临. Enabling this pack fills the boss store, and disabling the pack clears the store. */
import { define } from '../../game/base/define.ts'
import { createPlayPackOptions, type SettingsOfPack } from '../../game/app/settings/playpacks.ts'
import { clearBossStore, fillBossStore } from './store.ts'

const updateBossStore = (on: boolean): void => (on ? fillBossStore({}, ['boss', 'versus']) : clearBossStore())

const options = { enableai: { name: 'AI可选', init: false } } satisfies Options

define(lib.extensionMenu, {
  boss: createPlayPackOptions('boss', '将剑阁和挑战模式的武将添加到其它模式', options, updateBossStore),
})
declare global {
  interface Config extends SettingsOfPack<'boss', typeof options> {}
}
