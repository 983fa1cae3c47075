import { selfTargetCard } from '../../self.ts'
import { mechanismCard } from '../../mechanism.ts'

export const jiguanshu: CardFile = {
  kind: {
    ...mechanismCard,
    ...selfTargetCard,
    enable: (_card, player) => player.countCards('e', lib.skill.lingjianduanzao.$isForgeable) > 0,
    content: [
      ({ event, target }) => {
        const worn = target.getCards('e', lib.skill.lingjianduanzao.$isForgeable)
        const cicada = Math.random() < 1 / 3
        const relics = get.typeCard('jiqi', (name) => name.startsWith('yuchan') === cicada)
        const parts = get.typeCard('hslingjian')
        const cardForRelic = worn.randomGet()
        const forgings = worn.flatMap((card) => {
          const pool = card === cardForRelic ? relics : parts
          return pool.length ? { card, material: game.createCard(pool.randomGet()) } : []
        })
        if (!forgings.length) return event.finish()
        target.$draw(forgings.map(({ material }) => material))
        event.$forgings = forgings
        game.delay()
      },
      ({ event, target }) => {
        const { card, material } = event.$forgings.shift()
        target.supplantCard(card, lib.skill.lingjianduanzao.process!([card, material]))
        game.log(target, '煅造了', card)
        card.animate('forged', 500)
        game.delay(0.4)
        if (event.$forgings.length) event.redo()
      },
    ],
    ai: { value: 7, order: 7.5, result: { target: 1 } },
  },
  texts: {
    jiguanshu: '机关鼠',
    jiguanshu_info: '出牌阶段，对自己使用。用随机祭器煅造你装备区里的一张随机装备，然后用随机零件煅造其余的装备。',
  },
}
