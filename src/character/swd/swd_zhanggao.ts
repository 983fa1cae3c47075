export const swd_zhanggao: Character = {
  entry: ['male', 'wei', 4, ['yicong', 'poxing']],
  intro: '魏国名将张郃之孙，与暮云自幼一同习武。他为人忠厚仗义，弓马精熟，越是面对强敌越不肯退让。',
  skills: {
    poxing: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event, player) => event.player.hp > player.hp,
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    swd_zhanggao: '张诰',
    poxing: '破星',
    poxing_info: '锁定技，你对体力值大于你的角色造成的伤害+1。',
  },
}
