export const sanjian: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -2 },
    skills: ['sanjian_skill'],
    ai: { basic: { equipValue: 4 } },
  },
  skills: {
    sanjian_skill: {
      audio: true,
      trigger: { source: 'damageAfter' },
      direct: true,
      filter: ({ card, player: hurt }, player) =>
        player.countCards('h') > 0 && card?.name === 'sha' && game.hasPlayer((seat) => seat !== hurt && get.distance(hurt, seat) <= 1),
      content: [
        ({ player, trigger: { player: hurt } }) =>
          player.askCardTarget({
            among: game.filterPlayer((seat) => seat !== hurt && get.distance(hurt, seat) <= 1),
            check: (card) => 9 - get.value(card),
            ai: (target, player) => get.damageEffect(target, player, player),
          }),
        ({ target }) => target.damage('nocard'),
      ],
    },
  },
  texts: {
    sanjian: '三尖两刃刀',
    sanjian_info: '当你使用杀造成伤害后，可以弃置1张手牌对一名距离受伤害角色1以内的其他角色造成1点伤害',
    sanjian_skill: '三尖两刃刀',
  },
}
