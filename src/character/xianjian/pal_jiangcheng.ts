export const pal_jiangcheng: Character = {
  entry: ['male', 'qun', 4, ['yanzhan', 'fenshi']],
  intro: '折剑山庄的四弟子，沉稳寡言，忠于师门。因身怀蚩尤血脉而蒙冤被逐，几经构陷，终于为庇护半魔同族走上了与武林为敌的路。',
  skills: {
    yanzhan: {
      enable: 'phaseUse',
      usable: 1,
      viewAs: { name: 'sha', nature: 'fire' },
      filterCard: { color: 'red' },
      position: 'he',
      viewAsFilter: (player) => player.hasCard({ color: 'red' }, 'he'),
      check: (card) => (get.suit(card) === 'heart' ? 7 : 5) - get.value(card),
      onuse: ({ targets }) => {
        for (const target of targets) target.addTempSkill('yanzhan3')
      },
      group: 'yanzhan2',
      ai: { order: () => get.order({ name: 'sha' }) + 0.15 },
    },
    yanzhan2: {
      trigger: { source: 'damageEnd' },
      silent: true,
      filter: (event) => event.getParent().skill === 'yanzhan',
      content: [({ player }) => player.addTempSkill('yanzhan4')],
    },
    yanzhan3: {
      mod: {
        cardRespondable: (card) => {
          const attack = _status.event.getParent()
          if (attack.skill === 'yanzhan' && get.suit(card) !== get.suit(attack.cards)) return false
        },
      },
    },
    yanzhan4: { mod: { cardUsable: (card, _player, uses) => (card.name === 'sha' ? uses + 1 : undefined) } },
    fenshi: {
      unique: true,
      limited: true,
      animationColor: 'fire',
      derivation: 'longhuo',
      trigger: { player: 'dyingAfter' },
      forced: true,
      content: [
        ({ player }) => {
          player.awakenSkill('fenshi')
          player.changeHujia(2)
          player.draw(2)
          player.addSkill('longhuo')
        },
      ],
    },
    longhuo: {
      unique: true,
      trigger: { player: 'phaseEnd' },
      check: (_event, player) => {
        const frail = game.filterPlayer((seat) => seat.hp === 1 && !seat.hujia)
        const worth = game.countPlayer(
          (seat) => Math.sign(get.damageEffect(seat, player, player, 'fire')) * (frail.includes(seat) ? 1.5 : 1),
        )
        return !frail.includes(player) && worth > 0
      },
      content: [
        ({ event, player }) => {
          // Damages the remaining seats even if the owner dies.
          event.forceDie = true
          event.targets = game.filterPlayer().sortBySeat(player)
        },
        ({ event, player, targets }) => {
          const seat = targets.shift()!
          if (seat.isIn()) {
            player.line(seat, 'fire')
            seat.damage('fire')
          }
          if (targets.length) event.redo()
        },
      ],
    },
  },
  texts: {
    pal_jiangcheng: '姜承',
    yanzhan: '炎斩',
    yanzhan_info:
      '出牌阶段限一次，你可以将一张红色牌当火【杀】使用，目标只能用同花色的【闪】响应；若此【杀】造成伤害，你本回合可以多使用一张【杀】。',
    fenshi: '焚世',
    fenshi_info: '觉醒技，当你脱离濒死状态后，你获得2点护甲，摸两张牌并获得技能【龙火】。',
    longhuo: '龙火',
    longhuo_info: '结束阶段，你可以从你开始对所有角色各造成1点火焰伤害。',
  },
}
