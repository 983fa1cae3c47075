export const guding: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -1 },
    skills: ['guding_skill'],
    ai: { basic: { equipValue: 2 } },
  },
  skills: {
    guding_skill: {
      audio: true,
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.card?.name === 'sha' && !event.player.countCards('h') && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
      ai: {
        effect: {
          target: (card, _player, target) => {
            if (card.name === 'sha' && !target.countCards('h')) return [1, -2]
          },
        },
      },
    },
  },
  texts: {
    guding: '古锭刀',
    guding_info: '锁定技，当你使用【杀】对目标角色造成伤害时，若其没有手牌，此伤害+1。',
    guding_skill: '古锭刀',
  },
}
