export const huanggai: Character = {
  entry: ['male', 'wu', 4, ['kurou']],
  intro:
    '字公覆，零陵泉陵人，历仕孙坚、孙策、孙权三代的老将。赤壁之战献火攻之计，诈降曹操，乘东南风纵火焚尽曹军战船。战中中箭落水，几乎冻死，幸被韩当救起。',
  skills: {
    kurou: {
      audio: 4,
      enable: 'phaseUse',
      prompt: '失去一点体力并摸两张牌',
      content: [({ player }) => player.loseHp(), ({ player }) => player.draw(2)],
      ai: {
        order: 1,
        result: { player: (player) => (player.hp < 3 || player.countCards('h') >= player.hp - 1 ? -1 : 1) },
      },
    },
  },
  texts: {
    huanggai: '黄盖',
    kurou: '苦肉',
    kurou_info: '出牌阶段，你可以失去1点体力，然后摸两张牌。',
  },
}
