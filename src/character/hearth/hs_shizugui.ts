export const hs_shizugui: Character = {
  entry: ['male', 'wu', 3, ['szbianshen']],
  skills: {
    szbianshen: {
      unique: true,
      forceunique: true,
      skillAnimation: true,
      trigger: { player: 'phaseBefore' },
      $listShapes: () => {
        const seated = [...game.players, ...game.dead].flatMap(({ name, name1, name2 }) => [name, name1, name2])
        return get.gainableCharacters((entry, id) => entry[2] >= 5 && !seated.includes(id))
      },
      filter: () => game.roundNumber >= 3 && lib.skill.szbianshen.$listShapes().length > 0,
      check: (_event, player) => player.hp <= 2,
      content: [
        ({ player }) =>
          player
            .chooseButton(['将武将牌替换为一名角色', [lib.skill.szbianshen.$listShapes().randomGets(5), 'character']], true)
            .set('ai', ({ link }) => get.rank(link, true)),
        ({ player, result }) => {
          player.awakenSkill('szbianshen')
          player.reinit('hs_shizugui', result.links[0])
          player.hp = player.maxHp
          player.update()
        },
      ],
    },
  },
  texts: {
    hs_shizugui: '始祖龟',
    szbianshen: '变身',
    szbianshen_info: '限定技，从第三轮起，回合开始前，你可以从至多五名随机的体力上限不小于5的武将中选择一名替换此武将牌，并将体力回满。',
  },
}
