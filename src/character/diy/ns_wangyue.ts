export const ns_wangyue: Character = {
  entry: ['male', 'qun', 4, ['nsjianshu', 'nscangjian']],
  title: '#p玩家设计·京师剑客',
  skills: {
    nsjianshu: {
      trigger: { player: 'shaBegin' },
      forced: true,
      priority: -1,
      filter: ({ directHit }, player) => !directHit && player.getEquip(1),
      content: [({ trigger }) => void (trigger.shanRequired = (trigger.shanRequired ?? 1) + 1)],
    },
    nscangjian: {
      trigger: { source: 'damageEnd' },
      direct: true,
      filter: ({ player: victim }) => victim.isAlive() && victim.countCards('e') > 0,
      content: [
        ({ player, trigger: { player: victim } }) =>
          player.gainPlayerCard(victim, 'e', get.prompt('nscangjian', victim)).set('logSkill', ['nscangjian', victim]),
      ],
    },
  },
  texts: {
    ns_wangyue: '王越',
    nsjianshu: '剑术',
    nsjianshu_info: '锁定技，若你装备了武器，你的【杀】需要多一张【闪】才能抵消。',
    nscangjian: '藏剑',
    nscangjian_info: '当你对一名角色造成伤害后，你可以获得其装备区里的一张牌。',
  },
}
