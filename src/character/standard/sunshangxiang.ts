export const sunshangxiang: Character = {
  entry: ['female', 'wu', 3, ['xiaoji', 'xinjieyin']],
  intro:
    '孙坚之女，孙权之妹。才捷刚猛，有诸兄之风，侍婢百余人皆执刀侍立，刘备每次入内都心怀凛然。公元209年为巩固孙刘联盟嫁与刘备，后被孙权接回江东。',
  skills: {
    xiaoji: {
      audio: 4,
      trigger: { player: 'loseEnd' },
      frequent: true,
      filter: ({ cards }) => cards.some((card) => card.original === 'e'),
      content: [({ player, trigger }) => player.draw(2 * trigger.cards.filter((card) => card.original === 'e').length)],
      ai: {
        noe: true,
        reverseEquip: true,
        effect: {
          target: (card) => {
            if (get.type(card) === 'equip') return [1, 3]
          },
        },
      },
    },
    jieyin: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      selectCard: 2,
      filterTarget: (_card, player, target) => target !== player && target.sex === 'male' && target.isDamaged(),
      check: (card) => {
        const { player } = _status.event
        const worth = player.countCards('h') > player.hp ? 8 : player.isDamaged() ? 6 : 4
        return worth - get.value(card)
      },
      content: [({ player }) => player.recover(), ({ target }) => target.recover()],
      ai: {
        order: 5.5,
        // Has no effect for owners of `xinjieyin`, because that skill has its own `threaten`.
        threaten: (_player, target) => (target.hasSkill('xinjieyin') ? 1 : 2),
        result: {
          player: (player) => (player.isDamaged() ? 4 : player.countCards('h') > player.hp ? 0 : -1),
          target: 4,
        },
      },
    },
    xinjieyin: {
      alter: true,
      group: ['xinjieyin_old', 'xinjieyin_new'],
      ai: { threaten: 2.3 },
      subSkill: {
        old: {
          inherit: 'jieyin',
          filter: (_event, player) => !get.is.altered('xinjieyin') && player.countCards('h') >= 2,
        },
        new: {
          audio: 'jieyin',
          enable: 'phaseUse',
          usable: 1,
          position: 'he',
          filter: (_event, player) => get.is.altered('xinjieyin') && player.countCards('he') > 0,
          filterCard: true,
          filterTarget: (_card, _player, target) => {
            const [card] = ui.selected.cards
            return target.sex === 'male' && !(get.position(card) === 'e' && target.getEquip(card))
          },
          discard: false,
          lose: false,
          delay: 0,
          check: (card) => {
            const { player } = _status.event
            const value = get.value(card)
            if (get.position(card) === 'h') return player.countCards('e') || player.countCards('h', { type: 'equip' }) ? 0 : 8 - value
            const canUseEquipment = (seat: Player): boolean =>
              seat !== player && get.attitude(player, seat) > 0 && seat.hp !== player.hp && !seat.getEquip(card)
            if (!game.hasPlayer(canUseEquipment)) return 0
            const { subtype } = get.info(card)
            return (player.countCards('h', { subtype }) ? 20 : 10) - value
          },
          content: [
            ({ player, target, cards: [card] }) => {
              if (get.position(card) === 'e') {
                player.$give(card, target)
                target.equip(card)
              } else player.discard(card)
            },
            ({ player, target }) => {
              if (player.hp === target.hp) return
              const [stronger, weaker] = player.hp > target.hp ? [player, target] : [target, player]
              stronger.draw()
              if (weaker.isDamaged()) weaker.recover()
            },
          ],
          /** Returns whether the seat holds equipment for an occupied slot. */
          $hasSpareEquipment: (player: Player) => player.countCards('h', (card) => player.getEquip(card)) > 0,
          ai: {
            order: (_skill, player) => (lib.skill.xinjieyin_new.$hasSpareEquipment(player) ? 10 : 2),
            result: {
              target: (player, target) => {
                if (player.hp === target.hp) return 0
                if (player.hp > target.hp && target.isDamaged()) return 1
                if (player.hp < target.hp && player.isDamaged()) return 1.5
                return !player.needsToDiscard(1) || lib.skill.xinjieyin_new.$hasSpareEquipment(player) ? 0.1 : 0
              },
            },
          },
        },
      },
    },
  },
  texts: {
    sunshangxiang: '孙尚香',
    xiaoji: '枭姬',
    xiaoji_info: '当你失去装备区里的一张牌后，你可以摸两张牌。',
    jieyin: '结姻',
    jieyin_info: '出牌阶段限一次，你可以弃置两张手牌并选择一名已受伤的其他男性角色，你与其各回复1点体力。',
    xinjieyin: '结姻',
    xinjieyin_info: '出牌阶段限一次，你可以弃置两张手牌并选择一名已受伤的其他男性角色，你与其各回复1点体力。',
    xinjieyin_info_alter:
      '出牌阶段限一次，你可以选择一名男性角色，然后弃置一张手牌，或将装备区里的一张牌置入其装备区。若你与其体力值不同，体力值较大的角色摸一张牌，体力值较小的角色回复1点体力。',
    xinjieyin_old_info: '出牌阶段限一次，你可以弃置两张手牌并选择一名已受伤的其他男性角色，你与其各回复1点体力。',
    xinjieyin_new_info:
      '出牌阶段限一次，你可以选择一名男性角色，然后弃置一张手牌，或将装备区里的一张牌置入其装备区。若你与其体力值不同，体力值较大的角色摸一张牌，体力值较小的角色回复1点体力。',
  },
}
