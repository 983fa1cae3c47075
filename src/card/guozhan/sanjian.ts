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
        ({ player, trigger }) => {
          player
            .chooseCardTarget({
              prompt: get.prompt('sanjian'),
              filterCard: lib.filter.cardDiscardable,
              filterTarget: (_card: CardLike, _player: Player, target: Player) => {
                const { $hurt } = _status.event
                return target !== $hurt && get.distance($hurt, target) <= 1
              },
              ai1: (card: Card) => 9 - get.value(card),
              ai2: (target: Player) => get.damageEffect(target, _status.event.player, _status.event.player),
            })
            .set('$hurt', trigger.player)
        },
        ({ player, result }) => {
          if (!result.bool) return
          const [target] = result.targets
          player.logSkill('sanjian_skill', target)
          player.discard(result.cards)
          target.damage()
        },
      ],
    },
  },
  texts: {
    sanjian: '三尖两刃刀',
    sanjian_info: '当你使用杀造成伤害后，可以弃置1张手牌对一名距离受伤害角色1以内的其他角色造成1点伤害',
    sanjian_skill: '三尖两刃刀',
  },
}
