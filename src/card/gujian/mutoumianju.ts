const info = '出牌阶段限一次，你可以将一张手牌当作【杀】使用。'

export const mutoumianju: CardFile = {
  kind: { type: 'equip', subtype: 'equip2', fullskin: true, skills: ['mutoumianju_skill'], ai: { equipValue: 4 } },
  skills: {
    mutoumianju_skill: {
      enable: 'chooseToUse',
      usable: 1,
      filterCard: true,
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.countCards('h') > 0,
      prompt: '将一张手牌当杀使用',
      check: (card) => 5 - get.value(card),
      ai: {
        order: () => get.order({ name: 'sha' }) + 0.1,
        respondSha: true,
        skillTagFilter: (player, _tag, purpose) => purpose === 'use' && player.countCards('h') > 0,
      },
    },
  },
  texts: { mutoumianju: '木头面具', mutoumianju_info: info, mutoumianju_skill: '木杀', mutoumianju_skill_info: info },
}
