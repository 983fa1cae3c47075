export const boss_caiwenji: Character = {
  entry: ['female', 'shen', 4, ['beige', 'boss_hujia', 'boss_guihan'], ['qun', 'boss', 'bossallowed'], 'wei'],
  skills: {
    boss_hujia: {
      unique: true,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.isDamaged() && player.countCards('he') > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            // The target must lose its skills before the card is discarded.
            discard: 'later',
            position: 'he',
            among: game.filterPlayer((seat) => seat !== player && lib.character[seat.name]),
            check: (card) => 9 + get.unuseful(card),
            ai: ({ storage, maxHp }) => (storage.boss_hujia ? Math.max(1, 10 - maxHp) : 1 / maxHp),
          }),
        ({ target }) => {
          if (target.storage.boss_hujia) return void target.loseMaxHp()
          target.storage.boss_hujia = true
          target.disableSkill('boss_hujia', lib.character[target.name][3])
        },
        ({ player, cards }) => player.discard(cards),
      ],
    },
    boss_guihan: {
      unique: true,
      limited: true,
      derivation: ['tinqin', 'boss_huixin'],
      enable: 'chooseToUse',
      filter: ({ type, dying }, player) => type === 'dying' && dying === player,
      content: [
        ({ player }) => {
          player.removeSkill('boss_guihan')
          player.recover(player.maxHp - player.hp)
          player.draw(4)
        },
        ({ player }) => {
          // Include the dead, because they may return.
          for (const seat of [...game.players, ...game.dead]) delete seat.enableSkill('boss_hujia').storage.boss_hujia
          game.endAlternation?.(player)
          player.removeSkill(['beige', 'boss_hujia'])
          player.addSkill(['tinqin', 'boss_huixin'])
        },
      ],
      ai: { order: 1, save: true, skillTagFilter: (player) => player.hp <= 0, result: { player: 4 } },
    },
    tinqin: { inherit: 'manjuan', audio: false },
    boss_huixin: {
      inherit: 'boss_moyany',
      content: [
        ({ player }) => player.judge(),
        ({ player, result }) => {
          if (result.color === 'black') return void _status.currentPhase?.loseHp()
          player.recover()
          player.draw()
        },
      ],
    },
  },
  texts: {
    boss_caiwenji: '异乡孤女',
    boss_hujia: '胡笳',
    boss_hujia_info: '结束阶段，若你已受伤，你可以弃置一张牌，令一名其他角色的所有技能失效；若其已因此失去技能，改为令其减1点体力上限。',
    boss_guihan: '归汉',
    boss_guihan_info:
      '限定技，濒死时，你可以回复所有体力并摸四张牌，恢复因【胡笳】失效的技能，然后失去【悲歌】和【胡笳】，获得【听琴】和【蕙质】。',
    tinqin: '听琴',
    boss_huixin: '蕙质',
    boss_huixin_info: '你于回合外失去牌后，可以进行判定：若为黑色，当前回合角色失去1点体力；否则你回复1点体力并摸一张牌。',
  },
}

export default { boss: { boss_caiwenji: { loopType: 2 } } }
