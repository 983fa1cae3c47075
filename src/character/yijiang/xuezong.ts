export const xuezong: Character = {
  entry: ['male', 'wu', 3, ['funan', 'jiexun']],
  skills: {
    funan: {
      trigger: { global: ['respondAfter', 'useCardAfter'] },
      logTarget: 'player',
      filter: ({ player: answering, respondTo, cards }, player) => {
        if (respondTo?.[0] !== player || answering === player) return false
        return [respondTo[1], cards[0]].every((card) => get.itemtype(card) === 'card' && get.position(card as Card) === 'd')
      },
      check: ({ player: answering, respondTo, cards }: GameEvent, player) =>
        get.attitude(player, answering) >= 0 ||
        player.storage.funan_jiexun === answering ||
        cards.length > 1 ||
        get.value(cards[0]) > get.value(respondTo![1]),
      content: [
        ({ player, trigger: { player: answering, respondTo } }) => {
          if (player.storage.funan_jiexun === answering) return
          answering.gain(respondTo![1], 'gain2')
          answering.addTempSkill('funan_use')
          ;(answering.storage.funan_use ??= []).push(respondTo![1])
        },
        ({ player, trigger }) => player.gain(get.spent(trigger.cards), 'gain2'),
      ],
      subSkill: {
        use: { onremove: true, mod: { cardEnabled: (card, player) => (player.storage.funan_use?.includes(card) ? false : undefined) } },
        jiexun: {
          trigger: { global: 'dieAfter' },
          silent: true,
          onremove: true,
          mark: 'character',
          intro: { content: '你发动“复难”时，无须令$获得你使用的牌' },
          filter: ({ player: dead }, player) => dead === player.storage.funan_jiexun,
          content: [({ player }) => player.removeSkill('funan_jiexun')],
        },
      },
    },
    jiexun: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      init: (player) => void (player.storage.jiexun = 0),
      onremove: true,
      content: [
        ({ event, player }) => {
          const drawCount = (event.$drawn = game.filterPlayer().reduce((sum, seat) => sum + seat.countCards('ej', { suit: 'diamond' }), 0))
          const discardCount: number = (event.num = player.storage.jiexun)
          const then = `，然后弃置${get.cnNumber(discardCount)}张牌；若目标因此法弃置了所有牌，则你失去“诫训”，然后你发动“复难”时，无须令其获得你使用的牌`
          player
            .askTarget({
              filter: lib.filter.notMe,
              prompt2: `令目标摸${get.cnNumber(drawCount)}张牌${discardCount ? then : ''}`,
              ai: (target, player) => get.attitude(player, target) * (_status.event.$harmful ? -1 : 1),
            })
            .set('$harmful', drawCount < discardCount)
        },
        ({ event, player, target, num }) => {
          if (event.$drawn) target.draw(event.$drawn as number)
          player.storage.jiexun++
          if (num) target.chooseToDiscard(num, 'he', true)
          else event.finish()
        },
        ({ player, target }) => {
          if (target.countCards('he') || !target.isIn()) return
          player.removeSkill('jiexun')
          player.storage.funan_jiexun = target
          player.addSkill('funan_jiexun')
        },
      ],
    },
  },
  texts: {
    xuezong: '薛综',
    funan: '复难',
    funan_info: '当其他角色使用或打出牌响应你使用的牌后，你可以令其获得你使用的牌（其本回合不能使用此牌），然后你获得其用于响应的牌。',
    funan_jiexun: '诫训',
    jiexun: '诫训',
    jiexun_info:
      '结束阶段，你可以令一名其他角色摸等同于场上方片牌数的牌，然后弃置X张牌（X为此前此技能发动的次数）。若其因此弃置了所有牌，你失去【诫训】，且此后对其发动【复难】时无须令其获得你使用的牌。',
  },
}
