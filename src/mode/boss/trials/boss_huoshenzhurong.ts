export const boss_huoshenzhurong: Character = {
  entry: ['male', 'shen', 5, ['boss_shenyi', 'boss_xingxia', 'boss_chiyan3'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_xingxia: {
      mode: ['boss'],
      unique: true,
      enable: 'phaseUse',
      line: 'fire',
      filter: (_event, { storage }) =>
        game.roundNumber - (storage.boss_xingxia ?? -2) >= 2 && game.hasPlayer(({ name }) => name === 'boss_yanling'),
      filterTarget: (_card, _player, target) => target.name === 'boss_yanling',
      selectTarget: -1,
      multitarget: true,
      multiline: true,
      content: [
        ({ player, targets }) => {
          player.storage.boss_xingxia = game.roundNumber
          for (const target of targets) target.damage(2, 'fire')
        },
        ({ player }) =>
          player.askTarget({
            among: player.getEnemies(),
            prompt: '行夏：令一名敌方角色弃置一张红色牌或受到一点火焰伤害',
            skill: false,
            ai: (target, player) => get.damageEffect(target, player, player, 'fire'),
          }),
        ({ player, target }) => {
          player.line(target, 'fire')
          target
            .chooseToDiscard('he', { color: 'red' }, '弃置一张红色牌或受到一点火焰伤害')
            .set('source', player)
            .set('ai', (card) => {
              const { player, source } = _status.event
              return get.damageEffect(player, source, player, 'fire') < 0 ? 8 - get.value(card) : 0
            })
        },
        ({ target, result }) => {
          if (!result.bool) target.damage('fire')
        },
      ],
      ai: {
        order: 6,
        result: {
          // A single chained spirit is enough to pass the fire on to the god.
          target: (player) => {
            const burnsHimself = player.isLinked() && game.hasPlayer((seat) => seat.name === 'boss_yanling' && seat.isLinked())
            return burnsHimself && get.damageEffect(player, player, player, 'fire') < 0 ? -1 : 1
          },
        },
      },
    },
  },
  texts: {
    boss_huoshenzhurong: '火神祝融',
    boss_xingxia: '行夏',
    boss_xingxia_info: '每两轮限一次，出牌阶段，你可以对所有焰灵各造成2点火焰伤害，然后令一名敌方角色弃置一张红色牌或受到1点火焰伤害。',
  },
}
