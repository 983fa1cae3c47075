export const hs_kcthun: Character = {
  entry: ['male', 'qun', 4, ['luanji', 'xianji']],
  intro: '沉睡在黄沙之下的上古之神。信徒每献上一份祭品，那只巨眼就睁开一分。',
  skills: {
    xianji: { unique: true, forceunique: true, global: 'xianji2' },
    xianji2: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) =>
        !player.hasSkill('xianji') && (player.hasSkill('xianji3') || game.hasPlayer((seat) => seat.hasSkill('xianji'))),
      content: [
        ({ event, player }) => {
          player.removeSkill('xianji3')
          const [god] = game.filterPlayer((seat) => seat.hasSkill('xianji'))
          if (!god || !player.countCards('h')) return event.finish()
          event.target = god
          player.askDiscard({
            target: god,
            selectCard: [1, 2],
            worth: get.attitude(player, god) > 1 && 6,
            prompt: `献祭：是否弃置1~2张手牌并令${get.translation(god)}摸等量的牌？`,
            skill: 'xianji',
          })
        },
        ({ player, target, result }) => {
          target.draw(result.cards.length)
          player.storage.xianji3 = target
          player.addSkill('xianji3')
          player.addExpose(0.2)
        },
      ],
    },
    xianji3: {
      mark: 'character',
      intro: { content: '每当$对你使用一张牌，你摸一张牌' },
      onremove: true,
      trigger: { target: 'useCardToBegin' },
      forced: true,
      filter: (event, player) => event.player === player.storage.xianji3,
      content: [({ player }) => player.draw()],
    },
  },
  texts: {
    hs_kcthun: '克苏恩',
    xianji: '献祭',
    xianji_info:
      '其他角色的结束阶段，其可以弃置一至两张手牌，令你摸等量的牌；若如此做，直到其下个结束阶段，每当你对其使用一张牌，其摸一张牌。',
    xianji2: '献祭',
    xianji3: '献祭',
    xianji3_info: '锁定技，每当你献祭的对象对你使用一张牌，你摸一张牌。',
  },
}
