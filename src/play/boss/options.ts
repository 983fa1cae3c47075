/** Bosses in other modes. The pack finds them in a store of its own, which is filled when it is switched on. */
import { define } from '../../game/base/define.ts'
import { playPack } from '../../game/app/settings/playpacks.ts'

const STORE = 'boss_storage_playpackconfig'

type Characters = Record<string, CharacterEntry>

const allowed = (characters: Characters): Characters =>
  Object.fromEntries(Object.entries(characters).filter(([, [, , , , tags]]) => tags?.includes('bossallowed')))

/** What was begun before the last switch stores nothing. */
let switches = 0

const fillStore = (on: boolean): void => {
  const now = ++switches
  if (!on) return localStorage.removeItem(STORE)
  game.loadModeAsync('boss', (boss) =>
    game.loadModeAsync('versus', (versus) => {
      if (now !== switches) return
      const bosses = { boss: allowed(boss.characterPack!.mode_boss), versus: allowed(versus.jiangeboss) }
      localStorage.setItem(STORE, JSON.stringify({ ...bosses, translate: { ...boss.translate, ...versus.translate } }))
    }),
  )
}

define(lib.extensionMenu, {
  boss: playPack('boss', '将剑阁和挑战模式的武将添加到其它模式', { enableai: { name: 'AI可选', init: false } }, fillStore),
})
