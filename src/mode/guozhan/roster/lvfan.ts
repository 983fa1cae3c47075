export const gz_lvfan: Character = {
  entry: ['male', 'wu', 3, ['diaodu', 'diancai']],
  skills: {
    diaodu: {
      enable: 'phaseUse',
      usable: 1,
      selectTarget: -1,
      filterTarget: (_card, player, target) => player.isKinOf(target),
      /** Returns the friends who could equip this card. */
      $listTakers: (seat: Player, card: Card): Player[] =>
        game.filterPlayer((other) => other !== seat && other.isFriendOf(seat) && other.canEquip(card)),
      content: [
        ({ event, target }) => {
          event.$movable = target.getCards('e', (card) => lib.skill.diaodu.$listTakers(target, card).length)
          const uses = target.countCards('h', { type: 'equip' }) > 0
          if (uses && event.$movable.length)
            target.chooseControlList(['使用一张装备牌', '将装备区里的一张牌移动至另一名与你势力相同的角色的装备区里'])
          else if (uses || event.$movable.length) event.$index = uses ? 0 : 1
          else event.finish()
        },
        // The AI does not move 太平要术, because losing it costs a hit point.
        ({ event, target, result }) => {
          if ((event.$index ?? result.index) === 1)
            return target
              .chooseCardButton('移动一件装备', event.$movable)
              .set('ai', ({ link: card }: Button) => (card.name === 'taipingyaoshu' ? 0 : Math.random()))
              .orEnd()
          target.chooseToUse({
            prompt: '使用一张装备牌',
            filterCard: (card, player, event) => get.type(card) === 'equip' && lib.filter.filterCard(card, player, event),
          })
          event.finish()
        },
        ({
          event,
          target,
          result: {
            links: [card],
          },
        }) => {
          Object.assign(event, { card, $giver: target })
          target.askTarget({
            among: lib.skill.diaodu.$listTakers(target, card),
            prompt: '选择一个目标装备' + get.translation(card),
            ai: (taker, giver) => get.attitude(giver, taker) + (taker.hasSkillTag('noe') ? 2 : 0),
            skill: false,
          })
        },
        ({ event, card, target: taker }) => {
          event.$giver.line(taker, 'green')
          event.$giver.$give(card, taker)
          game.delayx()
          taker.equip(card as Card)
        },
      ],
      ai: { order: 7, result: { player: (player) => Number(game.hasPlayer((seat) => seat !== player && player.isKinOf(seat))) } },
    },
    diancai: {
      trigger: { global: 'phaseUseEnd' },
      filter: (event, player) => event.player !== player && player.storage.diancai >= player.hp,
      content: [
        ({ player }) => {
          const missing = player.maxHp - player.countCards('h')
          if (missing > 0) player.draw(missing)
          player.mayChangeVice()
        },
      ],
      group: ['diancai_count', 'diancai_reset'],
      subSkill: {
        count: {
          trigger: { player: 'loseEnd' },
          silent: true,
          filter: (_event, player) => _status.currentPhase !== player && 'diancai' in player.storage,
          content: [({ player, trigger }) => void (player.storage.diancai += trigger.cards.length)],
        },
        reset: {
          trigger: { global: 'phaseUseBegin' },
          silent: true,
          filter: (event, player) => event.player !== player,
          content: [({ player }) => void (player.storage.diancai = 0)],
        },
      },
    },
  },
  texts: {
    gz_lvfan: '吕范',
    diaodu: '调度',
    diaodu_info:
      '出牌阶段限一次，你可以令与你势力相同的角色依次选择是否使用一张装备牌，或将装备区里的一张牌移动至另一名势力相同的角色的装备区里。',
    diancai: '典财',
    diancai_info: '其他角色的出牌阶段结束时，若你于此阶段失去了至少X张牌（X为你的体力值），你可以将手牌补至体力上限，然后可以变更副将。',
  },
}
