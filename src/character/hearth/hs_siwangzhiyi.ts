export const hs_siwangzhiyi: Character = {
  entry: ['male', 'qun', 12, ['mieshi']],
  intro: '曾是大地的守护者，被地底的低语逼疯。他用铁板箍住开裂的身躯，要在自己燃尽之前烧毁世界。',
  skills: {
    mieshi: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      content: [
        ({ player }) => player.loseHp(),
        ({ player }) => {
          const victim = game.filterPlayer((seat) => seat !== player).randomGet()
          if (!victim) return
          player.line(victim, 'fire')
          game.delayx()
          victim.damage('fire')
        },
      ],
    },
  },
  texts: {
    hs_siwangzhiyi: '死亡之翼',
    mieshi: '灭世',
    mieshi_info: '锁定技，结束阶段，你失去1点体力，然后对一名随机的其他角色造成1点火焰伤害。',
  },
}
