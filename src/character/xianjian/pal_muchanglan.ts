export const pal_muchanglan: Character = {
  entry: ['female', 'wu', 3, ['feixia', 'lueying']],
  intro: '行走江湖的女剑客，精明干练，看似只认银钱。其实她挣来的钱都用来接济身染怪病的乡亲，与夏侯瑾轩一行相处日久，终以真心相待。',
  skills: {
    feixia: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { color: 'red' },
      filter: (_event, player) => player.hasCard({ color: 'red' }, 'he'),
      check: (card) => 7 - get.value(card),
      content: [
        ({ player }) => {
          for (const enemy of player.pickEnemies(1, { line: false, expose: 0.2 })) player.useCard({ name: 'sha' }, enemy, false)
        },
      ],
      ai: { order: 2.9, result: { player: 1 } },
    },
    lueying: {
      trigger: { player: 'shaBegin' },
      usable: 1,
      logTarget: 'target',
      filter: (event) => event.target.countCards('he') > 0 && lib.skill.lueying.$findBystanders(event).length > 0,
      content: [
        ({ player, trigger: { target } }) => target.give(target.getCards('he').randomGets(1), player),
        ({ player, trigger }) =>
          trigger.target.askTarget({
            among: trigger.target.isIn() ? lib.skill.lueying.$findBystanders(trigger) : [],
            skill: false,
            prompt: `选择一名角色并令${get.translation(player)}弃置其一张牌`,
            prompt2: `${get.translation(player)}以【掠影】获得了你的一张牌`,
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, target, trigger }) => {
          trigger.target.line(target, 'green')
          player.discardPlayerCard(target, 'he', true)
        },
      ],
      $findBystanders: ({ player, target }: GameEvent) =>
        game.filterPlayer((seat) => seat !== player && seat !== target && seat.countCards('he') > 0),
      ai: { threaten: 1.5, expose: 0.2 },
    },
  },
  texts: {
    pal_muchanglan: '暮菖兰',
    feixia: '飞霞',
    feixia_info: '出牌阶段限一次，你可以弃置一张红色牌，视为对一名随机敌方角色使用一张不计入次数的【杀】。',
    lueying: '掠影',
    lueying_info: '每回合限一次，当你使用【杀】指定目标后，你可以随机获得其一张牌，然后其可以令你弃置你们之外的一名角色的一张牌。',
  },
}
