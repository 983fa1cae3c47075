export const old_chenqun: Character = {
  entry: ['male', 'wei', 3, ['dingpin', 'oldfaen']],
  skills: {
    oldfaen: {
      audio: 'faen',
      trigger: { global: ['turnOverAfter', 'linkAfter'] },
      filter: ({ name, player: turned }) => name === 'turnOver' || turned.isLinked(),
      logTarget: 'player',
      check: ({ player: turned }, player) => get.attitude(player, turned) > 0,
      content: [({ trigger }) => trigger.player.draw()],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    old_chenqun: '旧陈群',
    oldfaen: '法恩',
    oldfaen_info: '当一名角色翻面或横置后，你可以令其摸一张牌。',
  },
}
