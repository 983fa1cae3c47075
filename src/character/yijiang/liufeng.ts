export const liufeng: Character = {
  entry: ['male', 'shu', 4, ['xiansi']],
  intro:
    '本是罗侯寇氏之子，被刘备收为养子，武艺气力过人。镇守上庸时不肯发兵救援关羽，又逼反孟达，丢失城池。诸葛亮担心他刚猛难制，劝刘备将其赐死。',
  skills: {
    xiansi: {
      audio: 2,
      trigger: { player: 'phaseBegin' },
      direct: true,
      among: () => game.filterPlayer((seat) => seat.countCards('he') > 0),
      global: 'xiansi2',
      intro: { content: 'cards' },
      content: [
        ({ player }) =>
          player.askTarget({
            count: [1, 2],
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, targets }) => player.choosePlayerCard(targets[0], 'he', true),
        ({ event, player, targets, result }) => {
          if (result.bool) {
            targets[0].$give(result.cards, player)
            player.stash('xiansi', result.cards)
          }
          event.targets = targets.slice(1)
          if (event.targets.length) event.goto(1)
        },
      ],
      ai: { threaten: 2 },
    },
    xiansi2: {
      audio: 2,
      forceaudio: true,
      enable: 'phaseUse',
      direct: true,
      delay: 0,
      $findAttackableSeats: (player: Player) =>
        game.filterPlayer((seat) => seat.stashed('xiansi').length > 1 && player.canUse('sha', seat, true, true)),
      filter: (_event, player) => lib.skill.xiansi2.$findAttackableSeats(player).length > 0,
      content: [
        ({ event, player }) => {
          const among: Player[] = lib.skill.xiansi2.$findAttackableSeats(player)
          if (among.length === 1) return void (event.target = among[0])
          player.askTarget({
            among,
            forced: true,
            skill: false,
            prompt: '选择【陷嗣】的目标',
            ai: (target, player) => get.effect(target, { name: 'sha' }, player, player),
          })
        },
        ({ event, player, target }) => {
          const links = target.stashed('xiansi')
          if (links.length === 2) event._result = { links } as Result
          else player.chooseCardButton(links, 2, true, '移去两张“逆”')
        },
        ({ player, target, result }) => {
          player.logSkill('xiansi2')
          const cards = target.unstash('xiansi', result.links)
          target.$throw(cards)
          game.log(target, '被移去了', cards)
          for (const card of cards) card.discard()
          player.useCard({ name: 'sha' }, target)
        },
      ],
      ai: {
        order: () => get.order({ name: 'sha' }) + 0.05,
        result: {
          player: (player) =>
            Math.max(
              0,
              ...lib.skill.xiansi2.$findAttackableSeats(player).map((seat: Player) => get.effect(seat, { name: 'sha' }, player, player)),
            ),
        },
      },
    },
  },
  texts: {
    liufeng: '刘封',
    xiansi: '陷嗣',
    xiansi_info:
      '准备阶段，你可以将一至两名角色的各一张牌置于你的武将牌上，称为“逆”。其他角色于其出牌阶段可以移去两张“逆”，视为对你使用一张【杀】。',
    xiansi_bg: '逆',
    xiansi2: '陷嗣',
  },
}
