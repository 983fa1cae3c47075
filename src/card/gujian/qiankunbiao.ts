import { mechanismCard } from '../mechanism.ts'

export const qiankunbiao: CardFile = {
  kind: {
    ...mechanismCard,
    filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
    changeTarget: (_player, targets) => targets.addArray(targets[0]?.getNeighbours().filter((seat) => seat.countCards('he')) ?? []),
    content: [({ target }) => target.randomDiscard(false)],
    contentAfter: [() => game.delay(0.5)],
    ai: {
      order: 7,
      wuxie: () => 0,
      result: {
        player: (player, target) => {
          const hit = target ? [target, ...target.getNeighbours()] : []
          return game.countPlayer((seat) => hit.includes(seat) && seat.countCards('he') && -Math.sign(get.attitude(player, seat)))
        },
      },
      tag: { loseCard: 1, discard: 1 },
    },
  },
  texts: { qiankunbiao: '乾坤镖', qiankunbiao_info: '出牌阶段，对一名其他角色使用。随机弃置其与其相邻角色的各一张牌。' },
}
