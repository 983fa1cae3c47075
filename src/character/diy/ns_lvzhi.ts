export const ns_lvzhi: Character = {
  entry: ['female', 'qun', 3, ['nsnongquan', 'nsdufu']],
  title: '#b玩家设计·临朝称制',
  skills: {
    nsnongquan: {
      enable: 'phaseUse',
      popup: false,
      delay: 0,
      filter: (_event, player) => player.countCards('h') === 1 && player.canUse('wuzhong', player),
      content: [({ player }) => player.useCard({ name: 'wuzhong' }, player.getCards('h'), player, 'nsnongquan')],
      ai: { order: 10, result: { player: (player) => 10 - get.value(player.getCards('h')[0]) } },
    },
    nsdufu: {
      trigger: { source: 'damageBefore' },
      direct: true,
      // Each seat can reassign the damage only once. Otherwise two owners of the skill would reassign it to each other forever.
      filter: ({ $excused }, player) => !$excused?.includes(player),
      content: [
        ({ player, trigger }) =>
          player
            .askTarget({ filter: lib.filter.notMe, ai: (target, player) => (_status.event.$avenged ? -get.attitude(player, target) : 0) })
            .set('$avenged', trigger.player.hasSkillTag('maixie_defend')),
        ({ player, target, trigger }) => {
          ;(trigger.$excused ??= []).push(player)
          trigger.source = target
          trigger.refire()
        },
      ],
    },
  },
  texts: {
    ns_lvzhi: '吕后',
    nsnongquan: '弄权',
    nsnongquan_info: '出牌阶段，你可以将最后一张手牌当【无中生有】使用。',
    nsdufu: '毒妇',
    nsdufu_info: '当你即将造成伤害时，你可以令一名其他角色成为此伤害的来源。',
  },
}
