import { selfTargetCard } from '../self.ts'

export const heilonglinpian: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'trick',
    fullskin: true,
    toself: true,
    content: [
      ({ target }) => {
        target.changeHujia()
        target.addTempSkill('heilonglinpian', { player: 'phaseBegin' })
      },
    ],
    ai: { order: 2, value: [6, 1], useful: 1, result: { target: 1 } },
  },
  skills: {
    heilonglinpian: {
      mark: true,
      marktext: '鳞',
      intro: { content: '防御距离+1' },
      mod: { globalTo: (_from, _to, distance) => distance + 1 },
    },
  },
  texts: { heilonglinpian: '黑龙鳞片', heilonglinpian_info: '出牌阶段，对自己使用。获得1点护甲；直到你的下一回合开始，你的防御距离+1。' },
}
