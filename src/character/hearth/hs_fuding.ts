export const hs_fuding: Character = {
  entry: ['male', 'wei', 4, ['shengdun', 'fbeifa']],
  intro: '因救下一名兽人而被放逐的老骑士。多年以后他重披战甲，高举圣剑，率军直抵冰封的王座。',
  skills: {
    fbeifa: {
      trigger: { player: 'loseEnd' },
      direct: true,
      group: ['fbeifa2', 'fbeifa3'],
      filter: ({ cards }, player) =>
        !player.countCards('h') && (player.storage.fbeifa ?? 0) < 3 && cards.some(({ original }) => original === 'h'),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) => lib.filter.targetEnabled({ name: 'sha' }, player, target),
            ai: (target, player) => get.effect(target, { name: 'sha' }, player, player),
          }),
        ({ player, target }) => {
          player.storage.fbeifa = (player.storage.fbeifa ?? 0) + 1
          player.useCard({ name: 'sha' }, target, false)
        },
      ],
      ai: { expose: 0.2 },
    },
    fbeifa2: {
      trigger: { source: 'damageAfter' },
      forced: true,
      popup: false,
      filter: (event) => event.getParent(3).name === 'fbeifa',
      content: [({ player }) => player.draw()],
    },
    fbeifa3: { trigger: { global: 'phaseBegin' }, silent: true, content: [({ player }) => void (player.storage.fbeifa = 0)] },
  },
  texts: {
    hs_fuding: '弗丁',
    fbeifa: '北伐',
    fbeifa_info: '每回合限三次，当你失去最后的手牌后，你可以视为使用一张无距离限制的【杀】；若此【杀】造成伤害，你摸一张牌。',
  },
}
