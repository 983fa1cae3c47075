export const caoang: Character = {
  entry: ['male', 'wei', 4, ['kaikang']],
  pairs: ['caocao'],
  intro: '字子修，曹操长子，二十岁举孝廉。随父南征张绣，张绣降而复叛，夜袭曹营；他把自己的马让给父亲脱身，与典韦一同战死于宛城。',
  skills: {
    kaikang: {
      audio: 2,
      trigger: { global: 'shaBegin' },
      filter: ({ target }, player) => get.distance(player, target) <= 1,
      check: ({ target }, player) => get.attitude(player, target) >= 0,
      content: [
        ({ player }) => player.draw(),
        ({ event, player, trigger: { target } }) => {
          if (target === player || !target.isIn()) return event.finish()
          event.target = target
          player
            .chooseCard('he', true, `交给${get.translation(target)}一张牌`)
            .set('ai', (card) => (get.position(card) === 'e' ? -1 : card.name === 'shan' ? 1 : get.type(card) === 'equip' ? 0.5 : 0))
            .orEnd()
        },
        ({ event, player, target, result }) => {
          ;[event.$gift] = result.cards
          player.give(result.cards, target, true)
        },
        ({ event, target }) => {
          const gift: Card = event.$gift
          if (get.type(gift) !== 'equip' || target.isMin() || !target.getCards('h').includes(gift)) return event.finish()
          const worn = target.getEquip(gift)
          target
            .chooseBool(`是否装备${get.translation(gift)}？`, !worn || get.equipValue(gift, target) > get.equipValue(worn, target))
            .orEnd()
        },
        ({ event, target }) => target.equip(event.$gift),
      ],
      ai: { threaten: 1.1 },
    },
  },
  texts: {
    caoang: '曹昂',
    kaikang: '慷忾',
    kaikang_info: '当你距离1以内的角色成为【杀】的目标后，你可以摸一张牌；若其不是你，你正面朝上交给其一张牌，若为装备牌，其可以装备之。',
  },
}
