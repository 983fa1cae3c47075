/** The three rulers of the campaign. */

export const leader_caocao: Character = {
  entry: ['male', 'wei', 4, ['leader_xiaoxiong']],
  skills: {
    leader_xiaoxiong: {
      trigger: { source: 'damageEnd' },
      forced: true,
      unique: true,
      filter: ({ num }) => num > 0 && !!_status.difficulty,
      content: [
        ({ trigger }) => {
          game.reward += trigger.num * { leader_easy: 2, leader_medium: 4, leader_hard: 6 }[_status.difficulty!]
        },
      ],
    },
  },
  texts: {
    leader_caocao: '曹操',
    leader_xiaoxiong: '枭雄',
    leader_xiaoxiong_info: '锁定技，你每造成一次伤害，战斗胜利后便获得额外的金币。',
  },
}

export const leader_liubei: Character = {
  entry: ['male', 'shu', 4, ['leader_renyi']],
  skills: { leader_renyi: { unique: true } },
  texts: { leader_liubei: '刘备', leader_renyi: '仁义', leader_renyi_info: '你招降敌将的成功率大幅增加。' },
}

export const leader_sunquan: Character = {
  entry: ['male', 'wu', 4, ['leader_mouduan']],
  skills: {
    leader_mouduan: { unique: true, global: 'leader_mouduan2' },
    leader_mouduan2: { mod: { chessMove: (player, cells) => (player.side && player.name !== _status.lord ? cells + 1 : undefined) } },
  },
  texts: { leader_sunquan: '孙权', leader_mouduan: '谋断', leader_mouduan_info: '其他己方角色在回合内的移动距离+1。' },
}
