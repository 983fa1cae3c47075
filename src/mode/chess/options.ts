/** The options of this mode. The rules of a free battle are set while choosing characters, see `rules.ts`. */
import { define } from '../../game/base/define.ts'
import type { SettingsOf } from '../../game/app/settings/record.ts'
import * as common from '../../game/app/settings/modes.ts'
import { createConfirmedAction, toggleRows } from '../../game/app/settings/rows.ts'

const SLOTS = { save1: '一', save2: '二', save3: '三', save4: '四', save5: '五' }

/** Deletes the selected campaign. Passes the mode's name, because the menu may be open in another mode. */
const clearSlot = (): void => {
  game.save(get.config('chess_leader_save', 'chess') ?? 'save1', undefined, 'chess')
  game.reload()
}

const config = {
  chess_mode: { name: '游戏模式', init: 'combat', frequent: true, restart: true, item: { combat: '自由', three: '统率', leader: '君主' } },
  chess_leader_save: { name: '选择历程', init: 'save1', frequent: true, restart: true, item: SLOTS },
  chess_leader_clear: { name: '清除进度', clear: true, frequent: true, onclick: createConfirmedAction(clearSlot) },
  chess_obstacle: { name: '随机路障', init: '0.2', frequent: true, item: { 0: '关闭', '0.2': '少量', '0.333': '中量', '0.5': '大量' } },
  show_range: common.show_range,
  show_distance: common.show_distance,
  chess_character: { name: '战棋武将', init: true, frequent: true },
  chess_card: { name: '战棋卡牌', init: true, frequent: true },
  free_choose: common.free_choose,
  change_choice: common.change_choice,
  ban_weak: common.ban_weak,
  ban_strong: common.ban_strong,
  chessscroll_speed: common.chessscroll_speed,
  update({ chess_mode }, rows) {
    const [campaign, free] = [chess_mode === 'leader', chess_mode === 'combat']
    toggleRows(rows, {
      chess_leader_save: campaign,
      chess_leader_clear: campaign,
      chess_character: !campaign,
      ban_weak: !campaign,
      ban_strong: !campaign,
      free_choose: free,
      change_choice: free,
    })
  },
} satisfies Options

define(lib.mode, { chess: { config } })

declare global {
  interface ModeSettings extends SettingsOf<typeof config> {
    /** The chance that a treasure appears after a turn. */
    chess_treasure?: string
  }
}
