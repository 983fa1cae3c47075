export const jg_huangyueying: Character = {
  entry: ['female', 'shu', 3, ['zhinang', 'jingmiao']],
  skills: {
    zhinang: {
      trigger: { player: 'phaseBegin' },
      frequent: true,
      content: [
        ({ event, player }) => {
          event.takeTop(3)
          event.$gifts = event.cards.filter((card) => get.type(card) === 'trick' || get.type(card) === 'equip')
          if (!event.isMine() || !event.$gifts.length) player.showCards(event.cards)
        },
        ({ event, player, cards }) => {
          if (!event.$gifts.length) return
          const dialog = ui.create.dialog('将三张牌中的锦囊牌或装备牌交给一名角色', cards, 'hidden')
          for (const button of dialog.buttons) if (!event.$gifts.includes(button.link)) button.style.opacity = '0.5'
          player.chooseTarget(dialog, true).set('ai', (target) => {
            const { player } = _status.event
            const attitude = get.attitude(player, target)
            if (target !== player) return attitude
            if (player.hasJudge('lebu')) return 0.1
            return player.countCards('h') > player.hp ? Math.max(1, attitude - 2) : attitude + 5
          })
        },
        ({ event, cards, result }) => {
          for (const card of cards) if (!event.$gifts.includes(card)) card.discard()
          if (event.$gifts.length) result.targets[0].gain(event.$gifts, 'gain2')
        },
      ],
      ai: { threaten: 1.3 },
    },
    jingmiao: {
      trigger: { global: 'useCardAfter' },
      direct: true,
      filter: ({ card, player: user }, player) => card.name === 'wuxie' && user !== player && user.countCards('he') > 0,
      content: [
        ({ player, trigger: { player: user } }) =>
          player.discardPlayerCard(user, 'he', get.prompt('jingmiao', user)).set('logSkill', ['jingmiao', user]),
      ],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    jg_huangyueying: '工神月英',
    zhinang: '智囊',
    zhinang_info: '准备阶段，你可以亮出牌堆顶的三张牌，将其中的普通锦囊牌和装备牌交给一名角色，其余的置入弃牌堆。',
    jingmiao: '精妙',
    jingmiao_info: '当其他角色使用【无懈可击】后，你可以弃置其一张牌。',
  },
}
