/** Options for the player's online profile, and for the buttons of the entry screen and the lobby. */
import { define } from '../../game/base/define.ts'
import type { SettingsOf } from '../../game/app/settings/record.ts'

const createButtonToggle = (button: () => Element | null | undefined) => (on: boolean) => void button()?.classList.toggle('nodisplay', !on)

const config = {
  connect_nickname: { name: '联机昵称', input: true, frequent: true },
  // The choices are added when the characters are loaded.
  connect_avatar: {
    name: '联机头像',
    init: 'caocao',
    item: {},
    frequent: true,
    onsave: (id: string) => game.saveConfig('connect_avatar', id),
  },
  hall_ip: { name: '联机大厅', input: true, frequent: true },
  hall_button: {
    name: '联机大厅按钮',
    init: true,
    frequent: true,
    onsave: createButtonToggle(() => document.getElementById('hallbutton')),
  },
  room_button: {
    name: '创建服务器按钮',
    init: false,
    frequent: true,
    intro: '开启后可创建一个空房间但不加入游戏',
    onsave: createButtonToggle(() => ui.connectRoom),
  },
} satisfies Options

define(lib.mode, { connect: { name: '联机', config } })

declare global {
  interface ModeSettings extends SettingsOf<typeof config> {}
}
