import { afterDeath, onDeath, onEntry } from '../../triggers.ts'

export const stone_baoqishi: Character = {
  entry: ['female', 'wei', 2, ['druid_chengzhang'], ['minskin', 'stone'], [2, 2, 'druid']],
  skills: {
    druid_chengzhang: {
      ...onEntry,
      unique: true,
      group: 'druid_chengzhang2',
      content: [({ player }) => player.getLeader().gainAct(1)],
    },
    druid_chengzhang2: {
      ...onDeath,
      unique: true,
      content: [({ player }) => player.getLeader().addSkill('druid_chengzhang3')],
    },
    druid_chengzhang3: {
      ...afterDeath(({ player }) => {
        if (!player.countCards('h')) return
        game.delay()
        player.chooseToDiscard('h', true)
      }),
      filter: (event) => event.player.hasSkill('druid_chengzhang'),
    },
  },
  texts: {
    stone_baoqishi: '豹骑士',
    druid_chengzhang: '成长',
    druid_chengzhang_info: '你出场时，己方主将获得一点行动值；你死亡后，己方主将须弃置一张手牌',
    druid_chengzhang2: '成长',
  },
}
