export const lingtong: Character = {
  entry: ['male', 'wu', 4, ['xuanfeng']],
  pairs: ['ganning'],
  intro:
    '字公绩，吴郡余杭人，凌操之子。十五岁时父亲死于甘宁箭下，他代领其兵。逍遥津一战率三百亲兵死战，护送孙权脱险，部众尽没，自己身负重伤潜水而还。',
  skills: {
    xuanfeng: {
      audio: 2,
      trigger: { player: ['loseEnd', 'phaseDiscardEnd'] },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
      filter: ({ name, cards = [] }) => (name === 'phaseDiscard' ? cards.length >= 2 : cards.some(({ original }) => original === 'e')),
      content: [
        ({ player }) =>
          player.askTarget({
            count: [1, 2],
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, targets }) => {
          for (const target of targets) player.discardPlayerCard(target, 'he', [1, targets.length === 1 ? 2 : 1], true)
        },
      ],
      ai: { reverseEquip: true, noe: true, effect: { target: (card) => (get.type(card) === 'equip' ? [1, 3] : undefined) } },
    },
  },
  texts: {
    lingtong: '凌统',
    xuanfeng: '旋风',
    xuanfeng_info: '当你失去装备区里的牌后，或于弃牌阶段弃置了至少两张牌后，你可以弃置一至两名其他角色的共计至多两张牌。',
  },
}
