export const re_lvbu: Character = {
  entry: ['male', 'qun', 5, ['wushuang', 'liyu']],
  skills: {
    liyu: {
      audio: 2,
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: ({ player: hurt, card, _notrigger }, player) =>
        !_notrigger.includes(hurt) && card?.name === 'sha' && hurt.isAlive() && hurt.countGainableCards(player, 'he') > 0,
      check: () => false,
      content: [
        ({ player, trigger: { player: hurt } }) =>
          hurt
            .chooseTarget(
              get.prompt('liyu', undefined, hurt),
              (_card: CardLike, player: Player, target: Player) => target !== player && _status.event.source.canUse('juedou', target),
            )
            .set('source', player)
            .set('ai', (target: Player) => {
              const { player, source } = _status.event
              return get.effect(target, { name: 'juedou' }, source, player) - 2
            }),
        ({ player, trigger: { player: hurt }, result }) => {
          if (!result.bool) return
          player.gainPlayerCard(hurt, true)
          hurt.line(player, 'green')
          player.useCard({ name: 'juedou' }, result.targets, 'noai')
        },
      ],
      ai: { halfneg: true },
    },
  },
  texts: {
    re_lvbu: '界吕布',
    liyu: '利驭',
    liyu_info: '锁定技，当你使用【杀】对一名角色造成伤害后，其可以选择另一名角色，然后你获得其一张牌，并视为对所选角色使用一张【决斗】。',
  },
}
