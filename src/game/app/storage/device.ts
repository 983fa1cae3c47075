/** Settings that belong to this device: an imported settings file does not change them. */

/** Settings that control which code runs, where it is downloaded from, which servers are contacted and which files are deleted. */
const PROGRAM_SETTINGS = [
  ...['extensions', 'extensionInfo', 'brokenFile', 'updateURL', 'storageImported', 'dev', 'debug', 'test_game'],
  ...['extensions_ran', 'knownVersions', 'last_ip', 'hall_ip_mode_config_connect'],
  ...['version', 'check_version', 'auto_check_update', 'asset_version', 'asset_toggle_off'],
]

/** Settings that identify the player when reconnecting to an online room. */
export const RECONNECT_SETTINGS = ['reconnect_info', 'reconnect_secret', 'tmp_owner_roomId', 'tmp_user_roomId', 'banned_info', 'refused_at']

/** Settings that suit the screen, input, speed or storage of this device. */
const HARDWARE_SETTINGS = [
  ...['touchscreen', 'totouched', 'toscrolled', 'phonelayout', 'layout', 'ui_zoom', 'fold_mode', 'roundmenu_transform', 'dialog_transform'],
  ...['show_round_menu', 'round_menu_func', 'swipe', 'swipe_up', 'swipe_down', 'swipe_left', 'swipe_right', 'longpress_info'],
  ...['right_click', 'right_info', 'hover_all', 'hover_handcard', 'hoveration', 'mousewheel', 'enable_dragline', 'enable_touchdragline'],
  ...['enable_pressure', 'pressure_taptic', 'pressure_click', 'enable_vibrate', 'keep_awake', 'confirm_exit'],
  ...['show_statusbar_android', 'show_statusbar_ios', 'low_performance', 'compatiblemode', 'max_loadtime'],
  // How many replays and recent characters to keep, and which assets to download.
  // A lower limit from another device would delete replays and recent characters.
  ...['video', 'recent_character_number', 'asset_full', 'asset_image', 'asset_audio', 'asset_font', 'asset_skin'],
  // The last mode, and the player's own music and backgrounds.
  ...['mode', 'directstartmode', 'background_music_src', 'customBackgroundPack'],
]

/** Settings that survive a reset, because replays, custom music and backgrounds also do. The reset needs them in alphabetical order. */
export const FILE_SETTINGS = ['background_music_src', 'customBackgroundPack', 'video']

const isProgramSetting = (setting: string): boolean => PROGRAM_SETTINGS.includes(setting) || setting.startsWith('extension_')

export const isReconnectSetting = (setting: string): boolean => RECONNECT_SETTINGS.includes(setting)

export const isDeviceSetting = (setting: string): boolean =>
  isProgramSetting(setting) || isReconnectSetting(setting) || HARDWARE_SETTINGS.includes(setting)

/** Whether a setting selects a custom picture or custom music, which exist only on the device where they were added. */
export const refersToLocalFile = (setting: string, value: unknown): boolean =>
  /_style$|^image_background$|^background_music$/.test(setting) && /^(music_)?custom|^cdv_/.test(String(value))
