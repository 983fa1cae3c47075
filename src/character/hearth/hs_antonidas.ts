export const hs_antonidas: Character = {
  entry: ['male', 'wei', 3, ['yanshu', 'bingshuang']],
  intro: '魔法之城的大法师，桃李满天下。他随手丢开的每一页咒语，都会化作一团火球。',
  skills: {
    yanshu: {
      trigger: { player: 'discardAfter' },
      frequent: true,
      usable: 1,
      filter: ({ cards }) => !!lib.card.liuxinghuoyu && cards.some((card) => get.type(card) !== 'basic'),
      content: [({ player }) => player.gainNew({ name: 'liuxinghuoyu', suit: 'red' })],
    },
    bingshuang: {
      trigger: { source: 'damageEnd' },
      logTarget: 'player',
      filter: (event) => event.card && get.type(event.card) === 'trick' && event.victimRemains() && !event.player.isTurnedOver(),
      check: ({ player: victim }, player) => !victim.hasSkillTag('noturn') && get.attitude(player, victim) <= 0,
      content: [
        ({ trigger }) => {
          trigger.player.draw(2)
          trigger.player.turnOver()
        },
      ],
    },
  },
  texts: {
    hs_antonidas: '安东尼达斯',
    yanshu: '炎舞',
    yanshu_info: '每回合限一次，当你弃置非基本牌后，你可以获得一张【流星火羽】。',
    bingshuang: '冰枪',
    bingshuang_info: '当你使用普通锦囊牌对武将牌正面朝上的角色造成伤害后，你可以令其摸两张牌并翻面。',
  },
}
