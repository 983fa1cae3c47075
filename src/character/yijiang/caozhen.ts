const forbidColour = (card: CardLike, player: Player): false | void => (get.color(card) === player.storage.xinsidi2 ? false : undefined)

export const caozhen: Character = {
  entry: ['male', 'wei', 4, ['xinsidi']],
  intro:
    '字子丹，曹操的养子，曾统领虎豹骑。督军西陲，平定河西；料定诸葛亮必出陈仓，预先命郝昭修城固守。常与将士同甘共苦，以家财补足军赏，官至大司马。',
  skills: {
    xinsidi: {
      trigger: { global: 'phaseUseBegin' },
      direct: true,
      filter: ({ player: acting, finished }, player) => !finished && acting !== player && acting.isIn() && player.countCards('e') > 0,
      content: [
        ({ player, trigger: { player: acting } }) =>
          player
            .askDiscard({
              target: acting,
              filterCard: (card) => get.type(card) !== 'basic' && _status.event.$colors.includes(get.color(card)),
              position: 'he',
              worth: get.attitude(player, acting) < -0.8 && acting.countCards('h') > 3 && player.countCards('h', 'shan') > 0 && 6,
            })
            .set(
              '$colors',
              player.getCards('e').map((card) => get.color(card)),
            ),
        ({ player, trigger: { player: acting }, result }) => {
          acting.storage.xinsidi2 = get.color(result.cards[0])
          acting.storage.xinsidi4 = player
          acting.syncStorage('xinsidi2')
          acting.addSkill('xinsidi2')
        },
      ],
      ai: { threaten: 1.5 },
    },
    xinsidi2: {
      mark: true,
      vanish: true,
      intro: { content: '不能使用或打出$的牌' },
      onremove: ['xinsidi2', 'xinsidi3', 'xinsidi4'],
      mod: { cardEnabled: forbidColour, cardRespondable: forbidColour, cardSavable: forbidColour },
      group: ['xinsidi2_sha', 'xinsidi2_end'],
      subSkill: {
        sha: { trigger: { player: 'shaBegin' }, silent: true, content: [({ player }) => void (player.storage.xinsidi3 = true)] },
        end: {
          trigger: { player: 'phaseUseAfter' },
          silent: true,
          content: [
            ({ player }) => {
              const { xinsidi3: attacked, xinsidi4: watcher } = player.storage
              if (!attacked && watcher?.isAlive()) watcher.useCard({ name: 'sha' }, player)
            },
            ({ player }) => player.removeSkill('xinsidi2'),
          ],
        },
      },
    },
    sidi: {
      trigger: { global: 'respondEnd' },
      frequent: true,
      filter: (event, player) => event.getParent(2).name === 'sha' && (event.player === player || _status.currentPhase === player),
      intro: { content: 'cards' },
      content: [
        ({ player }) => {
          const cards: Card[] = get.cards()
          game.log(player, '将', cards, '置于武将牌上')
          player.$gain2(cards)
          player.stash('sidi', cards)
        },
      ],
      group: 'sidi2',
    },
    sidi2: {
      trigger: { global: 'phaseUseBegin' },
      logTarget: 'player',
      prompt2: '移去武将牌上的一张牌，令其本回合使用杀的次数上限-1',
      filter: ({ player: acting, finished }, player) => !finished && acting !== player && player.stashed('sidi').length > 0,
      check: ({ player: acting }: GameEvent, player) => {
        if (get.attitude(player, acting) >= 0 || acting.getEquip('zhuge') || acting.hasSkill('paoxiao')) return false
        if (!game.hasPlayer((seat) => get.attitude(player, seat) > 0 && acting.canUse('sha', seat))) return false
        const attacks = acting.countCards('h', 'sha')
        const chances = attacks ? [0, 0, 0.4, 0.8, attacks > 1 ? 1 : 0.9] : [0, 0, 0.2, 0.3, 0.5]
        return Math.random() < (chances[acting.countCards('h')] ?? 1)
      },
      content: [
        ({ event, player }) => {
          const links = player.stashed('sidi')
          if (links.length === 1) event._result = { links } as Result
          else player.chooseCardButton(links, true, '弃置武将牌上的一张牌')
        },
        ({ player, trigger, result }) => {
          const [card] = player.unstash('sidi', result.links)
          player.$throw(card)
          game.log(player, '将', card, '置于弃牌堆')
          card.discard()
          trigger.player.addTempSkill('sidi3')
          game.delayx()
        },
      ],
    },
    sidi3: { mod: { cardUsable: (card, _player, uses) => (card.name === 'sha' ? uses - 1 : undefined) } },
  },
  texts: {
    caozhen: '曹真',
    xinsidi: '司敌',
    xinsidi_info:
      '其他角色的出牌阶段开始时，你可以弃置一张与你装备区里任一张牌颜色相同的非基本牌，令其此阶段不能使用或打出该颜色的牌；此阶段结束时，若其未使用过【杀】，视为你对其使用一张【杀】。',
    xinsidi2: '司敌',
    sidi: '司敌',
    sidi_info:
      '当你响应【杀】后，或其他角色于你的回合内响应【杀】后，你可以将牌堆顶的一张牌置于武将牌上。其他角色的出牌阶段开始时，你可以移去其中一张，令其本回合使用【杀】的次数上限-1。',
    sidi2: '司敌',
    sidi3: '司敌',
  },
}
