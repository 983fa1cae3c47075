export const swd_shuijing: Character = {
  entry: ['female', 'qun', 4, ['mojian', 'duanyue', 'tuzhen']],
  intro: '墨家的年轻女弟子，剑术出众，恪守兼爱非攻之训。师门遭秦军围剿后，她带着墨家最后的希望奔走天下。',
  skills: {
    mojian: {
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      check: ({ target }, player) => get.attitude(player, target) > 0 || player.isDamaged(),
      content: [
        ({ player, trigger }) => {
          trigger.target.draw()
          player.recover()
        },
      ],
    },
    duanyue: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { type: 'equip' },
      filterTarget: (_card, player, target) => target !== player,
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      check: (card) => (_status.event.player.countCards('he', { subtype: get.subtype(card)! }) > 1 ? 12 : 8) - get.equipValue(card),
      content: [({ target }) => target.damage()],
      ai: { order: 9.5, expose: 0.2, result: { player: (player, target) => get.damageEffect(target, player, player) } },
    },
    tuzhen: {
      alter: true,
      trigger: { source: 'damageAfter' },
      logTarget: 'player',
      filter: ({ player: target }, player) => target !== player && target.isIn() && target.hasCard((card) => get.type(card) !== 'basic'),
      check: (event, player) => get.attitude(player, event.player) < 0,
      content: [
        ({ trigger: { player: target } }) => {
          const cards = target.getCards('h', (card) => get.type(card) !== 'basic')
          target.discard(get.is.altered('tuzhen') ? cards.randomGets(1) : cards)
        },
      ],
    },
  },
  texts: {
    swd_shuijing: '水镜',
    mojian: '墨剑',
    mojian_info: '每当你使用【杀】指定目标后，你可以令其摸一张牌，然后你回复1点体力。',
    duanyue: '断月',
    duanyue_info: '出牌阶段限一次，你可以弃置一张装备牌，对一名其他角色造成1点伤害。',
    tuzhen: '突阵',
    tuzhen_info: '每当你对其他角色造成伤害后，你可以令其弃置手牌中所有的非基本牌。',
    tuzhen_info_alter: '每当你对其他角色造成伤害后，你可以令其随机弃置手牌中的一张非基本牌。',
  },
}
