export const swd_xiarou: Character = {
  entry: ['female', 'shu', 3, ['xianghui', 'huiqi']],
  intro: '从漫长沉睡中醒来的少女，不记得自己的来历。她心性纯净，身怀祥和的灵力，总是先顾着别人的伤痛。',
  skills: {
    xianghui: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: { color: 'red' },
      check: (card) => 8 - get.value(card),
      $findWeakest: (): Player[] => game.filterPlayer((seat) => seat.isDamaged() && seat.isMinHp()),
      filter: () => lib.skill.xianghui.$findWeakest().length > 0,
      filterTarget: (_card, _player, target) => target.isDamaged() && target.isMinHp(),
      selectTarget: -1,
      prompt: () => `令${get.translation(lib.skill.xianghui.$findWeakest())}回复一点体力`,
      content: [({ target }) => target.recover()],
      ai: {
        order: 9,
        threaten: 1.4,
        expose: 0.1,
        result: {
          player: (player) =>
            lib.skill.xianghui.$findWeakest().reduce((sum: number, seat: Player) => sum + get.recoverEffect(seat, player, player), 0),
        },
      },
    },
    huiqi: {
      trigger: { player: 'damageEnd' },
      direct: true,
      filter: (_event, player) => player.isDamaged(),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (attitude > 3) return attitude + Math.max(0, 5 - target.countCards('h'))
              return player.hp > 0 ? attitude : attitude / 4
            },
          }),
        ({ player, target }) => target.draw(player.maxHp - player.hp),
      ],
      ai: {
        expose: 0.2,
        effect: {
          target: (card) => {
            if (get.tag(card, 'damage')) return [1, 0.5]
          },
        },
      },
    },
  },
  texts: {
    swd_xiarou: '夏柔',
    xianghui: '祥晖',
    xianghui_info: '出牌阶段限一次，你可以弃置一张红色手牌，令所有体力值最少且已受伤的角色各回复1点体力。',
    huiqi: '回气',
    huiqi_info: '每当你受到伤害后，你可以令一名其他角色摸X张牌（X为你已损失的体力值）。',
  },
}
