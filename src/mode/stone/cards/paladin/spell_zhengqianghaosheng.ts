import { targetsCaster, spell } from '../../spells.ts'

export const spell_zhengqianghaosheng: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'paladin',
    stoneact: 2,
    enable: (_card, player) => !player.hasSkill('paladin_zhengqianghaosheng'),
    content: [({ player }) => player.addSkill('paladin_zhengqianghaosheng')],
    ai: { order: 3, value: 4, useful: 4, result: { player: (player) => (player.countFellow() >= 2 ? 1 : 0) } },
  },
  skills: {
    paladin_zhengqianghaosheng: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      mark: true,
      intro: { content: '准备阶段，所有友方随从增加一点体力和体力上限并摸一张牌' },
      content: [
        ({ event, player }) => {
          player.removeSkill(event.name)
          for (const minion of player.getFellow()) minion.grow()
          game.asyncDraw(player.getFellow())
        },
      ],
    },
  },
  texts: {
    spell_zhengqianghaosheng: '争强好胜',
    spell_zhengqianghaosheng_info: '你的下个准备阶段，所有友方随从增加一点体力和体力上限并摸一张牌',
    paladin_zhengqianghaosheng: '争强好胜',
    paladin_zhengqianghaosheng_info: '准备阶段，所有友方随从增加一点体力和体力上限并摸一张牌',
  },
}
