import { createRelic } from './relic.ts'

export const xiuluolianyuji: CardFile = {
  kind: createRelic('xiuluolianyuji', 'equip1', { range: 4 }),
  skills: {
    xiuluolianyuji: {
      mod: {
        selectTarget: (card, _player, range) => {
          if (card.name === 'sha' && range[1] !== -1) range[1] = Infinity
        },
      },
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: ({ card }) => card?.name === 'sha',
      content: [
        ({ trigger }) => {
          trigger.num++
          trigger.player.addSkill('xiuluolianyuji2')
        },
      ],
    },
    xiuluolianyuji2: {
      trigger: { player: 'damageEnd' },
      silent: true,
      vanish: true,
      temp: true,
      content: [
        ({ player }) => {
          player.recover()
          player.removeSkill('xiuluolianyuji2')
        },
      ],
    },
  },
  texts: {
    xiuluolianyuji: '修罗炼狱戟',
    xiuluolianyuji_info: '你使用【杀】可以指定任意名目标；锁定技，你的【杀】造成的伤害+1，受伤角色随后回复1点体力。',
  },
}
