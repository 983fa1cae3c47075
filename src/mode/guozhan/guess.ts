/** The sides that the local player can note on the badge of a hidden seat. */
import { KINGDOMS } from './kingdoms.ts'

export default {
  game: {
    getIdentityList(player) {
      if (!player.isUnseen() || player === game.me) return undefined
      const joinable = KINGDOMS.filter((kingdom) => get.population(kingdom) < Math.floor(get.population() / 2))
      const sides = joinable.length < KINGDOMS.length ? [...joinable, 'ye'] : joinable
      return { ...Object.fromEntries(sides.map((side) => [side, lib.translate[side]])), unknown: '猜' }
    },
    getIdentityList2(list) {
      for (const side in list) list[side] = side === 'unknown' ? '未知' : lib.translate[side + '2']
    },
  },
} satisfies Partial<ModeModule>
