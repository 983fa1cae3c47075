/** The rascal (捣蛋鬼) is one of the two versions of the card 杜达元帅. */
const forbidRascal = ({ name }: CardLike): false | undefined => (name === 'gw_dudayuanshuai2' ? false : undefined)

export const gw_zhuoertan: Character = {
  entry: ['male', 'wu', 3, ['hupeng']],
  skills: {
    hupeng: {
      enable: 'phaseUse',
      usable: 1,
      global: ['hupeng2', 'hupeng3', 'hupeng4'],
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      filterTarget: true,
      check: (card) => 7 - get.value(card),
      content: [
        ({ player, target }) =>
          player
            .chooseVCardButton(['gw_dudayuanshuai1', 'gw_dudayuanshuai2'], `选择令${get.translation(target)}获得的牌`, true)
            .set('$liked', get.attitude(player, target) > 0)
            .set('ai', ({ link }) => Number((link[2] === 'gw_dudayuanshuai1') === _status.event.$liked)),
        ({ target, result }) => target.gainNew(result.links[0][2]),
      ],
      ai: {
        order: 6,
        threaten: 1.5,
        result: {
          target: (player, target) => {
            const hand = target.countCards('h')
            if (get.attitude(player, target) <= 0) return hand ? ([-1, -2.5, -2][target.hp - 1] ?? -0.5) : -0.05
            if (!hand) return 3
            if (!target.needsToDiscard(1)) return hand === 1 ? 2.5 : 2
            return target.needsToDiscard() ? 0.1 : 1
          },
        },
      },
    },
    hupeng2: {
      mod: {
        cardDiscardable: forbidRascal,
        cardEnabled: forbidRascal,
        cardUsable: (card) => (card.name === 'gw_dudayuanshuai2' ? 0 : undefined),
        cardRespondable: forbidRascal,
        cardSavable: forbidRascal,
      },
      ai: {
        effect: {
          target: (_card, player, target) =>
            target.countCards('h', 'gw_dudayuanshuai1') && get.attitude(player, target) < 0 ? 0.4 : undefined,
        },
      },
    },
    hupeng3: {
      trigger: { player: 'phaseEnd' },
      silent: true,
      filter: (_event, player) => player.countCards('h', 'gw_dudayuanshuai2') > 0,
      content: [
        ({ player }) => {
          const rascals = player.getCards('h', 'gw_dudayuanshuai2')
          player.discard([...rascals, ...player.getCards('h', (card) => !rascals.includes(card)).randomGets(rascals.length)])
        },
      ],
    },
    hupeng4: {
      trigger: { target: 'useCardToBefore' },
      forced: true,
      popup: false,
      filter: (event, player) => event.player !== player && !event.finished && player.countCards('h', 'gw_dudayuanshuai1') > 0,
      content: [
        ({ event, player, trigger }) => {
          event.$incoming = trigger
          player
            .chooseToUse(`是否对${get.translation(trigger.card)}使用【杜达元帅】？`, { name: 'gw_dudayuanshuai1' })
            .set('$harm', -get.effect(player, trigger.card, trigger.player, player))
            .set('ai1', () => _status.event.$harm)
        },
      ],
    },
  },
  cards: {
    gw_dudayuanshuai1: {
      type: 'special',
      fullimage: true,
      derivation: 'gw_zhuoertan',
      addinfo: '小伙伴',
      vanish: true,
      notarget: true,
      content: [
        ({ event, player }) => {
          const incoming: GameEvent | undefined = event.getParent('hupeng4').$incoming
          if (!incoming) return
          incoming.cancel()
          const spent = get.spent(incoming.cards)
          if (spent?.length) player.gain(spent, 'gain2')
        },
      ],
      ai: { value: 10, useful: 9, result: { player: 1 } },
    },
    gw_dudayuanshuai2: { type: 'special', fullimage: true, derivation: 'gw_zhuoertan', addinfo: '捣蛋鬼', vanish: true, ai: { value: -1 } },
  },
  texts: {
    gw_zhuoertan: '卓尔坦',
    hupeng: '呼朋',
    hupeng_info: '出牌阶段限一次，你可以弃置一张手牌，令一名角色获得一张【杜达元帅】，由你决定它是“小伙伴”还是“捣蛋鬼”。',
    gw_dudayuanshuai1: '杜达元帅',
    gw_dudayuanshuai1_info: '当你成为其他角色使用牌的目标时使用，令该牌对你无效，然后你获得该牌',
    gw_dudayuanshuai2: '杜达元帅',
    gw_dudayuanshuai2_info: '你不能使用、打出或主动弃置此牌；结束阶段，你弃置此牌和一张随机手牌',
  },
}
