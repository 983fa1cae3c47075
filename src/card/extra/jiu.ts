export const jiu: CardFile = {
  kind: {
    type: 'basic',
    audio: true,
    fullskin: true,
    toself: true,
    enable: (_card, player) => !player.hasSkill('jiu'),
    usable: 1,
    savable: (_card, player, dying) => player === dying,
    selectTarget: -1,
    filterTarget: (_card, player, target) => target === player,
    modTarget: true,
    content: [
      ({ target, targets, cards }) => {
        if (target.isDying()) {
          target.recover()
          // A rescue is not the one drink of a turn.
          const uses = target.getStat('card')
          if (_status.currentPhase === target && uses.jiu) uses.jiu--
          return
        }
        game.broadcastAll((seat) => void seat.addSkill('jiu'), target)
        const [card] = cards
        if (target === targets[0] && card?.clone?.isConnected) target.$gain2(card)
      },
    ],
    ai: {
      basic: {
        useful: (_card, index) => (_status.event.player.hp > 1 ? [4, 1] : [7.3, 3])[Math.min(index, 1)],
        value: (_card, player, index) => (player.hp > 1 ? [5, 1] : [7.3, 3])[Math.min(index, 1)],
      },
      order: () => get.order({ name: 'sha' }) + 0.2,
      result: {
        target: (player, target) => {
          if (target.isDying()) return 2
          if (get.mode() === 'stone' && !player.isMin() && player.getActCount!() + 1 >= player.actcount!) return 0
          const held = player.getCards('h', 'sha')
          if (held.length > 1 && player.getCardUsable('sha') > 1) return 0
          const made = !held.length && player.hasSha() && player.needsToDiscard() > 0 && player.countCards('h', 'hufu') !== 1
          const attack = made ? { name: 'sha' } : held.find((card) => lib.filter.filterCard(card, player))
          if (!attack) return 0
          const worthIt = (seat: Player): boolean =>
            get.attitude(target, seat) < 0 &&
            target.canUse(attack, seat, true, true) &&
            !seat.getEquip('baiyin') &&
            get.effect(seat, attack, target) > 0
          return game.hasPlayer(worthIt) ? 1 : 0
        },
      },
      tag: { save: 1 },
    },
  },
  skills: {
    /** Drunk, until the next attack or the end of the turn. */
    jiu: {
      temp: true,
      vanish: true,
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.card?.name === 'sha' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
      init: ({ node }) => {
        if (!lib.config.jiu_effect || node.jiu) return
        node.jiu = ui.create.div('.playerjiu', node.avatar)
        node.jiu2 = ui.create.div('.playerjiu', node.avatar2)
      },
      onremove: ({ node }) => {
        for (const part of ['jiu', 'jiu2']) {
          node[part]?.delete()
          delete node[part]
        }
      },
      group: 'jiu2',
      ai: { damageBonus: true },
    },
    jiu2: {
      trigger: { player: 'useCardAfter', global: 'phaseAfter' },
      priority: 2,
      forced: true,
      popup: false,
      audio: false,
      filter: (event, _player, name) => name === 'phaseAfter' || event.card.name === 'sha',
      content: [({ player }) => game.broadcastAll((seat) => void seat.removeSkill('jiu'), player)],
    },
  },
  texts: {
    jiu: '酒',
    jiu_info: '出牌阶段，对自己使用，令自己的下一张使用的【杀】造成的伤害+1（每回合限使用1次）；濒死阶段，对自己使用，回复1点体力',
  },
}

declare global {
  interface Seat {
    /** Supplied by the stone duel: how many actions a leader has in this turn. */
    actcount?: number
  }
  interface Player {
    /** Supplied by the stone duel: how many of them it has taken. */
    getActCount?(): number
  }
}
