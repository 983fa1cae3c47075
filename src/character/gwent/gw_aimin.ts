export const gw_aimin: Character = {
  entry: ['female', 'wu', 3, ['huanshu']],
  skills: {
    huanshu: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0 && !player.hasSkill('huanshu2'),
      content: [
        ({ player }) =>
          player
            .chooseCard(get.prompt2('huanshu'))
            .set('ai', (card) => 6 - get.value(card))
            .orEnd(),
        ({ player, result }) => {
          player.$give(1, player)
          player.logSkill('huanshu')
          player.addSkill('huanshu2')
          player.stash('huanshu2', result.cards)
        },
      ],
      ai: { threaten: 1.4 },
    },
    huanshu2: {
      group: 'huanshu3',
      trigger: { global: 'useCard' },
      forced: true,
      intro: {
        nocount: true,
        content: ([card]: Card[], player: Player) =>
          card && player.isUnderControl(true)
            ? `当一名敌方角色使用${get.translation(get.color(card))}锦囊牌时，移去${get.translation(card)}，取消锦囊的效果，并摸两张牌`
            : '当一名敌方角色使用与“幻术”牌颜色相同的锦囊牌时，移去“幻术”牌，取消锦囊的效果，并摸两张牌',
      },
      filter: ({ card, player: user, finished }, player) =>
        !finished &&
        get.type(card, 'trick') === 'trick' &&
        player.stashed('huanshu2').some((laid) => get.color(laid) === get.color(card)) &&
        player.getEnemies().includes(user),
      content: [
        () => game.delayx(),
        ({ player, trigger }) => {
          for (const seat of [player, trigger.player]) seat.addExpose(0.1)
          player.showCards(player.stashed('huanshu2'), `${get.translation(player)}发动了【幻术】`)
        },
        ({ player, trigger }) => {
          player.removeSkill('huanshu2')
          trigger.cancel()
          player.draw(2)
        },
      ],
    },
    huanshu3: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      content: [
        ({ player }) => {
          for (const card of player.unstash('huanshu2')) {
            player.$throw(card)
            game.log(player, '弃置了', card)
            card.discard()
          }
          player.removeSkill('huanshu2')
        },
      ],
    },
  },
  texts: {
    gw_aimin: '艾敏',
    huanshu: '幻术',
    huanshu2: '幻术',
    huanshu3: '幻术',
    huanshu_info:
      '结束阶段，你可以将一张手牌背面朝上置于武将牌上；当敌方角色使用与之颜色相同的锦囊牌时，你展示并移去此牌，取消该锦囊，然后摸两张牌。准备阶段，你移去此牌。',
  },
}
