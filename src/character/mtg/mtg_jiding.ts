export const mtg_jiding: Character = {
  entry: ['male', 'qun', 4, ['mbaizhan', 'msilian']],
  intro: '生于塞洛斯街巷的战士，身负刀枪不入的护体金光。年少时的傲慢害死了同伴，从此他走遍各个时空，总把自己挡在别人与灾祸之间。',
  skills: {
    mbaizhan: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: ({ num }) => num > 0,
      content: [({ player, trigger }) => player.changeHujia(trigger.num)],
      ai: { damageBonus: true },
    },
    msilian: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => player.hujia > 0,
      check: (_event, player) => player.hujia > 1 && player.hp > 1,
      content: [
        ({ player }) => {
          player.storage.msilian = player.hujia
          player.changeHujia(-player.hujia)
          player.insertPhase()
        },
      ],
      group: ['msilian_hp', 'msilian_draw'],
      subSkill: {
        draw: {
          trigger: { player: 'phaseDrawBegin' },
          silent: true,
          filter: (event) => event.getParent('phase').skill === 'msilian',
          content: [({ player, trigger }) => void (trigger.num += player.storage.msilian - 2)],
        },
        hp: {
          trigger: { player: 'phaseAfter' },
          silent: true,
          filter: ({ skill }, player) => skill === 'msilian' && !player.getStat('damage'),
          content: [({ player }) => player.loseHp()],
        },
      },
    },
  },
  texts: {
    mtg_jiding: '基定',
    mbaizhan: '百战',
    mbaizhan_info: '锁定技，当你造成伤害后，你获得等量的护甲。',
    msilian: '祀炼',
    msilian_info:
      '结束阶段，你可以失去所有护甲，进行一个额外的回合，其摸牌阶段的摸牌数等于失去的护甲数；若你在该回合没有造成伤害，你失去1点体力。',
  },
}
