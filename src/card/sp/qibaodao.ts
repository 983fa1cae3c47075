export const qibaodao: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -1 },
    skills: ['qibaodao'],
    ai: {
      basic: { equipValue: 5 },
      equipValue: (_card, player) => {
        const isHealthyEnemyInReach = (seat: Player): boolean =>
          get.attitude(player, seat) < 0 && seat.isHealthy() && player.canUse('sha', seat)
        return game.hasPlayer(isHealthyEnemyInReach) ? 5 : 3
      },
    },
  },
  skills: {
    qibaodao: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.card?.name === 'sha' && event.player.isHealthy(),
      content: [({ trigger }) => void trigger.num++],
      ai: {
        unequip: true,
        skillTagFilter: (_player, _tag, arg) => arg?.name === 'sha',
        effect: {
          player: (card, player, target) => {
            if (card.name === 'sha' && target.isHealthy() && get.attitude(player, target) > 0) return [1, -2]
          },
        },
      },
    },
  },
  texts: {
    qibaodao: '七宝刀',
    qibaodao_info: '攻击范围2；锁定技，你使用【杀】无视目标防具，若目标角色未损失体力值，此【杀】伤害+1',
  },
}
