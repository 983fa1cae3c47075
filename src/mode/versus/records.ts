/** Statistics by the size of the sides, and the names of replays. */
import { getSubMode } from './index.ts'
import { isOnOurSide } from './sides.ts'

const getSideSize = (): number => [...game.players, ...game.dead].filter(isOnOurSide).length
const getSizeLabel = (size: number): string => get.cnNumber(size) + '人'

export default {
  game: {
    addRecord(result) {
      if (typeof result !== 'boolean') return
      const played = getSizeLabel(getSideSize())
      void game.changeRecord((record) => {
        const counts = (record.data[played] ??= [0, 0])
        counts[result ? 0 : 1]++
        record.str = [1, 2, 3, 4]
          .map(getSizeLabel)
          .filter((key) => record.data[key])
          .map((key) => `${key}：${record.data[key][0]}胜 ${record.data[key][1]}负<br>`)
          .join('')
      }, 'versus')
    },
    getVideoName() {
      const { name, name2 } = game.me
      const characters = [name, name2].filter(Boolean).map((id) => get.translation(id))
      return [characters.join('/'), getSubMode().title ?? `对决 - ${getSideSize()}v${getSideSize()}`]
    },
  },
} satisfies Partial<ModeModule>
