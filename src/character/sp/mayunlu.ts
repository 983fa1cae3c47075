export const mayunlu: Character = {
  entry: ['female', 'shu', 4, ['fengpo', 'mashu']],
  intro: '后世故事中马腾之女、马超之妹。自幼习武，枪法不让须眉，随兄归蜀后嫁与赵云，夫妻并肩征战。',
  skills: {
    fengpo: {
      audio: 2,
      trigger: { player: ['shaBegin', 'juedouBegin'] },
      direct: true,
      filter: ({ target, targets }, player) => !player.hasSkill('fengpo3') && target && targets?.length === 1,
      content: [
        ({ player }) => {
          player.addTempSkill('fengpo3')
          player.chooseControl('draw_card', '加伤害', 'cancel2').set('prompt', get.prompt('fengpo')).orEnd()
        },
        ({ player, trigger, result }) => {
          const diamonds = trigger.target.countCards('h', { suit: 'diamond' })
          player.logSkill('fengpo')
          if (!diamonds) return
          if (result.control === 'draw_card') return player.draw(diamonds)
          trigger.$fengpo = diamonds
          player.addTempSkill('fengpo2')
        },
      ],
    },
    fengpo2: {
      audio: false,
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.getParent().$fengpo,
      content: [({ trigger }) => void (trigger.num += trigger.getParent().$fengpo)],
    },
    fengpo3: {},
  },
  texts: {
    mayunlu: '马云騄',
    fengpo: '凤魄',
    fengpo_info: '当你每回合首次使用【杀】或【决斗】仅指定一个目标后，你可以选择一项：摸X张牌；或令此牌造成的伤害+X（X为其方片手牌数）。',
  },
}
