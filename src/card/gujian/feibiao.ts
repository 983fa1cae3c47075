import { dart } from '../dart.ts'
import { mechanismCard } from '../mechanism.ts'

export const feibiao: CardFile = {
  kind: { ...mechanismCard, ...dart, filterTarget: (_card, player, target) => get.distance(player, target) > 1 },
  texts: { feibiao: '飞镖', feibiao_info: '出牌阶段，对距离1以外的一名角色使用。其弃置一张黑色手牌，或失去1点体力。' },
}
