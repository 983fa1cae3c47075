export const ow_tianshi: Character = {
  entry: ['female', 'qun', 3, ['shouhu', 'ziyu', 'feiying']],
  intro:
    '战争夺走了她的双亲，她因此成为一名医生，并终生厌恶武力。她穿着自己设计的带翼急救服飞越火线，哪里有呼救就落向哪里，许多伤员都说，自己曾见过真正的天使。',
  skills: {
    shouhu: {
      mod: { cardEnabled: (card) => (card.name === 'sha' ? false : undefined) },
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', 'sha') > 0,
      filterCard: { name: 'sha' },
      filterTarget: (_card, player, target) => target !== player && target.isDamaged(),
      content: [({ target }) => target.recover()],
      ai: { order: 7, threaten: 2, result: { target: (player, target) => get.recoverEffect(target, player, target) } },
    },
    ziyu: {
      alter: true,
      trigger: { global: 'phaseEnd' },
      direct: true,
      filter: () => game.phaseNumber % (get.is.altered('ziyu') ? 6 : 4) === 0,
      content: [({ player }) => player.chooseDrawRecover(get.prompt('ziyu')).set('logSkill', 'ziyu')],
    },
  },
  texts: {
    ow_tianshi: '天使',
    shouhu: '守护',
    shouhu_info: '你不能使用【杀】。出牌阶段，你可以弃置一张【杀】，令一名已受伤的其他角色回复1点体力。',
    ziyu: '自愈',
    ziyu_info: '全场每进行四个回合，该回合结束时，你可以摸一张牌或回复1点体力。',
    ziyu_info_alter: '全场每进行六个回合，该回合结束时，你可以摸一张牌或回复1点体力。',
  },
}
