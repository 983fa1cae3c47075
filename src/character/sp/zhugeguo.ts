export const zhugeguo: Character = {
  entry: ['female', 'shu', 3, ['yuhua', 'qirang']],
  intro: '传说中诸葛亮的女儿，不见于正史。自幼倾心仙道，在成都西南的乘烟观修行，精于禳斗之法，最终羽化登仙。',
  skills: {
    yuhua: {
      audio: 2,
      trigger: { player: 'phaseDiscardBegin' },
      forced: true,
      // This trigger has no effect, but shows players why 诸葛果 keeps more cards than her hand limit.
      filter: (_event, player) =>
        player.countCards('h') > player.getHandcardLimit() && player.hasCard((card) => get.type(card) !== 'basic'),
      content: [],
      mod: {
        ignoredHandcard: (card) => get.type(card) !== 'basic' || undefined,
        cardDiscardable: (card, _player, during) => (during === 'phaseDiscard' && get.type(card) !== 'basic' ? false : undefined),
      },
    },
    qirang: {
      audio: 2,
      trigger: { player: 'equipEnd' },
      frequent: true,
      content: [
        ({ player }) => {
          const trick = get.cardPile((card) => get.type(card, 'trick') === 'trick')
          if (trick) player.gain(trick, 'gain2')
        },
      ],
      ai: { threaten: 1.3, effect: { target: (card) => (get.type(card) === 'equip' ? [1, 3] : undefined) } },
    },
  },
  texts: {
    zhugeguo: '诸葛果',
    yuhua: '羽化',
    yuhua_info: '锁定技，你的非基本牌不计入手牌上限，且不能于弃牌阶段弃置。',
    qirang: '祈禳',
    qirang_info: '当装备牌进入你的装备区后，你可以从牌堆或弃牌堆中获得一张锦囊牌。',
  },
}
