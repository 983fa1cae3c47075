export const zhuran: Character = {
  entry: ['male', 'wu', 4, ['danshou']],
  intro:
    '字义封，本姓施，朱治的养子，少时与孙权同窗。参与擒获关羽，继吕蒙镇守江陵；被魏军围困半年，城中能战者仅五千人，他毫无惧色，终使敌军退去，由此名震敌国。',
  skills: {
    danshou: {
      audio: 2,
      enable: 'phaseUse',
      position: 'he',
      filter: (_event, player) => player.countCards('he') > get.skillCount('danshou', player),
      filterCard: true,
      selectCard: () => get.skillCount('danshou', _status.event.player) + 1,
      filterTarget: (_card, player, target) =>
        target !== player &&
        get.distance(player, target, 'attack') <= 1 &&
        (get.skillCount('danshou', player) >= 2 || target.countCards('he') > 0),
      check: (card) => (ui.selected.cards.length >= 2 ? 4 : 6) - get.value(card),
      content: [
        ({ event, player, target, cards }) => {
          if (cards.length === 2) return target.chooseCard('he', true, '选择一张牌交给' + get.translation(player)).orEnd()
          if (cards.length === 1) player.discardPlayerCard(target, true)
          else if (cards.length === 3) target.damage()
          else game.asyncDraw([player, target], 2)
          event.finish()
        },
        ({ player, target, result }) => target.give(result.cards, player),
      ],
      ai: {
        order: 8.6,
        result: {
          target: (player, target) => {
            const used = get.skillCount('danshou', player)
            return used > 2 ? 0 : used === 2 ? get.damageEffect(target, player, target) : -1
          },
        },
      },
    },
    olddanshou: {
      trigger: { source: 'damageEnd' },
      priority: 9,
      check: ({ player: hurt }, player) => get.attitude(player, hurt) <= 0,
      content: [({ player }) => player.draw(), () => game.endTurn()],
      ai: { jueqing: true },
    },
  },
  texts: {
    zhuran: '朱然',
    danshou: '胆守',
    danshou_info:
      '出牌阶段，你可以弃置X张牌并选择攻击范围内的一名其他角色（X为你本回合发动此技能的次数，含本次）。若X为：1，你弃置其一张牌；2，其交给你一张牌；3，你对其造成1点伤害；不小于4，你与其各摸两张牌。',
    olddanshou: '胆守',
    olddanshou_info: '当你造成伤害后，你可以摸一张牌，然后终止一切结算，当前回合结束。',
  },
}
