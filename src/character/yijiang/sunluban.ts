export const sunluban: Character = {
  entry: ['female', 'wu', 3, ['chanhui', 'jiaojin']],
  pairs: ['quancong'],
  intro:
    '字大虎，孙权与步夫人的长女，先嫁周循，后嫁全琮，人称全公主。屡进谗言，致使太子孙和被废，又诬害亲妹孙鲁育。后因谋诛权臣孙綝事泄，被流放豫章。',
  skills: {
    chanhui: {
      audio: 2,
      trigger: { player: 'useCard' },
      direct: true,
      among: ({ card, targets }, player) =>
        game.filterPlayer((seat) => seat !== player && !targets.includes(seat) && player.canUse(card, seat)),
      filter: ({ card, targets, finished }, player) => {
        if (finished || _status.currentPhase !== player || player.hasSkill('chanhui2') || targets.length > 1) return false
        return card.name === 'sha' || (get.type(card) === 'trick' && get.color(card) === 'black')
      },
      content: [
        ({ player, trigger: { card } }) =>
          player
            .askTarget({
              ai: (target, player) => get.effect(target, _status.event.$card, player, player) + 0.01,
            })
            .set('$card', card)
            .set('autodelay', true),
        ({ player, trigger, target }) => {
          player.addSkill('chanhui2')
          target
            .chooseCard(`交给${get.translation(player)}一张手牌，或成为${get.translation(trigger.card)}的额外目标`)
            .set('ai', (card) => 5 - get.value(card))
        },
        ({ player, trigger, target, result }) => {
          if (!result.bool) {
            game.log(target, '成为了', trigger.card, '的额外目标')
            return trigger.addTargets(target)
          }
          target.give(result.cards, player)
          game.log(target, '成为了', trigger.card, '的使用者')
          trigger.player = target
          trigger.refire()
        },
      ],
    },
    chanhui2: {
      trigger: { player: 'phaseEnd' },
      silent: true,
      vanish: true,
      content: [({ player }) => player.removeSkill('chanhui2')],
    },
    jiaojin: {
      audio: 2,
      trigger: { player: 'damageBegin' },
      direct: true,
      filter: ({ source, finished }, player) => !finished && source?.sex === 'male' && player.countCards('he', { type: 'equip' }) > 0,
      content: [
        ({ player, trigger }) =>
          player.askDiscard({
            filterCard: { type: 'equip' },
            position: 'he',
            worth: player.hp === 1 || trigger.num > 1 ? 9 : player.hp === 2 ? 8 : 7,
            prompt: '骄矜：是否弃置一张装备牌令伤害-1？',
          }),
        ({ trigger }) => {
          game.delay(0.5)
          trigger.num--
        },
      ],
    },
  },
  texts: {
    sunluban: '孙鲁班',
    chanhui: '谮毁',
    chanhui_info:
      '你的回合内限一次，当你使用【杀】或黑色普通锦囊牌指定唯一目标时，你可以令另一名能成为此牌目标的其他角色选择一项：交给你一张手牌并成为此牌的使用者，或成为此牌的额外目标。',
    jiaojin: '骄矜',
    jiaojin_info: '当你受到男性角色造成的伤害时，你可以弃置一张装备牌，令此伤害-1。',
  },
}
