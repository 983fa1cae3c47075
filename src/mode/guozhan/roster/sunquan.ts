export const gz_sunquan: Character = {
  entry: ['male', 'wu', 4, ['gzzhiheng']],
  skills: {
    gzzhiheng: {
      inherit: 'zhiheng',
      // The treasure `dinglanyemingzhu` gives the same skill. While the character is face down, use the skill of the treasure.
      filter: (_event, player) => player.hasSkill('gzzhiheng') || !player.hasSkill('dinglanyemingzhu_skill'),
      selectCard: () => {
        const { player } = _status.event
        return [1, player.hasSkill('dinglanyemingzhu_skill') ? Infinity : player.maxHp]
      },
      prompt: () =>
        _status.event.player.hasSkill('dinglanyemingzhu_skill')
          ? '出牌阶段限一次，你可以弃置任意张牌，然后摸等量的牌'
          : '出牌阶段限一次，你可以弃置至多X张牌（X为你的体力上限），然后摸等量的牌',
    },
  },
  texts: {
    gz_sunquan: '孙权',
    gzzhiheng: '制衡',
    gzzhiheng_info: '出牌阶段限一次，你可以弃置至多X张牌（X为你的体力上限），然后摸等量的牌。',
  },
}
