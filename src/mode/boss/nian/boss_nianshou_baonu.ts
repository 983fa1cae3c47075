import { createBeastForm } from './boss_nianshou_heti.ts'

export const boss_nianshou_baonu: Character = {
  entry: createBeastForm(['boss_nbaonu', 'boss_shouyi']),
  skills: {
    boss_nbaonu: {
      group: 'boss_nbaonu_sha',
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      priority: -1,
      content: [({ player, trigger }) => void (trigger.num = player.hp > 4 ? get.rand(4, player.hp) : 4)],
      subSkill: {
        sha: {
          mod: { cardUsable: (card, player) => (card.name === 'sha' && player.hp < 5 ? Infinity : undefined) },
          trigger: { source: 'damageBegin' },
          forced: true,
          filter: (event, player) => player.hp < 5 && event.card?.name === 'sha' && event.notLink(),
          content: [({ trigger }) => void trigger.num++],
        },
      },
    },
    boss_shouyi: { mod: { targetInRange: () => true } },
  },
  texts: {
    boss_nianshou_baonu: '暴怒年兽',
    boss_nbaonu: '暴怒',
    boss_nbaonu_info: '锁定技，摸牌阶段，你改为摸X张牌（X为4到你体力值之间的随机数）；若你的体力值小于5，你使用【杀】无次数限制且伤害+1。',
    boss_shouyi: '兽裔',
    boss_shouyi_info: '锁定技，你使用牌无距离限制。',
  },
}
