export const hs_xsylvanas: Character = {
  entry: ['female', 'qun', 3, ['busi', 'xshixin', 'xmojian']],
  intro: '战死的游侠将军，被仇敌唤醒为女妖。挣脱奴役之后，她成了所有被遗忘者的女王。',
  skills: {
    xshixin: {
      alter: true,
      trigger: { source: 'damageEnd' },
      forced: true,
      logTarget: 'player',
      filter: (event, player) =>
        event.player !== player && event.victimRemains() && (!get.is.altered('xshixin') || event.player.hp >= player.hp),
      content: [({ trigger }) => trigger.player.loseHp(), ({ player }) => player.loseHp()],
    },
    xmojian: {
      trigger: { player: 'turnOverAfter' },
      direct: true,
      filter: (_event, player) => !player.isTurnedOver(),
      content: [({ player }) => player.askUse({ name: 'sha' })],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    hs_xsylvanas: '希尔瓦娜斯',
    xshixin: '蚀心',
    xshixin_info: '锁定技，当你对其他角色造成伤害后，其与你各失去1点体力。',
    xshixin_info_alter: '锁定技，当你对其他角色造成伤害后，若其体力值不小于你，其与你各失去1点体力。',
    xmojian: '魔箭',
    xmojian_info: '当你的武将牌翻至正面后，你可以视为使用一张无距离限制的【杀】。',
  },
}
