export const niutou: Character = {
  entry: ['male', 'shu', 4, ['manjia', 'xiaoshou']],
  skills: {
    manjia: { locked: true, group: ['manjia1', 'manjia2'] },
    manjia1: {
      inherit: 'tengjia1',
      audio: false,
      filter: (event, player, name) => !player.getEquip(2) && lib.skill.tengjia1.filter!(event, player, name),
      ai: {
        effect: {
          target: (card, player, target, current) => lib.skill.tengjia1?.$getValueWithoutArmour('tengjia1', card, player, target, current),
        },
      },
    },
    manjia2: {
      inherit: 'tengjia2',
      audio: false,
      filter: ({ nature }, player) => nature === 'fire' && !player.getEquip(2),
      ai: {
        effect: {
          target: (card, player, target, current) => lib.skill.tengjia1?.$getValueWithoutArmour('tengjia2', card, player, target, current),
        },
      },
    },
    xiaoshou: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => lib.skill.xiaoshou.$findHealthiest(player),
      prompt: (_event, player) => `枭首：是否对${get.translation(lib.skill.xiaoshou.$findHealthiest(player))}造成一点火焰伤害？`,
      check: (_event, player) => get.damageEffect(lib.skill.xiaoshou.$findHealthiest(player), player, player, 'fire') > 0,
      content: [
        ({ player }) => {
          const target: Player | undefined = lib.skill.xiaoshou.$findHealthiest(player)
          if (!target) return
          player.line(target, 'fire')
          target.damage('fire')
        },
      ],
      $findHealthiest: (player: Player) =>
        game.players.find((seat) => seat !== player && game.players.every((other) => other === seat || other.hp < seat.hp)),
      ai: { expose: 0.2 },
    },
  },
  texts: {
    niutou: '牛头',
    manjia: '蛮甲',
    manjia_info: '锁定技，若你没有防具，【南蛮入侵】、【万箭齐发】和普通【杀】对你无效，你受到的火焰伤害+1。',
    manjia1: '蛮甲',
    manjia2: '蛮甲',
    xiaoshou: '枭首',
    xiaoshou_info: '结束阶段，若一名其他角色的体力值为全场唯一最高，你可以对其造成1点火焰伤害。',
  },
}
