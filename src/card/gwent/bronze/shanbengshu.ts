import { selfTargetCard } from '../../self.ts'
import { bronzeSpell } from '../tiers.ts'

export const gw_shanbengshu: CardFile = {
  kind: {
    ...bronzeSpell,
    ...selfTargetCard,
    enable: (_card, player) => player.getEnemies().some((enemy) => enemy.countCards('e')),
    content: [
      ({ target }) => {
        const enemies = target.getEnemies()
        const discarded = enemies.flatMap((enemy) => enemy.getDiscardableCards(target, 'e')).randomGets(2)
        const owners = enemies.filter((enemy) => enemy.hasCard((card) => discarded.includes(card), 'e'))
        target.line(owners, 'green')
        for (const owner of owners) owner.discard(owner.getCards('e', (card) => discarded.includes(card))).delay = owner === owners.at(-1)
      },
    ],
    ai: { order: 9, value: [6, 1], useful: [4, 1], result: { target: 1 }, tag: { multitarget: 1, multineg: 1 } },
  },
  texts: { gw_shanbengshu: '山崩术', gw_shanbengshu_info: '出牌阶段，对自己使用。随机弃置敌方角色装备区里的两张牌。' },
}
