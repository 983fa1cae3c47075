export const boss_baihu: Character = {
  entry: ['male', 'shen', 4, ['boss_shenyi', 'boss_kuangxiao', 'boss_baimang2'], ['qun', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_kuangxiao: {
      mod: {
        targetInRange: () => true,
        selectTarget: (card, _player, range) => {
          if (card.name === 'sha') range.fill(-1)
        },
        playerEnabled: (card, player, target) => (card.name === 'sha' && target.isFriendOf(player) ? false : undefined),
      },
    },
  },
  texts: {
    boss_baihu: '白虎',
    boss_kuangxiao: '狂啸',
    boss_kuangxiao_info: '锁定技，你使用牌无距离限制；你的【杀】指定所有敌方角色为目标。',
  },
}
