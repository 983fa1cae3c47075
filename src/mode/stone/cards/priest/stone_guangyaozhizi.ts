export const stone_guangyaozhizi: Character = {
  entry: ['male', 'qun', 3, ['priest_guangyao'], ['minskin', 'stone'], [5, 3, 'priest']],
  skills: {
    priest_guangyao: {
      unique: true,
      trigger: { player: 'changeHp' },
      forced: true,
      filter: (event) => event.num !== 0,
      content: [({ player, trigger }) => player.draw(Math.abs(trigger.num))],
    },
  },
  texts: { stone_guangyaozhizi: '光耀之子', priest_guangyao: '光耀', priest_guangyao_info: '每当你的体力值变化一点，摸一张牌' },
}
