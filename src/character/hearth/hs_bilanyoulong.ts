export const hs_bilanyoulong: Character = {
  entry: ['male', 'wei', 4, ['lingzhou']],
  intro: '蓝龙军团的年轻成员，鳞片间流淌着奥术。它念咒时溢出的魔力，足够身边的人受用。',
  skills: {
    lingzhou: {
      trigger: { player: 'useCard' },
      direct: true,
      filter: (event) => get.type(event.card, 'trick') === 'trick' && !get.is.converted(event),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return attitude > 0 ? attitude + Number(target === player) + (target.hp === 1 ? 3 : target.hp === 2 ? 1 : 0) : attitude
            },
          }),
        ({ target }) => target.chooseDrawRecover(true),
      ],
      ai: { expose: 0.2, threaten: 1.5, noautowuxie: true },
    },
  },
  texts: {
    hs_bilanyoulong: '碧蓝幼龙',
    lingzhou: '灵咒',
    lingzhou_info: '当你使用非转化的锦囊牌时，你可以令一名角色摸一张牌或回复1点体力。',
  },
}
