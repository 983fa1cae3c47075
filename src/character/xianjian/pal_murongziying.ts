export const pal_murongziying: Character = {
  entry: ['male', 'wei', 4, ['xuanning', 'poyun', 'qianfang']],
  intro: '昆仑琼华派的弟子，燕国王族之后，痴迷铸剑，面冷心热。起初恪守门规，后来看清师门飞升的代价，毅然与云天河等人并肩。',
  skills: {
    poyun: {
      alter: true,
      trigger: { source: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt, _notrigger }, player) =>
        player.storage.xuanning > 0 && !_notrigger.includes(hurt) && hurt.countCards('he') > 0,
      content: [
        ({ player, trigger: { player: hurt } }) =>
          player
            .discardPlayerCard(hurt, 'he', get.prompt('poyun', hurt), [1, get.is.altered('poyun') ? 1 : 2])
            .set('logSkill', ['poyun', hurt])
            .orEnd(),
        ({ player }) => {
          // A reaction to the discard may have removed the last mark.
          if (player.storage.xuanning) player.changeMarks('xuanning', -1)
        },
      ],
      ai: { threaten: 1.3 },
    },
    qianfang: {
      alter: true,
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => player.storage.xuanning > 0 && player.countCards('he') + player.storage.xuanning >= 3,
      content: [
        ({ event, player }) => {
          const card = { name: 'wanjian' }
          event.targets = game.filterPlayer((seat) => seat !== player && lib.filter.targetEnabled(card, player, seat))
          const isCardWorthUsing = event.targets.reduce((sum, seat) => sum + get.effect(seat, card, player, player), 0) >= 0
          const cost = (event.num = 3 - player.storage.xuanning)
          if (cost <= 0) return player.chooseBool(get.prompt('qianfang'), isCardWorthUsing).orEnd()
          player
            .chooseToDiscard('he', cost, get.prompt('qianfang'))
            .set('logSkill', 'qianfang')
            .set('$price', isCardWorthUsing && (cost === 1 ? 8 : 6))
            .set('ai', (card) => _status.event.$price && _status.event.$price - get.value(card))
            .orEnd()
        },
        ({ player, targets, num }) => {
          player.clearMarks('xuanning')
          if (!get.is.altered('qianfang')) player.addTempSkill('qianfang2')
          if (num <= 0) player.logSkill('qianfang')
          player.useCard({ name: 'wanjian' }, targets)
        },
      ],
      ai: { expose: 0.1, threaten: 1.5 },
    },
    qianfang2: { trigger: { player: 'phaseDrawBegin' }, silent: true, content: [({ trigger }) => void trigger.num++] },
  },
  texts: {
    pal_murongziying: '慕容紫英',
    poyun: '破云',
    poyun_info: '当你造成伤害后，你可以移去一枚“玄凝”，弃置受伤角色的至多两张牌。',
    poyun_info_alter: '当你造成伤害后，你可以移去一枚“玄凝”，弃置受伤角色的一张牌。',
    qianfang: '千方',
    qianfang_info:
      '准备阶段，若你有“玄凝”，你可以将其全部移去并弃置3-X张牌（X为移去的数量），视为使用【万箭齐发】，且本回合摸牌阶段多摸一张牌。',
    qianfang_info_alter: '准备阶段，若你有“玄凝”，你可以将其全部移去并弃置3-X张牌（X为移去的数量），视为使用【万箭齐发】。',
  },
}
