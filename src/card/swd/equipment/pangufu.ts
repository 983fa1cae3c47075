import { createArtifact, createWeapon } from './gear.ts'

export const pangufu: CardFile = {
  kind: createArtifact(createWeapon(4, ['pangufu'], 8)),
  skills: {
    pangufu: {
      trigger: { source: 'damageEnd' },
      forced: true,
      priority: 55,
      filter: ({ player: hurt, _notrigger }) => hurt.countCards('he') > 0 && !_notrigger.includes(hurt),
      content: [({ trigger }) => trigger.player.chooseToDiscard('he', true)],
    },
  },
  texts: { pangufu: '盘古斧', pangufu_info: '锁定技，每当你造成伤害后，受伤角色须弃置一张牌。' },
}
