import { drunkSkill, wineCard } from '../wine.ts'

export const jiu: CardFile = {
  kind: {
    ...wineCard,
    type: 'basic',
    audio: true,
    fullskin: true,
    content: [
      ({ target, targets, cards }) => {
        if (target.isDying()) {
          target.recover()
          // A 酒 that saves a dying seat does not count towards the limit per turn.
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
      ...wineCard.ai,
      basic: {
        useful: (_card, index) => (_status.event.player.hp > 1 ? [4, 1] : [7.3, 3])[Math.min(index, 1)],
        value: (_card, player, index) => (player.hp > 1 ? [5, 1] : [7.3, 3])[Math.min(index, 1)],
      },
      result: {
        target: (player, target) => {
          // The AI uses 酒 only if it holds an attack, or has to discard cards anyway.
          const isWorthUsing = player.countCards('h', 'sha') || (player.needsToDiscard() > 0 && player.countCards('h', 'hufu') !== 1)
          return isWorthUsing || target.isDying()
            ? lib.card.jiu.$getWineValue(player, target, (seat: Player) => !seat.getEquip('baiyin'))
            : 0
        },
      },
      tag: { save: 1 },
    },
  },
  skills: {
    /** Increases the damage of the next attack this turn. */
    jiu: {
      ...drunkSkill,
      trigger: { source: 'damageBegin' },
      filter: (event) => event.card?.name === 'sha' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
      group: 'jiu2',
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
