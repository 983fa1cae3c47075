export const honghuangzhili: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    modeimage: 'boss',
    enable: true,
    filterTarget: true,
    content: [
      ({ player, target }) => {
        if (target.group !== 'shen') return void target.turnOver()
        target.addSkill('honghuangzhili')
        if (target.countCards('he')) player.gainPlayerCard(target, 'he', true)
      },
    ],
    ai: {
      order: 4,
      value: 10,
      result: {
        target: (_player, target) => {
          if (target.group === 'shen') return target.countCards('he') ? -2 : 0
          return target.isTurnedOver() ? 4 : -3
        },
      },
    },
  },
  skills: {
    honghuangzhili: {
      mark: true,
      marktext: '荒',
      nopop: true,
      intro: { content: '【神裔】无效直到下家的回合开始' },
      init: (player, skill) => player.disableSkill(skill, 'boss_shenyi'),
      onremove: (player, skill) => player.enableSkill(skill),
      trigger: { global: 'phaseBegin' },
      silent: true,
      filter: (event, player) => event.player === player.next,
      content: [({ player }) => player.removeSkill('honghuangzhili')],
    },
  },
  texts: {
    honghuangzhili: '洪荒之力',
    honghuangzhili_cbg: '洪',
    honghuangzhili_info: '出牌阶段对一名角色使用。若其势力为神，你获得其一张牌，且其【神裔】无效直到下家的回合开始；否则其翻面。',
  },
}
