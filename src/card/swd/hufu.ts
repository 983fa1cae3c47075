const createConversion = (name: string, prompt: string, values: SkillAi): Skill => ({
  enable: ['chooseToUse', 'chooseToRespond'],
  filterCard: { name: 'hufu' },
  viewAs: { name },
  viewAsFilter: (player) => player.countCards('h', 'hufu') > 0,
  check: () => 1,
  prompt,
  ai: values,
})

export const hufu: CardFile = {
  kind: {
    type: 'basic',
    fullskin: true,
    global: ['g_hufu_sha', 'g_hufu_shan', 'g_hufu_jiu'],
    ai: { value: [7.5, 5, 2], useful: [7.5, 5, 2] },
  },
  skills: {
    g_hufu_sha: createConversion('sha', '将一张玉符当杀使用或打出', { order: 1, useful: 7.5, value: 7.5 }),
    g_hufu_shan: createConversion('shan', '将一张玉符当闪使用或打出', { order: 1, useful: 7.5, value: 7.5 }),
    g_hufu_jiu: createConversion('jiu', '将一张玉符当酒使用', {
      save: true,
      skillTagFilter: (player) => player.isDying() && player.countCards('h', 'hufu') > 0,
    }),
  },
  texts: {
    hufu: '玉符',
    hufu_bg: '符',
    hufu_info: '你可以将一张玉符当作【杀】、【闪】或【酒】使用或打出。',
    g_hufu_sha: '符杀',
    g_hufu_shan: '符闪',
    g_hufu_jiu: '符酒',
  },
}
