/** The variant with a revealed loyalist can replace some common cards. */

const REPLACEMENTS: Record<string, string> = {
  shunshou: 'shengdong',
  jiedao: 'qijia',
  bingliang: 'caomu',
  wuxie: 'jinchan',
  wuzhong: 'zengbin',
  wugu: 'zengbin',
  shandian: 'fulei',
  qinggang: 'qibaodao',
  qinglong: 'zhungangshuo',
  bagua: 'lanyinjia',
}

/** Replaces the cards in `lib.card.list`. Must run before the pile is built from this list. */
export const replacePile = (): void => {
  const added = new Set(Object.values(REPLACEMENTS))
  lib.card.list = lib.card.list
    .filter(([, , name]) => !added.has(name))
    .map((row) => {
      const [suit, number, name] = row
      return name in REPLACEMENTS ? Object.assign([suit, number, REPLACEMENTS[name]], { _replaced: true }) : row
    }) as PileRow[]
}
