import { createWeapon } from './gear.ts'

export const fengxueren: CardFile = {
  kind: createWeapon(2, ['fengxueren'], 5),
  skills: {
    fengxueren: {
      trigger: { player: 'shaHit' },
      logTarget: 'target',
      filter: ({ target }) => !target.isTurnedOver(),
      check: ({ target }, player) => {
        const friend = get.attitude(player, target) > 0
        if (player.hasSkill('jiu') || target.hp === 1) return friend
        return !friend && (target.hasSkillTag('maixie') || !player.hasSkill('tianxianjiu'))
      },
      content: [
        ({ trigger }) => {
          trigger.unhurt = true
          trigger.target.turnOver()
          trigger.target.draw()
        },
      ],
    },
  },
  texts: {
    fengxueren: '封雪刃',
    fengxueren_bg: '雪',
    fengxueren_info: '你使用【杀】命中目标后，若其武将牌正面朝上，你可以防止伤害，令其翻面并摸一张牌。',
  },
}
