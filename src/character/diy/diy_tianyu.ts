export const diy_tianyu: Character = {
  entry: ['male', 'wei', 4, ['chezhen', 'youzhan']],
  intro:
    '字国让，渔阳雍奴人，早年追随刘备，后归曹操。随曹彰征代郡时以战车结成圆阵，大破伏兵。久镇北疆，屡破乌桓、鲜卑，又在成山截击吴军，为官清俭，年八十二卒。',
  skills: {
    chezhen: {
      mod: {
        globalFrom: (from, _to, distance) => (from.countCards('e') ? distance - 1 : distance),
        globalTo: (_from, to, distance) => (to.countCards('e') ? distance : distance + 1),
      },
    },
    youzhan: {
      trigger: { global: 'shaBefore' },
      direct: true,
      filter: ({ target, finished }, player) =>
        !finished && get.distance(player, target) <= 1 && player.countCards('he', { type: 'equip' }) > 0,
      content: [
        ({ player, trigger: { player: attacker, target } }) =>
          player.askDiscard({
            target,
            filterCard: { type: 'equip' },
            position: 'he',
            worth: get.attitude(player, attacker) < 0 && get.attitude(player, target) > 0 && 7,
          }),
        ({ event, trigger }) => {
          event.youdiinfo = { source: trigger.player, evt: trigger }
          trigger.target.useCard({ name: 'youdishenru' })
        },
      ],
    },
  },
  texts: {
    diy_tianyu: '田豫',
    chezhen: '车阵',
    chezhen_info: '锁定技，若你的装备区里有牌，你计算与其他角色的距离-1；若没有牌，其他角色计算与你的距离+1。',
    youzhan: '诱战',
    youzhan_info: '当你距离1以内的角色成为【杀】的目标时，你可以弃置一张装备牌，令其视为使用一张【诱敌深入】。',
  },
}
