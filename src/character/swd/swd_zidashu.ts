export const swd_zidashu: Character = {
  entry: ['male', 'wu', 3, ['shoulie', 'hudun']],
  intro: '殷商宗室的猛士，常年在山野间围猎，盾不离手。他粗中有细，一旦盯上猎物，便不会给它逃脱的机会。',
  skills: {
    shoulie: {
      trigger: { player: 'shaBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player, trigger: { target } }) =>
          player.askDiscard({
            worth: (target.countCards('h', 'shan') || target.getEquip('bagua') || target.countCards('h') > 2) && 7,
            prompt: get.prompt('shoulie', target),
          }),
        ({ trigger }) => void (trigger.directHit = true),
      ],
    },
    hudun: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: (event, player) => event.player !== player && !player.hujia,
      content: [({ player }) => player.changeHujia()],
    },
  },
  texts: {
    swd_zidashu: '子大暑',
    shoulie: '狩猎',
    shoulie_info: '每当你使用【杀】指定目标后，你可以弃置一张手牌，令此【杀】不可被其闪避。',
    hudun: '盾甲',
    hudun_info: '锁定技，每当你对其他角色造成伤害后，若你没有护甲，你获得1点护甲。',
    hudun_bg: '盾',
  },
}
