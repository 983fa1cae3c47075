import { onEntry } from '../../triggers.ts'

export const stone_sainaliusi: Character = {
  entry: ['male', 'qun', 3, ['stone_shenyu'], ['minskin', 'stone', 'stonehidden', 'stonelegend_druid'], [6, 3]],
  skills: {
    stone_shenyu: {
      ...onEntry,
      unique: true,
      content: [
        ({ player }) =>
          player
            .getLeader()
            .chooseControl('召唤树人', '增强随从', player.getFellow().length <= 2 ? 0 : 1)
            .set('prompt', '召唤两个嘲讽树人，或令所有其他随从增加一点体力和体力上限并摸两张牌'),
        ({ player, result }) => {
          if (result.control === '召唤树人') return player.getLeader().addFellows('stone_shurenxx', 2)
          for (const mate of player.getMates()) mate.grow()
          game.asyncDraw(player.getMates(), 2)
        },
      ],
    },
  },
  texts: {
    stone_sainaliusi: '塞纳留斯',
    stone_shenyu: '神谕',
    stone_shenyu_info: '你出场时，己方主将选择一项：召唤两个嘲讽树人；或令其他友方随从各增加一点体力和体力上限并摸两张牌',
  },
}
