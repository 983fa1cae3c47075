import { createAdventure } from './adventure.ts'

export const gwmaoxian_kaerweite: CardFile = {
  kind: createAdventure('gw_kaerweite', {
    filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
    selectTarget: [1, 2],
    multitarget: true,
    multiline: true,
    content: [({ player, targets }) => player.gainMultiple(targets)],
    ai: {
      result: {
        target: (_player, target) =>
          target.hasSkillTag('nolose') || target.hasSkillTag('noh') ? 0 : -1 / Math.sqrt(1 + target.countCards('h')),
      },
    },
  }),
  texts: { gwmaoxian_kaerweite: '卡尔维特', gwmaoxian_kaerweite_info: '获得至多两名其他角色的各一张手牌，然后结束出牌阶段' },
}
