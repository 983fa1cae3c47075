export const gw_fuertaisite: Character = {
  entry: ['male', 'wei', 3, ['zhengjun']],
  skills: {
    zhengjun: {
      trigger: { player: 'zhengjun' },
      forced: true,
      group: ['zhengjun_one', 'zhengjun_draw'],
      intro: { content: '已经使用或打出过至少两张同名牌的牌有：$' },
      init: ({ storage }) => {
        storage.zhengjun = []
        storage.zhengjun_one = []
      },
      content: [
        ({ player }) => {
          player.markSkill('zhengjun', true)
          player.gainMaxHp()
          player.recover()
        },
      ],
      subSkill: {
        one: {
          trigger: { player: ['useCard', 'respondAfter'] },
          silent: true,
          filter: ({ card }, player) => card && !player.storage.zhengjun.includes(card.name),
          content: [
            ({
              event,
              player: { storage },
              trigger: {
                card: { name },
              },
            }) => {
              if (!storage.zhengjun_one.includes(name)) return void storage.zhengjun_one.push(name)
              storage.zhengjun.push(name)
              event.trigger('zhengjun')
            },
          ],
        },
        draw: {
          trigger: { player: 'phaseEnd' },
          frequent: true,
          filter: (_event, player) => player.storage.zhengjun.length > 0,
          content: [
            ({ event, player }) => {
              const { length } = player.storage.zhengjun
              if (length === 1) {
                player.draw()
                return event.finish()
              }
              event.takeTop(length)
              player.chooseCardButton(event.cards, '整军：获得其中一张牌', true).set('ai', ({ link }) => get.useful(link))
            },
            ({ player, cards, result }) => {
              game.putOnPile(cards.filter((card) => !result.links.includes(card)))
              player.gain(result.links, 'draw')
            },
          ],
        },
      },
    },
  },
  texts: {
    gw_fuertaisite: '弗尔泰斯特',
    zhengjun: '整军',
    zhengjun_info:
      '锁定技，当你第二次使用或打出某一名称的牌时，你加1点体力上限并回复1点体力；结束阶段，你可以观看牌堆顶的X张牌并获得其中一张（X为你以此法增加的体力上限）。',
  },
}
