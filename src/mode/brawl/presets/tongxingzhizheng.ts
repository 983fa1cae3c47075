import { scatterRepeatedly, filterEnabled, createTile } from '../showcase.ts'

declare global {
  interface BrawlHooks {
    /** The characters by surname. */
    map?: Record<string, string[]>
    /** The surnames that no side has yet. */
    map3?: string[]
    /** The characters that can still be offered to each side. */
    mylist?: string[]
    enemylist?: string[]
  }
}

const FAMILIES = [
  ['guanyu', 'guanping', 'guansuo', 'guanyinping'],
  ['caocao', 'caopi', 'caozhi', 'caorui'],
  ['liubei', 'liushan', 'liuchen'],
  ['xiahouyuan', 'xiahouba', 'xiahoushi'],
  ['sunjian', 'sunquan', 'sunce'],
  ['sp_zhangjiao', 'zhangliang', 'zhangbao'],
  ['zhugeliang', 'zhugeguo', 'zhugejin', 'zhugeke'],
  ['mateng', 'machao', 'madai', 'mayunlu'],
]
const MIN_FAMILY_SIZE = 4

/** Returns the surname of a character. Ignores prefixes such as 界. */
const getSurname = (name: string): string => /司马|夏侯|诸葛|[^界新大a-z]/iu.exec(name)?.[0] ?? name

const findFamilies = (): Record<string, string[]> => {
  const named = Object.keys(lib.character).filter((id) => lib.translate[id] && !lib.filter.characterDisabled(id))
  const families = [...Map.groupBy(named, (id) => getSurname(lib.translate[id]))]
  return Object.fromEntries(families.filter(([, ids]) => ids.length >= MIN_FAMILY_SIZE))
}

/** Returns 4 if the local player chooses a character and a reserve for both seats of the team, otherwise 2. */
const getOfferSize = (seat: Player): number => (seat === game.me && get.config('two_assign') && get.config('replace_character_two') ? 4 : 2)

const tongxingzhizheng: Brawl = {
  name: '同姓之争',
  mode: 'versus',
  submode: '2v2',
  intro: '姓氏相同的武将组合一队',
  showcase() {
    let waiting: string[] = []
    const createNextTile = (): Player | undefined => {
      if (!waiting.length) waiting = filterEnabled(FAMILIES.slice().randomSort().flat())
      return waiting.length ? createTile(waiting.shift()!) : undefined
    }
    scatterRepeatedly(this, createNextTile, 4, 3)
  },
  init() {
    const map = findFamilies()
    Object.assign(_status.brawl!, { map, map3: Object.keys(map) })
  },
  content: {
    submode: 'two',
    chooseCharacterFixed: true,
    /** Returns the characters offered to a seat, or undefined for the mode's usual offer. */
    chooseCharacter(_candidates: string[], seat: Player): string[] | undefined {
      const side = seat.side === game.me.side ? 'mylist' : 'enemylist'
      if (this[side]) return seat.side === game.me.side && get.config('two_assign') ? undefined : this[side].randomGets(2)
      if (!this.map3!.length) return undefined
      const family = (this[side] = this.map![this.map3!.randomRemove()])
      return family.randomRemove(getOfferSize(seat))
    },
  },
}

export default { brawl: { tongxingzhizheng } }
