export const zangba: Character = {
  entry: ['male', 'wei', 4, ['hengjiang']],
  intro: '字宣高，泰山华县人。少年时劫囚救父，以勇壮闻名。先附陶谦、吕布，后归曹操，受托镇守青、徐二州，屡拒东吴，官至执金吾。',
  skills: {
    hengjiang: {
      trigger: { player: 'damageEnd' },
      filter: ({ source, num }) => source?.isIn() && num > 0,
      check: ({ source }, player) => get.attitude(player, source) < 0 || !source.needsToDiscard(2),
      logTarget: 'source',
      content: [
        ({ player, trigger: { source, num } }) => {
          source.storage.hengjiang2 = (source.storage.hengjiang2 ?? 0) + num
          source.storage.hengjiang3 ??= player
          source.addTempSkill('hengjiang2')
          source.markSkill('hengjiang2', true)
        },
      ],
      ai: { maixie_defend: true },
    },
    hengjiang2: {
      mark: true,
      intro: { content: '手牌上限-#' },
      onremove: ['hengjiang2', 'hengjiang3'],
      mod: { maxHandcard: (player, limit) => limit - player.storage.hengjiang2 },
      trigger: { player: 'phaseDiscardEnd' },
      forced: true,
      popup: false,
      filter: ({ cards }, player) => !cards?.length && player.storage.hengjiang3.isIn(),
      content: [({ player }) => player.storage.hengjiang3.draw()],
    },
  },
  texts: {
    zangba: '臧霸',
    hengjiang: '横江',
    hengjiang_info: '当你受到伤害后，你可以令伤害来源本回合的手牌上限-X（X为伤害值）；若其于本回合的弃牌阶段没有弃牌，你摸一张牌。',
    hengjiang2: '横江',
  },
}
