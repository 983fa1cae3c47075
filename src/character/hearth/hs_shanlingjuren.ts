export const hs_shanlingjuren: Character = {
  entry: ['male', 'wu', 8, ['luoshi']],
  intro: '造物者用山岩雕成的巨人。敲打它的人，多半会被震落的石头砸到脚。',
  skills: {
    luoshi: {
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: ({ source }, player) => player.countCards('he') > 0 || source?.countCards('he') > 0,
      content: [({ player }) => player.randomDiscard(), ({ trigger }) => trigger.source?.randomDiscard()],
      ai: { maixie_defend: true },
    },
  },
  texts: {
    hs_shanlingjuren: '山岭巨人',
    luoshi: '落石',
    luoshi_info: '锁定技，当你受到伤害后，你与伤害来源各随机弃置一张牌。',
  },
}
