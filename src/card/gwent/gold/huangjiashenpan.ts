import { createGoldSpell } from '../tiers.ts'

export const gw_huangjiashenpan: CardFile = {
  kind: createGoldSpell({
    content: [
      ({ player }) => {
        const spells = get.typeCard('spell_gold', (name) => name !== 'gw_huangjiashenpan')
        player.chooseNewCard(spells, { forced: true, prompt: '请选择卡牌', ai: () => Math.random() })
      },
    ],
    ai: { order: 0.1 },
  }),
  texts: { gw_huangjiashenpan: '皇家审判', gw_huangjiashenpan_info: '获得任意一张金卡法术（皇家审判除外），然后结束出牌阶段。' },
}
