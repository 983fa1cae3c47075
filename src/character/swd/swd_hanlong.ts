export const swd_hanlong: Character = {
  entry: ['male', 'wei', 4, ['ciqiu', 'siji']],
  intro: '曹魏的剑客，铜雀尊者之一，惯于潜行伺机。他曾孤身深入塞外刺杀鲜卑的首领，一击而定北疆。',
  texts: {
    swd_hanlong: '韩龙',
  },
}
