export const hanhaoshihuan: Character = {
  entry: ['male', 'wei', 4, ['shenduan', 'yonglve']],
  intro:
    '韩浩字元嗣，河内人；史涣字公刘，沛国人。二人都以忠勇著称，同掌曹操的禁兵。韩浩首倡屯田，处事果断；史涣曾与徐晃截烧袁绍的粮车。皆封列侯。',
  skills: {
    shenduan: {
      trigger: { player: 'discardAfter' },
      direct: true,
      $listMatching: (cards: Card[]) => get.spent(cards).filter((card) => get.color(card) === 'black' && get.type(card) === 'basic'),
      filter: ({ cards }) => lib.skill.shenduan.$listMatching(cards).length > 0,
      content: [
        ({ event, player, trigger }) => {
          event.cards = lib.skill.shenduan.$listMatching(event.cards ?? trigger.cards)
          if (!event.cards.length) return event.finish()
          player.askTarget({
            among: game.filterPlayer((seat) => player.canUse('bingliang', seat, false)),
            ai: (target, player) => get.effect(target, { name: 'bingliang' }, player, player),
          })
        },
        ({ event, player, cards }) => {
          if (cards.length === 1) event._result = { links: cards.slice() } as Result
          else player.chooseCardButton(cards, true, '选择一张牌当作兵断寸断使用')
        },
        ({ event, target, cards, result: { links } }) => {
          cards.remove(links[0])
          target.addJudge('bingliang', links[0])
          event.goto(0)
        },
      ],
    },
    yonglve: {
      trigger: { global: 'phaseJudgeBegin' },
      direct: true,
      filter: ({ player: judged }, player) =>
        judged !== player && judged.countCards('j') > 0 && get.distance(player, judged, 'attack') <= 1,
      content: [
        ({ player, trigger: { player: judged } }) =>
          player
            .chooseCardButton(judged.getCards('j'), get.prompt('yonglve', judged))
            .set('target', judged)
            .set('ai', ({ link }) => {
              const { player, target } = _status.event
              const [attitude, effect] = [get.attitude(player, target), get.effect(target, { name: 'sha' }, player, player)]
              if (attitude >= 0 && effect >= 0 && attitude + effect > 0) return 1
              if (attitude <= 0 || !(target.hp >= 3 || target.getEquip('bagua') || target.countCards('h', 'shan'))) return 0
              const [name, spare] = [link.viewAs ?? link.name, target.countCards('h') - target.hp]
              return Number((name === 'lebu' && spare > 0) || (name === 'bingliang' && spare < 0))
            })
            .orEnd(),
        ({ player, trigger: { player: judged }, result }) => {
          judged.discard(result.links as Card[])
          player.storage.yonglve = false
          player.useCard({ name: 'sha' }, judged, 'yonglve')
        },
        ({ player }) => {
          if (!player.storage.yonglve) player.draw()
          player.storage.yonglve = false
        },
      ],
      group: 'yonglve2',
    },
    yonglve2: {
      trigger: { source: 'damageAfter' },
      silent: true,
      filter: (event) => event.getParent().skill === 'yonglve',
      content: [({ player }) => void (player.storage.yonglve = true)],
    },
  },
  texts: {
    hanhaoshihuan: '韩浩史涣',
    shenduan: '慎断',
    shenduan_info: '当你的黑色基本牌因弃置而进入弃牌堆后，你可以将其当【兵粮寸断】置入一名其他角色的判定区（无距离限制）。',
    yonglve: '勇略',
    yonglve_info:
      '你攻击范围内的其他角色的判定阶段开始时，你可以弃置其判定区里的一张牌，视为对其使用一张【杀】；若此【杀】未造成伤害，你摸一张牌。',
  },
}
