export const gw_xili: Character = {
  entry: ['female', 'wu', 3, ['fengjian']],
  intro: '辛特拉的幼狮，继承了上古之血，在猎魔人中间学剑长大，能于时空之间来去如风。',
  skills: {
    fengjian: {
      trigger: { player: 'useCard' },
      direct: true,
      among: (event, player) => game.filterPlayer((seat) => !event.targets.includes(seat) && player.canUse('sha', seat, false)),
      filter: ({ card }) => get.type(card, 'trick') === 'trick',
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => get.effect(target, { name: 'sha', nature: 'thunder' }, player, player),
          }),
        ({ player, target }) => {
          if (player !== game.me) game.delay()
          player.useCard({ name: 'sha', nature: 'thunder' }, target, false)
          player.addTempSkill('qianxing', { player: 'phaseBegin' })
        },
      ],
      ai: { expose: 0.2, threaten: 1.5, noautowuxie: true },
    },
  },
  texts: {
    gw_xili: '希里',
    fengjian: '风剑',
    fengjian_info: '当你使用锦囊牌时，你可以视为对一名不是此牌目标的角色使用一张不计入次数的雷【杀】，并获得潜行直到你的下回合开始。',
  },
}
