import { createAdventure } from './adventure.ts'

export const gwmaoxian_gaier: CardFile = {
  kind: createAdventure('gw_gaier', {
    filterTarget: true,
    content: [
      ({ player, target }) =>
        player
          .chooseControlList(
            '选择一项',
            ['增加', '减少'].map((change) => `令${get.translation(target)}${change}一点体力和体力上限`),
            true,
          )
          .set('choice', get.attitude(player, target) > 0 ? 0 : 1),
      ({ target, result }) => {
        if (result.index === 0) {
          target.gainMaxHp(true)
          target.recover()
        } else {
          target.loseHp()
          target.loseMaxHp(true)
        }
      },
    ],
    ai: { result: { player: (_player, target) => (target ? (target.hasSkillTag('maixie_hp') ? 1.5 : 1) / Math.sqrt(target.hp + 1) : 0) } },
  }),
  texts: { gwmaoxian_gaier: '盖尔', gwmaoxian_gaier_info: '令一名角色增加或减少1点体力和体力上限，然后结束出牌阶段' },
}
