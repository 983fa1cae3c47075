export const xin_liru: Character = {
  entry: ['male', 'qun', 3, ['xinjuece', 'xinmieji', 'xinfencheng']],
  skills: {
    xinjuece: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: () => game.hasPlayer((seat) => !seat.countCards('h')),
      content: [
        ({ player }) =>
          player.askTarget({
            skill: 'juece',
            filter: (_card, _player, target) => !target.countCards('h'),
            ai: (target, player) => get.damageEffect(target, player, player),
          }),
        ({ target }) => target.damage(),
      ],
    },
    xinmieji: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.hasCard((card) => get.color(card) === 'black' && get.type2(card) === 'trick'),
      filterCard: (card) => get.color(card) === 'black' && get.type2(card) === 'trick',
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      check: (card) => 8 - get.value(card),
      lose: false,
      delay: false,
      content: [
        ({ player, cards }) => player.showCards(cards),
        ({ cards }) => game.putOnPile(cards),
        ({ target }) => {
          const cards = target.getCards('he').filter((card) => lib.filter.cardDiscardable(card, target))
          const tricks = cards.filter((card) => get.type2(card) === 'trick')
          const otherCount = cards.length - tricks.length
          if (tricks.length === 1 && otherCount < 2) return target.discard(tricks)
          if (!tricks.length && otherCount <= 2) return target.discard(cards)
          target
            .chooseToDiscard('he', true, '弃置一张锦囊牌，或两张非锦囊牌')
            .set('$otherCount', otherCount)
            .set('complexCard', true)
            .set('filterCard', (card) => (get.type2(card) === 'trick' ? !ui.selected.cards.length : _status.event.$otherCount >= 2))
            .set('selectCard', () => (ui.selected.cards.some((card) => get.type2(card) === 'trick') ? 1 : 2))
            .set('ai', (card) => (get.type2(card) === 'trick' ? 8 : 0) - get.value(card))
        },
      ],
      ai: { order: 9, result: { target: -1 } },
    },
    xinfencheng: {
      inherit: 'fencheng',
      audio: 2,
      limited: true,
      multitarget: true,
      multiline: true,
      filter: (_event, player) => !player.storage.xinfencheng,
      content: [
        ({ player, targets }) => {
          player.awakenSkill('xinfencheng')
          let least = 1
          player.oneByOne(targets, [
            ({ player, target }) => {
              if (target.countCards('he') < least) return
              target
                .chooseToDiscard('he', [least, Infinity], `弃置至少${get.cnNumber(least)}张牌或受到2点火焰伤害`)
                .set('num', least)
                .set('source', player)
                .set('ai', (card) => {
                  const { player, num, source } = _status.event
                  if (ui.selected.cards.length >= num || player.hasSkillTag('nofire')) return -1
                  const burns = get.damageEffect(player, source, player, 'fire') < 0
                  return (!burns ? 6 : get.type(card) === 'basic' ? 8 : 10) - get.value(card)
                })
            },
            ({ target, result }) => {
              if (!result.bool) target.damage(2, 'fire')
              least = result.bool ? result.cards.length + 1 : 1
            },
          ])
        },
      ],
      ai: { order: 1, result: { player: (player) => lib.skill.fencheng.$getDamageBalance(player, () => 1) } },
    },
    juece: {
      audio: 2,
      trigger: { global: 'loseEnd' },
      logTarget: 'player',
      filter: ({ player: loser, cards }, player) =>
        _status.currentPhase === player && loser !== player && !loser.countCards('h') && cards.some(({ original }) => original === 'h'),
      check: ({ player: loser }, player) => get.damageEffect(loser, player, player) > 0,
      content: [({ trigger }) => trigger.player.damage()],
      ai: { threaten: 1.1 },
    },
    mieji: {
      audio: 2,
      trigger: { player: 'useCard' },
      direct: true,
      among: ({ card, targets }, player) => game.filterPlayer((seat) => seat !== targets[0] && lib.filter.filterTarget(card, player, seat)),
      filter: ({ card, targets, finished }) =>
        !finished && targets.length === 1 && get.type(card) === 'trick' && get.color(card) === 'black',
      content: [
        ({ player, trigger: { card } }) =>
          player
            .askTarget({
              ai: (target, player) => get.effect(target, _status.event.$card, player, player),
            })
            .set('$card', card)
            .set('autodelay', true),
        ({ trigger, target }) => trigger.addTargets(target),
      ],
    },
    fencheng: {
      audio: 2,
      unique: true,
      limited: true,
      skillAnimation: 'epic',
      animationColor: 'fire',
      line: 'fire',
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.fencheng,
      filterTarget: (_card, player, target) => target !== player,
      selectTarget: -1,
      $countRequiredDiscards: (seat: Player) => Math.max(1, seat.countCards('e')),
      /** Returns the harm to enemies minus the harm to friends. */
      $getDamageBalance: (player: Player, getWeight: (seat: Player) => number) => {
        const vulnerable = game.filterPlayer((seat) => seat !== player && get.damageEffect(seat, player, seat, 'fire') < 0)
        return vulnerable.reduce(
          (sum, seat) => sum - Math.sign(get.attitude(player, seat)) * getWeight(seat),
          // The skill can be used only once, so a small advantage is not enough.
          game.players.length < 5 ? -1 : -2,
        )
      },
      content: [
        ({ player, target }) => {
          player.awakenSkill('fencheng')
          const toll: number = lib.skill.fencheng.$countRequiredDiscards(target)
          const isCheaper = (toll > 2 && target.hp > 1) || (toll > 1 && target.hp > 2)
          target
            .chooseToDiscard('he', toll, `弃置${get.cnNumber(toll)}张牌或受到1点火焰伤害`)
            .set('source', player)
            .set('$isCheaper', isCheaper)
            .set('ai', (card) => {
              const { player, source, $isCheaper } = _status.event
              if ($isCheaper || get.damageEffect(player, source, player, 'fire') >= 0) return -1
              return (get.type(card) === 'equip' ? 10 : 6) - get.value(card)
            })
        },
        ({ target, result }) => {
          if (!result.bool) target.damage('fire')
        },
      ],
      ai: {
        order: 1,
        result: { player: (player) => lib.skill.fencheng.$getDamageBalance(player, lib.skill.fencheng.$countRequiredDiscards) },
      },
    },
  },
  texts: {
    xin_liru: '李儒',
    xinjuece: '绝策',
    xinjuece_info: '结束阶段，你可以对一名没有手牌的角色造成1点伤害。',
    xinmieji: '灭计',
    xinmieji_info: '出牌阶段限一次，你可以展示一张黑色锦囊牌并将其置于牌堆顶，令一名有手牌的其他角色弃置一张锦囊牌或两张非锦囊牌。',
    xinfencheng: '焚城',
    xinfencheng_info:
      '限定技，出牌阶段，你可以令所有其他角色依次选择一项：弃置至少X张牌（X为上一名角色以此法弃置的牌数+1），或受到你造成的2点火焰伤害。',
    juece: '绝策',
    juece_info: '当其他角色于你的回合内失去最后的手牌后，你可以对其造成1点伤害。',
    mieji: '灭计',
    mieji_info: '当你使用黑色普通锦囊牌指定唯一目标时，你可以多指定一个目标。',
    fencheng: '焚城',
    fencheng_info:
      '限定技，出牌阶段，你可以令所有其他角色依次选择一项：弃置X张牌（X为其装备区里的牌数且至少为1），或受到你造成的1点火焰伤害。',
  },
}
