import { onEntry } from '../../triggers.ts'

export const stone_zousishangfan: Character = {
  entry: ['male', 'qun', 3, ['rogue_jiaoyi'], ['minskin', 'stone'], [4, 3, 'rogue']],
  skills: {
    rogue_jiaoyi: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getLeader().countCards('e'),
      content: [
        ({ player }) =>
          player
            .getLeader()
            .chooseToDiscard('he', { type: 'equip' }, `是否弃置一张装备牌令${get.translation(player)}摸三张牌？`)
            .set('ai', (gear) => 7 - get.value(gear))
            .orEnd(),
        ({ player }) => player.draw(3),
      ],
    },
  },
  texts: {
    stone_zousishangfan: '走私商贩',
    rogue_jiaoyi: '交易',
    rogue_jiaoyi_info: '你出场时，若己方主将的装备区内有牌，其可以弃置一张装备牌令你摸三张牌',
  },
}
