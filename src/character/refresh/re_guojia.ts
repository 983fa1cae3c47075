export const re_guojia: Character = {
  entry: ['male', 'wei', 3, ['tiandu', 'reyiji']],
  skills: {
    reyiji: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      frequent: true,
      filter: ({ num }) => num > 0,
      content: [
        ({ event, player, trigger, num = 0 }) => {
          if (num >= trigger.num) return event.finish()
          event.num = num + 1
          event.$first = undefined
          player.gain(get.cards(2), 'draw')
        },
        ({ event, player }) => {
          if (!player.countCards('h')) return event.goto(0)
          player
            .chooseCardTarget({
              prompt: '请选择要送人的卡牌',
              prompt2: '将一至两张手牌扣置于一名其他角色的武将牌旁',
              selectCard: [1, 2],
              filterTarget: (_card: CardLike, player: Player, target: Player) => target !== player && target !== _status.event.$first,
              ai1: lib.skill.reyiji.$getGiftValue,
              ai2: lib.skill.reyiji.$getRecipientValue,
            })
            .set('$first', event.$first)
        },
        ({ event, player, result }) => {
          if (!result.bool) return event.goto(0)
          const {
            cards,
            targets: [target],
          } = result
          player.lose(cards, ui.special)
          player.$give(cards.length, target)
          player.line(target, 'green')
          ;(target.storage.reyiji2 ??= []).push(...cards)
          target.addSkill('reyiji2')
          target.markSkill('reyiji2', true)
          event.goto(event.$first ? 0 : 1)
          event.$first = target
        },
      ],
      /** The AI's value of giving a card away. The AI gives one card at a time. */
      $getGiftValue: (card: Card) => {
        const { player } = _status.event
        if (ui.selected.cards.length) return -1
        return card.name === 'du' ? 20 : player.countCards('h') - player.hp
      },
      /** The AI's value of giving the selected card to this seat. */
      $getRecipientValue: (target: Player) => {
        const attitude = get.attitude(_status.event.player, target)
        if (ui.selected.cards[0]?.name !== 'du') return attitude - 4
        return target.hasSkillTag('nodu') ? 0 : 1 - attitude
      },
      ai: {
        maixie: true,
        maixie_hp: true,
        threaten: 0.6,
        effect: { target: (card, player, target) => lib.skill.yiji.$getDamageCardEffect(card, player, target) },
      },
    },
    reyiji2: {
      temp: true,
      audio: false,
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      popup: '遗计拿牌',
      mark: true,
      intro: { content: 'cardCount' },
      onremove: 'discard',
      content: [
        ({ player }) => {
          player.gain(player.storage.reyiji2, 'draw')
          delete player.storage.reyiji2
          player.removeSkill('reyiji2')
        },
        () => game.delay(),
      ],
    },
  },
  texts: {
    re_guojia: '界郭嘉',
    reyiji: '遗计',
    reyiji_info:
      '当你受到1点伤害后，你可以获得牌堆顶的两张牌，然后可以将至多两张手牌扣置于一名其他角色的武将牌旁，并可以对另一名其他角色再如此做一次。这些角色于各自的下个摸牌阶段开始时获得这些牌。',
    reyiji2: '遗计',
  },
}
