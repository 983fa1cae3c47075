import { bronzeSpell } from '../tiers.ts'

export const gw_zumoshoukao: CardFile = {
  kind: {
    ...bronzeSpell,
    filterTarget: (_card, _player, target) => target.hujia > 0 || !target.hasSkill('fengyin'),
    content: [
      ({ target }) => {
        target.addTempSkill('fengyin', { player: 'phaseAfter' })
        if (target.hujia) target.changeHujia(-1)
      },
    ],
    ai: {
      order: 9.5,
      value: [4.5, 1],
      useful: [4, 1],
      result: {
        target: (player, target) => {
          if (!target.hujia && target.hasSkill('fengyin')) return 0
          return -get.threaten(target, player, true) * (target.hujia + 1) * (target.hasSkillTag('maixie_hp') ? 1.5 : 1)
        },
      },
    },
  },
  texts: { gw_zumoshoukao: '阻魔手铐', gw_zumoshoukao_info: '令一名角色失去1点护甲，且其非锁定技失效直到其下一回合结束。' },
}
