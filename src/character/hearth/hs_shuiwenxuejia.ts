export const hs_shuiwenxuejia: Character = {
  entry: ['male', 'wu', 3, ['kekao']],
  skills: {
    kekao: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) => {
          const tricks = Object.keys(lib.card).filter((name) => lib.card[name].type === 'delay' && !game.bannedcards?.includes(name))
          player.chooseNewCard(tricks.randomGets(3), {
            skill: 'kekao',
            ai: (name) => (Math.random() * get.value({ name }, _status.event.player)) / (lib.card[name].selectTarget === -1 ? 10 : 1),
          })
        },
      ],
      ai: { threaten: 1.6 },
    },
  },
  texts: {
    hs_shuiwenxuejia: '水文学家',
    kekao: '科考',
    kekao_info: '结束阶段，你可以从三张随机的延时锦囊牌中选择一张获得。',
  },
}
