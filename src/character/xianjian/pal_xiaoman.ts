export const pal_xiaoman: Character = {
  entry: ['female', 'shu', 3, ['anwugu', 'lingquan', 'shenwu']],
  skills: {
    lingquan: {
      unique: true,
      skillAnimation: true,
      animationColor: 'water',
      derivation: 'shuiyun',
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => game.roundNumber >= 3 && player.countUsed() > player.hp,
      content: [
        ({ player }) => {
          player.awakenSkill('lingquan')
          player.draw(3)
          player.addSkill('shuiyun')
        },
        ({ player, trigger }) => game.createTrigger('phaseEnd', 'shuiyun', player, trigger),
      ],
    },
    shenwu: {
      unique: true,
      skillAnimation: true,
      animationColor: 'water',
      derivation: 'huimeng',
      trigger: { global: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.storage.shuiyun_count >= 3,
      content: [
        ({ player }) => {
          player.awakenSkill('shenwu')
          player.gainMaxHp()
          player.recover()
          player.addSkill('huimeng')
        },
      ],
    },
  },
  texts: {
    pal_xiaoman: '小蛮',
    lingquan: '灵泉',
    lingquan_info: '觉醒技，从第三轮起，结束阶段，若你本回合使用的牌数大于你的体力值，你摸三张牌并获得技能【水蕴】。',
    shenwu: '神舞',
    shenwu_info: '觉醒技，一名角色的结束阶段，若你已用【水蕴】救人至少三次，你加1点体力上限，回复1点体力并获得技能【回梦】。',
  },
}
