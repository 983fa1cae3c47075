export const old_huaxiong: Character = {
  entry: ['male', 'qun', 6, ['shiyong']],
  skills: {
    shiyong: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: ({ card, source }) => card?.name === 'sha' && (get.color(card) === 'red' || source?.hasSkill('jiu')),
      content: [({ player }) => player.loseMaxHp()],
    },
  },
  texts: {
    old_huaxiong: '旧华雄',
    shiyong: '恃勇',
    shiyong_info: '锁定技，当你受到红色【杀】或【酒】【杀】造成的伤害后，你减1点体力上限。',
  },
}
