export const pal_tangyurou: Character = {
  entry: ['female', 'shu', 3, ['txianqu', 'qiongguang']],
  skills: {
    txianqu: {
      trigger: { source: 'damageBefore' },
      logTarget: 'player',
      filter: (event, player) => !player.hasSkill('txianqu2') && event.getParent('phaseUse').player === player,
      check: ({ player: hurt }, player) =>
        get.attitude(player, hurt) >= 0 || get.damageEffect(hurt, player, player) <= 0 || (hurt.hp > player.hp && player.isDamaged()),
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.draw(2)
          player.recover()
          player.addTempSkill('txianqu2')
        },
      ],
      ai: {
        jueqing: true,
        skillTagFilter: (player, _tag, target) =>
          get.itemtype(target) === 'player' &&
          !player.hasSkill('txianqu2') &&
          get.attitude(player, target) <= 0 &&
          _status.event.getParent('phaseUse').player === player,
        effect: {
          player: (card, player, target) => {
            if (!target || !get.tag(card, 'damage') || get.attitude(player, target) <= 0) return
            if (player.hasSkill('txianqu2') || _status.event.getParent('phaseUse').player !== player) return
            return player.isHealthy() || get.recoverEffect(player, player, player) <= 0 ? 'zeroplayertarget' : [0, 0, 0, 0.5]
          },
        },
      },
    },
    txianqu2: {},
    qiongguang: {
      trigger: { player: 'phaseDiscardEnd' },
      filter: ({ cards }) => cards?.length >= 2,
      content: [
        ({ player }) => player.oneByOne(player.pickEnemies(game.players.length, { expose: 0.1 }), (enemy) => enemy.getDebuff(false)),
        () => game.delay(),
      ],
      ai: {
        threaten: 2,
        expose: 0.2,
        effect: {
          player: (card, player) => {
            if (_status.currentPhase !== player || _status.event.name !== 'chooseToUse' || _status.event.player !== player) return
            const surplus = player.needsToDiscard()
            if (surplus !== 2 && (surplus !== 0 || get.type(card) === 'basic')) return
            if (get.tag(card, 'gain') || get.value(card, player, 'raw') >= 7 || player.hp <= 2) return
            if (!player.hasSkill('jilue') || !player.storage.renjie) return 'zeroplayertarget'
          },
        },
      },
    },
  },
  texts: {
    pal_tangyurou: '唐雨柔',
    txianqu: '仙音',
    txianqu_info: '每回合限一次，当你于出牌阶段即将造成伤害时，你可以防止此伤害，摸两张牌并回复1点体力。',
    qiongguang: '穹光',
    qiongguang_info: '弃牌阶段结束时，若你此阶段弃置了至少两张牌，你可以令所有敌方角色各受到一个随机的负面效果。',
  },
}
