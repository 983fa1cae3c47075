const info = '出牌阶段限一次，你可以永久改变一张手牌的五行属性'

export const wuxingpan: CardFile = {
  kind: { type: 'equip', subtype: 'equip5', fullskin: true, skills: ['wuxingpan_skill'] },
  skills: {
    wuxingpan_skill: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      discard: false,
      lose: false,
      prompt: '选择一张手牌永久改变其五行属性',
      content: [
        ({ player, cards }) =>
          player.chooseControl(Object.keys(lib.skill._shengke.$chart)).set('prompt', `选择${get.translation(cards[0])}的五行属性`),
        ({ cards, result }) => game.setWunature(cards[0], result.control),
      ],
    },
  },
  texts: { wuxingpan: '五行盘', wuxingpan_info: info, wuxingpan_skill: '五行', wuxingpan_skill_info: info },
}
