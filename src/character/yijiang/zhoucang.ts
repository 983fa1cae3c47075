export const zhoucang: Character = {
  entry: ['male', 'shu', 4, ['xinzhongyong']],
  pairs: ['guanyu'],
  intro:
    '关西人，原是黄巾张宝的部将，两臂有千斤之力。在卧牛山投奔关羽，从此捧刀相随；水淹七军时生擒庞德。听闻关羽父子遇害，他在麦城自刎而死。',
  skills: {
    xinzhongyong: {
      trigger: { player: 'shaAfter' },
      direct: true,
      /** Returns the cards of the attack and those of the dodge, if they are still in the discard pile. */
      $listUnclaimedCards: ({ cards, responded }: GameEvent) =>
        [cards, (responded as Result | undefined)?.cards].map((cards) => get.spent(cards)),
      filter: (event) => lib.skill.xinzhongyong.$listUnclaimedCards(event).flat().length > 0,
      content: [
        ({ player, trigger }) =>
          player.askTarget({ among: game.filterPlayer((seat) => seat !== player && seat !== trigger.target), skill: 'zhongyong' }),
        ({ event, player, trigger, target }) => {
          const [attack, answer]: Card[][] = (event.$left = lib.skill.xinzhongyong.$listUnclaimedCards(trigger))
          if (!attack.length || !answer.length) return void (event._result = { index: attack.length ? 0 : 1 } as Result)
          player
            .chooseControl('杀', '闪')
            .set('prompt', `选择交给${get.translation(target)}的牌`)
            .set('choice', attack.length === 1 && get.color(attack[0]) === 'red' ? 0 : 1)
        },
        ({ event, target, result }) => {
          const cards: Card[] = event.$left[result.index]
          target.gain(cards, 'gain2')
          if (!cards.every((card) => get.color(card) === 'red')) event.finish()
        },
        ({ player, target }) =>
          target
            .chooseToUse('是否使用一张杀？', { name: 'sha' }, (_card: CardLike, user: Player, victim: Player) => {
              const { source } = _status.event
              return victim !== source && get.distance(source, victim, 'attack') <= 1 && user.canUse('sha', victim, false)
            })
            .set('source', player),
      ],
    },
  },
  texts: {
    zhoucang: '周仓',
    xinzhongyong: '忠勇',
    xinzhongyong_info:
      '当你使用的【杀】对一名目标结算后，你可以将此【杀】或其打出的【闪】交给另一名其他角色；若给出的牌为红色，获得牌的角色可以对你攻击范围内的一名角色使用一张【杀】。',
  },
}
