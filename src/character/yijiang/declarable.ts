/** A card that a player can declare, for the buttons of a dialog. */
export type NameRow = [type: string, number: '', name: string, nature?: Nature]

export const createBasicRows = (...names: string[]): NameRow[] => names.map((name) => ['基本', '', name])
export const createTrickRows = (...names: string[]): NameRow[] => names.map((name) => ['锦囊', '', name])

export const ATTACK_ROWS: NameRow[] = [...createBasicRows('sha'), ['基本', '', 'sha', 'fire'], ['基本', '', 'sha', 'thunder']]
export const TRICK_ROWS = createTrickRows(
  'taoyuan',
  'wugu',
  'juedou',
  'huogong',
  'jiedao',
  'tiesuo',
  'guohe',
  'shunshou',
  'wuzhong',
  'wanjian',
  'nanman',
)
