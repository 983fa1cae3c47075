export const swd_jiangwu: Character = {
  entry: ['male', 'shu', 4, ['yijue', 'dangping']],
  pairs: ['swd_zhaoyun'],
  intro: '飞羽十杰中的豪迈汉子，膂力过人，最重义气。他待同袍如手足，冲锋陷阵时总是一人荡开一片。',
  skills: {
    dangping: {
      trigger: { source: 'damageAfter' },
      direct: true,
      filter: (event, player) => event.getParent().name !== 'dangping' && !player.hasSkill('dangping2') && player.countCards('he') > 0,
      content: [
        ({ player, trigger: { player: hurt } }) =>
          player.askCardTarget({
            position: 'he',
            among: game.filterPlayer((seat) => seat !== player && seat !== hurt && get.distance(hurt, seat) <= 1),
            check: (card) => get.unuseful(card) + 9,
            ai: (target, player) => get.damageEffect(target, player, player),
          }),
        ({ player, target }) => {
          player.addTempSkill('dangping2')
          target.damage('nocard')
        },
      ],
    },
    dangping2: {},
  },
  texts: {
    swd_jiangwu: '疆梧',
    dangping: '荡平',
    dangping_info: '每回合限一次，当你造成伤害后，你可以弃置一张牌，对受伤角色距离1以内的另一名其他角色造成1点伤害。',
  },
}
