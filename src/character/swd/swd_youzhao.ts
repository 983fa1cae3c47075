export const swd_youzhao: Character = {
  entry: ['male', 'shu', 4, ['longdan', 'yuchen']],
  intro: '飞羽十杰中的白袍小将，名门之后，枪法得自家传。他心高气傲，一身征尘也掩不住少年的锐气。',
  skills: {
    yuchen: {
      trigger: { player: ['useCard', 'respondAfter'] },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('he')),
      filter: ({ cards }, player) => _status.currentPhase !== player && cards?.some((card) => get.color(card) === 'black'),
      content: [
        ({ player, trigger }) =>
          player
            .askTarget({
              ai: (target, player) => -get.attitude(player, target),
            })
            .set('autodelay', trigger.name === 'respond' ? 0.5 : 1),
        ({ player, target }) => player.discardPlayerCard(target, 'he', true),
      ],
      ai: { threaten: 0.7 },
    },
  },
  texts: {
    swd_youzhao: '游兆',
    yuchen: '浴尘',
    yuchen_info: '每当你于回合外使用或打出黑色牌时，你可以弃置一名其他角色的一张牌。',
  },
}
