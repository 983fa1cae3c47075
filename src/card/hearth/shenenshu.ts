import { selfTargetCard } from '../self.ts'

export const shenenshu: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'trick',
    fullskin: true,
    content: [
      ({ event, target }) => {
        event.$replaced = target.getCards('h')
        target.lose(event.$replaced).quiet()
      },
      ({ event, target }) => {
        const names = get.typeCard('basic', (name) => name !== 'du')
        if (names.length) target.directgain(Array.from({ length: event.$replaced.length + 1 }, () => game.createCard(names.randomGet())))
      },
    ],
    ai: {
      order: 1,
      result: { target: (_player, target) => Number(!target.hasCard((card) => get.type(card) !== 'basic' && get.useful(card) >= 6)) },
    },
  },
  texts: { shenenshu: '神恩术', shenenshu_info: '出牌阶段，对自己使用。将你的所有手牌（含此牌）替换为随机的基本牌。' },
}
