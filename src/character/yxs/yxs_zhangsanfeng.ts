export const yxs_zhangsanfeng: Character = {
  entry: ['male', 'wei', 4, ['zbudao', 'taiji']],
  intro:
    '名君宝，号玄玄子，元明之际的道士，武当派的开山祖师。他不修边幅，寒暑只穿一衲一蓑，行踪飘忽，明朝几位皇帝遣使寻访都未能见到。相传他观鹊蛇相斗而悟出以柔克刚的道理，创下了太极拳。',
  skills: {
    zbudao: {
      trigger: { player: 'phaseDrawBegin' },
      filter: ({ finished }) => !finished,
      check: (_event, player) => player.hasFriend(),
      content: [
        ({ player, trigger }) => {
          trigger.num++
          player.addTempSkill('zbudao2', ['phaseDrawAfter', 'phaseDrawCancelled'])
        },
      ],
      ai: { threaten: 1.3 },
    },
    zbudao2: {
      trigger: { player: 'phaseDrawEnd' },
      silent: true,
      filter: ({ cards }, player) => player.hasCard((card) => cards?.includes(card)) && game.countPlayer() > 1,
      content: [
        ({ player, trigger }) =>
          lib.skill.luobi.$offerCards(player, trigger.cards, { forced: true, prompt2: '布道：须将摸到的一张牌交给一名其他角色' }),
        ({
          player,
          result: {
            cards,
            targets: [target],
          },
        }) => {
          player.line(target, 'green')
          player.give(cards, target)
          game.delay(0.7)
        },
      ],
    },
    taiji: {
      trigger: { player: 'respond' },
      direct: true,
      filter: ({ card }, player) => card?.name === 'shan' && player.hasSha(),
      content: [({ player }) => player.chooseToUse({ name: 'sha' }, '太极：是否使用一张杀？').set('logSkill', 'taiji')],
    },
  },
  texts: {
    yxs_zhangsanfeng: '张三丰',
    zbudao: '布道',
    zbudao_info: '摸牌阶段，你可以多摸一张牌，然后将摸到的牌中的一张交给一名其他角色。',
    taiji: '太极',
    taiji_info: '当你打出【闪】时，你可以使用一张【杀】。',
  },
}
