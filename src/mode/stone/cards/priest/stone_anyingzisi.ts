import { afterPower } from '../../triggers.ts'

export const stone_anyingzisi: Character = {
  entry: ['male', 'qun', 3, ['priest_shixin'], ['minskin', 'stone'], [4, 4, 'priest']],
  skills: {
    priest_shixin: {
      ...afterPower,
      unique: true,
      global: 'priest_shixin2',
      content: [({ player }) => player.strike(player.getLeader()), ({ player }) => player.strike(player.getEnemy())],
    },
    priest_shixin2: {
      ai: {
        effect: {
          /** With its last hit point, an AI leader does not use its career power. */
          player: (item, player) => {
            const isPower = typeof item === 'string' && /^_\w+_skillx?$/.test(item)
            if (isPower && player.hp + player.hujia <= 1 && player.hasFellowSkill('priest_shixin')) return 'zeroplayertarget'
          },
        },
      },
    },
  },
  texts: {
    stone_anyingzisi: '暗影子嗣',
    priest_shixin: '蚀心',
    priest_shixin_info: '每当己方主将使用职业技能，你对双方主将各造成一点伤害',
  },
}
