export const liuyu: Character = {
  entry: ['male', 'qun', 2, ['zhige', 'zongzuo']],
  intro:
    '字伯安，东海郯县人，汉室宗亲。任幽州牧时宽政劝农，怀柔乌桓，深得民心，曾严辞拒绝袁绍拥他称帝。后讨伐公孙瓒，因不忍焚毁民居而兵败被杀。',
  skills: {
    zhige: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > player.hp,
      filterTarget: (_card, player, target) => target.countCards('e') > 0 && get.distance(target, player, 'attack') <= 1,
      content: [
        ({ player, target }) =>
          target.chooseToUse({ name: 'sha' }, '止戈：使用一张杀，或将其装备区里的一张牌交给' + get.translation(player)),
        ({ event, player, target, result }) => {
          if (result.bool || !target.countCards('e')) event.finish()
          else target.chooseCard('e', true, '将其装备区里的一张牌交给' + get.translation(player))
        },
        ({ player, target, result }) => target.give(result.cards, player),
      ],
      ai: {
        expose: 0.2,
        order: 5,
        result: {
          target: -1,
          player: (player, target) =>
            [0, -0.1][target.countCards('h')] ?? (player.hp <= 2 ? -2 : player.countCards('h', 'shan') ? -0.5 : -1),
        },
      },
    },
    zongzuo: {
      audio: 2,
      trigger: { global: 'phaseBefore' },
      forced: true,
      priority: 10,
      filter: (_event, player) => !player.storage.zongzuo,
      content: [
        ({ event, player }) => {
          player.storage.zongzuo = true
          player.gainMaxHp((event.num = game.countGroup()))
        },
        ({ player, num }) => {
          player.hp += num
          player.update()
        },
      ],
      group: 'zongzuo_lose',
      subSkill: {
        lose: {
          audio: 'zongzuo',
          trigger: { global: 'dieAfter' },
          forced: true,
          filter: ({ player: { group } }) => lib.group.includes(group) && !game.hasPlayer((seat) => seat.group === group),
          content: [({ player }) => player.loseMaxHp()],
        },
      },
    },
  },
  texts: {
    liuyu: '刘虞',
    zhige: '止戈',
    zhige_info:
      '出牌阶段限一次，若你的手牌数大于体力值，你可以令攻击范围内含有你且装备区里有牌的一名角色选择一项：使用一张【杀】，或将装备区里的一张牌交给你。',
    zongzuo: '宗祚',
    zongzuo_info:
      '锁定技，游戏的第一个回合开始前，你加X点体力上限和体力（X为现存势力数）；当一个势力的最后一名角色死亡后，你减1点体力上限。',
  },
}
