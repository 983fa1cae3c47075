export const shen_lvmeng: Character = {
  entry: ['male', 'shen', 3, ['shelie', 'gongxin'], ['wu']],
  intro:
    '吕蒙少不读书，孙权劝学后手不释卷，鲁肃惊叹其“非复吴下阿蒙”。公元219年白衣渡江，厚待荆州将士家属，关羽军心尽散，遂不战而得江陵。孙权将其接入内殿亲视医药，终病逝。',
  skills: {
    shelie: {
      audio: 2,
      trigger: { player: 'phaseDrawBefore' },
      content: [
        ({ event, trigger }) => {
          trigger.cancel()
          event.takeTop(5)
          if (event.isMine()) return
          event.videoId = game.openCardDialog('涉猎', event.cards)
          game.delay(2)
        },
        ({ event, player, cards }) => {
          if (event.videoId !== undefined) game.closeCardDialog(event.videoId)
          player
            .chooseCardButton('涉猎', true, cards, [0, 5])
            .set('filterButton', ({ link }: Button) => !ui.selected.buttons.some((other) => get.suit(other.link) === get.suit(link)))
            .set('ai', ({ link }: Button) => get.value(link, _status.event.player))
        },
        ({ player, cards, result: { links } }) => {
          for (const card of cards) if (!links.includes(card)) card.discard()
          if (links.length) player.gain(links, 'gain2')
          game.delay(2)
        },
      ],
      ai: { threaten: 1.2 },
    },
    gongxin: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      /** Runs a function on this page and on the player's page. The build knows by the name `$send` that guests may run the function. */
      $send: (player: Player, act: (...args: any[]) => void, ...args: unknown[]): void => {
        if (player.isOnline()) player.send(act, ...args)
        act(...args)
      },
      $closeDialog: (player: Player, id: number): void => lib.skill.gongxin.$send(player, (id: number) => get.idDialog(id)?.close(), id),
      content: [
        ({ event, player, target }) => {
          const id = (event.videoId = lib.status.videoId++)
          const showHand = (cards: Card[], id: number): void => void (ui.create.dialog('攻心', cards).videoId = id)
          lib.skill.gongxin.$send(player, showHand, target.getCards('h'), id)
          if (!player.isUnderControl(true)) get.idDialog(id)!.style.display = 'none'
          event._oncancel = () => lib.skill.gongxin.$closeDialog(player, id)
          player
            .chooseButton(() => 1)
            .set('prompt', '攻心：可以选择一张红桃牌')
            .set('dialog', id)
            .set('filterButton', ({ link }: Button) => get.suit(link) === 'heart')
        },
        ({ event, player, result }) => {
          if (!result.bool) {
            lib.skill.gongxin.$closeDialog(player, event.videoId)
            return event.finish()
          }
          const [card] = (event.cards = result.links)
          const highlightCard = (id: number, card: Card): void => {
            for (const button of get.idDialog(id)?.buttons ?? []) button.classList.add(button.link === card ? 'selectedx' : 'unselectable')
          }
          lib.skill.gongxin.$send(player, highlightCard, event.videoId, card)
          player.chooseControl('gongxin_discard', 'gongxin_top')
        },
        ({ event, player, target, cards: [card], result }) => {
          lib.skill.gongxin.$closeDialog(player, event.videoId)
          if (result.control === 'gongxin_discard') {
            target.discard(card)
            return event.finish()
          }
          target.lose(card, ui.special)
          player.showCards(card, '置于牌堆顶')
        },
        ({ player, cards: [card] }) => {
          game.putOnPile(card)
          game.log(player, '将', card, '置于牌堆顶')
        },
      ],
      ai: { order: 10, threaten: 1.5, expose: 0.4, result: { target: (_player, target) => -target.countCards('h') } },
    },
  },
  texts: {
    shen_lvmeng: '神吕蒙',
    shelie: '涉猎',
    shelie_info: '摸牌阶段，你可以改为亮出牌堆顶的五张牌，然后获得其中花色各不相同的任意张牌。',
    gongxin: '攻心',
    gongxin_info: '出牌阶段限一次，你可以观看一名其他角色的手牌，然后可以选择其中的一张红桃牌，弃置之或将其置于牌堆顶。',
    gongxin_discard: '弃置',
    gongxin_top: '牌堆顶',
  },
}
