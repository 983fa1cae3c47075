export const boss_zhuque: Character = {
  entry: ['female', 'shen', 4, ['boss_shenyi', 'boss_fentian', 'boss_chiyan2'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_fentian: {
      global: 'boss_fentian2',
      trigger: { source: 'damageBegin' },
      forced: true,
      // Must run before skills that increase fire damage.
      priority: 1,
      filter: ({ nature }) => nature !== 'fire',
      content: [({ trigger }) => void (trigger.nature = 'fire')],
      mod: {
        cardUsable: (card) => (get.color(card) === 'red' ? Infinity : undefined),
        targetInRange: (card) => (get.color(card) === 'red' ? true : undefined),
        wuxieRespondable: (card, player, target) => (get.color(card) === 'red' && player !== target ? false : undefined),
      },
    },
    boss_fentian2: {
      mod: {
        cardRespondable: (_card, player) => {
          const { player: user, card } = _status.event.getParent()
          if (card && user !== player && user?.hasSkill('boss_fentian') && get.color(card) === 'red') return false
        },
      },
    },
  },
  texts: {
    boss_zhuque: '朱雀',
    boss_fentian: '焚天',
    boss_fentian_info: '锁定技，你造成的伤害均视为火焰伤害；你使用红色牌无距离和次数限制，且不能被其他角色响应。',
  },
}
