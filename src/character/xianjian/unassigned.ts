/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    huanlei: {
      trigger: { player: 'damageEnd' },
      logTarget: 'source',
      filter: ({ source }, player) => source?.isIn() && source.hp > player.hp,
      check: ({ source }, player) => get.damageEffect(source, player, player, 'thunder') > 0,
      content: [
        ({ trigger: { source } }) => {
          source.damage('thunder')
          source.draw()
        },
      ],
    },
    tuoqiao_old: {
      changeSeat: true,
      trigger: { target: 'useCardToBefore' },
      filter: (event, player) => !event.finished && game.players.length > 3 && player.getNeighbours().includes(event.player),
      check: (event, player) => get.effect(player, event.card, event.player, player) < 0,
      content: [
        ({ player, trigger }) => {
          game.swapSeat(
            player,
            player.getNeighbours().find((seat) => seat !== trigger.player)!,
          )
          trigger.cancel()
        },
      ],
      ai: { effect: { target: (_card, player, target) => (target.getNeighbours().includes(player) ? 0.1 : undefined) } },
    },
    tianjian_old: {
      changeSeat: true,
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player && target !== player.next,
      check: (card) => 4 - get.value(card),
      content: [
        ({ player, target }) => {
          for (let left = game.players.length; left && player.next !== target; left--) game.swapSeat(player, player.next)
        },
      ],
      ai: {
        order: 5,
        result: {
          player: (player, target) => {
            if (target === player.previous && get.attitude(player, target) > 0) return 1
            return target === player.next.next && get.attitude(player, player.next) < 0 ? 1 : 0
          },
        },
      },
    },
    poyun2: {
      trigger: { source: 'damageEnd' },
      silent: true,
      filter: (_event, player) => player.storage.poyun,
      content: [
        ({ player }) => {
          player.draw()
          player.storage.poyun = false
          player.removeSkill('poyun2')
        },
      ],
    },
    poyun3: {},
    qixia_old: {
      trigger: { global: 'damageAfter' },
      direct: true,
      filter: ({ player: hurt, source }, player) =>
        !player.hasSkill('qixia2') && source !== player && hurt.isIn() && player.hasCard({ color: 'red' }, 'he'),
      content: [
        ({ player, trigger: { player: hurt } }) =>
          player
            .askDiscard({
              target: hurt,
              filterCard: { color: 'red' },
              position: 'he',
              check: (card) => _status.event.$willing && _status.event.$price - get.value(card),
              skill: 'qixia',
            })
            .set('$price', hurt.hp === 1 ? 10 : 8)
            .set('$willing', get.attitude(player, hurt) > 0),
        ({ player, trigger: { player: hurt } }) => {
          player.addTempSkill('qixia2')
          hurt.draw(2)
          if (hurt.hp === 1 && !hurt.hujia) hurt.changeHujia()
        },
      ],
      ai: { threaten: 1.8 },
    },
    qixia2: {},
    danqing_old: {
      content: [
        ({ event, player }) => {
          player.storage.danqing = []
          player.updateMarks()
          event.$left = game.filterPlayer()
          event.num = 0
        },
        ({ event, player, num }) => {
          const { prompt, wish } = lib.skill.danqing_old.$gifts[num]
          player
            .askTarget({
              among: event.$left,
              prompt,
              skill: false,
              ai: (target, player) => {
                const attitude = get.attitude(player, target)
                return attitude > 0 ? _status.event.$wish(target, attitude) : 0
              },
            })
            .set('$wish', wish)
        },
        ({ event, player, target, num }) => {
          const { $gifts } = lib.skill.danqing_old
          player.line(target, 'green')
          $gifts[num].give(target)
          event.$left.remove(target)
          if (++event.num < $gifts.length) event.goto(1)
        },
      ],
      $gifts: [
        {
          prompt: '令一名角色摸一张牌',
          wish: (seat, attitude) => attitude + 1 / Math.sqrt(1 + seat.countCards('h')),
          give: (seat) => seat.draw(),
        },
        {
          prompt: '令一名角色获得一点护甲',
          wish: (seat, attitude) => attitude + 1 / Math.sqrt(1 + seat.hp),
          give: (seat) => seat.changeHujia(),
        },
        {
          prompt: '令一名角色装备一件随机装备',
          wish: (seat, attitude) => (seat.getEquip(5) ? 0 : attitude),
          give: (seat) => seat.equipNew(get.inpile('equip')),
        },
        {
          prompt: '令一名角色获得潜行',
          wish: (_seat, attitude) => attitude,
          give: (seat) => seat.addTempSkill('qianxing', { player: 'phaseBegin' }),
        },
      ] satisfies { prompt: string; wish(seat: Player, attitude: number): number; give(seat: Player): unknown }[],
    },
    xiaoyue2: {
      mod: { cardRespondable: (card) => (_status.event.getParent(4).name === 'xiaoyue' && get.suit(card) !== 'heart' ? false : undefined) },
    },
    leiyu3: {
      trigger: { source: 'dieAfter' },
      silent: true,
      filter: (_event, player) => player.storage.leiyu2,
      content: [
        ({ player }) => {
          player.recover()
          delete player.storage.leiyu2
        },
      ],
    },
  },
  translate: {
    xhuanlei: '唤雷',
    xhuanlei_info: '当你受到伤害后，若伤害来源的体力值大于你，你可以对其造成1点雷电伤害，然后其摸一张牌。',
    xyufeng: '御蜂',
    feichen: '飞尘',
    shuiyun2: '水蕴',
    shuiyun3: '水蕴',
    longxi2: '龙息',
    xiaoyao: '逍遥',
  },
} satisfies Partial<CharacterPack>
