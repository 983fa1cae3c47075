export const sunquan: Character = {
  entry: ['male', 'wu', 4, ['xinzhiheng', 'xinjiuyuan'], ['zhu']],
  pairs: ['zhoutai'],
  intro:
    '字仲谋，吴郡富春人，孙坚次子，孙策之弟。十九岁继承兄长基业，善于用人，先后与刘备、曹操周旋，赤壁、夷陵两战皆胜。公元229年称帝，国号吴，在位二十四年。',
  skills: {
    zhiheng: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      selectCard: [1, Infinity],
      prompt: '弃置任意张牌并摸等量的牌',
      check: (card) => 6 - get.value(card),
      content: [({ player, cards }) => player.draw(cards.length)],
      ai: { order: 1, result: { player: 1 }, threaten: 1.5 },
    },
    xinzhiheng: {
      audio: 'zhiheng',
      alter: true,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      selectCard: [1, Infinity],
      check: (card) => {
        const { player } = _status.event
        const wantsEmptyHand =
          get.is.altered('xinzhiheng') && get.position(card) === 'h' && !player.countCards('h', (each) => get.value(each) >= 8)
        return (wantsEmptyHand ? 8 : 6) - get.value(card)
      },
      delay: 0,
      content: [
        ({ player }) => {
          if (!player.hasSkill('xinzhiheng_delay')) game.delayx()
        },
        ({ player, cards }) => player.draw(cards.length),
      ],
      ai: { order: 1, result: { player: 1 }, threaten: 1.55 },
      group: 'xinzhiheng_draw',
      subSkill: {
        draw: {
          trigger: { player: 'loseEnd' },
          silent: true,
          filter: (event, player) => {
            if (event.getParent(2).skill !== 'xinzhiheng' || !get.is.altered('xinzhiheng') || player.countCards('h')) return false
            return event.cards.some((card) => card.original === 'h')
          },
          content: [
            ({ player }) => {
              player.draw()
              player.addTempSkill('xinzhiheng_delay', 'xinzhihengAfter')
            },
          ],
        },
        delay: {},
      },
    },
    xinjiuyuan: {
      audio: 'jiuyuan',
      alter: true,
      zhuSkill: true,
      unique: true,
      trigger: { target: 'taoBegin' },
      forced: true,
      filter: (event, player) => {
        if (get.is.altered('xinjiuyuan') || !player.hasZhuSkill('xinjiuyuan')) return false
        return event.player !== player && event.player.group === 'wu' && player.hp <= 0
      },
      content: [({ player }) => player.recover()],
      global: 'xinjiuyuan2',
    },
    xinjiuyuan2: {
      audio: 'jiuyuan',
      forceaudio: true,
      trigger: { player: 'taoBegin' },
      direct: true,
      filter: (_event, player) =>
        get.is.altered('xinjiuyuan') &&
        player.group === 'wu' &&
        game.hasPlayer((lord) => lord !== player && lord.isDamaged() && lord.hp < player.hp && lord.hasZhuSkill('xinjiuyuan', player)),
      content: [
        ({ player }) =>
          player.oneByOne(
            game.filterPlayer(
              (lord) => lord !== player && lord.isDamaged() && lord.hp < player.hp && lord.hasZhuSkill('xinjiuyuan', player),
            ),
            [
              ({ player, target }) => player.chooseBool(get.prompt('xinjiuyuan', target), get.attitude(player, target) > 0).orEnd(),
              ({ player, target }) => {
                player.logSkill('xinjiuyuan', target)
                target.recover()
                player.draw()
              },
            ],
          ),
      ],
    },
  },
  texts: {
    sunquan: '孙权',
    zhiheng: '制衡',
    zhiheng_info: '出牌阶段限一次，你可以弃置任意张牌，然后摸等量的牌。',
    xinzhiheng: '制衡',
    xinzhiheng_info: '出牌阶段限一次，你可以弃置任意张牌，然后摸等量的牌。',
    xinzhiheng_info_alter: '出牌阶段限一次，你可以弃置任意张牌，然后摸等量的牌；若你以此法弃置了所有手牌（至少一张），你多摸一张牌。',
    xinjiuyuan: '救援',
    xinjiuyuan_info: '主公技，锁定技，当其他吴势力角色对处于濒死状态的你使用【桃】时，你额外回复1点体力。',
    xinjiuyuan_info_alter: '主公技，当其他吴势力角色使用【桃】时，若你已受伤且体力值小于其，其可以令你回复1点体力，然后其摸一张牌。',
  },
}
