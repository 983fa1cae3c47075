/** Options of the boss mode. Each boss gets its own option when the mode is loaded. */
import { define } from '../../game/base/define.ts'
import type { SettingsOf } from '../../game/app/settings/record.ts'
import * as common from '../../game/app/settings/modes.ts'

declare global {
  interface Ui {
    /** The system button 换人. */
    single_swap?: HTMLDivElement
  }
}

const updateSwapButton = (single: unknown): void => {
  // Only challengers have other seats to switch to.
  if (ui.single_swap && !game.me.side) ui.single_swap.style.display = single ? 'none' : ''
}

const config = {
  free_choose: { ...common.free_choose, frequent: true },
  change_choice: { ...common.change_choice, frequent: true },
  single_control: {
    name: '单人控制',
    init: true,
    frequent: true,
    intro: '控制挑战方的所有角色；关闭时只控制一名，其他由AI控制',
    onsave: updateSwapButton,
  },
  ban_weak: common.ban_weak,
  ban_strong: common.ban_strong,
} satisfies Options

define(lib.mode, { boss: { config } })

declare global {
  interface ModeSettings extends SettingsOf<typeof config> {}
}
