export const xushi: Character = {
  entry: ['female', 'wu', 3, ['wengua', 'fuzhu']],
  skills: {
    wengua: { global: 'wengua2' },
    wengua2: {
      enable: 'phaseUse',
      direct: true,
      delay: 0,
      position: 'he',
      filterCard: true,
      lose: false,
      $findOwners: () => game.filterPlayer((seat) => seat.hasSkill('wengua')),
      filter: (_event, player) => !player.hasSkill('wengua3') && player.countCards('h') > 0 && lib.skill.wengua2.$findOwners().length > 0,
      prompt: () => {
        const diviners: Player[] = lib.skill.wengua2.$findOwners()
        return `将一张手牌交给${get.translation(diviners)}${diviners.length > 1 ? '中的一人' : ''}`
      },
      check: (card) => (card.name === 'sha' ? 5 : 8 - get.value(card)),
      content: [
        ({ event, player }) => {
          const among: Player[] = lib.skill.wengua2.$findOwners()
          if (among.length === 1) event.target = among[0]
          else player.askTarget({ among, forced: true, skill: false, prompt: '选择【问卦】的目标' })
        },
        ({ player, target, cards }) => {
          player.logSkill('wengua', target)
          player.addTempSkill('wengua3')
          if (target !== player) player.give(cards, target)
        },
        ({ event, target, cards: [card] }) => {
          if (!target.getCards('he').includes(card)) return event.finish()
          const name = get.translation(card)
          target.chooseControlList('问卦', [`将${name}置于牌堆顶`, `将${name}置于牌堆底`], true).set('choice', 1)
        },
        ({ event, target, cards, result }) => {
          event.$onTop = result.index === 0
          target.$throw(1, 1000)
          game.log(target, event.$onTop ? '将获得的牌置于牌堆顶' : '将获得的牌置于牌堆底')
          game.putOnPile(cards, event.$onTop ? 'top' : 'bottom')
          game.delay()
        },
        ({ event, player, target }) => {
          const pile = Array.from(ui.cardPile.children) as unknown as Card[]
          if (event.$onTop) pile.reverse()
          for (const [i, seat] of [...new Set([player, target])].entries()) {
            if (!pile[i]) break
            ui.special.append(pile[i])
            seat.gain(pile[i], 'draw')
          }
          ui.updatePile()
        },
      ],
      ai: { order: 2, threaten: 1.5, result: { player: (player) => get.attitude(player, lib.skill.wengua2.$findOwners()[0]) } },
    },
    wengua3: {},
    fuzhu: {
      trigger: { global: 'phaseEnd' },
      skillAnimation: true,
      logTarget: 'player',
      filter: ({ player: ending }, player) =>
        ending !== player && ending.isIn() && ending.sex === 'male' && ui.cardPile.childElementCount <= player.hp * 10,
      check: ({ player: ending }, player) => get.attitude(player, ending) < 0 && get.effect(ending, { name: 'sha' }, player, player) > 0,
      content: [
        ({ event }) => {
          const left = (Array.from(ui.cardPile.children) as unknown as Card[]).filter(({ name }) => name === 'sha')
          ui.special.append(...left)
          event.$left = left
          event.num = 0
          event._oncancel = () => {
            game.putOnPile(left.splice(0))
            game.shufflePiles()
          }
        },
        ({ event, player, trigger: { player: ending }, num }) => {
          if (!event.$left.length || num >= game.players.length || !ending.isIn()) return event._oncancel!()
          player.useCard(event.$left.shift() as Card, ending)
          event.num++
          event.redo()
        },
      ],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    xushi: '徐氏',
    wengua: '问卦',
    wengua_info:
      '每名角色的出牌阶段限一次，其可以交给你一张牌（你则选择自己的一张牌），你将此牌置于牌堆顶或牌堆底，然后其与你从牌堆的另一端各摸一张牌。',
    wengua2: '问卦',
    fuzhu: '伏诛',
    fuzhu_info:
      '其他男性角色的结束阶段，若牌堆的牌数不大于你体力值的十倍，你可以依次对其使用牌堆中的【杀】（至多为存活角色数），然后洗牌。',
  },
}
