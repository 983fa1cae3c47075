export const ns_yangyi: Character = {
  entry: ['male', 'shu', 3, ['nsjuanli', 'nsyuanchou']],
  title: '#p玩家设计·狷狭之才',
  skills: {
    nsjuanli: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      init: (player) => void Object.assign(player.storage, { nsjuanli_win: [], nsjuanli_lose: [] }),
      onremove: ['nsjuanli_win', 'nsjuanli_lose'],
      $askStake: (seat: Player): GameEvent =>
        seat
          .chooseCard(true)
          .set(
            'prompt2',
            '赌牌的两名角色分别亮开一张手牌，若花色相同则赌牌平局，若花色不同，则依次展示牌堆顶的牌直到翻开的牌与其中一人亮出牌的花色相同，则该角色获得赌牌的胜利',
          )
          .orEnd(),
      /** Replaces or clears the last result against the target. */
      $recordResult: (player: Player, target: Player, list?: string): void => {
        const { nsjuanli_win: beaten, nsjuanli_lose: winners } = player.storage
        for (const seats of [beaten, winners]) seats.remove(target)
        if (list) player.storage[list].push(target)
        game.broadcast((player: Player, lists: object) => Object.assign(player.storage, lists), player, {
          nsjuanli_win: beaten,
          nsjuanli_lose: winners,
        })
        if (beaten.length || winners.length) player.markSkill('nsjuanli')
        else player.unmarkSkill('nsjuanli')
      },
      content: [
        ({ player, target }) => {
          lib.skill.nsjuanli.$recordResult(player, target)
          lib.skill.nsjuanli.$askStake(player)
        },
        ({ event, target, result }) => {
          event.$stakes = [result.cards[0]]
          lib.skill.nsjuanli.$askStake(target)
        },
        ({ event, player, target, result }) => {
          event.$stakes.push(result.cards[0])
          const [own, theirs]: Card[] = event.$stakes
          player.$compare(own, target, theirs)
          game.log(player, '亮出的牌为', own)
          game.log(target, '亮出的牌为', theirs)
          game.delay(0, 1500)
        },
        ({ event, player, target }) => {
          const suits = (event.$stakes as Card[]).map((card) => get.suit(card))
          if (suits[0] === suits[1]) {
            game.broadcastAll(() => {
              const dialog = ui.create.dialog('平局')
              dialog.classList.add('center')
              setTimeout(() => dialog.close(), 1000)
            })
            game.delay(2)
            return event.finish()
          }
          const turned: Card[] = []
          let winner: Player | undefined
          while (!winner && turned.length < 1000) {
            const [card] = get.cards(1)
            if (!card) break
            card.discard()
            turned.push(card)
            winner = [player, target][suits.indexOf(get.suit(card))]
          }
          if (!winner) return event.finish()
          event.$won = winner === player
          player.showCards(turned, get.translation(winner) + '赌牌获胜')
        },
        ({ event, player, target }) => {
          lib.skill.nsjuanli.$recordResult(player, target, event.$won ? 'nsjuanli_win' : 'nsjuanli_lose')
          if (event.$won) target.loseHp()
          else target.recover()
        },
        () => game.broadcastAll(() => ui.clear()),
      ],
      mod: {
        globalTo: (from, { storage }, distance) =>
          distance - Number(!!storage.nsjuanli_win?.includes(from)) + Number(!!storage.nsjuanli_lose?.includes(from)),
      },
      intro: {
        content: (_stored: unknown, { storage }: Player) => {
          const describeSeats = (seats: Player[] | undefined, change: string): string[] =>
            seats?.length ? [`${get.translation(seats)}与你距离${change}直到与你下次赌牌`] : []
          return [...describeSeats(storage.nsjuanli_win, '-1'), ...describeSeats(storage.nsjuanli_lose, '+1')].join('；')
        },
      },
      ai: { order: 4, result: { target: (_player, target) => (target.isHealthy() ? -1 : -0.3) / (1 + target.hp) } },
    },
    nsyuanchou: {
      trigger: { target: 'useCardToBefore' },
      forced: true,
      priority: 15,
      filter: ({ card, player: user }, player) => get.type(card, 'trick') === 'trick' && get.distance(user, player) > 1,
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        effect: {
          target: (card, player, target) =>
            get.type(card, 'trick') === 'trick' && get.distance(player, target) > 1 ? 'zeroplayertarget' : undefined,
        },
      },
    },
  },
  texts: {
    ns_yangyi: '杨仪',
    nsjuanli: '狷戾',
    nsjuanli_info:
      '出牌阶段限一次，你可以与一名其他角色赌牌（各亮出一张手牌，花色不同则翻牌堆，先翻到谁的花色谁赢）：若你赢，其失去1点体力且与你的距离-1；若你输，其回复1点体力且与你的距离+1。距离的变化持续到你们下次赌牌。',
    nsyuanchou: '远筹',
    nsyuanchou_info: '锁定技，与你距离大于1的角色使用的锦囊牌对你无效。',
  },
}
