export const hs_alleria: Character = {
  entry: ['female', 'wu', 3, ['fengxing', 'xinliegong']],
  intro: '风行者三姐妹中的长姐，箭无虚发的游侠。她追着敌人穿过了世界之门，从此音讯全无。',
  skills: {
    fengxing: {
      trigger: { player: 'loseEnd' },
      direct: true,
      filter: (_event, player) => _status.currentPhase !== player && !player.hasSkill('fengxing2') && player.countCards('he') > 0,
      content: [
        ({ player }) => {
          player.addTempSkill('fengxing2')
          player.askDiscard({ position: 'he' }).set('autodelay', 0.5)
        },
        ({ player }) => player.draw(2),
      ],
      ai: { threaten: 0.6 },
    },
    fengxing2: {},
  },
  texts: {
    hs_alleria: '奥蕾莉亚',
    fengxing: '风行',
    fengxing_info: '当你于其他角色的回合内首次失去牌后，你可以弃置一张牌，摸两张牌。',
  },
}
