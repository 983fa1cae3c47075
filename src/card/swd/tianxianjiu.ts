import { onSelf } from '../self.ts'

export const tianxianjiu: CardFile = {
  kind: {
    ...onSelf,
    type: 'basic',
    fullskin: true,
    toself: true,
    logv: false,
    usable: 1,
    enable: (_card, player) => !player.hasSkill('tianxianjiu'),
    savable: (_card, player, dying) => player === dying,
    content: [
      ({ target, targets, cards }) => {
        if (target.isDying()) return target.recover()
        target.addTempSkill('tianxianjiu', ['phaseAfter', 'shaAfter'])
        if (target === targets[0] && cards[0]?.clone?.isConnected) target.$gain2(cards[0])
      },
    ],
    ai: {
      useful: (_card, index) => (_status.event.player.hp > 1 ? [5, 1] : [7.3, 3])[Math.min(index, 1)],
      value: (_card, player, index) => (player.hp > 1 ? [5, 1] : [7.3, 3])[Math.min(index, 1)],
      order: () => get.order({ name: 'sha' }) + 0.2,
      result: {
        target: (player, target) => {
          if (target.isDying()) return 2
          if (get.mode() === 'stone' && !player.isMin() && player.getActCount!() + 1 >= player.actcount!) return 0
          const held = player.getCards('h', 'sha')
          if (held.length > 1 && player.getCardUsable('sha') > 1) return 0
          const attack = !held.length && player.hasSha() ? { name: 'sha' } : held.find((card) => lib.filter.filterCard(card, player))
          if (!attack) return 0
          const isOpen = (seat: Player): boolean => !seat.getEquip(2) && get.attitude(target, seat) < 0
          return Number(
            game.hasPlayer((seat) => isOpen(seat) && target.canUse(attack, seat, true, true) && get.effect(seat, attack, target) > 0),
          )
        },
      },
    },
  },
  skills: {
    tianxianjiu: {
      trigger: { source: 'damageEnd' },
      forced: true,
      temp: true,
      vanish: true,
      filter: ({ card }) => card?.name === 'sha',
      content: [
        ({ player }) => {
          player.draw(2)
          player.removeSkill('tianxianjiu')
        },
      ],
      // The glow is that of plain wine.
      init: (player, skill) => lib.skill.jiu?.init?.(player, skill),
      onremove: (player, skill) => {
        const sober = lib.skill.jiu?.onremove
        if (typeof sober === 'function' && !player.hasSkill('jiu')) sober(player, skill)
      },
      ai: { damageBonus: true },
    },
  },
  texts: {
    tianxianjiu: '天仙酒',
    tianxianjiu_bg: '仙',
    tianxianjiu_info: '出牌阶段限一次，对自己使用，你使用的下一张【杀】造成伤害后，你摸两张牌；濒死时，对自己使用，回复1点体力。',
  },
}
