export const xin_masu: Character = {
  entry: ['male', 'shu', 3, ['sanyao', 'zhiman']],
  skills: {
    sanyao: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      filterTarget: (_card, _player, target) => target.isMaxHp(),
      check: (card) => 7 - get.value(card),
      content: [({ target }) => target.damage()],
      ai: {
        order: 7,
        result: {
          target: (player, target) => {
            if (target.countCards('j') && get.attitude(player, target) > 0) return 1
            return target.countCards('e') ? -1 : get.damageEffect(target, player)
          },
        },
      },
    },
    zhiman: {
      audio: 2,
      trigger: { source: 'damageBefore' },
      logTarget: 'player',
      check: ({ player: hurt, num }: GameEvent, player) => {
        const attitude = get.attitude(player, hurt)
        if (get.damageEffect(hurt, player, player) < 0 || (attitude > 0 && hurt.countCards('j'))) return true
        if (num > 1 && attitude) return attitude > 0
        return hurt.getGainableCards(player, 'e').some((card) => get.equipValue(card) >= 6)
      },
      content: [
        ({ player, trigger }) => {
          if (trigger.player.countGainableCards(player, 'ej')) player.gainPlayerCard(trigger.player, 'ej', true)
          trigger.cancel()
        },
      ],
    },
    xinzhan: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      content: [
        ({ event, player }) => {
          event.takeTop(3)
          if (!event.cards.length) return event.finish()
          player.chooseCardButton(event.cards, [1, 3], '选择获得的红桃牌').set('filterButton', ({ link }) => get.suit(link) === 'heart')
        },
        ({ player, cards, result }) => {
          const taken: Card[] = result.bool ? result.links : []
          game.putOnPile(cards.filter((card) => !taken.includes(card)))
          player.gain(taken, 'gain2')
        },
      ],
      ai: { order: 11, result: { player: 1 } },
    },
    huilei: {
      audio: 2,
      trigger: { player: 'dieBegin' },
      forced: true,
      filter: ({ source }) => !!source,
      content: [({ player, trigger: { source } }) => source.discard(source.getDiscardableCards(player, 'he'))],
      ai: { threaten: 0.7 },
    },
  },
  texts: {
    xin_masu: '马谡',
    sanyao: '散谣',
    sanyao_info: '出牌阶段限一次，你可以弃置一张牌，对体力值最大的一名角色造成1点伤害。',
    zhiman: '制蛮',
    zhiman_info: '当你对一名角色造成伤害时，你可以防止此伤害，并获得其装备区或判定区里的一张牌。',
    xinzhan: '心战',
    xinzhan_info: '出牌阶段限一次，你可以观看牌堆顶的三张牌，获得其中任意张红桃牌，将其余的牌按原顺序放回。',
    huilei: '挥泪',
    huilei_info: '锁定技，当你死亡时，杀死你的角色弃置其手牌和装备区里的所有牌。',
  },
}
