export const shen_caocao: Character = {
  entry: ['male', 'shen', 3, ['guixin', 'feiying'], ['wei']],
  skills: {
    guixin: {
      audio: 2,
      alter: true,
      trigger: { player: 'damageEnd' },
      check: ({ num }, player) => player.isTurnedOver() || num > 1 || lib.skill.guixin.$findTheftTargets(player).length >= 2,
      /** Returns the seats that the AI wants to take a card from. */
      $findTheftTargets: (player: Player): Player[] =>
        game.filterPlayer((seat) => seat !== player && seat.countCards(get.attitude(player, seat) > 0 ? 'j' : 'he') > 0),
      content: [
        ({ event, player, trigger }) => {
          event.num ??= trigger.num
          const others = game.filterPlayer((seat) => seat !== player)
          player.line(others, 'green')
          player.oneByOne(others, [
            ({ player, target: giver }) => {
              const cards = giver.getCards('hej')
              if (!get.is.altered('guixin')) {
                if (giver.countGainableCards(player, 'hej')) player.gainPlayerCard(giver, 'hej', true)
              } else if (cards.length) giver.give(cards.randomGet()!, player)
            },
          ])
        },
        ({ event, player }) => {
          player.turnOver()
          if (--event.num > 0) player.chooseBool(get.prompt2('guixin')).orEnd()
          else event.finish()
        },
        ({ event }) => event.goto(0),
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        threaten: (_player, target) => (target.hp === 1 ? 2.5 : 1),
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (target.hp === 1) return 0.8
            if (target.isTurnedOver()) return [0, 3]
            const { length } = lib.skill.guixin.$findTheftTargets(player)
            if (length > 2) return [0, 1]
            if (length === 2) return [0.5, 1]
          },
        },
      },
    },
  },
  texts: {
    shen_caocao: '神曹操',
    guixin: '归心',
    guixin_info: '当你受到1点伤害后，你可以获得每名其他角色区域里的一张牌，然后你翻面。',
    guixin_info_alter: '当你受到1点伤害后，你可以随机获得每名其他角色区域里的一张牌，然后你翻面。',
  },
}
