export const zhanglu: Character = {
  entry: ['male', 'qun', 3, ['yishe', 'bushi', 'midao']],
  intro: '字公祺，沛国丰县人，五斗米道第三代天师。割据汉中近三十年，以教治民，广设义舍，置米肉供行人取用。后封存府库归降曹操，受封阆中侯。',
  skills: {
    yishe: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => !player.stashed('yishe').length,
      /** Discards a stored card. Discarding the last stored card heals the owner. */
      $useStoredCard: (player: Player, card: Card): void => {
        player.unstash('yishe', card)
        if (!player.stashed('yishe').length) player.recover()
      },
      content: [
        ({ player }) => player.draw(2),
        ({ player }) => player.chooseCard(2, 'he', true, '选择两张牌作为“米”').orEnd(),
        ({ player, result }) => player.stash('yishe', result.cards),
      ],
      intro: { content: 'cards' },
    },
    bushi: {
      trigger: { player: 'damageEnd', source: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt, _notrigger }, player) => !_notrigger.includes(hurt) && hurt.isIn() && player.stashed('yishe').length > 0,
      content: [
        ({ player, trigger }) => trigger.player.chooseCardButton(player.stashed('yishe'), '选择获得一张“米”').orEnd(),
        ({
          player,
          trigger,
          result: {
            links: [card],
          },
        }) => {
          player.logSkill('bushi')
          trigger.player.gain(card, 'draw2')
          lib.skill.yishe.$useStoredCard(player, card)
        },
      ],
    },
    midao: {
      unique: true,
      trigger: { global: 'judge' },
      direct: true,
      filter: (event, player) => player.stashed('yishe').length > 0 && event.player.isAlive(),
      content: [
        ({ player, trigger: { player: judged, judgestr = '' } }) => {
          const question = `${get.translation(judged)}的${judgestr}判定为${get.translation(judged.judging[0])}，${get.prompt('midao')}`
          player
            .chooseCardButton(player.stashed('yishe'), question)
            .set('ai', ({ link }) => get.rejudgeValue(link))
            .orEnd()
        },
        ({
          player,
          trigger,
          result: {
            links: [card],
          },
        }) => {
          player.logSkill('midao', trigger.player)
          lib.skill.yishe.$useStoredCard(player, card)
          trigger.replaceJudged(card, player)
        },
      ],
      ai: { tag: { rejudge: 0.6 } },
    },
  },
  texts: {
    zhanglu: '张鲁',
    yishe: '义舍',
    yishe_info: '结束阶段，若你没有“米”，你可以摸两张牌，然后将两张牌置于你的武将牌上，称为“米”；当你失去最后的“米”时，你回复1点体力。',
    yishe_bg: '米',
    bushi: '布施',
    bushi_info: '当你受到或造成伤害后，受到伤害的角色可以获得一张“米”。',
    midao: '米道',
    midao_info: '当一名角色的判定牌亮出后，你可以用一张“米”代替之。',
  },
}
