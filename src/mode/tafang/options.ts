import { define } from '../../game/base/define.ts'
import type { SettingsOf } from '../../game/app/settings/record.ts'
import * as common from '../../game/app/settings/modes.ts'

const config = {
  tafang_turn: { name: '游戏胜利', init: '10', frequent: true, item: { 10: '十回合', 20: '二十回合', 30: '三十回合', 1000: '无限' } },
  tafang_difficulty: { name: '战斗难度', init: '2', frequent: true, item: { 1: '简单', 2: '普通', 3: '困难' } },
  show_range: common.show_range,
  show_distance: common.show_distance,
  ban_weak: common.ban_weak,
  ban_strong: common.ban_strong,
  chessscroll_speed: common.chessscroll_speed,
} satisfies Options

define(lib.mode, { tafang: { config } })

declare global {
  interface ModeSettings extends SettingsOf<typeof config> {}
}
