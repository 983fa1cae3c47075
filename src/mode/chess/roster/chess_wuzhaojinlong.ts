export const chess_wuzhaojinlong: Character = {
  entry: ['male', 'qun', 30, ['boss_tenglong', 'boss_wushang'], ['boss', 'chessboss']],
  skills: {
    boss_tenglong: {
      init: (player) => void (player.forcemin = true),
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      filterCard: { type: 'equip' },
      filterTarget: (_card, player, target) => target !== player && get.distance(player, target) <= 2,
      line: 'fire',
      check: (card) => (_status.event.player.countCards('he', { subtype: get.subtype(card)! }) > 1 ? 12 : 8) - get.equipValue(card),
      content: [({ target }) => target.damage(3, 'fire')],
      ai: { order: 9, result: { target: (player, target) => get.damageEffect(target, player, target, 'fire') } },
    },
    boss_wushang: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      $givers: (player: Player) => game.filterPlayer((unit) => unit !== player && unit.countCards('h') && get.distance(player, unit) <= 5),
      filter: (_event, player) => lib.skill.boss_wushang.$givers(player).length > 0,
      content: [
        ({ player }) =>
          player.oneByOne(lib.skill.boss_wushang.$givers(player), [
            ({ event, player, target }) =>
              target.countCards('h')
                ? target
                    .chooseCard(`神天并地：交给${get.translation(player)}一张手牌`, true)
                    .set('ai', (card) => (card.name === 'du' ? 20 : -get.useful(card)))
                : event.finish(),
            ({ player, target, result }) => {
              if (!result.cards?.length) return
              player.gain(result.cards, target)
              target.$give(1, player)
            },
          ]),
      ],
    },
  },
  texts: {
    chess_wuzhaojinlong: '五爪金龙',
    boss_tenglong: '腾龙八齐',
    boss_tenglong_info: '你没有装备区。出牌阶段限一次，你可以弃置一张装备牌，对距离2以内的一名其他角色造成3点火焰伤害。',
    boss_wushang: '神天并地',
    boss_wushang_info: '锁定技，准备阶段，距离5以内的所有其他角色须各交给你一张手牌。',
  },
}
