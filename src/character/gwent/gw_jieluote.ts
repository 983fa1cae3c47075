export const gw_jieluote: Character = {
  entry: ['male', 'qun', 6, ['fayin']],
  intro: '来自利维亚的白发猎魔人，钢剑对人，银剑对怪物，总说要保持中立，却总也做不到。',
  skills: {
    fayin: {
      trigger: { player: 'shaBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player, trigger: { target } }) => player.askDiscard({ target, position: 'he', worth: get.attitude(player, target) < 0 && 7 }),
        ({ player, trigger: { target } }) => {
          const effects: (() => unknown)[] = [
            () => target.randomDiscard(2),
            () => target.damage('fire', 'nocard'),
            () => player.changeHujia(),
            () => [target.turnOver(), target.draw()],
          ]
          if (!target.isMad()) effects.push(() => target.goMad({ player: 'phaseBegin' }))
          effects.randomGet()()
        },
      ],
    },
  },
  texts: {
    gw_jieluote: '杰洛特',
    fayin: '法印',
    fayin_info:
      '当你使用【杀】指定目标后，你可以弃置一张牌，随机执行一项：目标随机弃置两张牌；目标受到1点火焰伤害；你获得1点护甲；目标翻面并摸一张牌；目标进入混乱状态直到其下回合开始。',
  },
}
