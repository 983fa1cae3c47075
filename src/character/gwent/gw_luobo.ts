export const gw_luobo: Character = {
  entry: ['male', 'qun', 3, ['junchi']],
  skills: {
    junchi: {
      trigger: { global: 'shaAfter' },
      direct: true,
      $canUseOnlyOn: (card: CardLike, player: Player, target: Player): boolean =>
        !lib.card[card.name].multitarget && player.canUse(card, target, false),
      /** Asks the player to use a card whose only target is this seat. */
      $askForCard: (player: Player, target: Player, question: string): GameEvent =>
        player
          .chooseToUse(
            question,
            (card: CardLike, player: Player) => lib.skill.junchi.$canUseOnlyOn(card, player, _status.event.$struck),
            target,
            -1,
          )
          .set('$struck', target),
      filter: ({ player: user, target }, player) =>
        user !== player &&
        target !== player &&
        target.isIn() &&
        player.hasCard((card) => lib.skill.junchi.$canUseOnlyOn(card, player, target), 'h'),
      content: [
        ({ player, trigger: { target } }) =>
          lib.skill.junchi
            .$askForCard(player, target, get.prompt('junchi'))
            .set('prompt2', `对${get.translation(target)}使用一张牌，并摸一张牌`)
            .set('logSkill', 'junchi')
            .set('oncard', (_card: CardLike, user: Player) => void user.draw()),
      ],
      subSkill: {
        gold: {
          trigger: { global: 'useCardAfter' },
          frequent: true,
          filter: (event, player) => event.player !== player && get.subtype(event.card) === 'spell_gold',
          content: [({ player }) => player.insertPhase()],
        },
      },
    },
  },
  texts: {
    gw_luobo: '萝卜',
    junchi: '骏驰',
    junchi_info: '当其他角色的【杀】对除你以外的目标结算后，你可以对该目标使用一张牌（无距离限制），并摸一张牌。',
  },
}
