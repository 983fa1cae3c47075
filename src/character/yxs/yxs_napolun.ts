export const yxs_napolun: Character = {
  entry: ['male', 'wei', 4, ['tongling', 'fanpu']],
  intro:
    '拿破仑·波拿巴，生于科西嘉岛，以炮兵军官的身份在法国大革命中崛起，1804年加冕称帝。他屡破反法同盟，又颁行影响深远的民法典。远征俄国失利后被放逐，次年重返巴黎，百日之后兵败滑铁卢，病逝于圣赫勒拿岛。',
  skills: {
    tongling: {
      trigger: { global: 'damageAfter' },
      forced: true,
      init: (player) => void (player.storage.tongling = 0),
      filter: ({ source }, player) => source && player.storage.tongling < 3 && player.getFriends(true).includes(source),
      content: [({ player }) => player.changeMarks('tongling')],
      intro: { content: 'mark' },
      ai: { combo: 'fanpu' },
    },
    fanpu: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.storage.tongling >= 3,
      filterTarget: (_card, player, target) => player.canUse('sha', target),
      selectTarget: [1, 3],
      multitarget: true,
      multiline: true,
      content: [
        ({ player, targets }) => {
          player.changeMarks('tongling', -3)
          player.useCard({ name: 'sha' }, targets, false)
        },
      ],
      ai: { combo: 'tongling', order: 2, result: { target: (player, target) => get.effect(target, { name: 'sha' }, player, target) } },
    },
  },
  texts: {
    yxs_napolun: '拿破仑',
    tongling: '统领',
    tongling_info: '锁定技，当你或友方角色造成伤害后，你获得一枚“统领”（至多三枚）。',
    fanpu: '反扑',
    fanpu_info: '出牌阶段限一次，你可以移去三枚“统领”，视为对攻击范围内的至多三名角色使用一张不计入次数的【杀】。',
  },
}
