export const gz_sp_dongzhuo: Character = {
  entry: ['male', 'qun', 4, ['hengzheng', 'baoling']],
  skills: {
    baoling: {
      mainSkill: true,
      derivation: 'benghuai',
      init: (player, skill) => player.bindSkill(skill),
      trigger: { player: 'phaseUseEnd' },
      forced: true,
      filter: (_event, player) => player.hasViceCharacter!(),
      content: [
        ({ player }) => player.removeCharacter!(1),
        ({ player }) => {
          player.awakenSkill('baoling')
          player.gainMaxHp(3, true)
        },
        ({ player }) => {
          player.recover(3)
          player.addSkill('benghuai')
        },
      ],
    },
  },
  texts: {
    baoling: '暴凌',
    baoling_info: '主将技，锁定技，出牌阶段结束时，若你有副将，你移除副将，加3点体力上限并回复3点体力，然后获得技能【崩坏】。',
  },
}
