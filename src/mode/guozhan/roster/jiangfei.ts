export const gz_jiangfei: Character = {
  entry: ['male', 'shu', 3, ['shengxi', 'gzshoucheng']],
  skills: {
    gzshoucheng: {
      inherit: 'shoucheng',
      filter: (event, player, name) => event.player.isFriendOf(player) && lib.skill.shoucheng.filter!(event, player, name),
    },
  },
  texts: {
    gz_jiangfei: '蒋琬费祎',
    gzshoucheng: '守成',
    gzshoucheng_info: '当与你势力相同的角色于其回合外失去最后的手牌后，你可以令其摸一张牌。',
  },
}
