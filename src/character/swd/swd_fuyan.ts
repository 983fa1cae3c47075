export const swd_fuyan: Character = {
  entry: ['male', 'qun', 4, ['lianda']],
  intro: '行走江湖的拳师，出手又快又密，一招未老，下一招已到。他嫉恶如仇，认准的对手便要一打到底。',
  skills: {
    lianda: {
      trigger: { player: 'shaAfter' },
      direct: true,
      filter: ({ target }, player) => target.isAlive() && player.countCards('he') > 0 && !player.hasSkill('lianda2'),
      content: [
        ({ player, trigger }) =>
          player.askDiscard({ position: 'he', worth: get.effect(trigger.target, { name: 'sha' }, player, player) > 0 && 7 }),
        ({ player, trigger }) => {
          player.addTempSkill('lianda2')
          player.useCard({ name: 'sha' }, trigger.target)
        },
      ],
    },
    lianda2: {},
  },
  texts: {
    swd_fuyan: '符验',
    lianda: '连打',
    lianda_info: '每回合限一次，当你使用的【杀】对一名角色结算后，你可以弃置一张牌，视为对其再使用一张【杀】。',
  },
}
