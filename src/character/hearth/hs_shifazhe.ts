export const hs_shifazhe: Character = {
  entry: ['male', 'wei', 3, ['shifa']],
  skills: {
    shifa: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      group: 'shifa_draw',
      content: [
        ({ player }) => {
          const [enemy] = player.pickEnemies(1, { expose: 0.2 })
          for (const seat of [player, enemy]) seat?.gainNew(get.inpile('trick').randomGet(), 'draw')
          if (enemy) game.log(player, '和', enemy, '获得了一张锦囊牌')
          game.delay()
        },
      ],
      subSkill: {
        draw: {
          trigger: { player: 'useCard' },
          frequent: true,
          usable: 3,
          filter: (event, player) => _status.currentPhase === player && get.type(event.card) === 'trick' && !get.is.converted(event),
          content: [({ player }) => player.draw()],
        },
      },
      ai: { threaten: 1.5, noautowuxie: true },
    },
  },
  texts: {
    hs_shifazhe: '嗜法者',
    shifa: '魔瘾',
    shifa_info:
      '锁定技，出牌阶段开始时，你与一名随机敌人各获得一张随机的普通锦囊牌。每回合限三次，当你于回合内使用非转化的普通锦囊牌时，你可以摸一张牌。',
  },
}
