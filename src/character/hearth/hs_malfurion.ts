export const hs_malfurion: Character = {
  entry: ['male', 'wu', 4, ['jihuo']],
  intro: '第一位德鲁伊，在梦境中守护了自然一万年。他一旦醒来，整片森林的力量都随之苏醒。',
  pairs: ['hs_malorne'],
  skills: {
    jihuo: {
      trigger: { player: 'phaseAfter' },
      direct: true,
      priority: -50,
      filter: ({ skill }, player) => skill !== 'jihuo' && player.countCards('h') > 0,
      content: [({ player }) => player.askDiscard({ check: get.unuseful2 }), ({ player }) => player.insertPhase()],
      ai: { threaten: 1.2 },
    },
  },
  texts: {
    hs_malfurion: '玛法里奥',
    jihuo: '激活',
    jihuo_info: '回合结束后，若此回合不是由此技能获得的，你可以弃置一张手牌，进行一个额外的回合。',
  },
}
