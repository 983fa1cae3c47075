export const guanzhang: Character = {
  entry: ['male', 'shu', 4, ['fuhun']],
  intro:
    '关兴是关羽的次子，张苞是张飞的长子。二人在伐吴前争当先锋，随后结为兄弟，并肩为父报仇；此后同随诸葛亮北伐，是蜀汉后辈中的翘楚，可惜都英年早逝。',
  skills: {
    fuhun: {
      audio: 2,
      enable: ['chooseToUse', 'chooseToRespond'],
      position: 'h',
      filterCard: true,
      selectCard: 2,
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.countCards('h') >= 2,
      prompt: '将两张手牌当杀使用或打出',
      derivation: ['wusheng', 'paoxiao'],
      check: (card) => {
        const { player, name } = _status.event
        if (player.hasSkill('wusheng') && get.color(card) === 'red') return 0
        if (name === 'chooseToRespond') return card.name === 'sha' ? 0 : 6 - get.useful(card)
        return (player.countCards('h') < 4 ? 6 : 7) - get.useful(card)
      },
      group: 'fuhun2',
      ai: {
        respondSha: true,
        order: (_skill, player) => ((player.hasSkill('wusheng') && player.hasSkill('paoxiao')) || player.countCards('h') < 4 ? 1 : 4),
      },
    },
    fuhun2: {
      trigger: { source: 'damageAfter' },
      forced: true,
      filter: (event, player) => !player.hasSkill('fuhun3') && event.getParent().skill === 'fuhun',
      content: [
        ({ player }) => {
          for (const skill of ['wusheng', 'paoxiao', 'fuhun3']) player.addTempSkill(skill)
        },
      ],
    },
    fuhun3: {},
  },
  texts: {
    guanzhang: '关兴张苞',
    fuhun: '父魂',
    fuhun_info: '你可以将两张手牌当【杀】使用或打出；当你以此法使用的【杀】造成伤害后，你获得【武圣】和【咆哮】直到回合结束。',
    fuhun2: '父魂',
  },
}
