import { createAdventure } from './adventure.ts'

export const gwmaoxian_laduoweide: CardFile = {
  kind: createAdventure('gw_laduoweide', {
    filterTarget: true,
    content: [
      ({ target }) => {
        target.addTempSkill('fengyin', { player: 'phaseAfter' })
        target.damage()
      },
    ],
    ai: { result: { target: (_player, target) => -(target.hasSkillTag('maixie_hp') ? 1.5 : 1) / Math.sqrt(target.hp + 1) } },
  }),
  texts: {
    gwmaoxian_laduoweide: '拉多维德',
    gwmaoxian_laduoweide_info: '令一名角色的非锁定技失效直到其下个回合结束，并对其造成1点伤害，然后结束出牌阶段',
  },
}
