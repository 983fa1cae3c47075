export const zoushi: Character = {
  entry: ['female', 'qun', 3, ['zhuoshui', 'zqingcheng']],
  intro: '张济之妻，张绣的婶母，容貌出众。张绣在宛城归降后，曹操将她纳入帐中，张绣深以为耻而夜袭曹营，曹昂、典韦因此战死。',
  skills: {
    zhuoshui: {
      audio: 'huoshui',
      trigger: { player: 'phaseBegin' },
      forced: true,
      content: [
        ({ player }) => {
          const others = game.filterPlayer((seat) => seat !== player && !seat.hasSkill('fengyin'))
          player.line(others, 'green')
          for (const seat of others) seat.addTempSkill('fengyin')
        },
      ],
    },
    zqingcheng: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      filterCard: { type: 'equip' },
      position: 'he',
      filterTarget: (_card, player, target) => target !== player,
      check: (card) =>
        (game.hasPlayer((seat) => seat.isTurnedOver() && get.attitude(_status.event.player, seat) > 2) ? 10 : 6) - get.value(card),
      content: [({ target }) => target.turnOver(), ({ target }) => target.draw(2)],
      ai: { order: 8, result: { target: (_player, target) => (target.hasSkillTag('noturn') ? 0 : target.isTurnedOver() ? 2 : -0.5) } },
    },
  },
  texts: {
    zoushi: '邹氏',
    zhuoshui: '祸水',
    zhuoshui_info: '锁定技，准备阶段，你令所有其他角色的非锁定技失效，直到回合结束。',
    zqingcheng: '倾城',
    zqingcheng_info: '出牌阶段，你可以弃置一张装备牌，令一名其他角色翻面并摸两张牌。',
  },
}
