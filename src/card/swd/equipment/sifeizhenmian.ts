import { createTreasure } from './gear.ts'

const info =
  '出牌阶段限一次，你可以弃置一张牌，指定一名其他角色并进行判定。红色：你与其各摸一张牌；黑色：你翻面，其进入混乱状态直到其下一回合结束。'

export const sifeizhenmian: CardFile = {
  kind: createTreasure(['yiluan'], 6),
  skills: {
    yiluan: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => !player.isTurnedOver(),
      filterCard: true,
      position: 'he',
      filterTarget: (_card, player, target) => target !== player && !target.isMad(),
      check: (card) => 6 - get.value(card),
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'black' ? 1 : 0)),
        ({ player, target, result }) => {
          if (!result.bool) return game.asyncDraw([player, target])
          player.turnOver(true)
          target.goMad({ player: 'phaseAfter' })
        },
      ],
      ai: { order: 10, result: { target: (_player, target) => -target.countCards('h') } },
    },
  },
  texts: { sifeizhenmian: '四非真面', sifeizhenmian_info: info, yiluan: '意乱', yiluan_info: info },
}
