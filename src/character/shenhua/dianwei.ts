export const dianwei: Character = {
  entry: ['male', 'wei', 4, ['xinqiangxi']],
  intro:
    '陈留己吾人，膂力过人，善使一双大铁戟，军中语曰：“帐下壮士有典君，提一双戟八十斤。”宛城之夜张绣反叛，他独守营门，双手挟敌为兵，力战而死，曹操因此脱险。',
  skills: {
    xinqiangxi: {
      audio: 'qiangxi',
      enable: 'phaseUse',
      filter: (_event, player) => {
        if (!player.hasSkill('xinqiangxi3')) return true
        return !player.hasSkill('xinqiangxi2') && player.countCards('he', { type: 'equip' }) > 0
      },
      position: 'he',
      filterCard: (card, player) => get.type(card) === 'equip' && !player.hasSkill('xinqiangxi2'),
      selectCard: () => {
        const { player } = _status.event
        return [player.hasSkill('xinqiangxi3') ? 1 : 0, player.hasSkill('xinqiangxi2') ? 0 : 1]
      },
      filterTarget: (_card, player, target) => target !== player && get.distance(player, target, 'attack') <= 1,
      check: (card) => 10 - get.value(card),
      content: [
        ({ player, cards }) => {
          player.addTempSkill(cards.length ? 'xinqiangxi2' : 'xinqiangxi3')
          if (!cards.length) player.loseHp()
        },
        ({ target }) => target.damage('nocard'),
      ],
      ai: {
        order: 8.5,
        result: {
          target: (player, target) => {
            const pays = !player.hasSkill('xinqiangxi2') && player.countCards('he', { type: 'equip' }) > 0
            return !pays && (player.hp < 2 || target.hp >= player.hp) ? 0 : get.damageEffect(target, player)
          },
        },
      },
    },
    /** Marks that the seat has discarded a card for 强袭 this turn. */
    xinqiangxi2: {},
    /** Marks that the seat has lost a hit point for 强袭 this turn. */
    xinqiangxi3: {},
    qiangxi: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { subtype: 'equip1' },
      selectCard: [0, 1],
      filterTarget: (_card, player, target) => target !== player && get.distance(player, target, 'attack') <= 1,
      check: (card) => 10 - get.value(card),
      content: [
        ({ player, cards }) => {
          if (!cards.length) player.loseHp()
        },
        ({ target }) => target.damage('nocard'),
      ],
      ai: {
        damage: true,
        order: 8,
        result: {
          player: (player, target) => {
            if (player.getEquip(1)) return 0
            if (player.hp >= target.hp) return -0.9
            return player.hp <= 2 ? -10 : -2
          },
          target: (player, target) => {
            if (!player.getEquip(1) && (player.hp < 2 || (player.hp === 2 && target.hp >= 2) || target.hp > player.hp)) return 0
            return get.damageEffect(target, player)
          },
        },
      },
    },
  },
  texts: {
    dianwei: '典韦',
    xinqiangxi: '强袭',
    xinqiangxi_info: '出牌阶段各限一次，你可以失去1点体力或弃置一张装备牌，对攻击范围内的一名其他角色造成1点伤害。',
    qiangxi: '强袭',
    qiangxi_info: '出牌阶段限一次，你可以失去1点体力或弃置一张武器牌，对攻击范围内的一名其他角色造成1点伤害。',
  },
}
