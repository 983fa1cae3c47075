export const pal_lixiaoyao: Character = {
  entry: ['male', 'qun', 4, ['tianjian', 'yufeng']],
  intro: '余杭小镇客栈里的伙计，自幼梦想仗剑江湖。为救婶婶上仙灵岛求药，结识赵灵儿，从此踏上千里护送之路，历尽生离死别，终成一代剑侠。',
  skills: {
    tianjian: {
      alter: true,
      enable: 'phaseUse',
      usable: 1,
      viewAs: { name: 'wanjian' },
      filterCard: { name: 'sha' },
      filter: (_event, player) => player.countCards('h', 'sha') > 0,
      group: 'tianjian_discard',
      subSkill: {
        discard: {
          trigger: { source: 'damageEnd' },
          silent: true,
          filter: (event) =>
            !get.is.altered('tianjian') && event.getParent().skill === 'tianjian' && !event._notrigger.includes(event.player),
          content: [({ trigger }) => trigger.player.randomDiscard()],
        },
      },
    },
    yufeng: {
      trigger: { player: 'loseEnd' },
      forced: true,
      usable: 2,
      filter: ({ cards }, player) => player.countCards('h') < 2 && cards.some(({ original }) => original === 'h'),
      content: [({ player }) => player.draw(2 - player.countCards('h'))],
      ai: { noh: true, skillTagFilter: (player) => [1, 2].includes(player.countCards('h')) },
    },
  },
  texts: {
    pal_lixiaoyao: '李逍遥',
    tianjian: '天剑',
    tianjian_info: '出牌阶段限一次，你可以将一张【杀】当【万箭齐发】使用，因此受到伤害的角色随机弃置一张牌。',
    tianjian_info_alter: '出牌阶段限一次，你可以将一张【杀】当【万箭齐发】使用。',
    yufeng: '御风',
    yufeng_info: '锁定技，每回合限两次，当你失去手牌后，你将手牌补至两张。',
  },
}
