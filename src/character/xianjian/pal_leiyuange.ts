export const pal_leiyuange: Character = {
  entry: ['male', 'shu', 4, ['feng', 'ya', 'song']],
  intro: '沉默寡言的神秘男子，身边总跟着名叫风、雅、颂的三只怪鸟。本是鬼界的差役，为了却一桩旧事来到人间，与南宫煌一路同行。',
  skills: {
    feng: {
      unique: true,
      trigger: { player: 'drawBegin' },
      silent: true,
      priority: 5,
      init: (player, skill) => void (player.storage[skill] = 0),
      content: [
        ({ event: { name }, player, trigger }) => {
          player.storage[name] = (player.storage[name] + 1) % 3
          player.markSkill(name, true)
          if (player.storage[name]) return
          trigger.num += lib.skill[name].$change
          player.logSkill(name)
        },
      ],
      /** Changes every third draw or damage by this number. */
      $change: 1,
      mark: true,
      intro: { content: '已累计摸#次牌' },
    },
    ya: {
      inherit: 'feng',
      trigger: { player: 'damageBegin' },
      priority: 0,
      filter: ({ num }, player) => player.storage.ya < 2 || num > 0,
      $change: -1,
      intro: { content: '已累计受到#次伤害' },
    },
    song: { inherit: 'feng', trigger: { source: 'damageBegin' }, priority: 0, intro: { content: '已累计造成#次伤害' } },
  },
  texts: {
    pal_leiyuange: '雷元戈',
    feng: '风',
    feng_info: '锁定技，你每摸两次牌，下一次摸牌时多摸一张。',
    ya: '雅',
    ya_info: '锁定技，你每受到两次伤害，下一次受到的伤害-1。',
    song: '颂',
    song_info: '锁定技，你每造成两次伤害，下一次造成的伤害+1。',
  },
}
