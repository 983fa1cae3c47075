export const re_xiahoudun: Character = {
  entry: ['male', 'wei', 4, ['reganglie', 'qingjian']],
  skills: {
    reganglie: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      filter: ({ source, num }) => source && num > 0,
      logTarget: 'source',
      check: ({ source }, player) => get.attitude(player, source) <= 0,
      content: [
        ({ player, trigger: { source } }) =>
          player.judge((card) => (get.color(card) === 'red' ? get.damageEffect(source, player, player) : 0)),
        ({ player, trigger: { source }, result: { color } }) => {
          if (color === 'red') {
            if (source.isIn()) source.damage(player)
          } else if (source.countCards('he')) player.discardPlayerCard(source, true)
        },
        ({ event, player, trigger, num = 1 }) => {
          event.num = num + 1
          if (num < trigger.num) player.chooseBool('是否继续发动？', `对${get.translation(trigger.source)}的【刚烈】`)
          else event.finish()
        },
        ({ event, result }) => {
          if (result.bool) event.goto(0)
        },
      ],
      ai: { maixie_defend: true, expose: 0.4 },
    },
    qingjian: {
      audio: 2,
      unique: true,
      trigger: { player: 'gainAfter' },
      direct: true,
      usable: 4,
      filter: (event) => event.cards?.length > 0 && event.getParent(2).name !== 'phaseDraw',
      content: [
        ({ event, trigger }) => void (event.cards = trigger.cards.slice()),
        ({ event, player }) => {
          const hand = player.getCards('h')
          event.cards = event.cards.filter((card) => hand.includes(card))
          if (!event.cards.length) {
            event._result = { bool: false } as Result
            return
          }
          player
            .chooseCardTarget({
              prompt: '请选择要送人的卡牌',
              prompt2: '清俭：将这些牌中的任意张交给一名其他角色',
              selectCard: [1, event.cards.length],
              filterCard: (card: Card) => _status.event.$gained.includes(card),
              filterTarget: lib.filter.notMe,
              ai1: lib.skill.reyiji.$getGiftValue,
              ai2: (target: Player) => {
                const { player } = _status.event
                return target.countCards('h') > player.countCards('h') ? 0 : lib.skill.reyiji.$getRecipientValue(target)
              },
            })
            .set('$gained', event.cards)
        },
        ({ event, player, cards: gained, result }) => {
          if (!result.bool) return player.refundSkill('qingjian')
          const {
            cards,
            targets: [target],
          } = result
          player.logSkill('qingjian', target)
          target.gain(cards, player)
          player.$give(cards.length, target)
          event.cards = gained.filter((card) => !cards.includes(card))
          if (event.cards.length) event.goto(1)
        },
      ],
      ai: { expose: 0.3 },
    },
  },
  texts: {
    re_xiahoudun: '界夏侯惇',
    reganglie: '刚烈',
    reganglie_info: '当你受到1点伤害后，你可以进行一次判定，若结果为红色，你对伤害来源造成1点伤害；若结果为黑色，你弃置其一张牌。',
    qingjian: '清俭',
    qingjian_info: '每回合限四次，当你获得牌后（摸牌阶段摸的牌除外），你可以将其中任意张牌交给其他角色。',
  },
}
