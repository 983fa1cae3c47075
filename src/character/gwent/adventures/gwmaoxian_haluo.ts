import { createAdventure } from './adventure.ts'

export const gwmaoxian_haluo: CardFile = {
  kind: createAdventure('gw_haluo', {
    filterTarget: (_card, _player, target) => target.isMinHp(),
    selectTarget: -1,
    content: [({ target }) => target.damage()],
    ai: { tag: { damage: 1 }, result: { target: -1.5 } },
  }),
  texts: { gwmaoxian_haluo: '哈洛', gwmaoxian_haluo_info: '对所有体力值最少的角色各造成1点伤害，然后结束出牌阶段' },
}
