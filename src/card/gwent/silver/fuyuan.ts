import { silverSpell } from '../tiers.ts'

export const gw_fuyuan: CardFile = {
  kind: {
    ...silverSpell,
    vanish: true,
    enable: false,
    savable: true,
    selectTarget: -1,
    content: [({ target }) => target.recover(), ({ target }) => target.draw()],
    ai: { order: 6, value: [8, 6.5, 5, 4], useful: 10, result: { target: 2 }, tag: { recover: 1, save: 1 } },
  },
  texts: { gw_fuyuan: '复原', gw_fuyuan_info: '对一名濒死的角色使用。其回复1点体力并摸一张牌。' },
}
