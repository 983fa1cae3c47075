export const daxiaoqiao: Character = {
  entry: ['female', 'wu', 3, ['xingwu', 'luoyan']],
  pairs: ['zhouyu', 'sunce'],
  intro: '庐江皖县乔公的两个女儿，皆有国色，世称“江东二乔”。孙策、周瑜攻取皖城后，姐姐大乔嫁与孙策，妹妹小乔嫁与周瑜，英雄美人，传为佳话。',
  skills: {
    xingwu: {
      audio: 2,
      trigger: { player: 'phaseDiscardBegin' },
      direct: true,
      group: ['xingwu_color', 'xingwu_color2'],
      intro: { content: 'cards' },
      filter: (_event, player) => player.getCards('h').some((card) => player.storage.xingwu_color?.includes(get.color(card))),
      content: [
        ({ player }) => {
          const isGoodVictim = (seat: Player): boolean =>
            seat !== player && seat.sex === 'male' && get.attitude(player, seat) < 0 && get.damageEffect(seat, player, player) > 0
          player
            .chooseCard(get.prompt('xingwu'), (card) => _status.event.$colours.includes(get.color(card)))
            .set('$colours', player.storage.xingwu_color)
            .set('$waits', player.stashed('xingwu').length === 2 && !game.hasPlayer(isGoodVictim))
            .set('ai', (card) => (_status.event.$waits ? 0 : 7 - get.value(card)))
            .orEnd()
        },
        ({ player, result }) => {
          player.logSkill('xingwu')
          if (player.stashed('xingwu').length < 2) player.$give(result.cards, player)
          player.stash('xingwu', result.cards)
        },
        ({ event, player }) => {
          if (player.stashed('xingwu').length < 3) return event.finish()
          player.discardStash('xingwu')
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== player && seat.sex === 'male'),
            prompt: '对一名男性角色造成两点伤害并弃置其装备区内的牌',
            skill: false,
            ai: (target, player) =>
              get.attitude(player, target) > 0 ? -1 : get.damageEffect(target, player, player) + target.countCards('e') / 2,
          })
        },
        ({ player, target }) => {
          player.line(target, 'green')
          target.damage(2, player)
        },
        ({ player, target }) => {
          if (target.isAlive()) target.discard(target.getDiscardableCards(player, 'e'))
        },
      ],
      subSkill: {
        color: {
          trigger: { player: 'phaseBegin' },
          silent: true,
          content: [({ player }) => void (player.storage.xingwu_color = ['black', 'red'])],
        },
        color2: {
          trigger: { player: 'useCard' },
          silent: true,
          filter: (_event, player) => _status.currentPhase === player,
          content: [({ player, trigger }) => player.storage.xingwu_color?.remove(get.color(trigger.card))],
        },
      },
      ai: { threaten: 1.5 },
    },
    luoyan: {
      group: ['luoyan_tianxiang', 'luoyan_liuli'],
      derivation: ['tianxiang', 'liuli'],
      $canLendSkill: (skill: string, event: GameEvent, player: Player, name: string): unknown =>
        player.stashed('xingwu').length > 0 && !player.hasSkill(skill) && lib.skill[skill].filter!(event, player, name),
    },
    luoyan_tianxiang: {
      inherit: 'tianxiang',
      filter: (event, player, name) => lib.skill.luoyan.$canLendSkill('tianxiang', event, player, name),
    },
    luoyan_liuli: { inherit: 'liuli', filter: (event, player, name) => lib.skill.luoyan.$canLendSkill('liuli', event, player, name) },
  },
  texts: {
    daxiaoqiao: '大小乔',
    xingwu: '星舞',
    xingwu_info:
      '弃牌阶段开始时，你可以将一张与你本回合使用过的牌颜色均不同的手牌置于武将牌上。若因此达到三张，你移去它们，然后可以对一名其他男性角色造成2点伤害并弃置其装备区里的所有牌。',
    luoyan: '落雁',
    luoyan_info: '锁定技，若你的武将牌上有“星舞”牌，你视为拥有技能【天香】和【流离】。',
  },
}
