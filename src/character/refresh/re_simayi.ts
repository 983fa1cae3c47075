export const re_simayi: Character = {
  entry: ['male', 'wei', 3, ['refankui', 'reguicai']],
  skills: {
    refankui: {
      inherit: 'fankui',
      audio: 2,
      filter: ({ num, source }, player) => num > 0 && source && source !== player && source.countGainableCards(player, 'he') > 0,
      content: [
        ({ player, trigger: { source, num } }) => {
          const take = player.gainPlayerCard(get.prompt('fankui', source), source, get.buttonValue, [1, num])
          take.set('logSkill', ['refankui', source])
        },
      ],
    },
    reguicai: {
      inherit: 'guicai',
      audio: 2,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [({ player }) => player.rejudge('reguicai', 'he')],
    },
  },
  texts: {
    re_simayi: '界司马懿',
    refankui: '反馈',
    refankui_info: '当你受到其他角色造成的伤害后，你可以获得其至多X张牌（X为伤害值）。',
    reguicai: '鬼才',
    reguicai_info: '当一名角色的判定牌亮出后，你可以打出一张牌代替之。',
  },
}
