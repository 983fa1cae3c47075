import { selfTargetCard } from '../self.ts'

export const xingjiegoutong: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'trick',
    fullskin: true,
    toself: true,
    content: [
      ({ target }) => {
        target.gainMaxHp()
        target.recover()
        target.discard(target.getCards('h'))
      },
    ],
    ai: {
      order: 1,
      value: 1,
      useful: 1,
      result: {
        target: (_player, target) =>
          Number(!target.countCards('h', 'tao') && (target.countCards('h') <= 2 || (target.hp === 1 && target.maxHp > 2))),
      },
      tag: { recover: 1 },
    },
  },
  texts: { xingjiegoutong: '星界沟通', xingjiegoutong_info: '出牌阶段，对自己使用。增加1点体力上限并回复1点体力，然后弃置你的所有手牌。' },
}
