/** Revealing two characters that belong together brings a reward. */
import { getKingdom, getOption } from './kingdoms.ts'
import { isSoldier } from './places.ts'

declare global {
  interface Player {
    /** Whether the two characters belong together. Needs only their ids, so it can also check characters on offer. */
    perfectPair(this: Pick<Player, 'name1' | 'name2'>): boolean
  }
}

const PREFIXES = ['re_', 'diy_', 'sp_', 'jsp_', 'shen_', 'jg_', 'xin_', 'old_', 'gz_']
const removePrefixes = (id: string): string =>
  PREFIXES.reduce((rest, prefix) => (rest.startsWith(prefix) ? rest.slice(prefix.length) : rest), id)

export default {
  element: {
    player: {
      perfectPair() {
        const ids = [this.name1!, this.name2!]
        if (!getOption('zhulian') || ids.some(isSoldier) || getKingdom(ids[0]) !== getKingdom(ids[1])) return false
        const [main, vice] = ids.map(removePrefixes)
        return get.is.jun(ids[0]) || !!lib.perfectPair[main]?.includes(vice) || !!lib.perfectPair[vice]?.includes(main)
      },
    },
    content: {
      zhulian: [
        ({ player }) => {
          player.popup('珠联璧合')
          game.log(player, '发动了【珠联璧合】')
          player.chooseDrawRecover(2, true, '珠联璧合：摸两张牌或回复一点体力')
        },
      ],
    },
  },
} satisfies Partial<ModeModule>
