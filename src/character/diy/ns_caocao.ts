export const ns_caocao: Character = {
  entry: ['male', 'wei', 4, ['nscaiyi', 'nsgefa', 'nshaoling']],
  title: '#r玩家设计·号令诸侯',
  skills: {
    nscaiyi: {
      trigger: { global: 'drawAfter' },
      logTarget: 'player',
      filter: ({ player: drawer, result }, player) => drawer !== player && drawer.isIn() && Array.isArray(result) && result.length > 0,
      check: ({ player: drawer }, player) => {
        const sha = { name: 'sha' }
        if (get.attitude(player, drawer) >= 0 || get.effect(drawer, sha, player, player) <= 0) return false
        return get.effect(player, sha, drawer, player) >= 0 || (player.countCards('h', 'shan') > 0 && player.hp >= drawer.hp)
      },
      content: [
        ({ event, player, trigger }) => {
          event.cards = trigger.result as unknown as Card[]
          player.viewCards(get.translation(trigger.player) + '摸到的牌', event.cards)
          if (player !== game.me) game.delayx()
        },
        ({ player, cards, trigger: { player: drawer } }) => {
          if (cards.some(({ name }) => name === 'sha')) player.useCard({ name: 'sha' }, drawer)
          else drawer.useCard({ name: 'sha' }, player)
        },
      ],
    },
    nsgefa: {
      enable: 'chooseToUse',
      position: 'he',
      filter: (_event, player) => player.hp <= 0,
      filterCard: { suit: 'club' },
      viewAs: { name: 'tao' },
      viewAsFilter: (player) => player.countCards('he', { suit: 'club' }) > 0,
      prompt: '将一张梅花牌当桃使用',
      check: (card) => 15 - get.value(card),
      ai: {
        save: true,
        respondTao: true,
        threaten: 1.5,
        skillTagFilter: (player) => player.hp <= 0 && lib.skill.nsgefa.viewAsFilter!(player),
      },
    },
    nshaoling: {
      unique: true,
      limited: true,
      animationColor: 'water',
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.nshaoling,
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ player, target }) => {
          player.awakenSkill('nshaoling')
          const [lord, foe] = [player, target].map((each) => get.translation(each))
          player.oneByOne(
            game.filterPlayer((seat) => seat !== player && seat !== target),
            [
              ({ event, target: seat }) => {
                if (!target.isAlive() || !seat.countCards('he')) return event.finish()
                seat
                  .chooseToUse('号令', { name: 'sha' }, target, -1)
                  .set('prompt2', `选择一项：1. 对${foe}使用一张杀；2. 取消并交给${lord}一张牌，然后视${lord}为对你使用一张杀`)
              },
              ({ event, target: seat, result }) => (result.bool ? event.finish() : seat.chooseCard('he', true, `交给${lord}一张牌`)),
              ({ target: seat, result }) => {
                if (result.cards?.length) seat.give(result.cards, player)
                player.useCard({ name: 'sha' }, seat, false)
              },
            ],
          )
        },
      ],
      ai: {
        order: 5,
        result: {
          target: (player, target) => {
            if (player.hp > 1 && (game.phaseNumber < game.players.length || player.hasUnknown())) return 0
            const attackers = game.filterPlayer((seat) => seat !== player && seat !== target && seat.countCards('he'))
            return attackers.reduce((sum, seat) => sum + get.effect(target, { name: 'sha' }, seat, target), 0)
          },
        },
      },
    },
  },
  texts: {
    ns_caocao: '曹操',
    nscaiyi: '猜疑',
    nscaiyi_info:
      '当其他角色摸牌后，你可以观看其摸到的牌：若其中有【杀】，视为你对其使用一张【杀】，否则视为其对你使用一张【杀】（均计入次数）。',
    nsgefa: '割发',
    nsgefa_info: '当你的体力值不大于0时，你可以将一张梅花牌当【桃】使用。',
    nshaoling: '号令',
    nshaoling_info:
      '限定技，出牌阶段，你可以指定一名其他角色，令其余有牌的角色依次选择一项：对其使用一张【杀】；或交给你一张牌，然后视为你对该角色使用一张【杀】。',
  },
}
