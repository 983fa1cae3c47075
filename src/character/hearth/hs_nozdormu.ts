export const hs_nozdormu: Character = {
  entry: ['male', 'qun', 5, ['shixu']],
  intro: '青铜龙之王，时间的守护者。他见过万事的结局，所以对迟疑不决的人毫无耐心。',
  skills: {
    shixu: {
      locked: true,
      group: ['shixu_begin', 'shixu_end', 'shixu_discard'],
      subSkill: {
        begin: {
          trigger: { global: 'phaseUseBegin' },
          silent: true,
          content: [({ trigger }) => void (trigger.player.storage.shixu_begin = get.time())],
        },
        end: {
          trigger: { global: 'phaseUseEnd' },
          silent: true,
          filter: ({ player }) => player.storage.shixu_begin !== undefined,
          content: [
            ({ trigger }) => {
              const { storage } = trigger.player
              storage.shixu = get.time() - storage.shixu_begin
              delete storage.shixu_begin
            },
          ],
        },
        discard: {
          trigger: { global: 'phaseEnd' },
          forced: true,
          logTarget: 'player',
          filter: ({ player }) => player.storage.shixu > 3000 && player.isAlive() && player.countCards('he') > 0,
          content: [
            ({ trigger: { player: slow } }) => {
              slow.chooseToDiscard('he', true, Math.floor(slow.storage.shixu / 3000))
              delete slow.storage.shixu
            },
          ],
        },
      },
    },
  },
  texts: {
    hs_nozdormu: '诺兹多姆',
    shixu: '时序',
    shixu_info: '锁定技，一名角色的出牌阶段每用去3秒（不计玩家思考的时间），其便须于结束阶段弃置一张牌。',
  },
}
