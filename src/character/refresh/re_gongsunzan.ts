export const re_gongsunzan: Character = {
  entry: ['male', 'qun', 4, ['qiaomeng', 'reyicong']],
  intro:
    '字伯圭，辽西令支人。镇守北疆，选善射骑士乘白马随行，号“白马义从”，乌桓为之丧胆。后与袁绍争夺河北，败于界桥，退守易京高楼不出。公元199年城破，引火自焚。',
  skills: {
    qiaomeng: {
      audio: 2,
      trigger: { source: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt, card, cards, _notrigger }, player) => {
        if (_notrigger.includes(hurt) || card?.name !== 'sha' || get.itemtype(cards) !== 'cards') return false
        return cards.every((each) => get.color(each) === 'black') && hurt.countDiscardableCards(player, 'e') > 0
      },
      content: [
        ({ player, trigger }) =>
          player
            .choosePlayerCard('e', trigger.player)
            .set('filterButton', ({ link }, player) => lib.filter.canBeDiscarded(link, player, _status.event.target))
            .orEnd(),
        ({ event, player, trigger, result }) => {
          player.logSkill('qiaomeng', trigger.player)
          ;[event.card] = result.cards
          trigger.player.discard(event.card)
        },
        ({ player, card }) => {
          if (get.position(card) === 'd' && ['equip3', 'equip4'].includes(get.subtype(card)!)) player.gain(card, 'gain2')
        },
      ],
    },
    reyicong: {
      mod: {
        globalFrom: (from, _to, distance) => {
          if (from.hp > 2) return distance - 1
        },
        globalTo: (_from, to, distance) => {
          if (to.hp <= 2) return distance + 1
        },
      },
      ai: { threaten: 0.8 },
    },
  },
  texts: {
    re_gongsunzan: '界公孙瓒',
    qiaomeng: '趫猛',
    qiaomeng_info: '当你使用黑色【杀】对一名角色造成伤害后，你可以弃置其装备区里的一张牌，若此牌为坐骑牌，你获得之。',
    reyicong: '义从',
    reyicong_info: '锁定技，若你的体力值大于2，你计算与其他角色的距离-1；若你的体力值不大于2，其他角色计算与你的距离+1。',
  },
}
