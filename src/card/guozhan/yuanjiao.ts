export const yuanjiao: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    enable: (_card, player) => get.mode() !== 'guozhan' || !player.isUnseen(),
    filterTarget: (_card, player, target) => {
      if (target === player || get.mode() !== 'guozhan') return target !== player
      const [own, other] = [player.identity, target.identity]
      return own !== 'unknown' && other !== 'unknown' && (own === 'ye' || own !== other)
    },
    content: [({ player, target }) => game.asyncDraw([target, player], [1, get.mode() === 'guozhan' ? 3 : 1])],
    ai: {
      basic: { order: 9, useful: 4, value: 8 },
      result: { target: 1, player: 3 },
    },
  },
  texts: {
    yuanjiao: '远交近攻',
    yuanjiao_bg: '交',
    yuanjiao_info: '对一名其他角色使用，你与其各摸一张牌',
    yuanjiao_info_guozhan: '对一名不同势力的角色使用，对方摸一张牌，然后你摸3张牌',
  },
}
