export const jianyong: Character = {
  entry: ['male', 'shu', 3, ['qiaoshui', 'jyzongshi']],
  intro:
    '字宪和，涿郡人，年少时便与刘备相识，随其辗转四方，常任说客。围成都时入城劝得刘璋出降。性情简傲诙谐，不拘礼节，在刘备座前也箕踞自若。',
  skills: {
    qiaoshui: {
      audio: 2,
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('h') > 0),
      filter: ({ finished }, player) => !finished && player.countCards('h') > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => -get.attitude(player, target) / target.countCards('h'),
          }),
        ({ player, target }) => player.chooseToCompare(target),
        ({ player, result }) => player.addTempSkill(result.bool ? 'qiaoshui3' : 'qiaoshui2'),
      ],
      ai: { expose: 0.1 },
    },
    qiaoshui2: { mod: { cardEnabled: (card) => (get.type2(card) === 'trick' ? false : undefined) } },
    qiaoshui3: {
      trigger: { player: 'useCard' },
      direct: true,
      filter: ({ card }) => get.type(card) === 'basic' || get.type(card) === 'trick',
      content: [
        ({ event, player, trigger }) => {
          const { card, targets } = trigger
          player.removeSkill('qiaoshui3')
          const others = trigger.otherTargets()
          event.$adds = others.length > 0
          if (trigger.finished || lib.card[card.name].multitarget || (!event.$adds && targets.length < 2)) return event.finish()
          const name = get.translation(card)
          player
            .askTarget({
              among: event.$adds ? others : targets.slice(),
              skill: 'qiaoshui',
              prompt: event.$adds ? `巧说：是否额外指定一名${name}的目标？` : `巧说：是否减少一名${name}的目标？`,
              ai: (target, player) => get.effect(target, _status.event.$card, player, player) * (_status.event.$adds ? 1 : -1),
            })
            .set('$card', card)
            .set('$adds', event.$adds)
            .set('autodelay', true)
        },
        ({ event, trigger, target }) => (event.$adds ? trigger.addTargets(target) : void trigger.targets.remove(target)),
      ],
    },
    jyzongshi: {
      audio: 2,
      trigger: { player: ['chooseToCompareAfter', 'compareMultipleAfter'], target: ['chooseToCompareAfter', 'compareMultipleAfter'] },
      /** Returns the card with the lower number. After a tie, returns the owner's card. */
      $getLowerCard: ({ player: starter, card1, card2 }: GameEvent, player: Player) => {
        const [own, other] = starter === player ? [card1, card2] : [card2, card1]
        return own && other && (get.number(own) > get.number(other) ? other : own)
      },
      filter: (event, player) => {
        const card = lib.skill.jyzongshi.$getLowerCard(event, player)
        return card && !event.preserve && get.position(card) === 'd'
      },
      check: (event, player) => lib.skill.jyzongshi.$getLowerCard(event, player).name !== 'du',
      content: [({ player, trigger }) => player.gain(lib.skill.jyzongshi.$getLowerCard(trigger, player), 'gain2')],
    },
  },
  texts: {
    jianyong: '简雍',
    qiaoshui: '巧说',
    qiaoshui_info:
      '出牌阶段开始时，你可以与一名其他角色拼点。若你赢，你本回合使用的下一张基本牌或普通锦囊牌可以多指定一个目标（无距离限制），无法增加时可以减少一个目标；若你没赢，你本回合不能使用锦囊牌。',
    jyzongshi: '纵适',
    jyzongshi_info: '当你拼点后，若你的牌点数较大，你可以获得对方的拼点牌；否则你可以收回你的拼点牌。',
  },
}
