export const hs_anduin: Character = {
  entry: ['male', 'qun', 3, ['shengguang', 'shijie', 'anying']],
  intro: '不爱刀剑的王子，宁愿用圣光治愈敌人。只是光越亮，他身后的影子也越深。',
  pairs: ['hs_wvelen', 'hs_mijiaojisi'],
  skills: {
    shengguang: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he', { color: 'red' }) > 0,
      position: 'he',
      filterCard: { color: 'red' },
      check: (card) => 9 - get.value(card),
      filterTarget: (_card, player, target) => player.storage.anying || target.isDamaged(),
      content: [({ player, target }) => (player.storage.anying ? target.loseHp() : target.recover())],
      ai: {
        order: 9,
        threaten: 2,
        expose: 0.2,
        result: {
          target: (player, target) => {
            if (player.storage.anying) return -1
            return target.hp === 1 || (target === player && player.countCards('h') > player.hp) ? 5 : 2
          },
        },
      },
    },
    shijie: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('h') > 0),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => 11 - get.attitude(player, target),
          }),
        ({ player, target }) => {
          player.randomGain(target, 'h')
          target.draw()
        },
      ],
      ai: { expose: 0.1 },
    },
    anying: {
      unique: true,
      skillAnimation: 'epic',
      animationColor: 'thunder',
      derivation: 'xinci',
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.anying && player.countCards('he', { color: 'black' }) > 0,
      position: 'he',
      filterCard: { color: 'black' },
      check: (card) => 5 - get.value(card),
      content: [
        ({ player }) => {
          player.storage.anying = true
          player.awakenSkill('anying')
          player.removeSkill('shengguang')
          player.addAdditionalSkill('anying', 'xinci')
        },
      ],
      ai: {
        order: 1,
        result: {
          player: (player) =>
            Number(!player.hasUnknown() && !game.hasPlayer((seat) => get.attitude(player, seat) > 0 && seat.isDamaged() && seat.hp <= 2)),
        },
      },
    },
    xinci: {
      mark: true,
      marktext: '暗',
      intro: { content: '已进入暗影形态' },
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he', { color: 'black' }) > 0,
      position: 'he',
      filterCard: { color: 'black' },
      check: (card) => 9 - get.value(card),
      filterTarget: true,
      content: [({ target }) => target.loseHp()],
      ai: { order: 9, threaten: 2, expose: 0.2, result: { target: -1 } },
    },
  },
  texts: {
    hs_anduin: '安度因',
    shengguang: '圣光',
    shengguang_info: '出牌阶段限一次，你可以弃置一张红色牌，令一名已受伤的角色回复1点体力。',
    shijie: '视界',
    shijie_info: '结束阶段，你可以随机获得一名其他角色的一张手牌，然后其摸一张牌。',
    anying: '暗影',
    anying_info: '限定技，出牌阶段，你可以弃置一张黑色牌，失去【圣光】并获得【心刺】。',
    xinci: '心刺',
    xinci_info: '出牌阶段限一次，你可以弃置一张黑色牌，令一名角色失去1点体力。',
  },
}
