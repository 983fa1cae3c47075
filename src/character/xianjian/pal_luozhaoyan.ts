export const pal_luozhaoyan: Character = {
  entry: ['female', 'shu', 4, ['fenglue', 'tanhua']],
  skills: {
    fenglue: {
      trigger: { player: 'phaseUseBefore' },
      direct: true,
      filter: (_event, player) => lib.skill.fenglue.$findTargets(player).length > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            among: lib.skill.fenglue.$findTargets(player),
            skill: false,
            ai: (target, player) => lib.skill.fenglue.$getTargetValue(target, player),
          }),
        ({ player, target }) =>
          player
            .chooseCard([1, Infinity], `按顺序选择对${get.translation(target)}使用的牌`)
            .set('inOrder', true)
            .set('$target', target)
            .set('filterCard', (card, player) => lib.skill.fenglue.$canTarget(card, player, _status.event.$target))
            .set('ai', (card) => {
              const { player, $target } = _status.event
              const hurtsAgain = get.tag(card, 'damage') && ui.selected.cards.some((chosen) => get.tag(chosen, 'damage'))
              if (hurtsAgain && get.attitude(player, $target) > 0) return 0
              return get.effect($target, card, player, player) > 0 ? get.order(card) : 0
            })
            .orEnd(),
        ({ player, target, trigger, result }) => {
          player.logSkill('fenglue', target)
          player.addTempSkill('fenglue_draw')
          Object.assign(player.storage, { fenglue_draw: target, fenglue_draw_num: 0 })
          trigger.cancel()
          player.stash('fenglue', result.cards)
        },
        ({ event, player, target }) => {
          const [card] = player.stashed('fenglue')
          if (!card || !target.isIn()) return player.discardStash('fenglue')
          player.useCard(card, player.unstash('fenglue', card), target)
          event.redo()
        },
        ({ player }) => {
          if (player.storage.fenglue_draw_num) player.draw(player.storage.fenglue_draw_num)
          player.removeSkill('fenglue_draw')
        },
      ],
      $canTarget: (card: Card, player: Player, target: Player) =>
        !lib.card[card.name].multitarget && lib.filter.targetEnabled2(card, player, target),
      $findTargets: (player: Player) =>
        game.filterPlayer((seat) => seat !== player && player.hasCard((card) => lib.skill.fenglue.$canTarget(card, player, seat))),
      $getTargetValue: (target: Player, player: Player) => {
        const isFriend = get.attitude(player, target) > 0
        let [count, total, hurts] = [0, 0, false]
        for (const card of player.getCards('h', (held) => lib.skill.fenglue.$canTarget(held, player, target))) {
          const harms = !!get.tag(card, 'damage')
          const effect = isFriend && harms && hurts ? -1 : get.effect(target, card, player, player)
          if (effect <= 0) continue
          count++
          total += isFriend ? effect / 1.5 : effect
          hurts ||= harms
        }
        return player.needsToDiscard(-count) ? 0 : total
      },
      subSkill: {
        draw: {
          trigger: { global: 'damageEnd' },
          silent: true,
          filter: (event, player) => event.player === player.storage.fenglue_draw,
          content: [({ player }) => void player.storage.fenglue_draw_num++],
          onremove: ['fenglue_draw', 'fenglue_draw_num'],
        },
      },
      ai: { threaten: 1.3 },
    },
    tanhua: {
      trigger: { player: 'recoverBefore' },
      forced: true,
      filter: ({ num }, player) => num > 0 && player.hp > 0,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.draw(2 * trigger.num)
        },
      ],
      group: 'tanhua_remove',
      subSkill: {
        remove: {
          trigger: { player: 'dying' },
          forced: true,
          priority: 10,
          content: [
            ({ player }) => {
              player.recover()
              player.removeSkill('tanhua')
            },
          ],
        },
      },
    },
  },
  texts: {
    pal_luozhaoyan: '洛昭言',
    fenglue: '风掠',
    fenglue_info:
      '你可以跳过出牌阶段，改为对一名其他角色依次使用任意张手牌（无距离和次数限制），其间其每受到一次伤害，你于结算后摸一张牌。',
    tanhua: '昙华',
    tanhua_info: '锁定技，当你不处于濒死状态而即将回复体力时，改为摸两倍数量的牌；当你进入濒死状态时，你回复1点体力并失去此技能。',
  },
}
