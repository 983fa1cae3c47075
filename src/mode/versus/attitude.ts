/** The AI's attitude towards other seats. It is stronger towards a leader whose death decides the game. */
import { getKingdomAttitude } from './siguo/attitude.ts'

const isLeaderDecisive = (): boolean => (_status.connectMode ? _status.mode === '4v4' : _status.mode === 'four' || !!lib.storage.main_zhu)

export default {
  get: {
    rawAttitude(from: Player, to: Player): number {
      const isKey = to.identity === 'zhu' && isLeaderDecisive()
      if (from.side === to.side) return isKey ? 7 : 6
      if (_status.mode === 'siguo') return getKingdomAttitude(from, to)
      return isKey ? -10 : -6
    },
  },
} satisfies Partial<ModeModule>
