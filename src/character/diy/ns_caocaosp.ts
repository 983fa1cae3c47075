export const ns_caocaosp: Character = {
  entry: ['male', 'qun', 3, ['nsjianxiong', 'nsxionglue']],
  title: '#g玩家设计·乱世奸雄',
  skills: {
    nsjianxiong: {
      trigger: { target: 'useCardToBefore' },
      direct: true,
      filter: ({ finished, player: user }) => !finished && user.isIn(),
      content: [
        ({ player, trigger: { player: user } }) =>
          player
            .chooseToUse({
              prompt: get.prompt('nsjianxiong', user),
              filterCard: (card: CardLike, player: Player) => {
                const { multitarget, notarget } = lib.card[card.name]
                return !multitarget && !notarget && player.canUse(card, _status.event.source, false)
              },
              filterTarget: (_card: CardLike, _player: Player, target: Player) => target === _status.event.source,
              selectTarget: -1,
              source: user,
            })
            .set('logSkill', ['nsjianxiong', user]),
        ({ event, player, trigger }) => {
          if (!event.$struck) return
          trigger.cancel()
          if (get.color(trigger.card) === 'black') player.draw()
        },
      ],
      group: 'nsjianxiong_damage',
      subSkill: {
        damage: {
          trigger: { source: 'damageAfter' },
          silent: true,
          filter: (event) => event.getParent(4).name === 'nsjianxiong',
          content: [({ trigger }) => void (trigger.getParent(4).$struck = true)],
        },
      },
      ai: {
        effect: {
          // In its own turn, the AI saves damage cards, because the skill uses them to respond.
          player: (card, player, target) => {
            if (_status.currentPhase === player && get.tag(card, 'damage') && target?.hp > 1 && !player.needsToDiscard(1))
              return 'zeroplayertarget'
          },
        },
      },
    },
    nsxionglue: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h', { color: 'black' }) > 0,
      filterCard: { color: 'black' },
      check: (card) => 7 - get.value(card),
      content: [
        ({ player }) => player.chooseNewCard(get.inpile('trick').randomGets(3), { forced: true, prompt: '选择一张锦囊牌加入你的手牌' }),
      ],
      ai: { order: 9, result: { player: 1 } },
    },
  },
  texts: {
    ns_caocaosp: 'sp曹操',
    nsjianxiong: '奸雄',
    nsjianxiong_info:
      '当你成为一张牌的目标时，你可以先对其使用者使用一张牌；若你因此造成了伤害，该角色的牌对你无效，且若其为黑色，你摸一张牌。',
    nsxionglue: '雄略',
    nsxionglue_info: '出牌阶段限一次，你可以弃置一张黑色手牌，然后从随机三张普通锦囊牌中选择一张获得。',
  },
}
