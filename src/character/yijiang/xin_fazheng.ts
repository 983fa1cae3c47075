/** The source of the damage gives the owner a card or loses a hit point. */
const giveCardOrLoseHp: Steps = [
  ({ event, player, trigger: { source } }) => {
    if (!source.isIn()) return event.finish()
    const choice = event.$hearts
      ? source.chooseCard({ suit: 'heart' }, '交出一张红桃牌或流失一点体力')
      : source.chooseCard(`交给${get.translation(player)}一张手牌或流失一点体力`)
    choice.set('$most', get.attitude(source, player) > 0 ? 11 : 7).set('ai', (card) => _status.event.$most - get.value(card))
  },
  ({ player, trigger: { source }, result }) => (result.bool ? source.give(result.cards, player) : source.loseHp()),
]

export const xin_fazheng: Character = {
  entry: ['male', 'shu', 3, ['xinenyuan', 'xinxuanhuo']],
  skills: {
    xinenyuan: {
      audio: true,
      trigger: { player: 'damageEnd' },
      filter: ({ source, num }, player) => source !== player && source?.isAlive() && num > 0,
      check: ({ source }: GameEvent, player) => {
        const [attitude, hand] = [get.attitude(player, source), source.countCards('h')]
        return attitude <= 0 || hand > 2 || (hand > 0 && attitude < 4)
      },
      content: [
        ({ event, trigger }) => void (event.num = trigger.num),
        ...giveCardOrLoseHp,
        ({ event }) => {
          if (--event.num > 0) event.goto(1)
        },
      ],
      group: 'xinenyuan2',
      ai: {
        maixie_defend: true,
        effect: {
          target: (card, player, target) => {
            if (player.hasSkillTag('jueqing', false, target)) return [1, -1.5]
            if (target.hasFriend() && get.tag(card, 'damage')) return [1, 0, 0, -0.7]
          },
        },
      },
    },
    xinenyuan2: {
      trigger: { player: 'gainEnd' },
      logTarget: 'source',
      prompt2: '令其摸一张牌',
      filter: ({ source, cards }, player) => source !== player && source?.isAlive() && cards.length >= 2,
      check: ({ source }, player) => get.attitude(player, source) > 0,
      content: [({ trigger }) => trigger.source.draw()],
    },
    xinxuanhuo: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      direct: true,
      filter: ({ finished }) => !finished,
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) => {
              const [attitude, hand] = [get.attitude(player, target), target.countCards('h')]
              return attitude > 0 ? attitude + (hand < target.hp ? 2 : 0) - hand / 3 : -1
            },
          }),
        ({ event, trigger, target }) => {
          trigger.cancel()
          event.$dazzled = target
          target.draw(2)
        },
        ({ event, player, target }) => {
          const among = game.filterPlayer((seat) => seat !== player && target.canUse('sha', seat))
          if (!among.length) return event.goto(5)
          player
            .askTarget({
              among,
              forced: true,
              skill: false,
              prompt: '选择出杀的目标',
              ai: (seat, player) => get.effect(seat, { name: 'sha' }, _status.event.source, player),
            })
            .set('source', target)
        },
        ({ event, player, target }) => {
          const dazzled: Player = event.$dazzled
          game.log(player, '指定的出杀目标为', target)
          dazzled.line(target)
          dazzled.chooseToUse(
            `对${get.translation(target)}使用一张杀，或令${get.translation(player)}获得你的两张牌`,
            { name: 'sha' },
            target,
            -1,
          )
        },
        ({ event, result }) => {
          if (result.bool) event.finish()
        },
        ({ event, player }) => player.gainPlayerCard(event.$dazzled as Player, 'he', 2, true),
      ],
      ai: { expose: 0.2 },
    },
    enyuan: {
      locked: true,
      group: ['enyuan1', 'enyuan2'],
      ai: {
        maixie_defend: true,
        effect: {
          target: (card, player, target) => {
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (target.hasFriend() && get.tag(card, 'damage')) return [1, 0, 0, -1]
          },
        },
      },
    },
    enyuan1: {
      audio: 2,
      trigger: { player: 'recoverEnd' },
      forced: true,
      filter: ({ source }, player) => source && source !== player,
      content: [({ trigger }) => trigger.source.draw()],
    },
    enyuan2: {
      audio: true,
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: ({ source }, player) => source && source !== player,
      content: [({ event }) => void (event.$hearts = true), ...giveCardOrLoseHp],
    },
    xuanhuo: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he', { suit: 'heart' }) > 0,
      filterCard: { suit: 'heart' },
      filterTarget: (_card, player, target) => game.players.length > 2 && target !== player,
      discard: false,
      prepare: 'give2',
      check: (card) => {
        const { player } = _status.event
        return game.hasPlayer((seat) => seat !== player && get.attitude(player, seat) > 3) ? 5 - get.value(card) : -1
      },
      content: [
        ({ player, target, cards }) => target.gain(cards, player),
        ({ player, target }) => player.gainPlayerCard(target, 'he', true).orEnd(),
        ({ event, player, target, result }) => {
          event.cards = result.cards
          const among = game.filterPlayer((seat) => seat !== player && seat !== target)
          if (!player.getCards('h').includes(result.cards[0])) event.finish()
          else player.askTarget({ among, skill: false, prompt: '选择一个目标送出' + get.translation(result.cards) })
        },
        ({ player, target, cards }) => player.give(cards, target),
      ],
      ai: { order: 9, result: { target: -0.5 } },
    },
  },
  texts: {
    xin_fazheng: '法正',
    xinenyuan: '恩怨',
    xinenyuan_info:
      '当你一次获得一名其他角色至少两张牌后，你可以令其摸一张牌；当你受到其他角色造成的1点伤害后，你可以令其选择一项：交给你一张手牌，或失去1点体力。',
    xinenyuan2: '恩怨',
    xinxuanhuo: '眩惑',
    xinxuanhuo_info:
      '摸牌阶段，你可以改为令一名其他角色摸两张牌，然后其须对其攻击范围内你指定的另一名角色使用一张【杀】，否则你获得其两张牌。',
    enyuan: '恩怨',
    enyuan_info: '锁定技，其他角色令你回复体力后，其摸一张牌；其他角色对你造成伤害后，其须交给你一张红桃手牌，否则失去1点体力。',
    enyuan1: '恩怨',
    enyuan2: '恩怨',
    xuanhuo: '眩惑',
    xuanhuo_info: '出牌阶段限一次，你可以将一张红桃手牌交给一名其他角色，获得其一张牌，然后你可以将此牌交给另一名其他角色。',
  },
}
