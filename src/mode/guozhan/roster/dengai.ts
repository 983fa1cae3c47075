export const gz_dengai: Character = {
  entry: ['male', 'wei', 4, ['tuntian', 'ziliang', 'gzjixi']],
  skills: {
    ziliang: {
      viceSkill: true,
      init: (player, skill) => player.bindSkill(skill),
      trigger: { global: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt }, player) => hurt.isIn() && hurt.isFriendOf(player) && player.stashed('tuntian').length,
      content: [
        ({ player, trigger }) =>
          player
            .chooseCardButton(get.prompt('ziliang', trigger.player), player.stashed('tuntian'))
            .set('ai', (button) => get.value(button.link))
            .orEnd(),
        ({ player, trigger: { player: hurt }, result }) => {
          player.logSkill('ziliang', hurt)
          const field = player.unstash('tuntian', result.links)
          if (hurt === player) player.gain(field, 'draw2')
          else hurt.gain(field, player, 'give')
        },
      ],
    },
    gzjixi: { inherit: 'jixi', mainSkill: true, init: (player, skill) => player.bindSkill(skill, 'half') },
  },
  texts: {
    gz_dengai: '邓艾',
    ziliang: '资粮',
    ziliang_info: '副将技，当与你势力相同的角色受到伤害后，你可以将一张“田”交给该角色。',
    gzjixi: '急袭',
    gzjixi_info: '主将技，此武将牌上的体力上限减少半点；出牌阶段，你可以将一张“田”当【顺手牵羊】使用。',
  },
}
