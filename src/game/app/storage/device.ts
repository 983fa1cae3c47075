/** Settings that stay with this device, whatever a file of settings says. */

/** Which code runs, where it is fetched from, who is called, and which files are deleted. Whoever sets these controls the device. */
const OF_PROGRAM = [
  ...['extensions', 'extensionInfo', 'brokenFile', 'updateURL', 'storageImported', 'dev', 'debug', 'test_game'],
  ...['extensions_ran', 'last_ip', 'hall_ip_mode_config_connect'],
  ...['version', 'check_version', 'auto_check_update', 'asset_version', 'asset_toggle_off'],
]

/** By these an online room knows who comes back to a seat. */
export const RECONNECT_SETTINGS = ['reconnect_info', 'reconnect_secret', 'tmp_owner_roomId', 'tmp_user_roomId', 'banned_info', 'refused_at']

/** What fits its screen, its speed and room, and the fingers or the mouse that press it; its own files, and what was played last. */
const OF_MACHINE = [
  ...['touchscreen', 'totouched', 'toscrolled', 'phonelayout', 'layout', 'ui_zoom', 'fold_mode', 'roundmenu_transform', 'dialog_transform'],
  ...['show_round_menu', 'round_menu_func', 'swipe', 'swipe_up', 'swipe_down', 'swipe_left', 'swipe_right', 'longpress_info'],
  ...['right_click', 'right_info', 'hover_all', 'hover_handcard', 'hoveration', 'mousewheel', 'enable_dragline', 'enable_touchdragline'],
  ...['enable_pressure', 'pressure_taptic', 'pressure_click', 'enable_vibrate', 'keep_awake', 'confirm_exit'],
  ...['show_statusbar_android', 'show_statusbar_ios', 'low_performance', 'compatiblemode', 'max_loadtime'],
  // A smaller number would delete what this device has kept so far.
  ...['video', 'recent_character_number', 'asset_full', 'asset_image', 'asset_audio', 'asset_font', 'asset_skin'],
  ...['mode', 'directstartmode', 'background_music_src', 'customBackgroundPack'],
]

/** Settings that outlast a reset, in the order of their keys: they say where the player's own files are and how many replays are kept. */
export const FILE_SETTINGS = ['background_music_src', 'customBackgroundPack', 'video']

const isOfProgram = (setting: string): boolean => OF_PROGRAM.includes(setting) || setting.startsWith('extension_')

export const isReconnectSetting = (setting: string): boolean => RECONNECT_SETTINGS.includes(setting)

export const isDeviceSetting = (setting: string): boolean =>
  isOfProgram(setting) || isReconnectSetting(setting) || OF_MACHINE.includes(setting)

/** Own pictures and music lie on the device where they were added. */
export const refersToLocalFile = (setting: string, value: unknown): boolean =>
  /_style$|^image_background$|^background_music$/.test(setting) && /^(music_)?custom|^cdv_/.test(String(value))
