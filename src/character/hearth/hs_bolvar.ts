export const hs_bolvar: Character = {
  entry: ['male', 'wei', 4, ['yuanzheng', 'bzhuiji']],
  intro: '王国的摄政，远征北地的圣骑士。龙火没能烧死他，只把他变成了永远燃烧的守望者。',
  skills: {
    yuanzheng: {
      trigger: { player: 'useCardToBegin' },
      direct: true,
      filter: ({ target }, player) => target && target !== player && get.distance(player, target) > 1 && target.countCards('he') > 0,
      content: [
        ({ player, trigger }) =>
          player
            .discardPlayerCard(trigger.target, 'hej', get.prompt('yuanzheng', trigger.target))
            .set('logSkill', ['yuanzheng', trigger.target]),
      ],
    },
    bzhuiji: {
      trigger: { global: 'dieAfter' },
      logTarget: 'source',
      filter: ({ source }, player) => source !== player && source?.isAlive(),
      check: ({ source }, player) => get.attitude(player, source) <= 0,
      content: [({ player }) => player.draw(2), ({ player, trigger }) => player.useCard({ name: 'juedou' }, trigger.source)],
      ai: { threaten: 1.5, expose: 0.1 },
    },
  },
  texts: {
    hs_bolvar: '伯瓦尔',
    yuanzheng: '远征',
    yuanzheng_info: '当你使用的牌对距离1以外的角色生效前，你可以弃置其区域里的一张牌。',
    bzhuiji: '追击',
    bzhuiji_info: '当一名角色被其他角色杀死后，你可以摸两张牌，并视为对杀死他的角色使用一张【决斗】。',
  },
}
