import { onLeaderSpell } from '../../triggers.ts'

export const stone_falifulong: Character = {
  entry: ['male', 'shu', 2, ['mage_tunfa'], ['minskin', 'stone'], [1, 1, 'mage']],
  skills: {
    mage_tunfa: {
      ...onLeaderSpell,
      unique: true,
      content: [({ player }) => player.draw()],
    },
  },
  texts: { stone_falifulong: '法力浮龙', mage_tunfa: '吞法', mage_tunfa_info: '每当己方主将使用一张法术牌，你摸一张牌' },
}
