export const xiahoushi: Character = {
  entry: ['female', 'shu', 3, ['qiaoshi', 'yanyu']],
  pairs: ['zhangfei'],
  intro:
    '沛国谯县人，夏侯渊的侄女。十三四岁时出城拾柴，为张飞所得，娶以为妻，所生二女先后成为刘禅的皇后。夏侯渊战死定军山后，她请求将其安葬。',
  skills: {
    qiaoshi: {
      audio: 2,
      trigger: { global: 'phaseEnd' },
      priority: -5,
      logTarget: 'player',
      filter: ({ player: ending }, player) => ending !== player && ending.isAlive() && ending.countCards('h') === player.countCards('h'),
      check: ({ player: ending }, player) => get.attitude(player, ending) >= 0,
      content: [({ player, trigger }) => game.asyncDraw([trigger.player, player])],
      ai: { expose: 0.1 },
    },
    yanyu: {
      audio: 2,
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', 'sha') > 0,
      filterCard: { name: 'sha' },
      discard: false,
      delay: 0.5,
      prepare: (cards, player) => player.$throw(cards, 1000),
      content: [
        ({ player }) => player.draw(),
        ({ cards }) => {
          for (const card of cards) card.discard()
        },
      ],
      group: 'yanyu2',
      ai: { order: 1, result: { player: 1 } },
    },
    yanyu2: {
      trigger: { player: 'phaseUseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.sex === 'male'),
      filter: (_event, player) => get.skillCount('yanyu', player) >= 2,
      content: [({ player }) => player.askTarget({ skill: 'yanyu' }), ({ target }) => target.draw(2)],
    },
  },
  texts: {
    xiahoushi: '夏侯氏',
    qiaoshi: '樵拾',
    qiaoshi_info: '其他角色的结束阶段，若其手牌数与你相等，你可以与其各摸一张牌。',
    yanyu: '燕语',
    yanyu_info: '出牌阶段，你可以重铸【杀】。出牌阶段结束时，若你本回合以此法重铸了至少两张【杀】，你可以令一名其他男性角色摸两张牌。',
    yanyu2: '燕语',
  },
}
