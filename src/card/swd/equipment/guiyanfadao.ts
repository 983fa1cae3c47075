import { createWeapon } from './gear.ts'

export const guiyanfadao: CardFile = {
  kind: createWeapon(2, ['guiyanfadao'], 3),
  skills: {
    guiyanfadao: {
      trigger: { player: 'shaHit' },
      check: ({ target }, player) => {
        const attitude = get.attitude(player, target)
        if (player.hasSkill('jiu')) return attitude > 0
        if (target.hasSkillTag('maixie_hp') || target.hasSkillTag('maixie_defend')) return attitude <= 0
        if (player.hasSkill('tianxianjiu')) return false
        return target.hujia ? attitude < 0 : target.hp === 1 && attitude > 0
      },
      content: [
        ({ trigger }) => {
          trigger.unhurt = true
          trigger.target.loseHp()
        },
      ],
    },
  },
  texts: {
    guiyanfadao: '鬼眼法刀',
    guiyanfadao_bg: '眼',
    guiyanfadao_info: '你使用【杀】命中目标后，你可以防止伤害，改为令其失去1点体力。',
  },
}
