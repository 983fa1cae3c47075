export const yxs_weizhongxian: Character = {
  entry: ['male', 'qun', 3, ['zhuxin', 'wlianhuan']],
  intro:
    '北直隶肃宁人，本是市井无赖，自阉入宫，靠结交熹宗的乳母客氏而得势。他任司礼监秉笔太监，提督东厂，广植党羽，残害东林党人，号称“九千岁”，生祠遍布天下。崇祯帝即位后将他贬逐，他在途中自缢。',
  skills: {
    zhuxin: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) => player.chooseToCompare(target),
        ({ target, result }) => {
          if (result.bool) target.damage()
        },
      ],
      ai: { order: 8, result: { target: (player, target) => get.damageEffect(target, player, target) } },
    },
    wlianhuan: {
      trigger: { source: 'damageBegin' },
      direct: true,
      filter: ({ card }, player) => card?.name === 'sha' && player.countCards('e') > 0,
      content: [
        ({ player, trigger: { player: hurt } }) =>
          player.askDiscard({
            target: hurt,
            position: 'e',
            worth: get.attitude(player, hurt) < 0 && 7,
            prompt2: '弃置一张装备区内的牌使伤害+1',
          }),
        ({ trigger }) => void trigger.num++,
      ],
    },
  },
  texts: {
    yxs_weizhongxian: '魏忠贤',
    zhuxin: '诛心',
    zhuxin_info: '出牌阶段限一次，你可以与一名其他角色拼点，若你赢，你对其造成1点伤害。',
    wlianhuan: '连环',
    wlianhuan_info: '当你使用【杀】造成伤害时，你可以弃置装备区里的一张牌，令此伤害+1。',
  },
}
