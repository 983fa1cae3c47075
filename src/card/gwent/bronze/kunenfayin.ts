import { bronzeSpell } from '../tiers.ts'

export const gw_kunenfayin: CardFile = {
  kind: {
    ...bronzeSpell,
    filterTarget: (_card, _player, target) => !target.hasSkill('gw_kunenfayin'),
    content: [({ target }) => target.addSkill('gw_kunenfayin')],
    ai: {
      order: 2,
      value: [5, 1],
      useful: [4, 1],
      result: { target: (player, target) => get.threaten(target, player) / (target === player ? 1.5 : 1) },
    },
  },
  skills: {
    gw_kunenfayin: {
      trigger: { player: 'damageBefore' },
      forced: true,
      nopop: true,
      mark: true,
      intro: { content: '防止所有非属性伤害（剩余个#角色的回合）' },
      init: (player) => {
        player.storage.gw_kunenfayin = Math.min(5, game.countPlayer())
        player.syncStorage('gw_kunenfayin')
      },
      onremove: true,
      filter: ({ nature }) => !nature,
      content: [({ trigger }) => trigger.cancel()],
      group: 'gw_kunenfayin_count',
      subSkill: { count: { trigger: { global: 'phaseEnd' }, silent: true, content: [({ player }) => player.countDown('gw_kunenfayin')] } },
      ai: {
        nodamage: true,
        effect: { target: (card) => (get.tag(card, 'damage') && !get.tag(card, 'natureDamage') ? [0, 0] : undefined) },
      },
    },
  },
  texts: {
    gw_kunenfayin: '昆恩法印',
    gw_kunenfayin_info: '出牌阶段，对一名角色使用。防止其受到的所有非属性伤害，持续X个角色的回合（X为存活角色数且至多为5）。',
  },
}
