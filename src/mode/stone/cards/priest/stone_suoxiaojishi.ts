import { onEntry } from '../../triggers.ts'

export const stone_suoxiaojishi: Character = {
  entry: ['male', 'qun', 2, ['priest_suoxiao'], ['minskin', 'stone'], [2, 2, 'priest']],
  skills: {
    priest_suoxiao: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.otherMinions().some(({ maxHp }) => maxHp > 1),
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.otherMinions().filter(({ maxHp }) => maxHp > 1),
            prompt: '缩小：令一名随从减少两点体力上限',
            ai: ({ side, hp, maxHp }, leader) => {
              if (side === leader.side) return 0
              if (hp === 1 || maxHp - hp >= 2) return 0.01
              if (hp < maxHp) return hp === 2 ? 1 : 0.1
              return [1, 2, 1.5, 1][hp - 2] ?? 0.8
            },
          }),
        ({ target }) => target.shrinkTo(Math.max(1, target.maxHp - 2)),
      ],
    },
  },
  texts: {
    stone_suoxiaojishi: '缩小技师',
    priest_suoxiao: '缩小',
    priest_suoxiao_info: '你出场时，己方主将可以令一名其他随从减少两点体力上限（不能小于1）',
  },
}
