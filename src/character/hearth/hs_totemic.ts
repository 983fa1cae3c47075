export const hs_totemic: Character = {
  entry: ['male', 'wu', 3, ['peiyu']],
  intro: '来自北地的海象人萨满。他随身背着一捆图腾，走到哪里便插到哪里，只是从不记得哪根是哪根。',
  skills: {
    peiyu: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, _player, target) => !lib.skill.tuteng.$allTotems.some((totem: string) => target.hasSkill(totem)),
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return target === player && attitude > 0 ? attitude + 10 : attitude
            },
          }),
        ({ target }) => target.addAdditionalSkill('peiyu', ['peiyu2', lib.skill.tuteng.$allTotems.randomGet()]),
      ],
    },
    peiyu2: { trigger: { player: 'damageAfter' }, silent: true, content: [({ player }) => player.removeAdditionalSkill('peiyu')] },
  },
  texts: {
    hs_totemic: '图腾师',
    peiyu: '培育',
    peiyu_info: '准备阶段，你可以令一名没有图腾的角色获得一个随机图腾，直到其受到伤害。',
  },
}
