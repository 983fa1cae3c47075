import { define } from '../../game/base/define.ts'
import type { SettingsOf } from '../../game/app/settings/record.ts'
import * as common from '../../game/app/settings/modes.ts'

const LEADER_COUNTS = { 1: '一人', 2: '两人', 3: '三人', 4: '四人', 6: '六人', 8: '八人', 10: '十人' }

/** Returns the event in which leaders are being chosen, if any. */
const findLeaderChoice = (): GameEvent | undefined => (_status.event.parent?.$renew ? _status.event.parent : undefined)

const config = {
  battle_number: { name: '出场人数', init: '1', frequent: true, item: LEADER_COUNTS, onsave: () => findLeaderChoice()?.$renew('offer') },
  mana_mode: { name: '行动值变化', init: 'inc', frequent: true, item: { inf: '涨落', inc: '递增' } },
  skill_bar: { name: '怒气值', init: true, frequent: true, restart: true },
  double_character: {
    name: '双将模式',
    init: false,
    frequent: true,
    restart: () => !findLeaderChoice(),
    onsave: () => findLeaderChoice()?.$renew(),
  },
  free_choose: common.free_choose,
  change_choice: common.change_choice,
  ban_weak: common.ban_weak,
  ban_strong: common.ban_strong,
} satisfies Options

define(lib.mode, { stone: { config } })

declare global {
  interface ModeSettings extends SettingsOf<typeof config> {}
}
