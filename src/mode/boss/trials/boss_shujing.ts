export const boss_shujing: Character = {
  entry: ['female', 'shen', 2, ['boss_cuidu'], ['wu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_cuidu: {
      unique: true,
      derivation: 'boss_zhongdu',
      trigger: { source: 'damageEnd' },
      forced: true,
      logTarget: 'player',
      filter: ({ player: hurt, _notrigger }, player) =>
        hurt.isIn() && hurt.isEnemyOf(player) && !hurt.hasSkill('boss_zhongdu') && !_notrigger.includes(hurt),
      content: [
        ({ trigger }) => {
          trigger.player.addSkill('boss_zhongdu')
          game.findPlayer(({ name }) => name === 'boss_mushengoumang')?.draw()
        },
      ],
    },
    boss_zhongdu: {
      temp: true,
      nopop: true,
      mark: true,
      marktext: '毒',
      intro: { content: () => lib.translate.boss_zhongdu_info },
      trigger: { player: 'phaseBegin' },
      forced: true,
      content: [
        ({ player }) => player.judge((card) => (get.suit(card) === 'spade' ? -1 : get.suit(card) === 'heart' ? 1 : 0)),
        ({ player, result: { suit } }) => {
          if (suit !== 'heart') player.damage('nosource')
          if (suit !== 'spade') player.removeSkill('boss_zhongdu')
        },
      ],
    },
  },
  texts: {
    boss_shujing: '树精',
    boss_cuidu: '淬毒',
    boss_cuidu_info: '锁定技，你对敌方角色造成伤害后，若其没有【中毒】，其获得【中毒】，然后木神勾芒摸一张牌。',
    boss_zhongdu: '中毒',
    boss_zhongdu_info: '锁定技，回合开始时，你进行判定：若结果不为红桃，你受到1点无来源的伤害；若结果不为黑桃，你失去此技能。',
  },
}
