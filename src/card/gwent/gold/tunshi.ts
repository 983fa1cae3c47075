import { createGoldSpell } from '../tiers.ts'

export const gw_tunshi: CardFile = {
  kind: createGoldSpell({
    $isPrey: (seat: Player): boolean => !seat.isMin() && seat.getStockSkills().length > 0,
    enable: (_card, player) => player.maxHp !== 1 && player.getEnemies(lib.card.gw_tunshi.$isPrey).length > 0,
    content: [
      ({ player }) => {
        const [prey] = player.pickEnemies(1, { filter: lib.card.gw_tunshi.$isPrey, expose: 0.1 })
        if (!prey) return
        const skill = prey.getStockSkills().randomGet()
        prey.popup(skill)
        prey.removeSkill(skill)
        player.addSkillLog(skill)
        player.loseHp()
        player.loseMaxHp(true)
        prey.gainMaxHp(true)
        prey.recover()
      },
    ],
    ai: { order: 0.4, result: { player: ({ hp }) => (hp > 2 ? 1 : 0) } },
  }),
  texts: {
    gw_tunshi: '吞噬',
    gw_tunshi_info: '移除一名随机敌方角色的一个随机技能，你获得此技能并减少1点体力和体力上限，其增加1点体力和体力上限，然后结束出牌阶段。',
  },
}
