export const zhugejin: Character = {
  entry: ['male', 'wu', 3, ['hongyuan', 'huanshi', 'mingzhe']],
  pairs: ['zhugeke'],
  intro: '字子瑜，琅邪阳都人，诸葛亮之兄。避乱江东，以宽厚谨慎深得孙权信任；出使蜀汉时与弟弟只谈公事，从不私下相见。官至大将军。',
  skills: {
    hongyuan: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      direct: true,
      filter: ({ finished }) => !finished,
      content: [
        ({ player }) => {
          if (get.is.versus()) return player.chooseBool(get.prompt('hongyuan')).orEnd()
          player
            .askTarget({
              filter: lib.filter.notMe,
              count: [1, 2],
              skill: false,
              prompt: get.prompt('hongyuan'),
              ai: (target, player) => (_status.event.$shares ? get.attitude(player, target) : 0),
            })
            .set(
              '$shares',
              player.countCards('h') > 0 && game.countPlayer((seat) => seat !== player && get.attitude(player, seat) > 1) >= 2,
            )
        },
        ({ player, trigger, targets = game.filterPlayer((seat) => seat !== player && seat.side === player.side) }) => {
          player.logSkill('hongyuan', targets)
          game.asyncDraw(targets)
          trigger.num--
        },
      ],
    },
    huanshi: {
      audio: 2,
      trigger: { global: 'judge' },
      filter: (_event, player) => player.countCards('he') > 0,
      check: ({ player: judged, judge }: GameEvent, player) => {
        const isHelpful = (card: Card): boolean => {
          const gain = judge(card) - judge(judged.judging[0])
          return gain > 0 || (!gain && _status.currentPhase !== player && get.color(card) === 'red' && get.useful(card) < 5)
        }
        return get.attitude(player, judged) > 0 && player.hasCard(isHelpful, 'he')
      },
      logTarget: 'player',
      content: [
        ({ player, trigger: { player: judged, judge } }) => {
          const cards = player.getCards('he')
          const isFriend = get.attitude(judged, player) >= 0
          // Playing a red card lets the player draw (明哲). Only friends want that.
          const getWorth = (card: Card): number => {
            const gain = judge(card) - judge(judged.judging[0])
            const isPreferred = get.color(card) === (isFriend ? 'red' : 'black')
            if (gain) return gain > 0 ? 20 + gain : isPreferred ? 0 : gain - 10
            if (_status.currentPhase === judged) return 0
            return isFriend ? (isPreferred ? 7 : -get.value(card)) : isPreferred ? 10 : get.value(card)
          }
          judged
            .choosePlayerCard(player, 'he', true, 'visible', '请选择代替判定的牌')
            .set('$cards', cards)
            .set('$worths', cards.map(getWorth))
            .set('ai', ({ link }) => _status.event.$worths[_status.event.$cards.indexOf(link)])
            .orEnd()
        },
        ({ event, player, result }) => {
          ;[event.$card] = result.cards
          player.respond(result.cards, 'highlight')
        },
        ({ event, trigger }) => {
          trigger.player.judging[0].discard()
          trigger.changeJudged(event.$card)
        },
      ],
      ai: { tag: { rejudge: 1 } },
    },
    mingzhe: {
      audio: 2,
      trigger: { player: ['useCardAfter', 'respondAfter', 'discardAfter'] },
      frequent: true,
      filter: ({ cards }, player) =>
        _status.currentPhase !== player && cards.some((card) => get.color(card) === 'red' && card.original !== 'j'),
      content: [({ player }) => player.draw()],
      ai: { threaten: 0.7 },
    },
  },
  texts: {
    zhugejin: '诸葛谨',
    hongyuan: '弘援',
    hongyuan_info: '摸牌阶段，你可以少摸一张牌，令至多两名其他角色各摸一张牌。',
    hongyuan_info_combat: '摸牌阶段，你可以少摸一张牌，令其他友方角色各摸一张牌。',
    huanshi: '缓释',
    huanshi_info: '当一名角色的判定牌亮出后，你可以令其观看你的手牌并选择你的一张牌，你打出此牌代替判定牌。',
    mingzhe: '明哲',
    mingzhe_info: '当你于回合外使用、打出或弃置红色牌后，你可以摸一张牌。',
  },
}
