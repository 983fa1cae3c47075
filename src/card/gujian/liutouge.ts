import { mechanismCard } from '../mechanism.ts'

export const liutouge: CardFile = {
  kind: {
    ...mechanismCard,
    filterTarget: true,
    content: [({ player, target }) => (player.getEnemies().includes(target) ? target.getDebuff() : target.getBuff())],
    ai: { order: 4, value: 5, result: { player: (player, target) => (target && get.attitude(player, target) ? 1 : 0) } },
  },
  texts: {
    liutouge: '六骰格',
    liutouge_info: '出牌阶段，对一名角色使用。若其是你的敌人，其受到一个随机的负面效果；否则其获得一个随机的正面效果。',
  },
}
