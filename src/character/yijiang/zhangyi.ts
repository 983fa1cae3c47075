export const zhangyi: Character = {
  entry: ['male', 'shu', 4, ['wurong', 'shizhi']],
  intro:
    '字伯岐，巴郡南充人。任越巂太守十五年，恩威并施，安抚夷人，离任时百姓攀车哭送。晚年身患风湿，仍请求随姜维北伐，临阵战死，杀伤倍于己方。',
  skills: {
    wurong: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ event, player, target }) => {
          if (!player.countCards('h') || !target.countCards('h')) return event.finish()
          player
            .chooseCardOL([player, target], true, '怃戎：选择一张手牌展示', get.skillInfoTranslation('wurong'))
            .set('source', player)
            .set('ai', (card) => {
              const { event } = _status
              return event.player === event.source ? Math.random() : Number((card.name === 'shan') === event.getRand() < 0.4)
            })
        },
        ({ event, player, target, result }) => {
          const [own, theirs] = (result as unknown as Result[]).map((answer) => answer.cards?.[0])
          if (!own || !theirs) return event.finish()
          event.$shown = [own, theirs]
          game.broadcastAll((cards: Card[]) => cards.forEach((card) => card.classList.remove('glow')), [own, theirs])
          game.highlightTable(true)
          player.$compare(own, target, theirs)
          game.log(player, '展示了', own)
          game.log(target, '展示了', theirs)
          game.delay(4)
        },
        ({ event, player, target }) => {
          const [own, theirs]: Card[] = event.$shown
          const attacks = own.name === 'sha' || (own.name === 'shan' && player.hp === 1)
          game.highlightTable(false)
          target.$gain2(theirs)
          if (attacks === (theirs.name === 'shan')) return void player.$gain2(own)
          player.discard(own, false)
          game.addVideo('deletenode', player, get.cardsInfo([own]))
          game.broadcastAll(({ clone }: Card) => {
            if (!clone) return
            Object.assign(clone.style, { transition: 'all 0.5s', transform: clone.style.transform + ' scale(1.2)' })
            clone.delete()
          }, own)
          if (attacks) target.damage()
          else player.gainPlayerCard(target, 'he', true)
        },
      ],
      ai: { order: 6, result: { target: -1 } },
    },
    shizhi: {
      enable: ['chooseToUse', 'chooseToRespond'],
      filterCard: { name: 'shan' },
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.hp === 1 && player.countCards('h', 'shan') > 0,
      prompt: '将一张闪当杀使用或打出',
      check: () => 1,
      mod: {
        cardRespondable: (card, player) =>
          card.name === 'shan' && player.hp === 1 && _status.event.skill !== 'shizhi' ? false : undefined,
      },
      ai: { respondSha: true, skillTagFilter: (player) => lib.skill.shizhi.viewAsFilter!(player), order: 4, useful: -1, value: -1 },
    },
  },
  texts: {
    zhangyi: '张嶷',
    wurong: '怃戎',
    wurong_info:
      '出牌阶段限一次，你可以与一名其他角色同时展示一张手牌：若你的是【杀】而其的不是【闪】，你弃置此【杀】，对其造成1点伤害；若你的不是【杀】而其的是【闪】，你弃置你展示的牌，获得其一张牌。',
    shizhi: '矢志',
    shizhi_info: '锁定技，当你的体力值为1时，你的【闪】只能当【杀】使用或打出。',
  },
}
