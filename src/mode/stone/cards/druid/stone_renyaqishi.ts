import { onEntry } from '../../triggers.ts'

export const stone_renyaqishi: Character = {
  entry: ['female', 'wei', 1, ['druid_renya'], ['minskin', 'stone'], [1, 1, 'druid']],
  skills: {
    druid_renya: {
      ...onEntry,
      unique: true,
      content: [
        ({ player }) => player.getLeader().chooseControl('冲锋', '潜行', get.rand(0, 1)),
        ({ player, result }) => {
          if (result.control === '潜行') {
            player.grow()
            player.addTempSkill('qianxing', { player: 'phaseBegin' })
          } else {
            player.draw()
            player.addSkill('stone_chongfeng')
            player.turnOver(false)
          }
        },
      ],
    },
  },
  texts: {
    stone_renyaqishi: '刃牙骑士',
    druid_renya: '刃牙',
    druid_renya_info: '你出场时，己方主将选择一项：令你摸一张牌并获得冲锋；或令你增加一点体力和体力上限并获得潜行',
  },
}
