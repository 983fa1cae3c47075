import { afterDeath, onDeath } from '../../triggers.ts'

export const stone_fuding: Character = {
  entry: [
    'male',
    'qun',
    3,
    ['paladin_hudun', 'chaofeng', 'stone_fuchou'],
    ['minskin', 'stone', 'stonehidden', 'stonelegend_paladin'],
    [6, 3],
  ],
  skills: {
    stone_fuchou: {
      ...onDeath,
      unique: true,
      content: [({ player }) => player.getLeader().addSkill('stone_fuchou2')],
    },
    stone_fuchou2: {
      ...afterDeath(({ player }) => {
        game.delay()
        if (player.getEnemy().hasFellow()) player.useFree(game.createCard('spell_fuchouzhinu'), player.getFellow(true))
      }),
      filter: (event) => event.player.hasSkill('stone_fuchou'),
    },
  },
  texts: { stone_fuding: '弗丁', stone_fuchou: '复仇', stone_fuchou_info: '你死亡后，视为己方主将使用一张复仇之怒' },
}
