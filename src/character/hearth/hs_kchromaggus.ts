export const hs_kchromaggus: Character = {
  entry: ['male', 'wei', 4, ['fenlie']],
  intro: '用五色龙血拼凑出的双头巨兽。凡是落进它嘴里的东西，总会变成两份。',
  skills: {
    fenlie: {
      trigger: { player: 'gainAfter' },
      forced: true,
      usable: 2,
      filter: (event) => {
        const { name } = event.getParent()
        return (
          name !== 'fenlie' &&
          !(name === 'draw' && event.getParent(2).name === 'phaseDraw') &&
          event.cards?.some((card) => !lib.card[card.name].unique)
        )
      },
      content: [
        ({ player, trigger }) =>
          player.gainNew(
            trigger.cards.filter(({ name }) => !lib.card[name].unique),
            'draw',
          ),
      ],
      ai: { effect: { target: ({ name }) => (name === 'toulianghuanzhu' ? [1, 2] : undefined) } },
    },
  },
  texts: {
    hs_kchromaggus: '克洛玛古斯',
    fenlie: '分裂',
    fenlie_info: '锁定技，每回合限两次，当你获得牌后（摸牌阶段的摸牌除外），你获得这些牌的复制。',
  },
}
