export const hs_loatheb: Character = {
  entry: ['male', 'wu', 5, ['duzhang']],
  intro: '瘟疫实验室里长出的真菌巨怪。在它的孢子云里，再高明的法师也念不出一句完整的咒语。',
  skills: {
    duzhang: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) =>
        !Object.keys(player.getStat('card')).some((name) => player.countUsed(name) && get.type(name, 'trick') === 'trick'),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) => -get.attitude(player, target) * Math.sqrt(target.countCards('h')),
          }),
        ({ target }) => target.addTempSkill('duzhang2', { player: 'phaseAfter' }),
      ],
    },
    duzhang2: {
      mark: true,
      marktext: '瘴',
      intro: { content: '下个回合无法使用锦囊牌' },
      mod: { cardEnabled: (card) => (get.type(card, 'trick') === 'trick' ? false : undefined) },
    },
  },
  texts: {
    hs_loatheb: '洛欧塞布',
    duzhang: '毒瘴',
    duzhang_info: '结束阶段，若你本回合未使用过锦囊牌，你可以令一名其他角色不能使用锦囊牌，直到其下个回合结束。',
    duzhang2: '毒瘴',
  },
}
