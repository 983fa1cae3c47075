import { createArtifact, createTreasure } from './gear.ts'

export const haotianta: CardFile = {
  kind: createArtifact(createTreasure(['haotianta'], 7)),
  skills: {
    haotianta: {
      trigger: { global: 'judgeBefore' },
      direct: true,
      filter: (event) => !event.decided && !event.finished,
      content: [
        ({ event }) => event.takeTop(2),
        ({ player, trigger, cards }) => {
          const question = `昊天塔：选择一张牌作为${get.translation(trigger.player)}的${trigger.judgestr}判定结果`
          player.chooseCardButton(cards, true, question).set('ai', ({ link }) => {
            const judgement = _status.event.getTrigger()
            const side = Math.sign(get.attitude(_status.event.player, judgement.player))
            return side && 1 + side * judgement.judge(link)
          })
        },
        ({ player, trigger, cards, result }) => {
          const [chosen] = result.links
          player.logSkill('haotianta', trigger.player)
          for (const card of cards) if (card !== chosen) card.discard()
          trigger.decideBy(chosen)
        },
      ],
      ai: { tag: { rejudge: 1 } },
    },
  },
  texts: {
    haotianta: '昊天塔',
    haotianta_bg: '塔',
    haotianta_info: '锁定技，任意一名角色进行判定前，你观看牌堆顶的两张牌，并选择一张作为判定结果。此结果不可被更改，也不能触发技能。',
  },
}
