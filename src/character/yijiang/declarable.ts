/** Cards that a player can declare, as rows for a dialog. The first column shows the type instead of the suit. */
export type NameRow = [type: string, number: '', name: string, nature?: Nature]

export const basics = (...names: string[]): NameRow[] => names.map((name) => ['基本', '', name])
export const tricks = (...names: string[]): NameRow[] => names.map((name) => ['锦囊', '', name])

export const ATTACKS: NameRow[] = [...basics('sha'), ['基本', '', 'sha', 'fire'], ['基本', '', 'sha', 'thunder']]
export const TRICKS = tricks(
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
