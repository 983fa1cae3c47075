export const yangxiu: Character = {
  entry: ['male', 'wei', 3, ['jilei', 'danlao']],
  intro: '字德祖，弘农华阴人，太尉杨彪之子，任曹操主簿。才思敏捷，屡屡猜中曹操心意，又为曹植出谋争储，渐遭猜忌，终被借故处死。',
  skills: {
    jilei: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      direct: true,
      priority: 9,
      filter: ({ source }) => source?.isIn(),
      content: [
        ({ player, trigger: { source } }) => {
          const mayAttack = _status.currentPhase === source && source.getCardUsable('sha') > 0 && source.countCards('h') >= 2
          const choice = get.attitude(player, source) > 0 ? 'cancel2' : mayAttack ? 'basic' : 'trick'
          player
            .chooseControl('basic', 'trick', 'equip', 'cancel2')
            .set('choice', choice)
            .set('prompt', get.prompt('jilei', source))
            .orEnd()
        },
        ({ player, trigger: { source }, result }) => {
          player.logSkill('jilei', source)
          player.popup(get.translation(result.control) + '牌')
          source.storage.jilei2 = result.control
          source.addTempSkill('jilei2')
          source.markSkill('jilei2', true)
        },
      ],
      ai: { maixie_defend: true, threaten: 0.7 },
    },
    jilei2: {
      unique: true,
      mark: true,
      intro: { content: '不能使用、打出或弃置$牌' },
      onremove: true,
      $allows: (card: CardLike, player: Player): false | undefined =>
        get.type(card, 'trick') === player.storage.jilei2 ? false : undefined,
      mod: {
        cardEnabled: (card, player) => lib.skill.jilei2.$allows(card, player),
        cardUsable: (card, player) => lib.skill.jilei2.$allows(card, player),
        cardRespondable: (card, player) => lib.skill.jilei2.$allows(card, player),
        cardSavable: (card, player) => lib.skill.jilei2.$allows(card, player),
        cardDiscardable: (card, player) => lib.skill.jilei2.$allows(card, player),
      },
    },
    danlao: {
      audio: 2,
      trigger: { target: 'useCardToBefore' },
      priority: 9,
      filter: ({ card, targets, player: user }, player) => user !== player && get.type(card) === 'trick' && targets?.length > 1,
      check: ({ card, player: user }, player) => get.tag(card, 'multineg') || get.effect(player, card, user, player) <= 0,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.draw()
        },
      ],
      ai: {
        effect: {
          target: (card) => {
            if (get.type(card) !== 'trick') return
            if (card.name === 'tiesuo') return [0, 0]
            if (card.name === 'yihuajiemu') return [0, 1]
            if (get.tag(card, 'multineg')) return [0, 2]
          },
        },
      },
    },
  },
  texts: {
    yangxiu: '杨修',
    jilei: '鸡肋',
    jilei_info: '当你受到有来源的伤害后，你可以声明一种牌的类别，伤害来源本回合不能使用、打出或弃置该类别的牌。',
    jilei2: '鸡肋',
    jilei2_bg: '肋',
    danlao: '啖酪',
    danlao_info: '当你成为其他角色使用的普通锦囊牌的目标后，若此牌的目标不止一个，你可以令其对你无效，然后摸一张牌。',
  },
}
