export const swd_anka: Character = {
  entry: ['male', 'qun', 3, ['songci', 'anlianying']],
  pairs: ['swd_kama'],
  intro: '一只会说人话的黑猫，自称出身高贵，嘴上从不饶人。随赛特一行自西向东远行，危急时倒比谁都靠得住。',
  skills: {
    anlianying: {
      trigger: { player: 'loseEnd' },
      frequent: true,
      filter: ({ cards }, player) => !player.countCards('h') && cards.some(({ original }) => original === 'h'),
      content: [({ player }) => player.draw(2)],
      ai: {
        noh: true,
        effect: {
          target: ({ name }) => {
            if (name === 'guohe' || name === 'liuxinghuoyu') return 0.5
          },
        },
      },
    },
  },
  texts: {
    swd_anka: '安卡',
    anlianying: '连营',
    anlianying_info: '每当你失去最后的手牌后，你可以摸两张牌。',
  },
}
