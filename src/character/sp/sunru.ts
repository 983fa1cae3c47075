export const sunru: Character = {
  entry: ['female', 'wu', 3, ['yingjian', 'shixin']],
  intro: '孙策之女，陆逊之妻，陆抗之母。孙权为结好江东大族，将她许配给陆逊。史书未载其名，后世故事里说她弓马娴熟，颇有父风。',
  skills: {
    yingjian: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      content: [({ player }) => player.askUse({ name: 'sha' })],
      ai: { threaten: 1.6 },
    },
    shixin: {
      audio: 2,
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: ({ nature }) => nature === 'fire',
      content: [({ trigger }) => trigger.cancel()],
      ai: { nofire: true, effect: { target: (card) => (get.tag(card, 'fireDamage') ? 0 : undefined) } },
    },
  },
  texts: {
    sunru: '孙茹',
    yingjian: '影箭',
    yingjian_info: '准备阶段，你可以视为使用一张无距离限制且不计入次数的【杀】。',
    shixin: '释衅',
    shixin_info: '锁定技，防止你受到的火焰伤害。',
  },
}
