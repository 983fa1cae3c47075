import { createTreasure } from './gear.ts'

export const sadengjinhuan: CardFile = {
  kind: createTreasure(['sadengjinhuan'], 5.5),
  skills: {
    sadengjinhuan: {
      trigger: { player: 'shaMiss' },
      filter: ({ target }) => target.isIn(),
      check: ({ target }, player) => get.attitude(player, target) < 0,
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'red' ? 1 : 0)),
        ({ event, trigger, result }) => {
          if (!result.bool) return event.finish()
          trigger.target.chooseToRespond({ name: 'shan' }, '萨登荆环：请额外打出一张闪响应杀').set('autochoose', lib.filter.autoRespondShan)
        },
        ({ trigger, result }) => {
          if (result.bool) return
          trigger.dropReactions()
          trigger.trigger('shaHit')
          trigger._result = { bool: false } as Result
        },
      ],
    },
  },
  texts: {
    sadengjinhuan: '萨登荆环',
    sadengjinhuan_ab: '荆环',
    sadengjinhuan_bg: '荆',
    sadengjinhuan_info: '当你的【杀】被闪避后，你可以进行判定，若结果为红色，目标须再打出一张【闪】。',
  },
}
