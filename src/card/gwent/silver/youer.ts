import { silverSpell } from '../tiers.ts'

export const gw_youer: CardFile = {
  kind: {
    ...silverSpell,
    vanish: true,
    filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
    content: [
      ({ player, target }) => {
        target.addSkill('gw_youer')
        target.stash('gw_youer', target.getCards('h'))
        player.draw()
      },
    ],
    ai: {
      order: 10,
      value: 7,
      useful: [3, 1],
      result: {
        target: (player, target) => {
          if (target.hasSkillTag('noh')) return 3
          return -Math.sqrt(target.countCards('h')) - (player.hasSha() && player.canUse('sha', target) ? 2 : 0)
        },
      },
    },
  },
  skills: {
    gw_youer: {
      trigger: { global: 'phaseEnd' },
      forced: true,
      audio: false,
      marktext: '饵',
      intro: { content: 'cards' },
      onremove: true,
      content: [
        ({ player }) => {
          player.gain(player.unstash('gw_youer'), 'draw')
          player.removeSkill('gw_youer')
        },
      ],
    },
  },
  texts: { gw_youer: '诱饵', gw_youer_info: '将一名其他角色的所有手牌移出游戏，然后摸一张牌；当前回合结束时，其将这些牌收回手牌。' },
}
