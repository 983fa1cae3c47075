export const hs_alextrasza: Character = {
  entry: ['female', 'shu', 5, ['fushi']],
  intro: '红龙女王，生命的缚誓者。她珍爱一切生灵，也最清楚生命各有其限度。',
  skills: {
    fushi: {
      enable: 'phaseUse',
      filterTarget: (_card, _player, target) => target.isDamaged(),
      content: [
        ({ target }) => target.loseMaxHp(true),
        ({ target }) => {
          if (target.isDamaged()) target.recover()
        },
      ],
      ai: {
        threaten: 1.4,
        expose: 0.2,
        order: 9,
        result: {
          target: (_player, { hp, maxHp }) => {
            if (maxHp - hp <= 1) return hp - maxHp
            return hp === 1 ? 1 : maxHp - hp > 2 ? 0.5 : 0
          },
        },
      },
    },
  },
  texts: {
    hs_alextrasza: '阿莱克斯塔',
    fushi: '缚誓',
    fushi_info: '出牌阶段，你可以令一名已受伤的角色减1点体力上限，然后回复1点体力。',
  },
}
