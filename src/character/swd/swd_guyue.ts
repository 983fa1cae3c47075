export const swd_guyue: Character = {
  entry: ['male', 'wei', 3, ['gtiandao', 'gxianyin', 'wangchen']],
  intro: '隐居仙山的得道高人，原形是一只白狐，医术与琴艺俱臻化境。他看似不问世事，却总在天道将倾时出手相助。',
  skills: {
    gtiandao: {
      audio: true,
      trigger: { global: 'judge' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [({ player }) => player.rejudge('gtiandao', 'he', undefined, true)],
      ai: { tag: { rejudge: 1 }, threaten: 1.5 },
    },
    gxianyin: {
      enable: 'phaseUse',
      usable: 1,
      delay: 0,
      filter: (_event, player) => player.countCards('h') > 0,
      $suits: ['heart', 'spade', 'diamond', 'club'],
      /** The AI's value of discarding all cards of this suit. */
      $getDiscardValue: (player: Player, suit: string): number => {
        const values = player.getCards('h', { suit }).map((card) => get.value(card, player, 'raw'))
        if (values.some((value) => value > 7)) return 0
        return values.filter((value) => value <= 5).reduce((sum, value) => sum + 1 + (value <= 4 ? 0.5 : 0) + (value < 0 ? 2 : 0), 0)
      },
      content: [
        ({ event, player }) => {
          const { $suits, $getDiscardValue } = lib.skill.gxianyin
          const held: string[] = $suits.filter((suit: string) => player.countCards('h', { suit }))
          if (!held.length) return event.finish()
          const best = ['club', 'heart', 'diamond', 'spade'].reduce((one, other) =>
            $getDiscardValue(player, other) > $getDiscardValue(player, one) ? other : one,
          )
          player
            .chooseControl(held.map((suit) => suit + '2'))
            .set('prompt', '移去一种花色的手牌')
            .set('choice', held.indexOf(held.includes(best) ? best : held.randomGet()))
        },
        ({ event, player, result }) => {
          const suit = result.control.slice(0, -1)
          const cards = player.getCards('h', { suit })
          player.lose(cards).quiet()
          player.$throw(cards)
          game.log(player, '移去了', cards)
          event.num = cards.length
          const offered: string[] = lib.skill.gxianyin.$suits.filter((other: string) => other !== suit)
          const wanted = offered.filter((other) => other !== 'diamond' || !player.hasShan())
          const luck = Math.random()
          const byLuck = luck < 0.5 ? wanted[0] : luck < 0.8 ? wanted[1] : offered[wanted.length > 2 ? 2 : 0]
          player
            .chooseControl(offered.map((other) => other + '2'))
            .set('prompt', `选择一个花色从牌堆中获得${cards.length}张该花色的牌`)
            .set('choice', offered.indexOf(wanted.includes('diamond') ? 'diamond' : byLuck))
        },
        ({ player, num, result }) => {
          const suit = result.control.slice(0, -1)
          const found: Card[] = []
          while (found.length < num) {
            const card = get.cardPile((each) => get.suit(each) === suit)
            if (!card) break
            ui.special.append(card)
            found.push(card)
          }
          if (!found.length) return
          player.directgain(found)
          player.$draw(found.length)
          game.delay()
          game.log(player, `获得了${get.cnNumber(found.length)}张`, `<span class="yellowtext">${get.translation(result.control)}牌</span>`)
        },
      ],
      ai: {
        order: 7,
        result: {
          player: (player) => {
            const isSuitOfLowValue = (suit: string): boolean => {
              const values = player.getCards('h', { suit }).map((card) => get.value(card))
              return values.every((value) => value <= 7) && values.some((value) => value <= 4)
            }
            return Number(lib.skill.gxianyin.$suits.some(isSuitOfLowValue))
          },
        },
      },
    },
    wangchen: {
      alter: true,
      trigger: { player: 'phaseDiscardEnd' },
      direct: true,
      filter: ({ cards }) => cards?.some((card) => get.type(card) === 'basic'),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) => (target.hasSkillTag('noturn') ? 0 : get.attitude(player, target) * (target.isTurnedOver() ? 1 : -1)),
          }),
        ({ target }) => {
          target.turnOver()
          if (get.is.altered('wangchen')) target.changeHujia()
        },
      ],
      ai: { expose: 0.5, threaten: 2 },
    },
  },
  texts: {
    swd_guyue: '古月圣',
    gtiandao: '天道',
    gtiandao_info: '当一名角色的判定牌亮出后，你可以打出一张牌替换之。',
    gxianyin: '仙音',
    gxianyin_info: '出牌阶段限一次，你可以移去一种花色的所有手牌，然后从牌堆中获得等量的另一种花色的牌。',
    wangchen: '忘尘',
    wangchen_info: '弃牌阶段结束时，若你于此阶段弃置了基本牌，你可以令一名其他角色翻面。',
    wangchen_info_alter: '弃牌阶段结束时，若你于此阶段弃置了基本牌，你可以令一名其他角色翻面并获得1点护甲。',
  },
}
