export const huangzhong: Character = {
  entry: ['male', 'shu', 4, ['xinliegong']],
  intro:
    '字汉升，南阳人，原为刘表部将，后归刘备。取益州时身先士卒，勇冠三军；公元219年定军山一战居高而下，阵斩夏侯渊，威震天下，拜后将军，位列“五虎上将”。',
  skills: {
    xinliegong: {
      audio: 'liegong',
      mod: {
        targetInRange: (card, player, target) => {
          if (card.name === 'sha' && get.distance(player, target) <= get.number(card)) return true
        },
      },
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      filter: ({ target }, player) => target.countCards('h') <= player.countCards('h') || target.hp >= player.hp,
      check: ({ target }, player) => get.attitude(player, target) <= 0,
      content: [
        ({ player, trigger }) => {
          const { target } = trigger
          if (target.countCards('h') <= player.countCards('h')) trigger.directHit = true
          if (target.hp >= player.hp) player.addTempSkill('xinliegong2', 'shaAfter')
        },
      ],
      ai: { threaten: 0.5 },
    },
    xinliegong2: {
      trigger: { source: 'damageBegin' },
      forced: true,
      audio: false,
      filter: (event) => event.card?.name === 'sha' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
    liegong: {
      audio: 2,
      locked: false,
      mod: {
        attackFrom: (from, _to, distance) => {
          if (get.zhu(from, 'shouyue')) return distance - 1
        },
      },
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      filter: ({ target }, player) => {
        const held = target.countCards('h')
        return held >= player.hp || held <= player.getAttackRange()
      },
      check: ({ target }, player) => get.attitude(player, target) <= 0,
      content: [({ trigger }) => void (trigger.directHit = true)],
    },
  },
  texts: {
    huangzhong: '黄忠',
    xinliegong: '烈弓',
    xinliegong_info:
      '你使用【杀】可以选择距离不大于此【杀】点数的角色为目标；当你使用【杀】指定一名角色为目标后，若其手牌数不大于你，你可以令其不能打出【闪】；若其体力值不小于你，你可以令此【杀】对其造成的伤害+1。',
    liegong: '烈弓',
    liegong_info: '当你使用【杀】指定一名角色为目标后，若其手牌数不小于你的体力值或不大于你的攻击范围，你可以令其不能打出【闪】。',
  },
}
