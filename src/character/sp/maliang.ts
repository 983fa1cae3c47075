export const maliang: Character = {
  entry: ['male', 'shu', 3, ['zishu', 'yingyuan']],
  pairs: ['masu'],
  intro: '字季常，襄阳宜城人。兄弟五人并有才名，他眉间有白毛，乡里说“马氏五常，白眉最良”。曾出使东吴，又招纳五溪蛮夷，夷陵兵败时遇害。',
  skills: {
    zishu: {
      group: ['zishu_draw', 'zishu_discard', 'zishu_discard2', 'zishu_discard3'],
      /** Returns the cards that the player gained in other seats' turns and still has. */
      $listGainedCards: (player: Player): Card[] => player.getCards('he').filter((card) => player.storage.zishu?.includes(card)),
      subSkill: {
        draw: {
          trigger: { player: 'gainAfter' },
          forced: true,
          filter: (event, player) => _status.currentPhase === player && event.cards.length > 0 && event.getParent(2).name !== 'zishu_draw',
          content: [({ player }) => player.draw()],
        },
        discard: {
          trigger: { player: 'gainAfter' },
          silent: true,
          filter: (_event, player) => _status.currentPhase !== player,
          content: [({ player, trigger }) => (player.storage.zishu ??= []).addArray(trigger.cards)],
        },
        discard2: {
          trigger: { global: 'phaseAfter' },
          forced: true,
          filter: (_event, player) => _status.currentPhase !== player && lib.skill.zishu.$listGainedCards(player).length > 0,
          content: [
            ({ player }) => {
              const cards: Card[] = lib.skill.zishu.$listGainedCards(player)
              player.$throw(cards)
              player.lose(cards)
              game.log(player, '将', cards, '置入弃牌堆')
            },
          ],
        },
        discard3: {
          trigger: { global: 'phaseBegin' },
          silent: true,
          filter: (_event, player) => player.storage.zishu,
          content: [({ player }) => void delete player.storage.zishu],
        },
      },
      ai: { threaten: 1.2, nogain: 1 },
    },
    yingyuan: {
      trigger: { player: 'useCardAfter' },
      direct: true,
      filter: ({ card, cards }, player) =>
        _status.currentPhase === player && !player.storage.yingyuan?.includes(card.name) && cards.some((each) => each.isInPile()),
      content: [
        ({ player, trigger }) =>
          player
            .askTarget({
              filter: lib.filter.notMe,
              ai: (target, player) => {
                const { $name } = _status.event
                const attitude = get.attitude(player, target)
                if (attitude < 3 || target.hasJudge('lebu')) return 0
                const isSpare = ($name === 'sha' && target.hasSha()) || ($name === 'wuxie' && target.needsToDiscard(1))
                return attitude / (isSpare ? 5 : 1) / (1 + get.distance(player, target, 'absolute'))
              },
            })
            .set('$name', trigger.card.name),
        ({ player, target, trigger }) => {
          target.gain(
            trigger.cards.filter((card) => card.isInPile()),
            'gain2',
          )
          ;(player.storage.yingyuan ??= []).push(trigger.card.name)
        },
      ],
      group: 'yingyuan_clear',
      onremove: true,
      subSkill: {
        clear: { trigger: { player: 'phaseAfter' }, silent: true, content: [({ player }) => void delete player.storage.yingyuan] },
      },
      ai: { threaten: 1.8 },
    },
    // The skill 协穆 of 旧马良, who is defined in the pack `old`.
    xiemu: {
      audio: 2,
      trigger: { target: 'useCardToBegin' },
      direct: true,
      filter: ({ card, player: user }, player) =>
        user && user !== player && get.color(card) === 'black' && player.countCards('h', 'sha') > 0,
      content: [
        ({ player }) => player.askDiscard({ filterCard: { name: 'sha' }, worth: 9, prompt: '协穆：是否弃置一张杀并摸两张牌？' }),
        ({ player }) => player.draw(2),
      ],
      ai: { effect: { target: (card, _player, target) => (get.color(card) === 'black' && target.countCards('h') ? [1, 0.5] : undefined) } },
    },
    naman: {
      audio: 2,
      trigger: { global: 'respondEnd' },
      frequent: true,
      autodelay: 0.5,
      filter: ({ card, cards, player: seat }, player) => card.name === 'sha' && seat !== player && get.spent(cards).length > 0,
      content: [({ player, trigger }) => player.gain(get.spent(trigger.cards), 'gain2')],
    },
  },
  texts: {
    maliang: '马良',
    zishu: '自书',
    zishu_info: '锁定技，当你于回合内不因此技能获得牌后，你摸一张牌；其他角色的回合结束后，你将于该回合内获得的牌置入弃牌堆。',
    yingyuan: '应援',
    yingyuan_info: '当你于回合内使用的牌结算后，你可以将之交给一名其他角色（每种牌名每回合限一次）。',
    xiemu: '协穆',
    xiemu_info: '当你成为其他角色使用的黑色牌的目标后，你可以弃置一张【杀】，然后摸两张牌。',
    naman: '纳蛮',
    naman_info: '当其他角色打出的【杀】进入弃牌堆后，你可以获得之。',
  },
}
