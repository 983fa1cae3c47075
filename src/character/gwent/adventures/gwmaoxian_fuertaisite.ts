import { createAdventure } from './adventure.ts'

export const gwmaoxian_fuertaisite: CardFile = {
  kind: createAdventure('gw_fuertaisite', {
    filterTarget: true,
    selectTarget: [1, 2],
    content: [({ target }) => target.changeHujia()],
    ai: {
      result: {
        target: (_player, target) => ((target.hasSkillTag('maixie_hp') ? 0.7 : 1) * (target.hp === 1 ? 1.5 : 1)) / Math.sqrt(target.hp + 1),
      },
    },
  }),
  texts: { gwmaoxian_fuertaisite: '弗尔泰斯特', gwmaoxian_fuertaisite_info: '令至多两名角色各获得1点护甲，然后结束出牌阶段' },
}
