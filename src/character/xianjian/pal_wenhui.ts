export const pal_wenhui: Character = {
  entry: ['female', 'shu', 4, ['huxi', 'longxiang']],
  intro: '出身将门的郡主，天生神力，性情豪爽。因不愿远嫁和亲而离家出走，与南宫煌不打不相识，一路吵吵闹闹，患难与共。',
  skills: {
    huxi: {
      enable: 'chooseToUse',
      viewAs: { name: 'sha' },
      filterCard: () => false,
      selectCard: -1,
      prompt: '失去一点体力并获得一点护甲，视为使用一张杀',
      precontent: [({ player }) => player.loseHp(), ({ player }) => player.changeHujia()],
      ai: { order: () => (_status.event.player.hp <= 2 ? 0 : 2), respondSha: true, skillTagFilter: (_player, _tag, arg) => arg === 'use' },
    },
    longxiang: {
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      filter: ({ target }, player) => target.countCards('h') > player.countCards('h'),
      check: ({ target }, player) => get.attitude(player, target) < 0,
      content: [({ player, trigger: { target } }) => target.randomDiscard('h', target.countCards('h') - player.countCards('h'))],
    },
  },
  texts: {
    pal_wenhui: '温慧',
    huxi: '虎袭',
    huxi_info: '当你需要使用【杀】时，你可以失去1点体力并获得1点护甲，视为使用一张【杀】。',
    longxiang: '龙翔',
    longxiang_info: '当你使用【杀】指定目标后，你可以令其随机弃置手牌，直到其手牌数与你相同。',
  },
}
