/** The cards that skills let a seat name, as the buttons of a dialog: the type stands where a card has its suit. */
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
