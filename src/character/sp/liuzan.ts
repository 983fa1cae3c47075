export const liuzan: Character = {
  entry: ['male', 'wu', 4, ['fenyin']],
  intro: '字正明，会稽长山人，东吴将领。临敌必先披发向天高呼，放声而歌，左右应和之后才进战，战无不克。晚年征淮南时带病断后，力战而死。',
  skills: {
    fenyin: {
      audio: 2,
      trigger: { player: 'useCard' },
      frequent: true,
      usable: 3,
      filter: ({ cards }, player) =>
        cards.length === 1 &&
        _status.currentPhase === player &&
        player.storage.fenyin &&
        get.color(player.storage.fenyin) !== get.color(cards[0]),
      content: [({ player }) => player.draw()],
      group: ['fenyin2', 'fenyin3'],
    },
    fenyin2: {
      trigger: { player: 'phaseBefore' },
      silent: true,
      priority: 10,
      content: [({ player }) => void (player.storage.fenyin = null)],
    },
    fenyin3: {
      trigger: { player: 'useCard' },
      silent: true,
      priority: -1,
      filter: ({ cards }, player) => cards.length === 1 && _status.currentPhase === player,
      content: [({ player, trigger }) => void (player.storage.fenyin = trigger.cards[0])],
    },
  },
  texts: {
    liuzan: '留赞',
    fenyin: '奋音',
    fenyin_info: '每回合限三次，当你于回合内使用一张牌时，若其与你本回合使用的上一张牌颜色不同，你可以摸一张牌。',
  },
}
