const info = '出牌阶段，你使用【杀】无次数限制。'

export const zhuge: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    skills: ['zhuge_skill'],
    ai: {
      basic: { equipValue: 5 },
      equipValue: (_card, player) => {
        if (!game.hasPlayer((seat) => player.canUse('sha', seat) && get.effect(seat, { name: 'sha' }, player, player) < 0)) return 1
        const spent = !!player.getEquip('zhuge') || player.getCardUsable('sha') <= 0
        if (spent && player.hasSha() && _status.currentPhase === player) return 10
        const held = player.countCards('h', 'sha')
        return held > 1 ? 6 + held : 3 + held
      },
      tag: { valueswap: 1 },
    },
  },
  skills: {
    zhuge_skill: {
      mod: {
        cardUsable: (card: CardLike, _player: Player, limit: number) => {
          if (card.name === 'sha') return get.is.versus() ? limit + 3 : Infinity
        },
      },
    },
  },
  texts: {
    zhuge: '诸葛连弩',
    zhuge_bg: '弩',
    zhuge_info: info,
    zhuge_skill: '诸葛连弩',
    zhuge_skill_info: info,
  },
}
