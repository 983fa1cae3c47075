export const old_quancong: Character = {
  entry: ['male', 'wu', 4, ['zhenshan']],
  skills: {
    zhenshan: {
      trigger: { player: 'chooseToRespondBegin' },
      direct: true,
      filter: (event, player) => {
        if (event.responded || !lib.skill.zhenshan.$canSwapHands(player)) return false
        return ['shan', 'sha'].some((name) => event.accepts({ name }))
      },
      /** Returns whether 振赡 can be used: once a turn, if another seat has fewer cards. */
      $canSwapHands: (player: Player) =>
        !player.hasSkill('zhenshan2') && game.hasPlayer((seat) => lib.skill.zhenshan.$hasFewer(undefined, player, seat)),
      $hasFewer: (_card: unknown, player: Player, target: Player) => target.countCards('h') < player.countCards('h'),
      $swapHands: (player: Player, target: Player) => {
        player.logSkill('zhenshan', target)
        player.addTempSkill('zhenshan2')
        player.swapHandcards(target)
      },
      content: [
        ({ event, player, trigger }) => {
          event.$name = trigger.accepts({ name: 'shan' }) ? 'shan' : 'sha'
          const prompt2 = `与一名手牌数小于你的角色交换手牌，视为你打出了一张${get.translation(event.$name)}`
          player.askTarget({ filter: lib.skill.zhenshan.$hasFewer, skill: false, prompt2 })
        },
        ({ event, player, trigger, target }) => {
          trigger.untrigger()
          trigger.responded = true
          trigger.result = { bool: true, card: { name: event.$name } }
          lib.skill.zhenshan.$swapHands(player, target)
        },
      ],
      group: 'zhenshan_use',
    },
    zhenshan2: {},
    zhenshan_use: {
      enable: 'chooseToUse',
      filter: (event, player) => lib.skill.zhenshan.$canSwapHands(player) && ['sha', 'jiu', 'tao'].some((name) => event.accepts({ name })),
      chooseButton: {
        dialog: (event) => {
          const rows = get.basicFaces(({ name }) => event.accepts({ name }))
          return ui.create.dialog('振赡', [rows, 'vcard'], 'hidden')
        },
        check: ({ link: [, , name, nature] }) => (name === 'jiu' ? 0 : get.faceValue({ name, nature })),
        backup: ([[, , name, nature]]) => ({
          filterCard: () => false,
          selectCard: -1,
          viewAs: { name, nature },
          popname: true,
          log: false,
          precontent: [
            ({ player }) => player.chooseTarget('选择交换手牌的目标', true, lib.skill.zhenshan.$hasFewer),
            ({ player, result }) => lib.skill.zhenshan.$swapHands(player, result.targets[0]),
          ],
        }),
        prompt: ([[, , name, nature]]) => `选择${get.translation(nature)}${get.translation(name)}的目标`,
      },
      ai: {
        save: true,
        respondSha: true,
        skillTagFilter: (player) => lib.skill.zhenshan.$canSwapHands(player),
        order: (_skill, player) => {
          const { event } = _status
          if (!game.hasPlayer((seat) => get.attitude(player, seat) > 0 && lib.skill.zhenshan.$hasFewer(undefined, player, seat))) return 0
          const isAccepted = (name: string): unknown => event.accepts({ name })
          if (event.type === 'dying') return isAccepted('tao') ? 0.5 : 0
          return isAccepted('tao') ? 4 : isAccepted('sha') ? 2.9 : 0
        },
        result: {
          player: (player) => {
            const { type, dying } = _status.event
            return type === 'dying' ? get.attitude(player, dying) : 1
          },
        },
      },
    },
  },
  texts: {
    old_quancong: '旧全琮',
    zhenshan: '振赡',
    zhenshan_info: '每回合限一次，当你需要使用或打出一张基本牌时，你可以与一名手牌数小于你的角色交换手牌，视为你使用或打出此牌。',
    zhenshan_use: '振赡',
    zhenshan_use_info: '每回合限一次，当你需要使用或打出一张基本牌时，你可以与一名手牌数小于你的角色交换手牌，视为你使用或打出此牌。',
    zhenshan_use_backup: '振赡',
  },
}
