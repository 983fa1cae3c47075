export const dongyun: Character = {
  entry: ['male', 'shu', 3, ['bingzheng', 'sheyan']],
  intro: '字休昭，南郡枝江人，与诸葛亮、蒋琬、费祎并称蜀汉“四相”。任侍中时秉公持正，屡次匡谏后主；他在世之日，宦官黄皓始终不敢为非。',
  skills: {
    bingzheng: {
      trigger: { player: 'phaseUseEnd' },
      direct: true,
      among: () => game.filterPlayer((seat) => seat.countCards('h') !== seat.hp),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const [attitude, hand] = [get.attitude(player, target), target.countCards('h')]
              if (attitude <= 0) return hand === target.hp + 1 ? -attitude : hand && -attitude / 2
              if (hand === target.hp - 1) return attitude + (target === player ? 1 : 2)
              return target === player && player.needsToDiscard() ? attitude / 3 : attitude
            },
          }),
        ({ event, player, target }) => {
          const [name, hand] = [get.translation(target), target.countCards('h')]
          if (!hand) event._result = { index: 0 } as Result
          else
            player
              .chooseControl(Number(get.attitude(player, target) < 0 || hand === target.hp + 1))
              .set('choiceList', [`令${name}摸一张牌`, `令${name}弃置一张手牌`])
        },
        ({ target, result }) => (result.index ? target.chooseToDiscard('h', true) : target.draw()),
        ({ event, player, target }) => {
          if (!target.isIn() || target.countCards('h') !== target.hp) return event.finish()
          player.draw()
          if (target === player) event.finish()
        },
        ({ player, target }) =>
          player
            .chooseCard('he', `是否交给${get.translation(target)}一张牌？`)
            .set('target', target)
            .set('ai', (card) => {
              const { player, target } = _status.event
              const attitude = get.attitude(player, target)
              if (get.position(card) !== 'h') return 0
              if (attitude > 1 && player.countCards('h', 'shan') > 1 && player.countCards('h') > target.countCards('h'))
                return Number(card.name === 'shan')
              return attitude > 0 && player.needsToDiscard() ? 10 - get.value(card) : -get.value(card, player, 'raw')
            })
            .orEnd(),
        ({ player, target, result }) => player.give(result.cards, target),
      ],
      ai: { expose: 0.2, threaten: 1.4 },
    },
    sheyan: {
      trigger: { global: 'useCard' },
      direct: true,
      filter: (event, player) => {
        const { type, multitarget } = lib.card[event.card.name]
        return (
          !event.finished &&
          event.targets.includes(player) &&
          type === 'trick' &&
          !multitarget &&
          (event.targets.length > 1 || event.otherTargets().length > 0)
        )
      },
      content: [
        ({ event, player, trigger }) => {
          const name = get.translation(trigger.card.name)
          const mayAdd = trigger.otherTargets().length > 0
          event.$options = [`为${name}增加一个目标`, `为${name}减少一个目标`]
          if (!mayAdd || trigger.targets.length === 1) event._result = { index: mayAdd ? 0 : 1 } as Result
          else
            player
              .chooseControlList(get.prompt('sheyan'), event.$options, true)
              .set('choice', Number(get.effect(player, trigger.card, trigger.player, player) < 0))
        },
        ({ event, player, trigger, result: { index, control } }) => {
          const option: string = event.$options[index]
          event.$adds = index === 0
          player
            .askTarget({
              ...(control ? { prompt: option } : { prompt2: option }),
              among: event.$adds ? trigger.otherTargets() : trigger.targets.slice(),
              ai: (target, player) => _status.event.$sign * get.effect(target, _status.event.$card, _status.event.source, player),
            })
            .set('$sign', event.$adds ? 1 : -1)
            .set('$card', trigger.card)
            .set('source', trigger.player)
            .set('autodelay', true)
        },
        ({ event, trigger, target }) => (event.$adds ? trigger.addTargets(target) : trigger.targets.remove(target)),
      ],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    dongyun: '董允',
    bingzheng: '秉正',
    bingzheng_info:
      '出牌阶段结束时，你可以令一名手牌数不等于体力值的角色摸一张牌或弃置一张手牌；然后若其手牌数等于体力值，你摸一张牌，且可以交给其一张牌。',
    sheyan: '舍宴',
    sheyan_info: '当你成为普通锦囊牌的目标时，你可以为此牌增加一个目标，或减少一个目标（至少保留一个）。',
  },
}
